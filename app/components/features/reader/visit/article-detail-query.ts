import { queryOptions } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { mobileRpc } from '@/lib/mobile-rpc';

/** One article version with its translations in one language. */
export const articleDetailQuery = (slug: string, language: PrimaryLanguageCode) =>
  queryOptions({
    queryKey: ['article-detail', slug, language],
    queryFn: ({ signal }) => mobileRpc.app.article.detail({ slug, language }, { signal }),
  });

/** Begins the keys of one article in every language. */
export const articleDetailKeys = (slug: string) => ['article-detail', slug];
