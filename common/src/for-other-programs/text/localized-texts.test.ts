/*
 * Checks how a text is chosen when the wanted language is missing. Throughout, a value of white
 * space counts as no translation and the chosen text is trimmed.
 */
import { expect, it } from 'vitest';
import { countLocalizedTranslations, localizedTextValue } from './localized-texts';
import {
  panelDefinitions,
  panelTranslationEntries,
  panelTranslationText,
  pickPanelTranslationLanguage,
  sortByPanelTranslationOrder,
} from './panel-translation-order';

// Without given fallbacks Japanese comes before Spanish; when neither the language nor the given
// fallbacks have a text, Spanish is taken.
it.each([
  ['fr', undefined, 'こんにちは'],
  ['fr', ['ko'], 'hola'],
  ['es', undefined, 'hola'],
  ['fr', ['ko', 'ja'], 'こんにちは'],
])('shows in %s with the fallbacks %j "%s"', (language, fallbacks, text) => {
  expect(localizedTextValue({ en: ' ', es: ' hola ', ja: 'こんにちは' }, language, fallbacks)).toBe(text);
});

// The language passed in is not counted, and the blank French is not either, which leaves English
// and Korean.
it('counts only languages that have a translation', () => {
  expect(countLocalizedTranslations({ ja: '猫', en: 'cat', fr: ' ', ko: '고양이' }, 'ja')).toBe(2);
});

it('shows the panel Chinese, English, Japanese, then the others as they came', () => {
  expect(sortByPanelTranslationOrder(['fr', 'ja', 'ko', 'en', 'es', 'zh'])).toEqual([
    ...['zh', 'en', 'ja'],
    ...['fr', 'ko', 'es'],
  ]);
  expect(pickPanelTranslationLanguage(['ko', 'fr'])).toBe('ko');
  expect(pickPanelTranslationLanguage([])).toBeUndefined();
});

// The single text prefers Japanese to Korean by the panel order, until the exclude option removes
// it.
it('leaves Japanese out of the list of translations and not out of the single text', () => {
  const texts = { ko: ' 고양이 ', ja: '猫', en: ' ' };
  expect(panelTranslationEntries(texts)).toEqual([['ko', '고양이']]);
  expect(panelTranslationText(texts)).toBe('猫');
  expect(panelTranslationText(texts, { exclude: 'ja' })).toBe('고양이');
});

// Chinese comes first in order but has only a blank definition, so English wins and loses its own
// blank one.
it('gives the definitions of the first language that has any', () => {
  const definitions = { fr: ['chat'], en: [' cat ', ''], zh: [' '] };
  expect(panelDefinitions(definitions)).toEqual({ language: 'en', definitions: ['cat'] });
  expect(panelDefinitions({ zh: [] })).toBeNull();
});
