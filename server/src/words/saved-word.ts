import { baseOfPotential, isKanaOnly, isSameKanaReading, type PrimaryLanguageCode } from '@wendle/common';
import type { Dictionary } from '../dictionary/dictionary';
import { type Entry, meaningOf, type Reading } from '../dictionary/entry';

/**
 * The entry that was saved. In kana alone a text may also be another word: かえる, saved as 帰る, is no frog. Nor does
 * 弾ける, saved as what one can play, burst.
 */
export function findSaved(
  dictionary: Dictionary,
  { text, vocabularyId }: { text: string; vocabularyId?: string | null },
): Entry | null {
  const saved = vocabularyId ? dictionary.findById(vocabularyId) : null;
  const isAsSaved =
    saved &&
    (baseOfPotential(text) === saved.written || (isKanaOnly(text) && dictionary.readingOf(saved, text)));
  return isAsSaved ? saved : dictionary.find(text);
}

/** Two words may be written and read alike. What was told when it was saved says which it is: the 本 of 一本 is no book. */
export function findSavedReading(
  { readings }: Entry,
  saved: { reading?: string; definition?: string; language?: PrimaryLanguageCode | null },
): Reading {
  const { reading = '', definition, language } = saved;
  const alike = readings.filter((known) => isSameKanaReading(known.reading, reading));
  return (
    alike.find((known) => meaningOf(known, language ?? 'en').text === definition) ?? alike[0] ?? readings[0]
  );
}
