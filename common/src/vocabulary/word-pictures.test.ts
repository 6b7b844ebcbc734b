import { expect, it } from 'vitest';
import { vocabularyImageAlt, vocabularyImageDepictionLabel } from './word-pictures';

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
