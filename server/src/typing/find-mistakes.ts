import type { TypingSessionSave } from '@wendle/common/typing-practice';
import type { Dictionary } from '../dictionary/dictionary';
import type { Word } from '../words/word';
import { findOwn } from '../words/word-lists';

export interface TypedWord {
  text: string;
  isMistake: boolean;
}

/**
 * Which words went wrong in a run. A word is told by its entry, since the text may be its example sentence; the
 * sentences of a story stand for no word.
 */
export function findMistakes(
  { mode, items }: Pick<TypingSessionSave, 'mode' | 'items'>,
  own: readonly Word[],
  dictionary: Dictionary,
): TypedWord[] {
  if (mode === 'text') return [];
  const findWord = findOwn(own);
  const typed = new Map<string, boolean>();
  for (const { vocabularyId, text, errors, skipped } of items) {
    const entry = vocabularyId === null ? null : dictionary.findById(vocabularyId);
    const word = findWord({ text }) ?? (entry && findWord({ text: entry.written, variants: entry.variants }));
    const known = word?.text ?? entry?.written;
    if (known === undefined || (skipped && errors === 0)) continue;
    typed.set(known, errors > 0 || typed.get(known) === true);
  }
  return [...typed].map(([text, isMistake]) => ({ text, isMistake }));
}
