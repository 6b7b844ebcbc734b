/*
 * Checks when a kana counts as a sound of its own in a reading, and the search patterns built on
 * the same idea.
 */
import { expect, test } from 'vitest';
import { kanaReadingGlobs, readingStartsWithKana, readingUsesKana } from './kana-in-readings';

// In きゃき the first き is joined to ゃ but the last stands alone, so the reading uses き without
// starting with it.
test.each([
  ['きゃく', 'き', false, false],
  ['きゃき', 'き', true, false],
  ['キャラ', 'き', false, false],
  ['すきー', 'キ', true, false],
  ['くゎし', 'く', false, false],
  ['きた', 'キ', true, true],
  ['しゃしん', 'しゃ', true, true],
  ['き', 'き', true, true],
  ['き', '', false, false],
])('%s with %s', (reading, kana, uses, starts) => {
  expect([readingUsesKana(reading, kana), readingStartsWithKana(reading, kana)]).toEqual([uses, starts]);
});

test('search patterns take the small kana of the same script', () => {
  expect(kanaReadingGlobs('キ')).toEqual({ followed: '*キ[^ャュョァィゥェォ]*', end: '*キ' });
  expect(kanaReadingGlobs('き')).toEqual({ followed: '*き[^ゃゅょぁぃぅぇぉ]*', end: '*き' });
});
