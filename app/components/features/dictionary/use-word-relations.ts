/*
 * Asks for a word's synonyms and antonyms, and holds the request back until the caller allows it
 * and both the text and an English definition are there. A lookup that is still loading can
 * therefore pass empty strings without causing a request.
 */
import { useQuery } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { mobileRpc } from '@/lib/mobile-rpc';

interface RelationsInput {
  text: string;
  reading: string;
  definitionEn: string;
  entryType?: VocabularyDetail['entryType'];
}

/**
 * A whole day: 24 × 60 × 60 × 1000 milliseconds.
 */
const STALE_MS = 86_400_000;

/** Words of the same and of the opposite meaning. Only users are answered. */
export const useWordRelations = (word: RelationsInput, language: PrimaryLanguageCode, enabled: boolean) =>
  useQuery({
    queryKey: ['vocabulary-relations', word.text, word.reading, language],
    queryFn: ({ signal }) => mobileRpc.app.vocabulary.relations({ ...word, language }, { signal }),
    enabled: enabled && word.text !== '' && word.definitionEn !== '',
    staleTime: STALE_MS,
  });
