/*
 * Loads a post by its slug in the reader's blog locale and caches the answer.
 */
import { useQuery } from '@tanstack/react-query';
import { fetchBlogPage } from '../fetch-blog';
import { useBlogLocale } from '../use-blog-locale';

/**
 * A post opened again within these five minutes comes from the cache without a new fetch.
 */
const STALE_MS = 300_000;

/** Begins the keys of a post in every locale. */
export const blogPageKey = (slug: string) => ['blog-page', slug] as const;

export function useBlogPost(slug: string) {
  const locale = useBlogLocale();
  // The key holds the asked locale even where fetchBlogPage fell back to the source one.
  return useQuery({
    queryKey: [...blogPageKey(slug), locale],
    queryFn: ({ signal }) => fetchBlogPage(slug, locale, signal),
    enabled: slug !== '',
    staleTime: STALE_MS,
  });
}
