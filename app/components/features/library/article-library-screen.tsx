/*
 * Puts the tab header, the swipeable pages and the filter drawer of the article tab together. One
 * `useArticleLibrary` feeds them all: the header shows its filter count, the pager its list, and
 * the drawer edits its filters. The shown page has a single source as well, so a tap in the header
 * and a swipe in the pager go through the same `selectPage`. Sign-in state is read once here and
 * handed down.
 */
import { useRouter } from 'expo-router';
import { memo, useCallback, useState } from 'react';
import { View } from 'react-native';
import { CachedNotice } from '@/components/shared/list/cached-notice';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { UNKNOWN_FIGURE } from '@/lib/content-format';
import type { ArticlePage } from '@/lib/places/main-tab-model';
import { useMainTabRequests } from '@/lib/places/main-tab-requests';
import { useArticlePathTab } from '@/lib/places/use-article-path-tab';
import { useStableCallback } from '@/lib/use-stable-callback';
import type { SwipeDirection } from '@/platform/horizontal-swipe';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useFeatureGate } from '../auth/use-feature-gate';
import { useLearningSidebar } from '../profile/use-learning-sidebar';
import { ArticleFilterDrawer } from './article-filter-drawer';
import { ArticlePathPager } from './article-path-pager';
import { ArticleLibraryHeader } from './header/article-library-header';
import { useArticleLibrary } from './use-article-library';
import { useOpenArticle } from './use-open-article';

interface ArticleLibraryScreenProps {
  /** With its handler, the page is the caller's; else the screen keeps it. */
  activePathTab?: ArticlePage;
  onActivePathTabChange?: (page: ArticlePage) => void;
  /** A swipe past the last page. */
  onMainBoundarySwipe?: (direction: SwipeDirection) => void;
}

/** The article tab on phones: Up next, the library and the blog. */
export const ArticleLibraryScreen = memo(function ArticleLibraryScreen({
  activePathTab,
  onActivePathTabChange,
  onMainBoundarySwipe,
}: ArticleLibraryScreenProps) {
  const { status } = useAuthState();
  // Every status other than 'authenticated' counts as signed out, also one that is not settled
  // yet.
  const signedIn = status === 'authenticated';
  const [ownPage, setOwnPage] = useArticlePathTab(status);
  // Both props are needed. With a page but no handler a swipe could not change anything, so the
  // screen then falls back to its own page.
  const isControlled = activePathTab !== undefined && onActivePathTabChange !== undefined;
  const page = isControlled ? activePathTab : ownPage;
  const selectPage = isControlled ? onActivePathTabChange : setOwnPage;
  // A request for a page is followed only while the screen keeps the page itself; otherwise the
  // caller decides.
  useMainTabRequests(({ articlePage }) => {
    if (!isControlled && articlePage) setOwnPage(articlePage);
  });

  const library = useArticleLibrary(signedIn);
  const metrics = useLearningMetrics(signedIn);
  const openArticle = useOpenArticle();
  const openHistory = useOpenHistory();
  const [filtersShown, setFiltersShown] = useState(false);
  const openFilters = useCallback(() => setFiltersShown(true), []);
  const closeFilters = useCallback(() => setFiltersShown(false), []);
  // Passes on only the swipe to the left, past the last page. A swipe to the right before the
  // first page ends here.
  const leave = useStableCallback((direction: SwipeDirection) => {
    if (direction === 'left') onMainBoundarySwipe?.(direction);
  });
  const { top } = useSafeAreaInsets();

  return (
    <View className="flex-1 bg-app dark:bg-app-dark" style={{ paddingTop: top }}>
      <ArticleLibraryHeader
        activePathTab={page}
        activeFilterCount={library.activeFilterCount}
        {...metrics}
        onSelectTab={selectPage}
        onOpenFilters={openFilters}
        onOpenHistory={openHistory}
      />
      {page === 'path' && library.isCached && (
        <View className="z-10 h-0 items-center" pointerEvents="none">
          <View className="absolute top-1">
            <CachedNotice />
          </View>
        </View>
      )}
      <ArticlePathPager
        activePathTab={page}
        onActivePathTabChange={selectPage}
        onBoundarySwipe={leave}
        signedIn={signedIn}
        filteredArticles={library.filteredArticles}
        loading={library.loading}
        error={library.error}
        hasMore={library.hasMore}
        loadingMore={library.loadingMore}
        refreshing={library.refreshing}
        resetKey={library.resetKey}
        onLoadMore={library.loadMore}
        onRefresh={library.refresh}
        onClearFilters={library.clearFilters}
        onOpenArticle={openArticle}
      />
      <ArticleFilterDrawer
        visible={filtersShown}
        authenticated={signedIn}
        filters={library.filters}
        onApply={library.applyFilters}
        onClose={closeFilters}
      />
    </View>
  );
});

/**
 * Signed out, both figures are '0'. Signed in, they are `UNKNOWN_FIGURE` until stats are there, so
 * a missing answer is not shown as a real zero: a current streak of 5 gives '5'.
 */
function useLearningMetrics(signedIn: boolean): { streakValue: string; readValue: string } {
  const { stats } = useLearningSidebar(signedIn);
  if (!signedIn) return { streakValue: '0', readValue: '0' };
  return {
    streakValue: stats ? String(stats.streak.current) : UNKNOWN_FIGURE,
    readValue: stats ? String(stats.stats.articlesRead) : UNKNOWN_FIGURE,
  };
}

/**
 * The push to the history is handed to the sign-in gate as an action instead of being run
 * directly.
 */
function useOpenHistory(): () => void {
  const { push } = useRouter();
  const { requireSignIn } = useFeatureGate();
  const { historyGate } = useT().articles.header;
  return useStableCallback(() => {
    requireSignIn(historyGate, () => push('/learning-history'));
  });
}
