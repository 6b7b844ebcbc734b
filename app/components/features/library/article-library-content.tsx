import { memo, type ReactElement, useCallback } from 'react';
import { View } from 'react-native';
import { ArticleCard } from '@/components/shared/article-card/article-card';
import { CardGridSkeleton, useCardGrid } from '@/components/shared/card-grid';
import type { CardGridLayout } from '@/components/shared/card-grid-layout';
import { PaginatedList } from '@/components/shared/paginated-list';
import { spacing } from '@/components/shared/theme';
import { useContainerWidth } from '@/components/shared/use-container-width';
import { useReportLaunchContent } from '@/components/shared/use-report-launch-content';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { ArticleLibraryEmpty } from './article-library-empty';
import { ArticleLibrarySkeleton, ArticleListItemSkeleton } from './article-library-skeleton';

/** The list as `useArticleLibrary` holds it, and what can be done with it. */
export interface ArticleListInputs {
  filteredArticles: ArticleSummary[];
  loading: boolean;
  error: boolean;
  hasMore: boolean;
  loadingMore: boolean;
  refreshing: boolean;
  resetKey: string;
  onLoadMore: () => void;
  onRefresh: () => void;
  onOpenArticle: (article: ArticleSummary) => void;
  /** Only while a filter is on. */
  onClearFilters?: () => void;
}

interface ArticleLibraryContentProps extends ArticleListInputs {
  /** Scrolls above the first row of a grid. */
  header?: ReactElement;
  gridLayout?: CardGridLayout;
}

/** The articles of the library: one below the other on phones, in a grid on wide windows. */
export const ArticleLibraryContent = memo(function ArticleLibraryContent({
  filteredArticles,
  loading,
  error,
  hasMore,
  loadingMore,
  refreshing,
  resetKey,
  onLoadMore,
  onRefresh,
  onOpenArticle,
  onClearFilters,
  header,
  gridLayout,
}: ArticleLibraryContentProps) {
  useReportLaunchContent(!loading || error || filteredArticles.length > 0);
  const { list } = useT().articles;
  const { width, onLayout } = useContainerWidth();
  const renderCard = useCallback(
    (article: ArticleSummary) => <ArticleCard article={article} fill onPress={onOpenArticle} />,
    [onOpenArticle],
  );
  const grid = useCardGrid({
    items: filteredArticles,
    keyOf: articleKey,
    renderCard,
    width,
    fixedLayout: gridLayout,
  });

  const shared = {
    hasMore,
    loadingMore,
    refreshing,
    resetKey,
    onLoadMore,
    onRefresh,
    endMessage: list.end,
    loadingMoreComponent: <ArticleListItemSkeleton />,
    ...listSettings,
  };
  const instead = (skeleton: ReactElement) =>
    loading ? (
      skeleton
    ) : (
      <ArticleLibraryEmpty failed={error} onRetry={onRefresh} onClearFilters={onClearFilters} />
    );

  return (
    <View className="flex-1" onLayout={onLayout}>
      {grid.layout ? (
        <PaginatedList
          key={grid.listKey}
          {...shared}
          data={grid.rows}
          keyExtractor={grid.rowKey}
          renderItem={({ item }) => grid.renderRow(item)}
          ListHeaderComponent={header}
          ListEmptyComponent={instead(
            <CardGridSkeleton layout={grid.layout} skeleton={<ArticleListItemSkeleton />} />,
          )}
          contentContainerStyle={{
            paddingHorizontal: grid.layout.gutter,
            paddingTop: ROW_GAP,
            paddingBottom: GRID_END_SPACE,
          }}
        />
      ) : (
        <PaginatedList
          {...shared}
          data={filteredArticles}
          keyExtractor={articleKey}
          renderItem={({ item }) => <ArticleCard article={item} onPress={onOpenArticle} />}
          ListEmptyComponent={instead(<ArticleLibrarySkeleton />)}
          contentContainerStyle={plainContentStyle}
        />
      )}
    </View>
  );
});

const ROW_GAP = 14;
const GRID_END_SPACE = 40;

/** The tab bar floats over the end of the plain list. */
const plainContentStyle = { paddingHorizontal: spacing.page, paddingTop: ROW_GAP, paddingBottom: 112 };

const listSettings = {
  initialNumToRender: 3,
  maxToRenderPerBatch: 4,
  windowSize: 7,
  showsVerticalScrollIndicator: false,
  ItemSeparatorComponent: () => <View style={{ height: ROW_GAP }} />,
};

const articleKey = ({ id }: ArticleSummary): string => id;
