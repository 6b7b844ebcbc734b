/*
 * Checks which font families a text ends up with, for different locales, scripts, weights and
 * language marks. Each case is rendered under its locale, and the inline font families found in
 * the page are joined into one string to compare.
 */
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { type AppLocale, I18nContext, useI18n } from '@/i18n';
import { MixedText } from './mixed-text';
import { Text } from './text';

/**
 * Replaces only the locale; the messages stay those of the surrounding context, so the cases can't
 * be used to check translations.
 */
function InLocale({ locale, children }: { locale: AppLocale; children: ReactNode }) {
  return <I18nContext.Provider value={{ ...useI18n(), locale }}>{children}</I18nContext.Provider>;
}

/** The family of each text in the page, the outer one first. */
function shownFamilies(locale: AppLocale, text: ReactNode) {
  const { container } = render(<InLocale locale={locale}>{text}</InLocale>);
  // The query returns elements in document order, which puts a parent before its nested runs. An
  // element with a style but no family would add an empty entry.
  const texts = [...container.querySelectorAll<HTMLElement>('[style]')];
  return texts.map((element) => element.style.fontFamily).join(' ');
}

/**
 * The first word is in Japanese characters, the second in Chinese ones. With 天気 named as Japanese,
 * the pieces are an empty one, 天気 and " · 天气". The empty one isn't drawn, and the last nests its
 * separator in the Latin face, which gives the four families expected below.
 */
const TITLE = '天気 · 天气';
const CHINESE = '简体中文';

// The expected families start with the outer text, and runs in its face add no entry of their own.
// "Read 読書 in 한국" thus gives the Japanese family, two Latin runs and one for Hangul.
test.each<[AppLocale, string, ReactNode, string]>([
  [
    'en',
    'a mixed sentence',
    <Text key="">Read 読書 in 한국</Text>,
    'JP-Regular Fredoka-Regular Fredoka-Regular sans-serif',
  ],
  ['en', 'counted words', <Text key="">{5} words</Text>, 'Fredoka-Regular'],
  [
    'en',
    'a bold class',
    <Text key="" className="font-semibold">
      Go 読
    </Text>,
    'JP-Medium Fredoka-Medium',
  ],
  [
    'en',
    'a style that undoes the class',
    <Text key="" className="font-bold" style={{ fontWeight: '400' }}>
      読
    </Text>,
    'JP-Regular',
  ],
  ['zh', 'Chinese', <Text key="">读书</Text>, 'CN-Regular'],
  [
    'zh-Hant',
    'Chinese, bold',
    <Text key="" style={{ fontWeight: 'bold' }}>
      讀書
    </Text>,
    'CN-Medium',
  ],
  [
    'zh',
    'kanji marked as Japanese',
    <Text key="" lang="ja">
      読書
    </Text>,
    'JP-Regular',
  ],
  [
    'zh',
    'a Japanese word in a Chinese title',
    <MixedText key="" japanese="天気">
      {TITLE}
    </MixedText>,
    'CN-Regular JP-Regular CN-Regular Fredoka-Regular',
  ],
  [
    'en',
    'the name of Chinese in itself',
    <MixedText key="" namesLanguage>
      {CHINESE}
    </MixedText>,
    'JP-Regular CN-Regular',
  ],
  ['zh', 'a text with kana', <Text key="">読む</Text>, 'JP-Regular'],
  [
    'ko',
    'nested elements',
    <Text key="">
      <b>a</b>
    </Text>,
    'sans-serif',
  ],
  [
    'ko',
    'nested Japanese elements',
    <Text key="" lang="ja">
      <b>a</b>
    </Text>,
    'JP-Regular',
  ],
  [
    'en',
    'a family of the caller',
    <Text key="" style={{ fontFamily: 'serif' }}>
      Go 読
    </Text>,
    'serif',
  ],
])('in %s, %s', (locale, _, text, expected) => {
  // The prefix is cut from the result so that the table can use short names such as JP-Regular.
  expect(shownFamilies(locale, text).replaceAll('Resource-Han-Rounded-', '')).toBe(expected);
});
