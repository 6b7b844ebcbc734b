/*
 * Defines the query for a word's example sentences once, as options that can be used without the
 * hook, and wraps it in a hook that can be held back.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { mobileRpc } from '@/lib/mobile-rpc';

const STALE_MS = 60_000;

/** Sentences that use a word. */
export const wordExamplesQuery = (text: string, language: PrimaryLanguageCode) =>
  queryOptions({
    queryKey: ['vocabulary-examples', text, language],
    queryFn: ({ signal }) => mobileRpc.app.vocabulary.examples({ text, language }, { signal }),
  });

/**
 * An empty text sends no request even when enabled; a caller may replace the one-minute freshness.
 */
export const useWordExamples = (
  text: string,
  language: PrimaryLanguageCode,
  enabled: boolean,
  staleTime = STALE_MS,
) => useQuery({ ...wordExamplesQuery(text, language), enabled: enabled && text !== '', staleTime });
