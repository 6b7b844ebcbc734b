/*
 * Describes the query for a word's dictionary entry and passes the bookmark state in each answer
 * on to the saved words. Key, options and hook build on one another, so they address the same
 * cache entry.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { mobileRpc } from '@/lib/mobile-rpc';
import { noteMarks } from '../learning/saved';

const STALE_MS = 300_000;

/**
 * Signing in or out changes the key, so a guest's entry isn't shown to a user.
 */
export const vocabularyDetailKey = (text: string, language: PrimaryLanguageCode, signedIn: boolean) =>
  ['vocabulary-detail', text, language, signedIn] as const;

/** The dictionary's entry of a word. A signed-in user's holds more than a guest's. */
export const wordDetailQuery = (text: string, language: PrimaryLanguageCode, signedIn: boolean) =>
  queryOptions({
    queryKey: vocabularyDetailKey(text, language, signedIn),
    queryFn: ({ signal }) =>
      noteMarks(
        mobileRpc.app.vocabulary.detail({ text, language }, { signal }),
        ({ written, isBookmarked }) => ({ words: [[written, isBookmarked]] }),
      ),
    staleTime: STALE_MS,
  });

/**
 * Enabled unless the caller says otherwise, but an empty text is never asked for.
 */
export const useWordDetail = (
  text: string,
  language: PrimaryLanguageCode,
  signedIn: boolean,
  enabled = true,
) => useQuery({ ...wordDetailQuery(text, language, signedIn), enabled: enabled && text !== '' });
