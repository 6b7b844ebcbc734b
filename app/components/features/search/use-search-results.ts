/*
 * Supplies the two views of the general search: an overview across the result types, and one type
 * page by page. Both wait for the learning language and a non-empty query, then turn the response
 * into rows inside a memo, so the rows keep their identity between renders with unchanged data.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import type { SearchResultType } from '@wendle/common';
import { useMemo } from 'react';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { findDictionaryTools } from '../tools/dictionary-tools';
import { searchOverviewQuery, searchSectionQuery } from './search-queries';
import { buildOverviewRows, buildSectionRows } from './search-rows';

const STALE_MS = 60_000;

/** The first results of every type, and the learning tools that the query names. */
export function useSearchOverview(query: string) {
  const { language, ready } = useLearningLanguageState();
  const overview = useQuery({
    ...searchOverviewQuery(query, language),
    enabled: ready && query !== '',
    staleTime: STALE_MS,
  });
  const rows = useMemo(() => buildOverviewRows(overview.data), [overview.data]);
  // Tools are matched without a request, so they can appear before the overview has loaded or when
  // it fails.
  const tools = useMemo(() => findDictionaryTools(query), [query]);
  return { overview, rows, tools };
}

/** All results of one type, page by page. */
export function useSearchSection(type: SearchResultType, query: string) {
  const { language, ready } = useLearningLanguageState();
  const section = useInfiniteQuery({
    ...searchSectionQuery(type, query, language),
    enabled: ready && query !== '',
    staleTime: STALE_MS,
  });
  const pages = section.data?.pages;
  // The fallback to an empty array stays inside the memo; outside it, a new array at each render
  // would rebuild the rows each time.
  const rows = useMemo(() => buildSectionRows(type, pages ?? []), [type, pages]);
  return { section, rows };
}
