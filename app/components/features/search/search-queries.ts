/*
 * Builds the query options for the two ways to fetch results: a few of every type at once, or one
 * type page by page. Whatever changes the answer is in the key, so another text, type or language
 * gets its own cache entry.
 */
import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query';
import type { PrimaryLanguageCode, SearchResultType } from '@wendle/common';
import { mobileRpc } from '@/lib/mobile-rpc';

const GROUP_SIZE = 6;
export const SECTION_PAGE_SIZE = 20;

/**
 * The language has to stay third in the key, as placeholderData reads it there by index to keep
 * results in another language from standing in.
 */
export const searchOverviewQuery = (q: string, language: PrimaryLanguageCode) =>
  queryOptions({
    queryKey: ['search-overview', q, language] as const,
    queryFn: ({ signal }) => mobileRpc.app.search.overview({ q, limit: GROUP_SIZE, language }, { signal }),
    // Until the next results come, the last ones stay. That nothing was found says nothing of the next query.
    placeholderData: (previous, query) =>
      previous && previous.total > 0 && query?.queryKey[2] === language ? previous : undefined,
  });

export const searchSectionQuery = (type: SearchResultType, q: string, language: PrimaryLanguageCode) =>
  infiniteQueryOptions({
    queryKey: ['search-section', type, q, language] as const,
    queryFn: ({ pageParam: page, signal }) =>
      mobileRpc.app.search.section({ q, type, page, limit: SECTION_PAGE_SIZE, language }, { signal }),
    initialPageParam: 1,
    getNextPageParam: nextPage,
  });

/**
 * Pages count from 1. Page 1 of 3 gives 2; page 3 of 3 gives undefined, which tells the infinite
 * query that there is no next page.
 */
export const nextPage = ({ page, totalPages }: { page: number; totalPages: number }): number | undefined =>
  page < totalPages ? page + 1 : undefined;
