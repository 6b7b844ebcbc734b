/*
 * Pins how language tags, Accept-Language headers and website paths lead to the supported
 * languages, and what stands in when none fits. Tag matching and header parsing are tested apart:
 * one gives a locale or null, the other an ordered list of tags.
 */
import { describe, expect, it } from 'vitest';
import {
  formatPrimaryLanguageOption,
  getLanguageFlag,
  getLanguageLabel,
  PRIMARY_LANGUAGE_CODES,
} from './languages';
import { matchLocaleTag, matchPreferredLocale, parseAcceptLanguage } from './locale-tags';
import {
  getWebLocaleFromPathPrefix,
  normalizeWebLanguageCode,
  stripWebLocalePathPrefix,
  WEB_LOCALE_PATH_PREFIXES,
} from './web-languages';

describe('matchLocaleTag', () => {
  // A script subtag outranks the region, so zh-Hans-TW is zh although zh-TW alone means zh-Hant.
  // Case and underscores make no difference.
  it.each([
    ['en-GB', 'en'],
    ['EN_us', 'en'],
    ['zh-Hant-HK', 'zh-Hant'],
    ['zh-TW', 'zh-Hant'],
    ['zh_mo', 'zh-Hant'],
    ['zh-Hans-TW', 'zh'],
    ['zh-SG', 'zh'],
    ['pt-BR', null],
    [' * ', null],
    ['', null],
    [null, null],
  ])('%s means %s', (tag, locale) => {
    expect(matchLocaleTag(tag, PRIMARY_LANGUAGE_CODES)).toBe(locale);
  });

  it('gives only what is supported', () => {
    expect(matchLocaleTag('zh-TW', ['zh', 'en'])).toBe('zh');
    expect(matchLocaleTag('zh-TW', ['en'])).toBeNull();
    // The closer match wins even though plain fr stands first in the list.
    expect(matchLocaleTag('fr_ca', ['fr', 'fr-CA'])).toBe('fr-CA');
    expect(matchPreferredLocale(['la-VA', 'ko-KR', 'fr-FR'], PRIMARY_LANGUAGE_CODES)).toBe('ko');
  });
});

describe('parseAcceptLanguage', () => {
  // Tags come by falling weight, and equal weights keep the header's order. A missing weight
  // counts as highest; a zero or unreadable one drops the tag, and so does the wildcard.
  it.each([
    ['fr-CH, en;q=0.8, fr;q=0.9, *;q=0.5, de;q=0.7', ['fr-CH', 'fr', 'en', 'de']],
    ['en;q=0, ko', ['ko']],
    ['es;q=often', []],
    ['de;q=0.5, fr;level=1;q=0.5', ['de', 'fr']],
    [undefined, []],
  ])('%s', (header, tags) => {
    expect(parseAcceptLanguage(header)).toEqual(tags);
  });

  it('reads no more than twenty', () => {
    expect(parseAcceptLanguage(Array(25).fill('en').join())).toHaveLength(20);
  });
});

describe('website paths', () => {
  // Only a whole first segment counts as a prefix, so zhx stays. English has no prefix, which
  // leaves /en/articles as it is.
  it.each([
    ['/zh-tw/articles', '/articles'],
    ['zh-TW/articles', '/articles'],
    ['/ko', '/'],
    ['/en/articles', '/en/articles'],
    ['/zhx/a', '/zhx/a'],
    ['', '/'],
  ])('%s is %s in every language', (path, stripped) => {
    expect(stripWebLocalePathPrefix(path)).toBe(stripped);
  });

  it('name each language but English', () => {
    expect(WEB_LOCALE_PATH_PREFIXES).toEqual(['zh', 'zh-tw', 'ko', 'fr', 'es']);
    expect(getWebLocaleFromPathPrefix(' ZH-TW ')).toBe('zh-Hant');
    expect(getWebLocaleFromPathPrefix('en')).toBeNull();
    expect([' ko ', 'la', null].map(normalizeWebLanguageCode)).toEqual(['ko', 'en', 'en']);
  });
});

it('shows an unknown language by its code', () => {
  expect([getLanguageLabel('ja'), getLanguageLabel('la'), getLanguageFlag('la')]).toEqual([
    '日本語',
    'la',
    '🌐',
  ]);
  // Japanese has a label above but comes back as a bare code here, because this lookup searches
  // the primary languages only.
  expect([formatPrimaryLanguageOption('ko'), formatPrimaryLanguageOption('ja')]).toEqual(['🇰🇷 한국어', 'ja']);
});
