/*
 * Joins the selected tab and the article page into one state for the main screen. The two halves
 * live in separate hooks and are memoised together, and the destination is derived from them at
 * each render. Changes arrive from the screen's own controls, from tab requests and from deep
 * links.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { firstMainTab, useDeepLinkTabRequests } from '@/lib/places/deep-link-tabs';
import {
  type ArticlePage,
  applyMainTabRequest,
  destinationOf,
  type MainDestination,
  type MainTabKey,
  type MainTabState,
  stateForDestination,
} from '@/lib/places/main-tab-model';
import { useMainTabRequests } from '@/lib/places/main-tab-requests';
import { useArticlePathTab } from '@/lib/places/use-article-path-tab';

export interface MainNavState {
  state: MainTabState;
  destination: MainDestination;
  goTo: (destination: MainDestination) => void;
  selectTab: (tab: MainTabKey) => void;
  selectArticlePage: (page: ArticlePage) => void;
}

/** What the main tab screen shows, and every way of changing it. */
export function useMainNavState(): MainNavState {
  const { status } = useAuthState();
  const [articlePage, selectArticlePage] = useArticlePathTab(status);
  const [tab, selectTab] = useState<MainTabKey>(firstMainTab);
  const state = useMemo(() => ({ tab, articlePage }), [tab, articlePage]);

  // Two changes within one turn build on each other, not on what was last drawn.
  const latest = useRef(state);
  // Brings the ref up to date after changes that don't go through apply, such as a plain
  // selectTab.
  useEffect(() => {
    latest.current = state;
  }, [state]);

  const apply = useCallback(
    (next: MainTabState) => {
      // Set before the state setters, which only take effect at the next render. A second goTo in
      // the same turn thus starts from the first one's result.
      latest.current = next;
      selectTab(next.tab);
      selectArticlePage(next.articlePage);
    },
    [selectArticlePage],
  );
  const goTo = useCallback(
    (destination: MainDestination) => apply(stateForDestination(latest.current, destination)),
    [apply],
  );
  useMainTabRequests((request) => apply(applyMainTabRequest(latest.current, request)));
  useDeepLinkTabRequests();

  return { state, destination: destinationOf(state), goTo, selectTab, selectArticlePage };
}
