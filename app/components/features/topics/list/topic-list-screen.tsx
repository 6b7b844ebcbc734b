/*
 * Shows all topics as a scrolling grid that can be narrowed to one group. The body loads the list
 * and derives the groups, the columns and the visible cards from it on each render; the chosen
 * group is the only state it holds itself. Loading, failure, an empty list and kept data each have
 * their own display.
 */
import type { TopicGroup } from '@wendle/common';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { StackColumn, useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { CachedNotice } from '@/components/shared/list/cached-notice';
import { RefreshControl } from '@/components/shared/list/refresh-control';
import { useRefresh } from '@/components/shared/list/use-refresh';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { StateView } from '@/components/shared/status/state-view';
import { Text } from '@/components/shared/text/text';
import { colors } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useTopicList } from '../topic-queries';
import { topicGroups } from '../topic-words';
import { TopicRows } from './topic-grid-section';
import { WideIntro } from './wide-intro';

const THREE_COLUMNS_FROM = 900;
const UNMEASURED_CARD = 150;

/**
 * Scrolling is turned off here because the body brings its own ScrollView, which needs the sticky
 * filter and the pull to refresh.
 */
export const TopicListScreen = () => (
  <StackScreen title={useT().vocabularyTopics.list.title} width="wide" scroll={false}>
    <TopicListBody />
  </StackScreen>
);

function TopicListBody() {
  const { list: texts } = useT().vocabularyTopics;
  const { contentWidth } = useStackScreenLayout();
  const { bottom } = useSafeAreaInsets();
  const compact = useWindowClass() === 'compact';
  const list = useTopicList();
  const refresh = useRefresh(list.refetch);
  // Filtering happens on the loaded list when rendering, so choosing a group sends no request.
  const [chosen, setChosen] = useState<TopicGroup | 'all'>('all');
  const topics = list.data ?? [];
  // Taken from the full list and not the filtered one; otherwise choosing a group would remove the
  // other chips.
  const groups = topicGroups(topics);
  // A compact window keeps two columns whatever its width. Otherwise a content width of 920 gives
  // three cards of floor((920 - 2 * 16) / 3) = 296.
  const columns = !compact && contentWidth >= THREE_COLUMNS_FROM ? 3 : 2;
  const gap = compact ? 12 : 16;

  // Replaces the whole page only when no topics are at hand. In the scroll view below, the sticky
  // index 1 points at GroupFilter, so it has to stay the second child: put conditional content
  // inside the columns around it, not beside them. The empty message waits until loading has
  // ended, and TopicRows draws no rows for an empty list, so it can stay mounted next to the
  // skeleton.
  if (list.isError && topics.length === 0) return <LoadFailed texts={texts} onRetry={list.refetch} />;
  return (
    <ScrollView
      className="flex-1"
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[1]}
      contentContainerStyle={{ paddingBottom: Math.max(bottom, 16) + 32 }}
      refreshControl={<RefreshControl {...refresh} colors={[colors.brand]} tintColor={colors.brand} />}
    >
      <StackColumn className="gap-3 pt-1 pb-3">
        {compact ? (
          <Text className="text-[14px] text-muted leading-[21px] dark:text-muted-dark">
            {texts.description}
          </Text>
        ) : (
          <WideIntro topics={topics} width={contentWidth} />
        )}
        {list.isPlaceholderData && <CachedNotice />}
      </StackColumn>
      <GroupFilter groups={groups} chosen={chosen} onChoose={setChosen} />
      <StackColumn>
        {list.isPending && <TopicRowsSkeleton columns={columns} width={contentWidth} gap={gap} />}
        <TopicRows
          topics={topics.filter(({ group }) => chosen === 'all' || group === chosen)}
          columns={columns}
          width={contentWidth}
          gap={gap}
        />
        {!list.isPending && topics.length === 0 && <StateView compact icon="apps" title={texts.empty} />}
      </StackColumn>
    </ScrollView>
  );
}

interface GroupFilterProps {
  groups: readonly TopicGroup[];
  chosen: TopicGroup | 'all';
  onChoose: (group: TopicGroup | 'all') => void;
}

/** A component of its own: what sticks to the top is given a style that would take a plain view's height. */
function GroupFilter({ groups, chosen, onChoose }: GroupFilterProps) {
  // The outer view is drawn even with fewer than two groups, when a filter would offer no choice.
  // Its background hides the cards that scroll beneath it while it sticks.
  const { list, groups: names } = useT().vocabularyTopics;
  const { gutter } = useStackScreenLayout();
  return (
    <View className="bg-app dark:bg-app-dark">
      {groups.length > 1 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          role="group"
          aria-label={list.filterLabel}
          style={{ flexGrow: 0, flexShrink: 0 }}
          contentContainerStyle={{ gap: 8, paddingHorizontal: gutter, paddingTop: 4, paddingBottom: 12 }}
        >
          {(['all', ...groups] as const).map((group) => (
            <Chip
              key={group}
              label={group === 'all' ? list.allGroups : names[group]}
              selected={group === chosen}
              onPress={() => onChoose(group)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

/**
 * Works out card widths with the same sum as TopicRows, so the real cards arrive in columns of the
 * same width. The side is also the height of each picture block. Four places fill two rows of two,
 * or one row of three and a single card.
 */
function TopicRowsSkeleton({ columns, width, gap }: { columns: number; width: number; gap: number }) {
  const side = Math.floor((width - gap * (columns - 1)) / columns) || UNMEASURED_CARD;
  return (
    <SkeletonGroup className="flex-row flex-wrap" style={{ gap }}>
      {[0, 1, 2, 3].map((place) => (
        <View key={place} className="gap-2" style={{ width: side }}>
          <Skeleton width="100%" height={side} className="rounded-card" />
          <Skeleton width="50%" />
        </View>
      ))}
    </SkeletonGroup>
  );
}
