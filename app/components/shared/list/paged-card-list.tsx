import { type ReactElement, useCallback } from 'react';
import { View } from 'react-native';
import type { PaginatedListState } from '@/lib/use-paginated-list';
import { useContainerWidth } from '../layout/use-container-width';
import { RetryRow, type RetryTexts } from '../status/retry-row';
import { ArticleCardSkeleton } from '../status/skeleton-shapes';
import { spacing } from '../theme/theme';
import { CachedNotice } from './cached-notice';
import { CardGridSkeleton, useCardGrid } from './card-grid';
import { CARD_GAP, type CardGridLayout } from './card-grid-layout';
import { PaginatedList } from './paginated-list';

interface PagedCardListProps<Item> {
  list: PaginatedListState<Item>;
  keyOf: (item: Item) => string;
  /** A card of a grid fills the height of its row. */
  renderCard: (item: Item, inGrid: boolean) => ReactElement;
  /** In the place of the first cards of a single column. */
  skeleton: ReactElement;
  /** Where the list is empty or failed. */
  emptyState: ReactElement;
  endMessage: string;
  /** For a next page that couldn't load. */
  failedTexts: RetryTexts;
  resetKey: string;
  header?: ReactElement;
  /** Takes the place of the layout by the page's own width. */
  gridLayout?: CardGridLayout;
}

/** A page of cards without end: one below the other on phones, in a grid on wide windows. */
export function PagedCardList<Item>({
  list,
  keyOf,
  renderCard,
  skeleton,
  emptyState,
  endMessage,
  failedTexts,
  resetKey,
  header,
  gridLayout,
}: PagedCardListProps<Item>) {
  const { width, onLayout } = useContainerWidth();
  const renderGridCard = useCallback((item: Item) => renderCard(item, true), [renderCard]);
  const grid = useCardGrid({
    items: list.items,
    keyOf,
    renderCard: renderGridCard,
    width,
    fixedLayout: gridLayout,
  });
  const shared = {
    hasMore: list.hasMore,
    loadingMore: list.loadingMore,
    refreshing: list.refreshing,
    onLoadMore: list.loadMore,
    onRefresh: list.refresh,
    loadingMoreComponent: <ArticleCardSkeleton />,
    failedMoreComponent: list.error && list.hasMore && list.items.length > 0 && (
      <RetryRow texts={failedTexts} onRetry={list.loadMore} />
    ),
    endMessage,
    resetKey,
    ListHeaderComponent: header,
    ...drawing,
  };

  return (
    <View className="flex-1" onLayout={onLayout}>
      {grid.layout ? (
        <PaginatedList
          key={grid.listKey}
          {...shared}
          data={grid.rows}
          keyExtractor={grid.rowKey}
          renderItem={({ item }) => grid.renderRow(item)}
          ListEmptyComponent={
            list.loading ? (
              <CardGridSkeleton layout={grid.layout} skeleton={<ArticleCardSkeleton />} />
            ) : (
              emptyState
            )
          }
          contentContainerStyle={[gridContent, { paddingHorizontal: grid.layout.gutter }]}
        />
      ) : (
        <PaginatedList
          {...shared}
          data={list.items}
          keyExtractor={keyOf}
          renderItem={({ item }) => renderCard(item, false)}
          ListEmptyComponent={list.loading ? skeleton : emptyState}
          contentContainerStyle={plainContent}
        />
      )}
      {list.isCached && list.items.length > 0 && (
        <View className="absolute top-1 w-full items-center" pointerEvents="none">
          <CachedNotice />
        </View>
      )}
    </View>
  );
}

const gridContent = { paddingTop: CARD_GAP, paddingBottom: 40 };

/** The tab bar floats over the end. */
const plainContent = { paddingHorizontal: spacing.page, paddingTop: CARD_GAP, paddingBottom: 112 };

const drawing = {
  initialNumToRender: 3,
  maxToRenderPerBatch: 4,
  windowSize: 7,
  showsVerticalScrollIndicator: false,
  ItemSeparatorComponent: () => <View style={{ height: CARD_GAP }} />,
};
