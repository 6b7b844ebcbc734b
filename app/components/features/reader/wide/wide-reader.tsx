import { StatusBar } from 'expo-status-bar';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from '@/platform/safe-area';
import type { ReaderLayoutProps } from '../phone-reader';
import { ReaderSegmentList } from '../reader-segment-list';
import { CardFrame } from './card-frame';
import { ReaderCardTop } from './reader-card-top';
import { ReaderSidebar } from './reader-sidebar';
import { ReaderWideBar } from './reader-wide-bar';

/** The article as one long card, with all that belongs to it beside or below. */
export function WideReader({ reader, detail, onSwitchVersion }: ReaderLayoutProps) {
  const { area, layout, bookmarks, furigana } = reader;
  const { bottom } = useSafeAreaInsets();
  const header = useMemo(() => <ReaderCardTop detail={detail} furigana={furigana} />, [detail, furigana]);
  const sidebar = <ReaderSidebar progress={reader.progress} />;
  const railPadding = Math.max(bottom, 16) + 24;
  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      <StatusBar style="auto" />
      <ReaderWideBar
        detail={detail}
        onSwitchVersion={onSwitchVersion}
        onToggleSaved={bookmarks.toggleArticle}
        saved={bookmarks.articleSaved}
      />
      <View
        className="flex-1 flex-row"
        style={area.twoColumns && { gap: layout.gap, paddingHorizontal: layout.gutter }}
      >
        <View className="min-w-0 flex-1">
          <ReaderSegmentList reader={reader} header={header} footer={<CardFrame edge="bottom" />} />
        </View>
        {area.twoColumns && (
          <View style={{ width: layout.rail }}>
            <ScrollView
              showsVerticalScrollIndicator={false}
              contentContainerStyle={{ paddingTop: 20, paddingBottom: railPadding }}
            >
              {sidebar}
            </ScrollView>
          </View>
        )}
      </View>
    </View>
  );
}
