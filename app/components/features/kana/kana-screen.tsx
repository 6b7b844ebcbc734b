/*
 * Shows the kana chart and the kana rules behind tabs in a single scrolling list. A script tab
 * fills the list with chart rows; the rules tab leaves it empty and puts the rule cards in the
 * footer. The layout width sets the cell size, both set the number of columns, and tab and columns
 * set the rows.
 */
import { KANA_SCRIPTS } from '@wendle/common';
import { router, useLocalSearchParams } from 'expo-router';
import { useMemo, useState } from 'react';
import { FlatList, View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { firstParameter } from '@/lib/first-parameter';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { KanaChartRow } from './kana-chart-row';
import { kanaCellSize, kanaChartRows, wrapColumns } from './kana-chart-rows';
import { KanaRuleCards } from './kana-rule-cards';

/**
 * The tab type and the check below both follow from this list, but the options in KanaListHeader
 * are written out by hand and have to be kept in step.
 */
export const KANA_TABS = [...KANA_SCRIPTS, 'rules'] as const;

export type KanaTab = (typeof KANA_TABS)[number];

const isKanaTab = (value: unknown): value is KanaTab => KANA_TABS.some((tab) => tab === value);

export function KanaScreen() {
  const { title, subtitle } = useT().kanaChart;
  return (
    <StackScreen title={title} subtitle={subtitle} scroll={false}>
      <KanaChart />
    </StackScreen>
  );
}

/**
 * Defined outside the component, so the function stays the same from render to render.
 */
const openKanaPage = (kana: string) => router.push({ pathname: '/kana/[kana]', params: { kana } });

function KanaChart() {
  const asked = firstParameter(useLocalSearchParams().tab);
  // The address sets only the starting tab, because useState ignores its argument after the first
  // render. A missing or unknown value falls back to hiragana.
  const [tab, setTab] = useState<KanaTab>(isKanaTab(asked) ? asked : 'hiragana');
  const { contentWidth, gutter } = useStackScreenLayout();
  const { bottom } = useSafeAreaInsets();
  const cellSize = kanaCellSize(contentWidth);
  const columns = wrapColumns(contentWidth, cellSize);
  // Rows depend on the number of columns and not on the cell size. Going from 320 to 372 points
  // changes the cells from 50 to 60 but keeps five columns, so the same array is reused. That is
  // why cellSize is also given as extraData: without it the list would see no change and keep
  // drawing the old size.
  const rows = useMemo(() => (tab === 'rules' ? [] : kanaChartRows(tab, columns)), [tab, columns]);
  // The bottom padding counts at least 16 points of inset: an inset of 0 gives 40, one of 34 gives
  // 58.
  return (
    <FlatList
      data={rows}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => <KanaChartRow row={item} cellSize={cellSize} onOpen={openKanaPage} />}
      extraData={cellSize}
      ListHeaderComponent={<KanaListHeader tab={tab} onTabChange={setTab} />}
      ListFooterComponent={tab === 'rules' ? <KanaRuleCards onOpenKana={openKanaPage} /> : null}
      initialNumToRender={16}
      maxToRenderPerBatch={10}
      windowSize={9}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        paddingTop: 8,
        paddingHorizontal: gutter,
        paddingBottom: Math.max(bottom, 16) + 24,
      }}
    />
  );
}

interface KanaListHeaderProps {
  tab: KanaTab;
  onTabChange: (tab: KanaTab) => void;
}

function KanaListHeader({ tab, onTabChange }: KanaListHeaderProps) {
  const { tabs, intro } = useT().kanaChart;
  return (
    <View className="mb-6 gap-4">
      <SegmentedControl<KanaTab>
        options={[
          { value: 'hiragana', label: `${tabs.hiragana} · あ` },
          { value: 'katakana', label: `${tabs.katakana} · ア` },
          { value: 'rules', label: tabs.rules },
        ]}
        value={tab}
        onChange={onTabChange}
      />
      <View className="flex-row gap-3 rounded-card bg-info-soft p-4 dark:bg-info-soft-dark">
        <AppIcon name="kana-chart" size={20} color="info" />
        <Text className="min-w-0 flex-1 text-[13px] text-ink leading-[20px] dark:text-ink-dark">
          {intro[tab]}
        </Text>
      </View>
    </View>
  );
}
