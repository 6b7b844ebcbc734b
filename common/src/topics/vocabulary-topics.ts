import { CONTENT_TRANSLATION_LANGUAGE_CODES } from '../languages';

export const VOCABULARY_TOPIC_STATUSES = ['draft', 'published', 'noindex'] as const;
export type VocabularyTopicStatus = (typeof VOCABULARY_TOPIC_STATUSES)[number];

export const VOCABULARY_TOPIC_KINDS = ['topic', 'grammar'] as const;

/** In the order of their filters. */
export const VOCABULARY_TOPIC_GROUPS = [
  'basics',
  'people',
  'food',
  'nature',
  'travel',
  'life',
  'school-work',
  'leisure',
  'culture',
  'grammar',
] as const;
export type TopicGroup = (typeof VOCABULARY_TOPIC_GROUPS)[number];

/** The JLPT levels of a topic's words, the easiest first, and what lies beyond their lists. */
export const VOCABULARY_TOPIC_BANDS = ['n5', 'n4', 'n3', 'n2', 'n1', 'beyond'] as const;
export type TopicBand = (typeof VOCABULARY_TOPIC_BANDS)[number];

export const VOCABULARY_TOPIC_PARTS_OF_SPEECH = ['noun', 'verb', 'adjective', 'other'] as const;
export type TopicPartOfSpeech = (typeof VOCABULARY_TOPIC_PARTS_OF_SPEECH)[number];

/** The languages that topics are written in. */
export const VOCABULARY_TOPIC_CONTENT_LOCALES = CONTENT_TRANSLATION_LANGUAGE_CODES;
export type TopicContentLocale = (typeof VOCABULARY_TOPIC_CONTENT_LOCALES)[number];

export const VOCABULARY_TOPIC_LIMITS = {
  previewImages: 4,
  minWords: 15,
  maxWords: 80,
  minPatterns: 3,
  minDialogueLines: 4,
  minConfusables: 2,
  minExampleTranslationRatio: 0.9,
  maxTopicsPerWord: 3,
  handoutDailyLimit: 30,
  maxHandoutWords: 80,
} as const;

/** Groups of lower-case letters and digits with single hyphens between them. */
export const TOPIC_KEY = /^[a-z0-9]+(?:-[a-z0-9]+)*$/;

/** The trimmed slug, or null for a text that can't be one. */
export function parseTopicSlug(text: string): string | null {
  const slug = text.trim();
  return slug.length >= 2 && slug.length <= 60 && TOPIC_KEY.test(slug) ? slug : null;
}

export const vocabularyTopicPath = (slug: string): string => `/kanji/topics/${slug}`;

const BANDS: ReadonlyMap<unknown, TopicBand> = new Map([
  ['N5', 'n5'],
  ['N4', 'n4'],
  ['N3', 'n3'],
  ['N2', 'n2'],
  ['N1', 'n1'],
]);

/** The band of a JLPT level; whatever is none lies beyond. */
export const vocabularyTopicBandForLevel = (level: unknown): TopicBand => BANDS.get(level) ?? 'beyond';

/** The rough class of a part of speech as dictionaries write it: "na-adj", "v5r, vs". */
export function vocabularyTopicPartOfSpeech(text: string | null | undefined): TopicPartOfSpeech {
  const [first = ''] = (text ?? '').toLowerCase().split(/[/;,]/);
  const piece = first.trim();
  if (/^(n|noun)(?!\w)/.test(piece)) return 'noun';
  if (/^(v|verb)(?!\w)/.test(piece)) return 'verb';
  return /^((i|na)-)?(adj|adjective)(?!\w)/.test(piece) ? 'adjective' : 'other';
}
