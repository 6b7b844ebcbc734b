/*
 * Fetches blog lists and single posts over the mobile RPC, reshapes list answers into the app's
 * page form and falls back to the source locale for posts.
 */
import { BLOG_SOURCE_LOCALE, type BlogLocale } from '@wendle/common';
import type { BlogPage, BlogPostSummary } from '@wendle/common/contract';
import type { PaginatedPage } from '@/lib/articles/fetch-articles';
import { mobileRpc } from '@/lib/mobile-rpc';

export interface BlogListQuery {
  locale: BlogLocale;
  query?: string;
  category?: string;
}

export async function fetchBlogListPage(
  page: number,
  { locale, query = '', category }: BlogListQuery,
  signal?: AbortSignal,
): Promise<PaginatedPage<BlogPostSummary>> {
  // A query of spaces only is left out of the request, like a missing category.
  const text = query.trim();
  const answer = await mobileRpc.app.blog.list(
    { locale, page, ...(text ? { query: text } : {}), ...(category ? { category } : {}) },
    { signal },
  );
  if (!answer) return { items: [], hasMore: false };
  // Pages count from 1: with 10 a page and 25 in total, page 2 gives 20 < 25 and more to come,
  // page 3 gives 30 and the end.
  return { items: answer.entries, hasMore: answer.page * answer.pageSize < answer.total };
}

/** The post in the asked locale, else in the one that every post is written in. */
export async function fetchBlogPage(
  slug: string,
  locale: BlogLocale,
  signal?: AbortSignal,
): Promise<BlogPage | null> {
  const page = await mobileRpc.app.blog.page({ locale, slug }, { signal });
  // Only an empty answer leads to the second request; a rejected call goes straight to the caller.
  if (page || locale === BLOG_SOURCE_LOCALE) return page;
  return mobileRpc.app.blog.page({ locale: BLOG_SOURCE_LOCALE, slug }, { signal });
}
