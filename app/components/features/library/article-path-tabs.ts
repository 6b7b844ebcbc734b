import type { ArticlePage } from '@/lib/places/main-tab-model';

/** The pages of the article tab in their order, with the names of their labels. */
export const ARTICLE_PATH_TABS = [
  { page: 'next', label: 'next', shortLabel: 'nextShort' },
  { page: 'path', label: 'library', shortLabel: 'library' },
  { page: 'blog', label: 'blog', shortLabel: 'blog' },
] as const satisfies { page: ArticlePage; label: string; shortLabel: string }[];

export const articlePathTabIndex = (page: ArticlePage): number =>
  Math.max(
    0,
    ARTICLE_PATH_TABS.findIndex((tab) => tab.page === page),
  );

export const articlePathTabAt = (index: number): ArticlePage => ARTICLE_PATH_TABS[index]?.page ?? 'path';
