/*
 * Pins down how stored preferences, device languages and learning languages turn into a locale of
 * the app, with most weight on the values that match nothing and need a fallback.
 */
import { expect, test } from 'vitest';
import {
  firstLaunchLanguages,
  nativeMessageLocale,
  normalizeAppLanguagePreference,
  normalizeTargetLanguage,
  requestedLocale,
  resolveAppLocale,
} from './app-locales';

// Case counts: 'zh-hant' is refused and becomes 'target', while 'zh-Hant' is kept.
test.each([
  ['la', 'target'],
  ['', 'target'],
  [undefined, 'target'],
  ['zh-hant', 'target'],
  ['zh-Hant', 'zh-Hant'],
  ['system', 'system'],
])('the stored preference %s counts as %s', (stored, preference) => {
  expect(normalizeAppLanguagePreference(stored)).toBe(preference);
});

// A tag without a match is passed over, so la-VA gives way to fr-CA. An empty list ends at
// English, as pt-BR does.
test.each([
  [['la-VA', 'fr-CA'], 'fr'],
  [['zh-HK'], 'zh-Hant'],
  [['zh'], 'zh'],
  [['pt-BR'], 'en'],
  [[], 'en'],
])('a device that speaks %j is shown %s, and a new guest learns in it', (languageTags, locale) => {
  expect(resolveAppLocale(languageTags)).toBe(locale);
  expect(firstLaunchLanguages(languageTags)).toEqual({ ui: 'target', guest: locale });
});

test('the preference decides between learning language, device and a fixed choice', () => {
  // Device and learning language differ here, so swapped arguments would fail the test.
  const shown = (['target', 'system', 'ko'] as const).map((choice) => requestedLocale(choice, 'fr', 'zh'));
  expect(shown).toEqual(['zh', 'fr', 'ko']);
});

test('what is no app locale falls back to English', () => {
  expect([normalizeTargetLanguage('ja'), normalizeTargetLanguage(2), nativeMessageLocale('ja')]).toEqual(
    Array(3).fill('en'),
  );
});
