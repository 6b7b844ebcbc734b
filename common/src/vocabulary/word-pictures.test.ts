/*
 * Checks how a picture's texts and the picture itself are looked up, with the fallbacks from
 * locale to locale and from a reading to the word alone.
 */
import { expect, it } from 'vitest';
import {
  findVocabularyWordImage,
  vocabularyImageAlt,
  vocabularyImageDepictionLabel,
  vocabularyWordImageMap,
} from './word-pictures';

it.each([
  [{ zh: '猫', en: 'a cat' }, 'zh-Hant', '猫'],
  [{ zh: '', en: 'a cat' }, 'zh', 'a cat'],
  [{ fr: 'un chat' }, 'ko', 'un chat'],
  [{}, 'en', ''],
])('describes a picture by %o for %s', (texts, locale, expected) => {
  expect(vocabularyImageAlt(texts, locale)).toBe(expected);
});

it.each([
  ['猫', 'ねこ', null],
  ['子猫', 'こ ねこ', '子猫 こねこ'],
  ['ねこ', 'ねこ', 'ねこ'],
])('names the depicted %s (%s) beside 猫 as %s', (depictionWord, depictionReading, expected) => {
  expect(vocabularyImageDepictionLabel({ depictionWord, depictionReading }, '猫')).toBe(expected);
});

it('finds the picture of a reading in either kana, else the first of the word', () => {
  const images = vocabularyWordImageMap([
    { text: '生', reading: 'なま', image: 'raw' },
    { text: '生', reading: 'き', image: 'pure' },
  ]);
  // The katakana キ is folded to hiragana before the lookup, so it meets the key stored for き.
  expect(findVocabularyWordImage(images, '生', 'キ')).toBe('pure');
  // No key holds せい, so the word alone answers, and that key keeps the first picture given.
  expect(findVocabularyWordImage(images, '生', 'せい')).toBe('raw');
  expect(findVocabularyWordImage(images, '生')).toBe('raw');
  expect(findVocabularyWordImage(images, '肉', 'にく')).toBeUndefined();
});
