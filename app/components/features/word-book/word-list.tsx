import type { SavedWord } from '@wendle/common/contract';
import { type ReactElement, useMemo, useState } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { chunkRows } from '@/components/shared/list/card-grid-layout';
import { PaginatedList } from '@/components/shared/list/paginated-list';
import type { Speech } from '@/components/shared/sound/use-speech';
import { ListRowSkeleton } from '@/components/shared/status/skeleton-shapes';
import type { PaginatedListState } from '@/lib/use-paginated-list';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useWordImages } from '../dictionary/word-images';
import { openSourceArticle, openWordDetail } from './open-word';
import { WordBookRow } from './word-book-row';

interface WordListProps {
  list: PaginatedListState<SavedWord>;
  /** Those that are shown. */
  words: readonly SavedWord[];
  header: ReactElement;
  /** Where the list ends without a word to show. */
  empty: ReactElement;
  /** Reads again what the header shows. */
  refreshHeader: () => Promise<unknown>;
  statusOf: Speech['statusOf'];
  onPlay: (word: SavedWord) => void;
  onMore: (word: SavedWord) => void;
}

/** Between its gutters, a page of this width shows the words in pairs. */
const PAIRS_MIN_WIDTH = 600;

export function WordList({
  list,
  words,
  header,
  empty,
  refreshHeader,
  statusOf,
  onPlay,
  onMore,
}: WordListProps) {
  const { gutter } = useStackScreenLayout();
  const { bottom } = useSafeAreaInsets();
  const { width, onLayout } = useContainerWidth();
  const inPairs = width - 2 * gutter >= PAIRS_MIN_WIDTH;
  const rows = useMemo(() => chunkRows(words, inPairs ? 2 : 1), [words, inPairs]);
  const pictures = useWordImages(list.items);
  const [refreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    setRefreshing(true);
    await Promise.all([list.refresh(), refreshHeader()]);
    setRefreshing(false);
  };

  const renderWord = (word: SavedWord, row: number) => (
    <WordBookRow
      key={word.id}
      item={word}
      card={inPairs}
      first={row === 0}
      last={row === rows.length - 1}
      picture={pictures.get(word.text, word.reading)}
      speechStatus={statusOf(word.id)}
      onOpen={openWordDetail}
      onPlay={onPlay}
      onMore={onMore}
      onOpenArticle={openSourceArticle}
    />
  );
  const renderRow = ([first, second]: readonly SavedWord[], row: number) => {
    if (!first) return null;
    if (!inPairs) return renderWord(first, row);
    return (
      <View className="flex-row gap-3">
        {renderWord(first, row)}
        {second ? renderWord(second, row) : <View className="flex-1" />}
      </View>
    );
  };
  return (
    <View className="flex-1" onLayout={onLayout}>
      <PaginatedList
        key={inPairs ? 'pairs' : 'rows'}
        data={rows}
        keyExtractor={(row) => row.map(({ id }) => id).join('|')}
        renderItem={({ item, index }) => renderRow(item, index)}
        ItemSeparatorComponent={inPairs ? PairGap : undefined}
        ListHeaderComponent={header}
        ListEmptyComponent={list.hasMore ? null : empty}
        hasMore={list.hasMore}
        loadingMore={list.loadingMore}
        loadingMoreComponent={<NextWordSkeleton />}
        onLoadMore={list.loadMore}
        refreshing={refreshing}
        onRefresh={refresh}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        windowSize={9}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{
          paddingHorizontal: gutter,
          paddingTop: 8,
          paddingBottom: Math.max(bottom, 16) + 24,
        }}
      />
    </View>
  );
}

const PairGap = () => <View className="h-3" />;

const NextWordSkeleton = () => (
  <SurfaceCard className="px-4">
    <ListRowSkeleton withIcon={false} />
  </SurfaceCard>
);
