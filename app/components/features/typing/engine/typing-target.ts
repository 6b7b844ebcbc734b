import { toHiragana, toKatakana, toRubySegmentsForTokens } from '@wendle/common';
import type { Token } from '@wendle/common/contract';

/** A text prepared for typing. Its spaces and its punctuation fill themselves in. */
export interface TypingTarget {
  readonly text: string;
  /** One for each character, which is a code point. */
  readonly units: readonly TypingTargetUnit[];
  /** Which units are typed: a position in a target counts these. */
  readonly typable: readonly number[];
}

export interface TypingTargetUnit {
  readonly char: string;
  readonly typable: boolean;
}

/** Characters that are drawn together, with the reading above them. */
export interface TypingRubyPart {
  readonly start: number;
  readonly end: number;
  readonly reading?: string;
}

const TYPABLE_CHAR = /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー々〆\p{L}\p{N}]$/u;
const KANA_CHAR = /^[\p{Script=Hiragana}\p{Script=Katakana}ー]$/u;
const KATAKANA_WORD = /^[\p{Script=Katakana}ー・]+$/u;

export const normalizeTypedChar = (character: string): string => character.normalize('NFKC').toLowerCase();

export const isTypedChar = (character: string): boolean => TYPABLE_CHAR.test(normalizeTypedChar(character));

/** What counts of a text when it is compared with a typed one. */
export const normalizeForTypingCompare = (text: string): string =>
  Array.from(text, normalizeTypedChar)
    .filter((character) => TYPABLE_CHAR.test(character))
    .join('');

export const isKanaChar = (character: string): boolean => KANA_CHAR.test(character);

export const isKatakanaWord = (text: string): boolean => KATAKANA_WORD.test(text);

/** Over the text as written. */
export const buildWrittenTarget = (text: string): TypingTarget => buildTarget(text, isTypedChar);

/** Over its reading. */
export const buildKanaTarget = (reading: string): TypingTarget => buildTarget(reading, isKanaChar);

export const kanaTargetText = ({ units, typable }: TypingTarget): string =>
  toHiragana(typable.map((index) => units[index]?.char ?? '').join(''));

/** A katakana word keeps its script. */
export const displayReading = (text: string, reading: string): string =>
  isKatakanaWord(text) ? toKatakana(reading) : reading;

export function buildRubyParts(
  text: string,
  tokens: readonly Token[] | null,
  reading: string,
): TypingRubyPart[] {
  const words = tokens?.length ? tokens : reading ? [{ surface: text, reading }] : [];
  if (words.map(({ surface }) => surface).join('') !== text) return [{ start: 0, end: characterCount(text) }];
  let start = 0;
  return toRubySegmentsForTokens(words).map((segment) => {
    const end = start + characterCount(segment.text);
    const part = { start, end, ...(segment.reading && { reading: segment.reading }) };
    start = end;
    return part;
  });
}

export const characterCount = (text: string): number => Array.from(text).length;

function buildTarget(text: string, isTypable: (character: string) => boolean): TypingTarget {
  const units = Array.from(text, (char) => ({ char, typable: isTypable(char) }));
  return { text, units, typable: units.flatMap(({ typable }, index) => (typable ? [index] : [])) };
}
