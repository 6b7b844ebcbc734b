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
  return {
    en: textIn('en'),
    zh: textIn('zh'),
    'zh-Hant': textIn('zh-Hant'),
    ko: textIn('ko'),
    fr: keepMarksOnLine(textIn('fr')),
    es: textIn('es'),
  };
}

/** French sets a blank before some marks, where a line must not break. */
const keepMarksOnLine = (text: string) => text.replace(/ (?=[!?:;»])|(?<=«) /g, '\u00a0');
