import type { JlptLevel } from '../levels/jlpt-levels';
import { isCountedNumberText, isJapaneseEntryText } from '../text/japanese-text';

export const VOCABULARY_SOURCES = ['jlpt_library', 'dictionary', 'article', 'lookup', 'manual'] as const;

export type VocabularyEntrySource = (typeof VOCABULARY_SOURCES)[number];

export const VOCABULARY_SOURCE_LABELS: Readonly<Record<VocabularyEntrySource, string>> = {
  jlpt_library: 'JLPT library',
  dictionary: 'Dictionary',
  article: 'Article',
  lookup: 'Lookup',
  manual: 'Manual',
};

export const VOCABULARY_ENTRY_TYPES = ['kanji', 'word', 'expression'] as const;

export type VocabularyEntryType = (typeof VOCABULARY_ENTRY_TYPES)[number];

export const VOCABULARY_ENTRY_TYPE_LABELS: Readonly<Record<VocabularyEntryType, string>> = {
  kanji: 'Kanji',
  word: 'Word',
  expression: 'Expression',
};

/** Code points of a text that may open a vocabulary page. */
export const MAX_VOCABULARY_DETAIL_LENGTH = 16;

export function isVocabularyEntryText(text: string): boolean {
  return isJapaneseEntryText(text);
}

/** A vocabulary page also explains counted numbers, which are no entries. */
export function isVocabularyDetailText(text: string): boolean {
  const length = Array.from(text.trim()).length;
  return length <= MAX_VOCABULARY_DETAIL_LENGTH && (isJapaneseEntryText(text) || isCountedNumberText(text));
}

/** Only the JLPT library knows levels; every other source guesses them. */
export function isEstimatedJlptLevel(entry: {
  readonly jlptLevel: JlptLevel | null;
  readonly source: VocabularyEntrySource;
}): boolean {
  return entry.jlptLevel !== null && entry.source !== 'jlpt_library';
}
