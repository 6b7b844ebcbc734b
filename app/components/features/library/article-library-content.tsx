import { memo, type ReactElement, useCallback } from 'react';
import { ArticleCard } from '@/components/shared/article-card/article-card';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import type { CardGridLayout } from '@/components/shared/list/card-grid-layout';
import { PagedCardList } from '@/components/shared/list/paged-card-list';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { ArticleLibraryEmpty } from './article-library-empty';
import { ArticleLibrarySkeleton } from './article-library-skeleton';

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
  onRefresh: () => Promise<void>;
  onOpenArticle: (article: ArticleSummary) => void;
  /** Only while a filter is on. */
  onClearFilters?: () => void;
}

interface ArticleLibraryContentProps extends ArticleListInputs {
  /** Scrolls above the first row. */
  header?: ReactElement;
  gridLayout?: CardGridLayout;
}

/** The articles of the library as a page of cards. */
export const ArticleLibraryContent = memo(function ArticleLibraryContent({
  filteredArticles,
  resetKey,
  onLoadMore,
  onRefresh,
  onOpenArticle,
  onClearFilters,
  header,
  gridLayout,
  ...state
}: ArticleLibraryContentProps) {
  const { loading, error } = state;
  useReportLaunchContent(!loading || error || filteredArticles.length > 0);
  const renderCard = useCallback(
    (article: ArticleSummary, inGrid: boolean) => (
      <ArticleCard article={article} fill={inGrid} onPress={onOpenArticle} />
    ),
    [onOpenArticle],
  );
  const texts = useT().articles.list;
  return (
    <PagedCardList
      // The pages around the list say that it comes from an earlier visit.
      list={{ ...state, items: filteredArticles, isCached: false, loadMore: onLoadMore, refresh: onRefresh }}
      keyOf={articleKey}
      renderCard={renderCard}
      skeleton={<ArticleLibrarySkeleton />}
      emptyState={<ArticleLibraryEmpty failed={error} onRetry={onRefresh} onClearFilters={onClearFilters} />}
      endMessage={texts.end}
      failedTexts={texts}
      resetKey={resetKey}
      header={header}
      gridLayout={gridLayout}
    />
  );
});

const articleKey = ({ id }: ArticleSummary): string => id;
