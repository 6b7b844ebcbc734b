/*
 * Checks the parsed word table against the kana chart, first in whole counts and then word by
 * word. The expected totals are exact, so adding or dropping one word means changing them here
 * too. The flattened list is built once and shared by the first two tests.
 */
import { expect, test } from 'vitest';
import { readingUsesKana } from '../for-other-programs/kana/kana-in-readings';
import { PRIMARY_LANGUAGE_CODES } from '../languages';
import { KANA_ENTRIES } from './kana-chart';
import {
  KANA_CURATED_EXAMPLES,
  KANA_PAGES_WITHOUT_EXAMPLES,
  KANA_SUPPLEMENTARY_EXAMPLES,
  kanaCuratedExamples,
} from './kana-examples';

const examples = [...KANA_CURATED_EXAMPLES].flatMap(([kana, words]) =>
  words.map((word) => ({ kana, ...word })),
);

test('every kana has its words, in the order of the chart', () => {
  expect([...KANA_CURATED_EXAMPLES.keys()]).toEqual(KANA_ENTRIES.map(({ kana }) => kana));
  // A heading that is no chart kana collects its words in a list outside the map, so a mistyped
  // one leaves this total short. The counts below agree with it: 196 × 3 + 4 × 2 + 12 = 608.
  expect(examples).toHaveLength(608);
  const counts = [...KANA_CURATED_EXAMPLES.values()].map((words) => words.length);
  expect([3, 2, 1, 0].map((count) => counts.filter((length) => length === count).length)).toEqual([
    196, 4, 12, 21,
  ]);
  const without = [...KANA_CURATED_EXAMPLES].filter(([, words]) => words.length === 0).map(([kana]) => kana);
  expect(new Set(without)).toEqual(KANA_PAGES_WITHOUT_EXAMPLES);
});

test('a word holds its kana, is read in its script, and is explained in every language', () => {
  for (const { kana, word, reading, ...meanings } of examples) {
    expect(readingUsesKana(reading, kana), `${word} for ${kana}`).toBe(true);
    const isKatakana = /[\p{Script=Katakana}ー]/u.test(kana);
    if (reading !== 'ジェットき')
      expect(reading).toMatch(isKatakana ? /^[\p{Script=Katakana}ー]+$/u : /^[\p{Script=Hiragana}ー]+$/u);
    // A meaning missing from a row falls back to the row's first one, so this catches blank texts,
    // not untranslated words.
    for (const language of PRIMARY_LANGUAGE_CODES) expect(meanings[language].trim()).not.toBe('');
  }
  expect(examples.filter(({ word, reading }) => word === reading)).toHaveLength(331);
});

test('the supplementary words stand among the others, but for two', () => {
  const missing = [...KANA_SUPPLEMENTARY_EXAMPLES].flatMap(([kana, words]) =>
    words.filter((word) => !kanaCuratedExamples(kana)?.some((example) => example.word === word)),
  );
  expect(missing).toEqual(['シェルター', 'ウィンドウ']);
  expect(kanaCuratedExamples('あ ')).toBeNull();
});
