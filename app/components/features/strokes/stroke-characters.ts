import { canHaveStrokeData, findKanaEntry, type KanaScript } from '@wendle/common';

/** The most characters that the stroke screen shows at once. */
export const MAX_STROKE_CHARACTERS = 8;

/** A character of a word, and its place among all those of the word that can be written. */
export interface StrokeCharacter {
  character: string;
  index: number;
}

export const splitStrokeCharacters = (text: string, limit = MAX_STROKE_CHARACTERS): string[] =>
  Array.from(text).filter(canHaveStrokeData).slice(0, limit);

/** The characters whose strokes are worth showing: a word's kanji, or its kana where it has none. */
export function wordStrokeCharacters(text: string): StrokeCharacter[] {
  const characters = splitStrokeCharacters(text, Number.POSITIVE_INFINITY).map((character, index) => ({
    character,
    index,
  }));
  const kanji = characters.filter(({ character }) => /\p{Script=Han}/u.test(character));
  return kanji.length > 0 ? kanji : characters;
}

export function describeStrokeCharacter(character: string): { kind: KanaScript | 'kanji'; romaji: string } {
  const entry = findKanaEntry(character);
  if (entry) return { kind: entry.script, romaji: entry.romaji };
  if (/^\p{Script=Hiragana}$/u.test(character)) return { kind: 'hiragana', romaji: '' };
  if (/^[\p{Script=Katakana}ー]$/u.test(character)) return { kind: 'katakana', romaji: '' };
  return { kind: 'kanji', romaji: '' };
}
