/*
 * Keeps the word being looked up outside of articles, and saves or removes it on request. A
 * non-null target stands for an open lookup, which close clears again.
 */
import type { Lookup } from '@wendle/common/contract';
import { useCallback, useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useLearningState } from '../learning/learning-state';
import { useSavedWords } from '../learning/saved';
import type { LookUpWord, LookupTarget } from './lookup-target';
import type { LookupSource } from './word-lookup-key';

/** For words that stand outside of articles. */
export const DICTIONARY_LOOKUP: LookupSource = { kind: 'dictionary' };

/** The word being looked up, and whether it is among the saved ones. */
export function useBlogWordLookup() {
  const { toggleWordBookmark } = useLearningState();
  const savedWords = useSavedWords();
  const [target, setTarget] = useState<LookupTarget | null>(null);

  // The trimmed text comes after the spread, so it wins over anything in the context. A blank word
  // leaves the current target as it is.
  const lookUp = useCallback<LookUpWord>((word, context) => {
    const text = word.trim();
    if (text !== '') setTarget({ ...context, text });
  }, []);

  return {
    target,
    lookUp,
    close: useCallback(() => setTarget(null), []),
    savedWords,

    async toggle({ text, reading, definitionEn, audioUrl, sourceVocabularyId }: Lookup) {
      // The last argument tells whether the word is saved now, before the change.
      const saved = await toggleWordBookmark(
        text,
        { reading, definitionEn, audioUrl, ...(sourceVocabularyId ? { sourceVocabularyId } : {}) },
        savedWords.has(text),
      );
      // Null means there is no outcome to announce; otherwise the boolean is the new state and
      // picks the message.
      if (saved === null) return;
      const { wordSaved, wordRemoved } = getMessages().reader.lookup;
      appToast.success(saved ? wordSaved(text) : wordRemoved(text));
    },
  };
}
