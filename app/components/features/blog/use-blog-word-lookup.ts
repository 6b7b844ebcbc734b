import { useQueryClient } from '@tanstack/react-query';
import type { Lookup } from '@wendle/common/contract';
import { useCallback, useMemo, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { type LookupSource, wordLookupQueryKey } from '../dictionary/word-lookup-key';
import { useLearningState } from '../learning/learning-state';

/** For words that stand outside of articles. */
export const DICTIONARY_LOOKUP: LookupSource = { kind: 'dictionary' };

interface WordTarget {
  text: string;
  reading?: string;
  /** How the word stands in its sentence, where that isn't the dictionary form. */
  surface?: string;
}

/** The word being looked up, and the saved words with what was saved or removed here. */
export function useBlogWordLookup() {
  const client = useQueryClient();
  const { bookmarkedWords, toggleWordBookmark } = useLearningState();
  const [target, setTarget] = useState<WordTarget | null>(null);
  const [changes, setChanges] = useState<ReadonlyMap<string, boolean>>(new Map());

  const savedWords = useMemo(() => {
    const words = new Set(bookmarkedWords);
    for (const [word, saved] of changes) {
      if (saved) words.add(word);
      else words.delete(word);
    }
    return words;
  }, [bookmarkedWords, changes]);

  const lookUp = useCallback((word: string, { reading, surface }: Omit<WordTarget, 'text'> = {}) => {
    const text = word.trim();
    if (text === '') return;
    setTarget({
      text,
      ...(reading ? { reading } : {}),
      ...(surface !== undefined && surface !== text ? { surface } : {}),
    });
  }, []);

  return {
    target,
    lookUp,
    close: useCallback(() => setTarget(null), []),
    savedWords,

    async toggle({ text, reading, definitionEn, audioUrl, sourceVocabularyId, isBookmarked }: Lookup) {
      const saved = await toggleWordBookmark(
        text,
        { reading, definitionEn, audioUrl, ...(sourceVocabularyId ? { sourceVocabularyId } : {}) },
        savedWords.has(text) || isBookmarked,
      );
      if (saved === null) return;
      setChanges((before) => new Map(before).set(text, saved));
      client.setQueriesData<Lookup>(
        { queryKey: wordLookupQueryKey(DICTIONARY_LOOKUP, text) },
        (lookup) => lookup && { ...lookup, isBookmarked: saved },
      );
      const { wordSaved, wordRemoved } = getMessages().reader.lookup;
      appToast.success(saved ? wordSaved(text) : wordRemoved(text));
    },
  };
}
