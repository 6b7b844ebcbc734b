import type { JlptLevel } from '@wendle/common';
import { kanjiLevel } from '../dictionary/kanji-facts';

/** The level at which each kanji of the texts is learned. What no list asks for comes last. */
export function kanjiLevelsIn(texts: readonly string[]): Record<string, JlptLevel> {
  const kanji = new Set(texts.join('').match(/(?!々)\p{Script=Han}/gu));
  return Object.fromEntries([...kanji].map((character) => [character, kanjiLevel(character) ?? 'N1']));
}
