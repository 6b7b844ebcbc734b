/*
 * Offers pictures in two ways: for a list whose words are known together, and for a single word in
 * an element of its own. A list is cleaned, cut into batches and fetched with one query per batch,
 * whose answers are merged into one map. Single words go through a shared loader that gathers them
 * into common requests. Both keep their answers by locale, under separate keys.
 */
import { queryOptions, useQueries, useQuery, useQueryClient } from '@tanstack/react-query';
import { findVocabularyWordImage, VOCABULARY_IMAGES_BATCH_MAX, vocabularyWordImageMap } from '@wendle/common';
import type { WordImage } from '@wendle/common/contract';
import { useCallback, useMemo } from 'react';
import { useI18n } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import {
  chunksOf,
  createWordImageLoader,
  isPicturable,
  type PicturedWord,
  type WordText,
} from './word-image-loader';

/**
 * The first part of each list's key. The search for known pictures matches by this and the locale,
 * so it finds the answers of other lists too.
 */
const LIST_KEY = 'vocabulary-images';
/**
 * Fresh for half an hour, and kept for an hour once unused.
 */
const IMAGE_QUERY = { staleTime: 1_800_000, gcTime: 3_600_000, retry: false } as const;

/** The pictures of the words of one list. */
export function useWordImages(
  words: readonly WordText[],
  { enabled = true }: { enabled?: boolean } = {},
): { get: (text: string, reading?: string) => WordImage | undefined } {
  const { locale } = useI18n();
  const client = useQueryClient();
  // A list that grows asks for its last words together with new ones. Their pictures stay meanwhile.
  const known = useCallback(
    () =>
      client
        .getQueriesData<PicturedWord[]>({ queryKey: [LIST_KEY, locale] })
        .flatMap(([, answer]) => answer ?? []),
    [client, locale],
  );
  // A new array with the same words is cut up again but leads to equal keys, so nothing is fetched
  // anew.
  const batches = useMemo(() => chunksOf(picturableWords(words), VOCABULARY_IMAGES_BATCH_MAX), [words]);
  // Each batch has its own query, so one that fails leaves the others' pictures in place. The
  // combine function stands outside the hook to keep its identity, which lets React Query reuse
  // the merged map until a result changes.
  const images = useQueries({
    queries: batches.map((batch) =>
      queryOptions({
        ...IMAGE_QUERY,
        queryKey: [LIST_KEY, locale, batch],
        queryFn: ({ signal }) =>
          mobileRpc.app.vocabulary.images.forWords({ words: batch, language: locale }, { signal }),
        placeholderData: known,
        enabled,
      }),
    ),
    combine: combineWordImages,
  });
  const get = useCallback(
    (text: string, reading?: string) => findVocabularyWordImage(images, text, reading),
    [images],
  );
  // The returned object changes only when the pictures do, so it can serve as a dependency or a
  // prop.
  return useMemo(() => ({ get }), [get]);
}

/**
 * A batch without data adds nothing, so pictures appear as the batches arrive.
 */
const combineWordImages = (results: readonly { data?: readonly PicturedWord[] }[]) =>
  vocabularyWordImageMap(results.flatMap(({ data }) => data ?? []));

/** Each word once, as it stands first. */
function picturableWords(words: readonly WordText[]): WordText[] {
  // For ' 猫', '猫' and '食べる' only one 猫 remains: the first is trimmed, the second is a repeat and
  // the third contains kana. The first one's reading is kept, and an empty reading is left out.
  const kept = new Map<string, WordText>();
  for (const { text: written, reading } of words) {
    const text = written.trim();
    if (isPicturable(text) && !kept.has(text)) kept.set(text, { text, ...(reading && { reading }) });
  }
  return [...kept.values()];
}

/**
 * Created once for the module, because only requests made through the same loader can be gathered.
 */
const loadWordImage = createWordImageLoader((words, language) =>
  mobileRpc.app.vocabulary.images.forWords({ words, language }),
);

/** The picture of one word; words that ask at the same time share a request. */
export function useWordImage(text: string, reading = '', enabled = true): WordImage | undefined {
  const { locale } = useI18n();
  const { data } = useQuery({
    ...IMAGE_QUERY,
    queryKey: ['vocabulary-image', locale, text, reading],
    // No abort signal is handed on, as the request may carry the words of other elements too.
    queryFn: () => loadWordImage({ text, ...(reading && { reading }) }, locale),
    enabled: enabled && isPicturable(text),
  });
  // Null, the answer for a word without a picture, becomes undefined, so callers can't tell it
  // from one still loading.
  return data ?? undefined;
}
