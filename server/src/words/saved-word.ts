import { isKanaOnly } from '@wendle/common';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry } from '../dictionary/entry';

/** The entry that was saved. In kana alone a text may also be another word: かえる, saved as 帰る, is no frog. */
export function findSaved(
  dictionary: Dictionary,
  { text, vocabularyId }: { text: string; vocabularyId?: string | null },
): Entry | null {
  const saved = vocabularyId && isKanaOnly(text) ? dictionary.findById(vocabularyId) : null;
  return saved && dictionary.readingOf(saved, text) ? saved : dictionary.find(text);
}
