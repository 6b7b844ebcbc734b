import { expect, test } from 'vitest';
import { savedWordsKey } from './saved-words';

test.each([
  ['in the text', '猫とCat', ['犬', ' cat ', '猫'], [], ' cat \n猫'],
  ['by dictionary form only', '食べました', ['食べる', '飲む'], ['食べる'], '食べる'],
  ['none', '猫', ['犬', ' '], [], ''],
])('lists the saved words that concern a text: %s', (_, text, saved, lemmas, key) => {
  expect(savedWordsKey(text, new Set(saved), lemmas)).toBe(key);
});
