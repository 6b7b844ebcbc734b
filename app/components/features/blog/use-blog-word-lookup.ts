import type { Lookup } from '@wendle/common/contract';
import { useCallback, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import type { LookupSource } from '../dictionary/word-lookup-key';
import { useLearningState } from '../learning/learning-state';
import { useSavedWords } from '../learning/saved';

/** For words that stand outside of articles. */
export const DICTIONARY_LOOKUP: LookupSource = { kind: 'dictionary' };

interface WordTarget {
  text: string;
  reading?: string;
  /** How the word stands in its sentence, where that isn't the dictionary form. */
  surface?: string;
}

/** The word being looked up, and whether it is among the saved ones. */
export function useBlogWordLookup() {
  const { toggleWordBookmark } = useLearningState();
  const savedWords = useSavedWords();
  const [target, setTarget] = useState<WordTarget | null>(null);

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

    async toggle({ text, reading, definitionEn, audioUrl, sourceVocabularyId }: Lookup) {
      const saved = await toggleWordBookmark(
        text,
        { reading, definitionEn, audioUrl, ...(sourceVocabularyId ? { sourceVocabularyId } : {}) },
        savedWords.has(text),
      );
      if (saved === null) return;
      const { wordSaved, wordRemoved } = getMessages().reader.lookup;
      appToast.success(saved ? wordSaved(text) : wordRemoved(text));
    },
  };
}
