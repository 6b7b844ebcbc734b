/*
 * Gathers the data of a word page from several queries into one object. The entry comes first and
 * is turned to the chosen reading, if there is one; extras, articles, relations and examples are
 * each fetched under a condition of their own and fill in around it. A chosen reading goes into
 * the keys and requests of extras and examples, which keeps its results apart from the entry's.
 * Loading, error and retry of the related parts join the states of two queries.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { examplesForReading, type PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { useEffect, useMemo } from 'react';
import { useT } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useMobileConfig } from '@/lib/updates/use-mobile-config';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { useWordRelations } from '../use-word-relations';
import { useWordDetail } from '../word-detail-query';
import { mergeDetailExtras, needsDetailExtras } from './detail-extras';
import { isEntryReading, withPreferredReading } from './preferred-reading';
import { SHOWN_ARTICLES } from './related-articles';
import { buildRelatedGroups } from './related-groups';

export interface ReadingTab {
  reading: string;
  definitionEn: string;
  /** Whether the word is usually read like this. */
  isEntry: boolean;
}

interface WordPageOptions {
  /** One of several readings of the word. */
  reading: string | undefined;
  /** Keeps the word among those that the user looked up. */
  recordLookup: boolean;
}

/**
 * How long extras stay cached once nothing uses them. Their staleTime is infinite, so until then
 * they don't go stale with time.
 */
const EXTRAS_KEPT_MS = 600_000;
const ARTICLES_STALE_MS = 600_000;
const EXAMPLES_STALE_MS = 300_000;

/** All that the page of a word shows. */
export function useVocabularyDetail(text: string, { reading, recordLookup }: WordPageOptions) {
  const messages = useT();
  const { status } = useAuthState();
  const signedIn = status === 'authenticated';
  const { language, ready } = useLearningLanguageState();
  // Waits for the language and the sign-in state, as both are passed to the query; otherwise it
  // could ask as a guest first and then again as a user.
  const query = useWordDetail(text, language, signedIn, ready && status !== 'loading');
  const entry = query.data;

  // Memoised because a chosen reading makes a new detail object, which would otherwise rerun the
  // memos below on each render.
  const shown = useMemo(() => entry && withPreferredReading(entry, reading), [entry, reading]);
  const detail = shown?.detail;
  // Stays undefined when the asked reading is the entry's own or isn't among its pronunciations,
  // so such a page has the same extras and examples keys as the plain one.
  const preferredReading = shown?.preferred ? shown.detail.reading : undefined;
  useLookupRecord(detail?.written, signedIn && recordLookup);

  // Spreading undefined adds nothing, so the requests carry no reading unless one is chosen.
  const ofChosenReading = preferredReading && { reading: preferredReading };
  // A chosen reading needs extras in any case, because the entry's own surroundings are withheld
  // from it below.
  const wantsExtras = detail !== undefined && (preferredReading !== undefined || needsDetailExtras(detail));
  const extrasQuery = useQuery({
    queryKey: ['vocabulary-detail-extras', text, language, preferredReading ?? ''],
    queryFn: ({ signal }) =>
      mobileRpc.app.vocabulary.detailExtras({ text, language, ...ofChosenReading }, { signal }),
    enabled: wantsExtras,
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: EXTRAS_KEPT_MS,
  });
  // A chosen reading has surroundings of its own.
  const own = preferredReading ? undefined : detail;
  const extras = extrasQuery.data;
  const { related, relatedArticles } = useMemo(() => mergeDetailExtras(own, extras), [own, extras]);
  const articlesQuery = useArticleMatches(text, language, ready);
  const { data: relations } = useWordRelations(
    {
      text,
      reading: detail?.reading ?? '',
      definitionEn: detail?.definitionEn ?? '',
      entryType: detail?.entryType,
    },
    language,
    signedIn && detail !== undefined,
  );
  const relatedGroups = useMemo(
    () => (detail ? buildRelatedGroups(detail, related, relations, messages) : []),
    [detail, related, relations, messages],
  );

  // The last argument tells whether the entry's own reading is shown.
  const ofReading = (examples: VocabularyDetail['examples'] = []) =>
    examplesForReading(examples, detail?.reading, !preferredReading);
  // Examples that came with the entry win; the query below runs only when none of them fits the
  // reading.
  const ownExamples = ofReading(detail?.examples);
  const locked = !signedIn && detail?.requiresAuth === true;
  // The key holds signedIn, so an answer given to a guest isn't reused after signing in.
  const examplesQuery = useQuery({
    queryKey: ['vocabulary-examples', text, language, signedIn, preferredReading ?? ''],
    queryFn: ({ signal }) =>
      mobileRpc.app.vocabulary.examples({ text, language, ...ofChosenReading }, { signal }),
    enabled: detail !== undefined && ownExamples.length === 0 && !locked,
    staleTime: EXAMPLES_STALE_MS,
  });
  const examples = ownExamples.length > 0 ? ownExamples : ofReading(examplesQuery.data?.examples);

  // A failed refetch doesn't count as failed while an entry is held. Article matches win over the
  // articles in the extras, even when the matches are an empty list, and an extras error counts
  // only without matches.
  return {
    language,
    detail,
    preferredReading,
    readings: useMemo(() => readingTabs(entry), [entry]),
    failed: text === '' || (query.isError && entry === undefined),
    retry: query.refetch,
    /** Whether an account would bring more. */
    locked,
    relatedGroups,
    relatedLoading: extrasQuery.isFetching || articlesQuery.isFetching,
    relatedArticles: articlesQuery.data?.items ?? relatedArticles,
    relatedError: articlesQuery.isError || (extrasQuery.isError && !articlesQuery.data),
    // refetch runs even on a disabled query, so both conditions are checked here; without them a
    // retry would send requests that are held back above.
    retryRelated: () => {
      if (wantsExtras) extrasQuery.refetch();
      if (articlesQuery.isEnabled) articlesQuery.refetch();
    },
    examples,
    examplesLoading: examplesQuery.isFetching && examples.length === 0,
    examplesLocked: examples.length === 0 && (locked || examplesQuery.data?.requiresAuth === true),
  };
}

/** Articles in which the word stands in any form, from servers that can tell. */
function useArticleMatches(text: string, language: PrimaryLanguageCode, ready: boolean) {
  // Until the config has arrived, the comparison with true fails and the query stays off. The page
  // then shows the articles from the extras.
  const { data: config } = useMobileConfig();
  return useQuery({
    queryKey: ['vocabulary-article-matches', text, language],
    queryFn: ({ signal }) =>
      mobileRpc.app.mobile.vocabularyArticles({ text, language, page: 1, limit: SHOWN_ARTICLES }, { signal }),
    enabled: text !== '' && ready && config?.capabilities.vocabularyArticles === true,
    staleTime: ARTICLES_STALE_MS,
  });
}

/** The usual reading first. */
function readingTabs(entry: VocabularyDetail | undefined): ReadingTab[] {
  if (!entry || entry.pronunciations.length < 2) return [];
  // map makes a new array, so sorting leaves the cached entry alone. The sort is stable: with B as
  // the usual reading, A, B, C becomes B, A, C.
  return entry.pronunciations
    .map(({ reading, definitionEn }) => ({
      reading,
      definitionEn,
      isEntry: isEntryReading(entry, reading),
    }))
    .sort((a, b) => Number(b.isEntry) - Number(a.isEntry));
}

/**
 * Runs when the word or the wish to record changes, not on each render, so signing in on an open
 * page still records it. The recent lookups are marked stale only after the server has answered,
 * and a failure is ignored, as nothing on the page depends on it.
 */
function useLookupRecord(written: string | undefined, wanted: boolean): void {
  const client = useQueryClient();
  useEffect(() => {
    if (!wanted || written === undefined) return;
    mobileRpc.app.vocabulary
      .recordLookup({ text: written })
      .then(() => client.invalidateQueries({ queryKey: ['vocabulary-recent-lookups'] }))
      .catch(() => {});
  }, [wanted, written, client]);
}
