import {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  isContentLanguage,
  PRIMARY_LANGUAGE_CODES,
  type PrimaryLanguageCode,
} from '@wendle/common';
import { readFields, type SourceLine } from './outline';

/** One text in every language that a learner may have it explained in; empty where nobody has written it yet. */
export type Translations = Readonly<Record<PrimaryLanguageCode, string>>;

type TranslatedLines = Record<PrimaryLanguageCode, SourceLine>;

const PENDING_LANGUAGES = PRIMARY_LANGUAGE_CODES.filter((language) => !isContentLanguage(language));

/** In the order of a row's cells: a language that is still being written stands last. */
export const CELL_LANGUAGES: readonly PrimaryLanguageCode[] = [
  ...CONTENT_TRANSLATION_LANGUAGE_CODES,
  ...PENDING_LANGUAGES,
];

/** A line for each language. */
export const readLines = (block: readonly SourceLine[]): TranslatedLines =>
  readFields(block, CELL_LANGUAGES, PENDING_LANGUAGES);

/** A block with the Japanese text and its translations, one line each. */
export const readTranslated = (block: readonly SourceLine[]): TranslatedLines & { ja: SourceLine } =>
  readFields(block, ['ja', ...CELL_LANGUAGES], PENDING_LANGUAGES);

export function readTranslations(block: readonly SourceLine[]): Translations {
  const lines = readLines(block);
  return translate((language) => lines[language].text);
}

/** Of a row with a cell for each language. */
export const fromCells = (cells: readonly string[]): Translations =>
  translate((language) => cells[CELL_LANGUAGES.indexOf(language)] ?? '');

export function translate(textIn: (language: PrimaryLanguageCode) => string): Translations {
  const texts = PRIMARY_LANGUAGE_CODES.map((language) => [language, textIn(language)] as const);
  const translations = Object.fromEntries(texts) as Record<PrimaryLanguageCode, string>;
  translations.fr = keepMarksOnLine(translations.fr);
  return translations;
}

/** French sets a blank before some marks, where a line must not break. */
const keepMarksOnLine = (text: string) => text.replace(/ (?=[!?:;»])|(?<=«) /g, '\u00a0');
