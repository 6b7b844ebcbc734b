import { PRIMARY_LANGUAGE_CODES } from '../languages';
import { JLPT_LEVELS, type JlptLevel } from '../levels/jlpt-levels';

export const SENTENCE_BUILDER_MIN_WORDS = 1;
export const SENTENCE_BUILDER_MAX_WORDS = 8;
/** More words than these always make a paragraph. */
export const SENTENCE_BUILDER_MAX_WORDS_IN_SENTENCE = 4;
export const SENTENCE_BUILDER_MAX_WORD_CHARACTERS = 12;

export const SENTENCE_LENGTHS = ['sentence', 'paragraph'] as const;
export type SentenceLength = (typeof SENTENCE_LENGTHS)[number];

/** Of a built text, in code points. */
export const SENTENCE_BUILDER_MAX_CHARACTERS: Readonly<Record<SentenceLength, number>> = {
  sentence: 60,
  paragraph: 180,
};

export const SENTENCE_BUILDER_LEVELS = JLPT_LEVELS;
export const SENTENCE_BUILDER_DEFAULT_LEVEL: JlptLevel = 'N4';
export const SENTENCE_BUILDER_LANGUAGES = PRIMARY_LANGUAGE_CODES;

/** How a built text is called when it is handed on. */
export const SENTENCE_BUILDER_KIND = 'sentence.builder';

/** The tool's page on the website. */
export const SENTENCE_BUILDER_PATH = '/words/sentence-builder';
export const SENTENCE_BUILDER_VERSION = 'sentence-builder-ja-v1';

/** What the server says when it can't build a text. */
export const SENTENCE_BUILDER_ERROR_CODES = [
  'SENTENCE_WORD_NOT_FOUND',
  'SENTENCE_TOO_MANY_WORDS',
  'SENTENCE_UNSUITABLE_COMBINATION',
  'SENTENCE_UNSUITABLE',
  'SENTENCE_GENERATION_FAILED',
  'SENTENCE_TIMED_OUT',
] as const;
export type SentenceBuilderErrorCode = (typeof SENTENCE_BUILDER_ERROR_CODES)[number];

export const sentenceBuilderPolicy = () => ({
  minWords: SENTENCE_BUILDER_MIN_WORDS,
  maxWords: SENTENCE_BUILDER_MAX_WORDS,
  maxWordsInSentence: SENTENCE_BUILDER_MAX_WORDS_IN_SENTENCE,
});

export const sentenceLengthFor = (
  wordCount: number,
  preferred: SentenceLength = 'sentence',
): SentenceLength => (wordCount > SENTENCE_BUILDER_MAX_WORDS_IN_SENTENCE ? 'paragraph' : preferred);
