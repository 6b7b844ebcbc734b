/*
 * Decides whether a topic's page in one language may be offered to search engines, and measures
 * how much of a page is its own text. The facts of a page run through a table of rules; the names
 * of the failed ones are the issues, and a page with no issues is indexable. The text ratio stands
 * apart from those rules: it counts units in the content and sets them against the word list and a
 * fixed allowance for the template.
 */
import type { VocabularyTopicTranslation } from '../schemas/vocabulary-topics';
import {
  type TopicContentLocale,
  VOCABULARY_TOPIC_CONTENT_LOCALES,
  VOCABULARY_TOPIC_LIMITS,
  type VocabularyTopicStatus,
} from './vocabulary-topics';

export const VOCABULARY_TOPICS_INDEXING_ENABLED = true;
export const VOCABULARY_TOPIC_INDEXABLE_LOCALES: readonly TopicContentLocale[] =
  VOCABULARY_TOPIC_CONTENT_LOCALES;

/**
 * A noindex page is public too, though it fails the not_published rule below.
 */
export const isPublicVocabularyTopicStatus = (status: unknown): boolean =>
  status === 'published' || status === 'noindex';

/**
 * Gives a new array either way, so a caller may change it without altering the list passed in.
 */
export const vocabularyTopicSiteIndexableLocales = (
  locales: readonly TopicContentLocale[],
  enabled: boolean,
): TopicContentLocale[] => (enabled ? [...locales] : []);

/** What is known of a topic's page in one language. */
export interface TopicIndexingFacts {
  status: VocabularyTopicStatus;
  locale: string;
  /** When somebody read the page over. */
  reviewedAt?: string | null;
  introCount: number;
  howToLearnCount: number;
  patternCount: number;
  dialogueLineCount: number;
  confusableCount: number;
  wordCount: number;
  /** Shares from 0 to 1: core words with a meaning, and examples with a translation. */
  coreGlossCoverage: number;
  exampleTranslationCoverage: number;
}

const { minPatterns, minDialogueLines, minConfusables, minWords, minExampleTranslationRatio } =
  VOCABULARY_TOPIC_LIMITS;

/**
 * Each rule returns true when the fact is in order, and its key names the problem when it is not.
 * The order of keys is the order in which issues are reported. With satisfies the functions are
 * checked while the exact keys survive, from which TopicIndexingIssue is derived.
 */
const INDEXING_RULES = {
  not_published: ({ status }) => status === 'published',
  // Compared one by one because locale is any string, which includes on the typed list would not
  // accept.
  locale_not_open: ({ locale }) => VOCABULARY_TOPIC_INDEXABLE_LOCALES.some((open) => open === locale),
  // Null, undefined and an empty string all count as not reviewed.
  not_reviewed: ({ reviewedAt }) => Boolean(reviewedAt),
  missing_intro: ({ introCount }) => introCount >= 1,
  missing_how_to_learn: ({ howToLearnCount }) => howToLearnCount >= 1,
  too_few_patterns: ({ patternCount }) => patternCount >= minPatterns,
  missing_dialogue: ({ dialogueLineCount }) => dialogueLineCount >= minDialogueLines,
  too_few_confusables: ({ confusableCount }) => confusableCount >= minConfusables,
  too_few_words: ({ wordCount }) => wordCount >= minWords,
  // Complete coverage is required: 0.99 fails, whereas examples need only reach their minimum
  // ratio.
  core_glosses_missing: ({ coreGlossCoverage }) => coreGlossCoverage >= 1,
  examples_untranslated: ({ exampleTranslationCoverage }) =>
    exampleTranslationCoverage >= minExampleTranslationRatio,
} satisfies Record<string, (facts: TopicIndexingFacts) => boolean>;

export type TopicIndexingIssue = keyof typeof INDEXING_RULES;

/** Why search engines may not be offered the page; nothing when they may. */
export const vocabularyTopicIndexingIssues = (facts: TopicIndexingFacts): TopicIndexingIssue[] =>
  (Object.keys(INDEXING_RULES) as TopicIndexingIssue[]).filter((issue) => !INDEXING_RULES[issue](facts));

export const isIndexableVocabularyTopic = (facts: TopicIndexingFacts): boolean =>
  vocabularyTopicIndexingIssues(facts).length === 0;

/**
 * Apostrophes and hyphens are part of a word, so don’t counts once. Digits match neither pattern
 * and count nothing.
 */
const WORD = /[A-Za-z\u00c0-\u024f'’-]+/g;
/**
 * The long mark ー needs its own entry because Unicode assigns it to no single script; without it
 * カード would count 2, not 3.
 */
const CHARACTER = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー]/gu;

/** Words of Latin letters and single characters of Japanese and Chinese. */
export const vocabularyTopicTextUnits = (text: string): number =>
  (text.match(WORD)?.length ?? 0) + (text.match(CHARACTER)?.length ?? 0);

/** What every page says besides its topic. */
export const VOCABULARY_TOPIC_TEMPLATE_UNITS = 250;

interface TranslatedSentence {
  ja: string;
  reading: string;
  translation: string;
}

interface ToldWord {
  text: string;
  reading: string;
  meaning: string;
  core: boolean;
  example?: TranslatedSentence;
}

const unitsOf = (texts: readonly string[]): number =>
  texts.reduce((sum, text) => sum + vocabularyTopicTextUnits(text), 0);

const sentenceTexts = ({ ja, reading, translation }: TranslatedSentence) => [ja, reading, translation];
const noteTexts = ({ title, body }: { title: string; body: string }) => [title, body];

/** How much of a page is text of its own, and neither word list nor template. */
export function vocabularyTopicUniqueTextRatio(
  content: VocabularyTopicTranslation,
  words: readonly ToldWord[],
): number {
  const { directAnswer, intro, howToLearn, patterns, dialogue, confusables, classroom } = content;
  // Every text of the page that is not a word list entry goes in here; a missing dialogue adds
  // nothing. A new text field of the content must be added by hand to be counted.
  const own = unitsOf([
    directAnswer,
    ...intro,
    ...howToLearn.flatMap(noteTexts),
    ...patterns.flatMap(({ pattern, meaning, note, examples }) => [
      pattern,
      meaning,
      note,
      ...examples.flatMap(sentenceTexts),
    ]),
    ...(dialogue ? [dialogue.scene, ...dialogue.lines.flatMap(sentenceTexts)] : []),
    ...confusables.flatMap(noteTexts),
    ...classroom.flatMap(noteTexts),
  ]);
  const core = words.filter((word) => word.core);
  const wordTexts = ({ text, reading, meaning }: ToldWord) => [text, reading, meaning];
  // All words count with text, reading and meaning, but only core words bring their example
  // sentences.
  const listed = unitsOf([
    ...words.flatMap(wordTexts),
    ...core.flatMap(({ example }) => (example ? sentenceTexts(example) : [])),
  ]);
  // Core words weigh twice, once within listed and once more here. With 500 own units, 200 listed,
  // 50 for core words and the template's 250, the ratio is 500 / 1000 = 0.5. The template also
  // keeps the divisor above zero, so an empty page gives 0.
  return own / (own + listed + unitsOf(core.flatMap(wordTexts)) + VOCABULARY_TOPIC_TEMPLATE_UNITS);
}
