import { PRIMARY_LANGUAGE_CODES, type PrimaryLanguageCode } from '@wendle/common';
import { readFields, type SourceLine } from './outline';

/** One text in every language that a learner may have it explained in. */
export type Translations = Readonly<Record<PrimaryLanguageCode, string>>;

type TranslatedLines = Record<'ja' | PrimaryLanguageCode, SourceLine>;

/** A block with the Japanese text and its translations, one line each. */
export const readTranslated = (block: readonly SourceLine[]): TranslatedLines =>
  readFields(block, ['ja', ...PRIMARY_LANGUAGE_CODES]);

export function readTranslations(block: readonly SourceLine[]): Translations {
  const lines = readFields(block, PRIMARY_LANGUAGE_CODES);
  return translate((language) => lines[language].text);
}

export function translate(textIn: (language: PrimaryLanguageCode) => string): Translations {
  const texts = PRIMARY_LANGUAGE_CODES.map((language) => [language, textIn(language)]);
  return Object.fromEntries(texts) as Translations;
}
