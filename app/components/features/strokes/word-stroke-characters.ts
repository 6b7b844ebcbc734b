import { canHaveStrokeData } from './stroke-data';

/** The characters whose strokes are worth showing: a word's kanji, or its kana where it has none. */
export function wordStrokeCharacters(text: string): string[] {
  const characters = Array.from(text).filter(canHaveStrokeData);
  const kanji = characters.filter((character) => /\p{Script=Han}/u.test(character));
  return kanji.length > 0 ? kanji : characters;
}
