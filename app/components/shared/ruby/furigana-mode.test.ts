import type { JlptLevel } from '@wendle/common';
import { expect, test } from 'vitest';
import { type FuriganaMode, visibleRuby } from './furigana-mode';

const kanjiLevels: Record<string, JlptLevel> = { 人: 'N5', 会: 'N4', 社: 'N4', 経: 'N3' };

test.each<[FuriganaMode, JlptLevel, string, boolean]>([
  ['all', 'N1', '人', true],
  ['off', 'N5', '経', false],
  ['above-level', 'N4', '会社', false],
  ['above-level', 'N4', '経会', true],
  ['above-level', 'N5', '会社', true],
  ['above-level', 'N5', '人々', false],
  ['above-level', 'N1', '人鬱', true],
])('%s for a reader of %s: a reading over %s is shown: %s', (mode, level, text, shown) => {
  const word = { text, reading: 'よみ' };
  expect(visibleRuby(word, { mode, level, kanjiLevels })).toBe(shown);
  expect(visibleRuby(word, { mode, level, kanjiLevels: new Map(Object.entries(kanjiLevels)) })).toBe(shown);
  expect(visibleRuby({ text }, { mode, level, kanjiLevels })).toBe(false);
});
