/*
 * Checks the expected length range of a translation and the two ways of counting characters it
 * rests on.
 */
import { expect, it } from 'vitest';
import {
  countTranslationCharacters,
  countTranslationMeaningfulCharacters,
  getTranslationReferenceRange,
} from './translation-limits';

it.each([
  [0, 5, 5],
  [2, 5, 6],
  [15, 5, 45],
  [180, 62, 540],
  [343, 120, 1029],
  [500, 175, 1200],
  [4000, 1200, 1200],
])('expects for %i characters %i to %i', (length, min, max) => {
  // The spaces do not count. For 180, the product with 0.35 lands just under 63 in floating point,
  // so the floor is 62.
  expect(getTranslationReferenceRange('猫 '.repeat(length))).toEqual({ min, max });
});

it('counts characters as a reader does', () => {
  const text = '\u3000か\u3099 𠮟\n';
  // NFC joins か and its combining mark, and 𠮟 is one code point, so three white-space characters
  // and two others remain.
  expect([countTranslationCharacters(text), countTranslationMeaningfulCharacters(text)]).toEqual([5, 2]);
});
