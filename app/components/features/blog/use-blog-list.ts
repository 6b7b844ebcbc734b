import type { BlogLocale } from '@wendle/common';
import type { BlogPostSummary } from '@wendle/common/contract';
import { useCacheNamespace } from '@/lib/use-learning-language';
import { type PaginatedListState, usePaginatedList } from '@/lib/use-paginated-list';
import { blogPostKey } from './blog-post-memory';
import { type BlogListQuery, fetchBlogListPage } from './fetch-blog';
import { isWholePostPage } from './kept-posts';
import { useBlogLocale } from './use-blog-locale';

export type BlogFilters = Omit<BlogListQuery, 'locale'>;

export interface BlogListState extends PaginatedListState<BlogPostSummary> {
  locale: BlogLocale;
  /** Changes with the filters and the locale. */
  resetKey: string;
}

const LIST_KEY = ['blog-list'];

export function useBlogList(enabled = true, { query, category }: BlogFilters = {}): BlogListState {
  const locale = useBlogLocale();
  const namespace = useCacheNamespace();
  const params: BlogListQuery = { locale, ...(query ? { query } : {}), ...(category ? { category } : {}) };
  const list = usePaginatedList({
    queryKey: LIST_KEY,
    params,
    loadPage: fetchBlogListPage,
    getItemKey: blogPostKey,
    cache: { namespace, family: 'blog-list', isWhole: isWholePostPage },
    enabled,
  });
  return { ...list, locale, resetKey: JSON.stringify(params) };
}
