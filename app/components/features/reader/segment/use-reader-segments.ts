/*
 * Turns an article and the learner's saved words into rows, with lookups by segment id beside
 * them. The saved words are first reduced to a string key, and the rows depend on that key instead
 * of the set, so a new set that yields the same key keeps the old rows and lookups.
 */
import type { ArticleDetail } from '@wendle/common/contract';
import { useMemo, useState } from 'react';
import type { ReaderToken } from '../text/reader-tokens';
import { articleSavedKey, readerSegmentItems } from './reader-segment-items';
import { type ReaderSegmentItem, ReaderSegmentsCache } from './reader-segments-cache';

export interface ReaderSegments {
  readonly segments: readonly ReaderSegmentItem[];
  readonly byId: ReadonlyMap<string, ReaderSegmentItem>;
  readonly textById: ReadonlyMap<string, string>;
  readonly tokensById: TokensById;
}

/** They are built as they are asked for. */
export type TokensById = Pick<ReadonlyMap<string, readonly ReaderToken[]>, 'get'>;

/**
 * One shared array, so that without an article the lookups are not rebuilt on each render.
 */
const NO_SEGMENTS: readonly ReaderSegmentItem[] = [];

/** The article's rows. They change only with the article and with the saved words that occur in it. */
export function useReaderSegments(
  detail: ArticleDetail | null,
  savedWords: ReadonlySet<string>,
): ReaderSegments {
  // Made once per mounted hook and kept for its lifetime, also when the article changes.
  const [cache] = useState(() => new ReaderSegmentsCache());
  const articleKey = useMemo(() => (detail ? articleSavedKey(detail, savedWords) : ''), [detail, savedWords]);
  const segments = useMemo(
    () => (detail ? cache.list(readerSegmentItems(detail, articleKey, cache)) : NO_SEGMENTS),
    [detail, articleKey, cache],
  );
  return useMemo(() => {
    const byId = new Map(segments.map((segment) => [segment.id, segment]));
    const textById = new Map(segments.map(({ id, text }) => [id, text]));
    // Tokens are read inside get, so building the maps touches no row's tokens. An unknown id
    // gives undefined.
    return { segments, byId, textById, tokensById: { get: (id) => byId.get(id)?.tokens } };
  }, [segments]);
}
