/*
 * Runs two paged searches for one query, by written form or reading and by meaning, and merges
 * them into a single list of rows. The word search runs for a non-empty query, the meaning search
 * when canSearchByMeaning accepts it, and both wait until the learning language is known. Their
 * pages go through buildDictionaryResultRows, while the pending and failed flags are worked out
 * from both queries together. Callers load further pages per group.
 */
import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { useMemo } from 'react';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { useStableCallback } from '@/lib/use-stable-callback';
import { canSearchByMeaning } from './can-search-by-meaning';
import { buildDictionaryResultRows, type DictionaryGroupName } from './dictionary-result-rows';
import { nextPage, SECTION_PAGE_SIZE, searchSectionQuery } from './search-queries';

const STALE_MS = 300_000;

/** Words of the dictionary by how they are written or read, and by what they mean. */
export function useDictionarySearch(query: string) {
  const { language, ready } = useLearningLanguageState();
  const byMeaning = canSearchByMeaning(query);
  const words = useInfiniteQuery({
    ...searchSectionQuery('vocabulary', query, language),
    enabled: ready && query !== '',
    staleTime: STALE_MS,
    // Keeps the former results on screen while a new query loads, but not across a change of
    // language. Index 3 has to be the place of the language in the key that searchSectionQuery
    // builds.
    placeholderData: (previous, before) => (before?.queryKey[3] === language ? previous : undefined),
  });
  const meaning = useInfiniteQuery({
    ...meaningSearchQuery(query, language),
    enabled: ready && byMeaning,
  });

  const wordPages = words.data?.pages;
  // Meaning results kept as placeholders are dropped here once the query no longer qualifies,
  // since the disabled query may still hold them.
  const meaningPages = byMeaning ? meaning.data?.pages : undefined;
  const rows = useMemo(
    () =>
      buildDictionaryResultRows(
        {
          hits: wordPages?.flatMap(({ items }) => items.filter((item) => 'written' in item)) ?? [],
          hasMore: words.hasNextPage,
        },
        meaningPages
          ? { hits: meaningPages.flatMap(({ items }) => items), hasMore: meaning.hasNextPage }
          : null,
      ),
    [wordPages, words.hasNextPage, meaningPages, meaning.hasNextPage],
  );

  // Placeholder rows belong to an earlier query, so they don't count as an answer; an error does.
  const isAnswered = ({ isPending, isPlaceholderData }: typeof words | typeof meaning) =>
    !isPending && !isPlaceholderData;
  return {
    rows,
    pending: rows.length === 0 && !(isAnswered(words) && (!byMeaning || isAnswered(meaning))),
    failed: rows.length === 0 && words.isError && (!byMeaning || meaning.isError),
    loadingMore: words.isFetchingNextPage || meaning.isFetchingNextPage,
    retry: useStableCallback(() => {
      words.refetch();
      if (byMeaning) meaning.refetch();
    }),
    loadMore: useStableCallback((group: DictionaryGroupName) => {
      const asked = group === 'words' ? words : meaning;
      // Asking for a page during another fetch of the same query could disturb that fetch, so such
      // a request is ignored.
      if (asked.hasNextPage && !asked.isFetching) asked.fetchNextPage();
    }),
  };
}

const meaningSearchQuery = (q: string, language: PrimaryLanguageCode) =>
  infiniteQueryOptions({
    queryKey: ['vocabulary-meaning-search', q, language] as const,
    queryFn: ({ pageParam: page, signal }) =>
      mobileRpc.app.vocabulary.searchMeaning({ q, page, limit: SECTION_PAGE_SIZE, language }, { signal }),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    staleTime: STALE_MS,
    // Same rule as for the words, but the language sits at index 2 of this key.
    placeholderData: (previous, before) => (before?.queryKey[2] === language ? previous : undefined),
  });
