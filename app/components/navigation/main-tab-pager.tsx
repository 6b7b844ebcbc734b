/*
 * Keeps a swipeable pager and the navigation state in step, in both directions. A tab press
 * changes the state, and an effect then turns the pager; a swipe is reported by the pager and
 * written to the state. The last known page, held in a ref, tells the two apart, so a swipe isn't
 * answered with a command to turn.
 */
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { ArticleLibraryScreen } from '@/components/features/library/article-library-screen';
import { usePressGuard } from '@/components/shared/press/use-press-guard';
import { MotionActivity } from '@/components/shared/status/motion-activity';
import { MAIN_TAB_KEYS } from '@/lib/places/main-tab-model';
import { GlassScene } from '@/platform/glass-views';
import { PagingView, type PagingViewHandle } from '@/platform/paging-view';
import { ProfileTab, VocabularyTab } from './later-tabs';
import { LaunchDeferredPage } from './launch-deferred-page';
import { MainGlassTabBar } from './tab-bar/main-glass-tab-bar';
import type { MainNavState } from './use-main-nav-state';
import { useOpenSearch } from './use-open-search';

interface MainTabPagerProps {
  /** Whether the tab screen has the navigation's focus. */
  focused: boolean;
  nav: MainNavState;
}

/** The main tabs on phones: pages side by side under the floating tab bar. */
export function MainTabPager({ focused, nav }: MainTabPagerProps) {
  const { state, selectTab, selectArticlePage } = nav;
  // A tab that has no page here gives -1 and falls back to the first page.
  const currentPage = Math.max(0, MAIN_TAB_KEYS.indexOf(state.tab));
  const openSearch = useOpenSearch();
  const guard = usePressGuard();
  const pager = useRef<PagingViewHandle>(null);

  // The page that the pager is known to show. Only a change that it doesn't know of is a command.
  const lastKnownPage = useRef(currentPage);
  // Pressing the third tab on the first page makes currentPage 2 while the ref holds 0, so the
  // pager is told to turn. After a swipe both are 2 and nothing is sent.
  useEffect(() => {
    if (lastKnownPage.current === currentPage) return;
    lastKnownPage.current = currentPage;
    pager.current?.turnTo(currentPage);
  }, [currentPage]);

  const selectPage = useCallback(
    (page: number) => {
      // An index outside the tabs finds no key and is ignored.
      const tab = MAIN_TAB_KEYS[page];
      if (tab) selectTab(tab);
    },
    [selectTab],
  );
  const followPager = useCallback(
    (page: number) => {
      // Must come before the state change: the effect compares against this value, and an old one
      // would send the pager to the page it already shows.
      lastKnownPage.current = page;
      selectPage(page);
    },
    [selectPage],
  );
  // The index just past the last tab means search, which opens without changing the tab.
  const pressTab = useCallback(
    (index: number) => (index === MAIN_TAB_KEYS.length ? openSearch() : selectPage(index)),
    [openSearch, selectPage],
  );
  const leaveArticles = useCallback(
    (direction: 'left' | 'right') => {
      // Only a swipe to the left leads on, since no page lies before the articles. The ref stays
      // as it is, so the effect turns the pager.
      if (direction === 'left') selectTab('vocabulary');
    },
    [selectTab],
  );

  // The page numbers below are positions in MAIN_TAB_KEYS, so pages and keys must keep the same
  // order. Motion also needs focus, whereas the deferred pages go by the current page alone, so a
  // screen opening on top doesn't make them inactive.
  const isShown = (page: number) => focused && page === currentPage;
  const pages = (
    <PagingView
      ref={pager}
      initialPage={lastKnownPage.current}
      // On the first page a sideways swipe belongs to the article pages within it.
      swipeEnabled={currentPage !== 0}
      onPageSelected={followPager}
      onDragStart={guard.activate}
      onDragEnd={guard.release}
    >
      <View key="index" testID="index-page" className="flex-1">
        <MotionActivity active={isShown(0)}>
          <ArticleLibraryScreen
            activePathTab={state.articlePage}
            onActivePathTabChange={selectArticlePage}
            onMainBoundarySwipe={leaveArticles}
          />
        </MotionActivity>
      </View>
      <View key="vocabulary" testID="vocabulary-page" className="flex-1">
        <MotionActivity active={isShown(1)}>
          <LaunchDeferredPage active={currentPage === 1}>
            <VocabularyTab />
          </LaunchDeferredPage>
        </MotionActivity>
      </View>
      <View key="me" testID="me-page" className="flex-1">
        <MotionActivity active={isShown(2)}>
          <LaunchDeferredPage active={currentPage === 2}>
            <ProfileTab active={currentPage === 2} />
          </LaunchDeferredPage>
        </MotionActivity>
      </View>
    </PagingView>
  );

  return (
    <View className="flex-1 bg-app dark:bg-app-dark">
      <GlassScene scene={pages}>
        <MainGlassTabBar activeIndex={currentPage} onTabPress={pressTab} />
      </GlassScene>
    </View>
  );
}
