/*
 * Pins how findDictionaryTools treats blank text, letter case, and keywords found inside a longer
 * query.
 */
import { expect, test } from 'vitest';
import { findDictionaryTools } from './dictionary-tools';

// 'time' finds typing because it contains the keyword 'ime'.
test.each([
  ['  ', ''],
  ['KANA', 'kana-chart'],
  ['time', 'typing'],
  ['筆順がわからない', 'strokes'],
  ['taberu', ''],
])('"%s" names the tools %s', (text, keys) => {
  expect(
    findDictionaryTools(text)
      .map(({ key }) => key)
      .join(' '),
  ).toBe(keys);
});
