/*
 * Describes, field by field, what a stored topic list and a stored topic detail have to contain,
 * and passes each description to isWhole to get the exported check. Fragments used in several
 * places are declared once and spread or nested into the larger shapes. A field marked optional
 * may be missing, while an unmarked one counts as required.
 */
import type { TopicDetail, TopicSentence, TopicSummary, WordImage } from '@wendle/common/contract';
import { mapAppLocales } from '@/i18n/app-locales';
import { isWhole, optional, type Shape } from '@/lib/kept-records';

/** Topics that the device kept show only with all that their pages draw. */
export const isWholeTopicList = isWhole<TopicSummary[]>([
  {
    slug: 'string',
    group: 'string',
    nameJa: 'string',
    name: 'string',
    wordCount: 'number',
    jlptLevels: ['string'],
    previewImages: optional([{ word: 'string', thumbUrl: 'string' }]),
    sampleWords: ['string'],
  },
]);

/**
 * The const assertion keeps the values as the literal 'string', where a plain object would widen
 * them to any string.
 */
const NOTE = { title: 'string', body: 'string' } as const;

/**
 * Serves pattern examples, word examples and dialogue lines, which add a speaker to it.
 */
const SENTENCE: Shape<TopicSentence> = {
  ja: 'string',
  reading: 'string',
  translation: 'string',
  // The device keeps none.
  tokens: optional([]),
};

/**
 * Gives every app locale an optional text, so an image described in only some languages still
 * fits.
 */
const TEXTS: Shape<WordImage['alt']> = mapAppLocales(() => optional('string'));

/**
 * Nested arrays hold one sample element that stands for the shape of their items.
 */
export const isWholeTopic = isWhole<TopicDetail>({
  slug: 'string',
  group: 'string',
  nameJa: 'string',
  nameReading: 'string',
  name: 'string',
  directAnswer: 'string',
  intro: ['string'],
  howToLearn: [NOTE],
  patterns: [{ pattern: 'string', meaning: 'string', note: 'string', examples: [SENTENCE] }],
  dialogue: optional({ level: 'string', scene: 'string', lines: [{ ...SENTENCE, speaker: 'string' }] }),
  confusables: [NOTE],
  classroom: [{ ...NOTE, levels: 'string', minutes: 'number' }],
  subtopics: [{ key: 'string', labelJa: 'string', label: 'string' }],
  words: [
    {
      text: 'string',
      reading: 'string',
      meaning: 'string',
      meaningEn: optional('string'),
      jlptLevel: optional('string'),
      core: 'boolean',
      partOfSpeechLabel: optional('string'),
      image: optional({
        id: 'string',
        url: 'string',
        thumbUrl: 'string',
        alt: TEXTS,
        depictionWord: 'string',
        depictionReading: optional('string'),
        depictionNote: optional(TEXTS),
        senseGloss: TEXTS,
      }),
      audioUrl: optional('string'),
      hasAudio: 'boolean',
      vocabularyId: optional('string'),
      example: optional(SENTENCE),
    },
  ],
  practice: { sentenceBuilder: ['string'], worksheet: ['string'] },
  relatedArticles: [{ slug: 'string', titleJa: 'string', titlePrimary: 'string', jlptLevel: 'string' }],
  relatedTopics: [{ slug: 'string', nameJa: 'string', name: 'string' }],
});
