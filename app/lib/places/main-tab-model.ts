import type { Messages } from '@/i18n/messages';

export const MAIN_TAB_KEYS = ['index', 'vocabulary', 'me'] as const;

export type MainTabKey = (typeof MAIN_TAB_KEYS)[number];

/** The pages inside the index tab, side by side: the next articles, the library and the blog. */
export const ARTICLE_PAGES = ['next', 'path', 'blog'] as const;

export type ArticlePage = (typeof ARTICLE_PAGES)[number];

const [, ...OTHER_TABS] = MAIN_TAB_KEYS;

export const MAIN_DESTINATIONS = [...ARTICLE_PAGES, ...OTHER_TABS] as const;

export type MainDestination = (typeof MAIN_DESTINATIONS)[number];

/** The article page is kept while another tab is shown. */
export interface MainTabState {
  tab: MainTabKey;
  articlePage: ArticlePage;
}

export interface MainTabRequest {
  tab: MainTabKey;
  /** Left out, the page stays as it is. */
  articlePage?: ArticlePage;
}

type AuthStatus = 'loading' | 'authenticated' | 'anonymous';

export function destinationTitle(destination: MainDestination, messages: Messages): string {
  if (!isArticlePage(destination)) return messages.tabs[destination];
  return messages.articles.tabs[destination === 'path' ? 'library' : destination];
}

export const isArticlePage = (value: unknown): value is ArticlePage =>
  ARTICLE_PAGES.some((page) => page === value);

export const destinationOf = ({ tab, articlePage }: MainTabState): MainDestination =>
  tab === 'index' ? articlePage : tab;

export const stateForDestination = (state: MainTabState, destination: MainDestination): MainTabState =>
  isArticlePage(destination)
    ? { tab: 'index', articlePage: destination }
    : { tab: destination, articlePage: state.articlePage };

export const applyMainTabRequest = (state: MainTabState, request: MainTabRequest): MainTabState => ({
  tab: request.tab,
  articlePage: request.articlePage ?? state.articlePage,
});

export const defaultArticlePathTab = (signedIn: boolean, newcomer = false): ArticlePage =>
  signedIn || newcomer ? 'next' : 'path';

/** The page that a settled sign-in or sign-out leads to; null when nothing has changed. */
export const articlePathTabReset = (
  previous: AuthStatus | null,
  status: AuthStatus,
  newcomer = false,
): ArticlePage | null =>
  status === 'loading' || status === previous
    ? null
    : defaultArticlePathTab(status === 'authenticated', newcomer);
