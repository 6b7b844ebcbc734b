import { ARTICLE_PAGES, type ArticlePage } from '@/lib/places/main-tab-model';

const LABELS = {
  next: { label: 'next', shortLabel: 'nextShort' },
  path: { label: 'library', shortLabel: 'library' },
  blog: { label: 'blog', shortLabel: 'blog' },
} as const satisfies Record<ArticlePage, { label: string; shortLabel: string }>;

/** The pages of the article tab in their order, with the names of their labels. */
export const ARTICLE_PATH_TABS = ARTICLE_PAGES.map((page) => ({ page, ...LABELS[page] }));

export const articlePathTabIndex = (page: ArticlePage): number => ARTICLE_PAGES.indexOf(page);

export const articlePathTabAt = (index: number): ArticlePage => ARTICLE_PAGES[index] ?? 'path';
