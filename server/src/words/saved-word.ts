import { baseOfPotential, isKanaOnly } from '@wendle/common';
import { withoutVoice } from '../dictionary/character-readings';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry } from '../dictionary/entry';
import type { Word } from './word';

/** The entry that was saved. In kana alone a text may also be another word: かえる, saved as 帰る, is no frog. */
export function findSaved(
  dictionary: Dictionary,
  { text, vocabularyId }: { text: string; vocabularyId?: string | null },
): Entry | null {
  const saved = vocabularyId && isKanaOnly(text) ? dictionary.findById(vocabularyId) : null;
  return saved && dictionary.readingOf(saved, text) ? saved : dictionary.find(text);
}

/** How the word is read by itself: the ぷん that was met in 三分 is ふん. A name keeps the reading of its story. */
export function readAlone(
  dictionary: Dictionary,
  { text, reading, readingSource }: Pick<Word, 'text' | 'reading' | 'readingSource'>,
): string {
  if (reading === '' || isKanaOnly(text) || baseOfPotential(text)) return reading;
  const alone = dictionary.meet(text, { reading })?.known.reading;
  const isName = readingSource === 'context' && firstSound(alone ?? '') !== firstSound(reading);
  return !alone || isName ? reading : alone;
}

const firstSound = (reading: string): string => withoutVoice(reading.charAt(0));
