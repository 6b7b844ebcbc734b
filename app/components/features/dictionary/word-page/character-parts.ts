import type { CharacterPart, VocabularyDetail } from '@wendle/common/contract';
import { KANJI, kanjiReadings } from '../kanji-readings';

/** Whether the entry is one character, of which more is known than of a word. */
export const isKanjiEntry = ({ entryType, written }: VocabularyDetail): boolean =>
  entryType === 'kanji' && KANJI.test(written);

/** The kanji that a word is written with. A kanji has none beside itself. */
export const characterPartsFor = ({
  entryType,
  written,
  characterParts,
}: VocabularyDetail): CharacterPart[] =>
  entryType === 'kanji' ? [] : characterParts.filter(({ character }) => character !== written);

/** How the shown reading reads each kanji, where one alone has a piece of it. */
export function partReadings({ written, reading }: VocabularyDetail): ReadonlyMap<string, string> {
  const readings = kanjiReadings(written, reading);
  const parts = Array.from(written, (character, index) => [character, readings[index] ?? ''] as const);
  return new Map(parts.filter(([, part]) => part !== ''));
}
