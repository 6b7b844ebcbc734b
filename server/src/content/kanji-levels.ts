import type { JlptLevel } from '@wendle/common';
import { kanjiLevel } from '../dictionary/kanji-facts';

/** The level at which each kanji of the texts is learned. What no list asks for comes last. */
export function kanjiLevelsIn(texts: readonly string[]): Record<string, JlptLevel> {
  return Object.fromEntries(
    kanjiOf(texts.join('')).map((character) => [character, kanjiLevel(character) ?? 'N1']),
  );
}

/** The levels of a text's kanji, without those that no list asks for. */
export const knownKanjiLevels = (text: string): Record<string, JlptLevel> =>
  Object.fromEntries(
    kanjiOf(text).flatMap((character) => {
      const level = kanjiLevel(character);
      return level ? [[character, level]] : [];
    }),
  );

const kanjiOf = (text: string) => [...new Set(text.match(/(?!々)\p{Script=Han}/gu))];
