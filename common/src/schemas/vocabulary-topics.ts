/*
 * Defines vocabulary topics from authoring to use: the file a topic is written in, the requests
 * that read or bookmark it, and the panel's edits. Small pieces build up into sentences, patterns
 * and dialogues, then into a page per language, and finally into the whole topic. Shape rules sit
 * on the fields, while rules that span fields, such as a word naming a known subtopic, run in the
 * check on the source file. The panel saves a page through the same translation schema that the
 * source file uses.
 */
import { z } from 'zod';
import { PRIMARY_LANGUAGE_CODES } from '../languages';
import { storedJapaneseTokenSchema } from '../tokens/stored-token-schema';
import {
  parseTopicSlug,
  TOPIC_KEY,
  VOCABULARY_TOPIC_BANDS,
  VOCABULARY_TOPIC_GROUPS,
  VOCABULARY_TOPIC_KINDS,
  VOCABULARY_TOPIC_LIMITS,
  VOCABULARY_TOPIC_STATUSES,
} from '../topics/vocabulary-topics';
import { wordText } from './pieces';
import { trimmedText } from './text';

const { maxWords, maxHandoutWords } = VOCABULARY_TOPIC_LIMITS;

/**
 * `parseTopicSlug` serves only as a test here: the result stays the trimmed string, not the parsed
 * parts.
 */
export const vocabularyTopicSlugSchema = z
  .string()
  .trim()
  .refine((slug) => parseTopicSlug(slug) !== null, 'Invalid topic');

/** A topic may be written in a language before all of them are. */
const contentLocale = z.enum(PRIMARY_LANGUAGE_CODES);
/**
 * Optional means it may be left out; a blank string trims to length 0 and is refused.
 */
const language = trimmedText(2, 10).optional();
/**
 * 'all' is added in front of the real bands and also stands in when none is sent, so later code
 * receives a value either way.
 */
const band = z.enum(['all', ...VOCABULARY_TOPIC_BANDS]).default('all');
const word = trimmedText(1, 20);

// ---- What the content team writes

const tokens = z.array(storedJapaneseTokenSchema).nullable().default(null);
/**
 * A plain object to be spread, so that sentences, dialogue lines and word examples keep the same
 * Japanese fields. Left-out readings become an empty string and left-out tokens become null.
 */
const japaneseSentence = { ja: trimmedText(1, 200), reading: trimmedText(0, 600).default(''), tokens };
const source = z.enum(['library', 'new']).default('new');
const translation = trimmedText(1, 600);

export const vocabularyTopicSentenceSchema = z.object({ ...japaneseSentence, translation, source });

/**
 * A pattern without an example is refused; four is the most.
 */
export const vocabularyTopicPatternSchema = z.object({
  pattern: trimmedText(1, 120),
  meaning: trimmedText(1, 200),
  note: trimmedText(1, 800),
  examples: z.array(vocabularyTopicSentenceSchema).min(1).max(4),
});

export const vocabularyTopicDialogueSchema = z.object({
  level: trimmedText(1, 20),
  scene: trimmedText(1, 400),
  lines: z
    .array(z.object({ speaker: trimmedText(1, 12), ...japaneseSentence, translation }))
    .min(1)
    .max(16),
});

/**
 * Serves both the learning advice and the confusables, so a new required field here affects both
 * lists.
 */
export const vocabularyTopicNoteSchema = z.object({
  title: trimmedText(1, 160),
  body: trimmedText(1, 1500),
});

export const vocabularyTopicClassroomSchema = z.object({
  title: trimmedText(1, 160),
  levels: trimmedText(1, 20),
  minutes: z.int().min(1).max(120),
  body: trimmedText(1, 1500),
});

/** A topic's page in one language. */
export const vocabularyTopicTranslationSchema = z.object({
  name: trimmedText(1, 80),
  title: trimmedText(1, 160),
  seoTitle: trimmedText(1, 160),
  metaDescription: trimmedText(1, 320),
  directAnswer: trimmedText(1, 1500),
  intro: z.array(trimmedText(1, 2000)).min(1).max(8),
  howToLearn: z.array(vocabularyTopicNoteSchema).min(1).max(8),
  patterns: z.array(vocabularyTopicPatternSchema).max(8),
  dialogue: vocabularyTopicDialogueSchema.nullable(),
  confusables: z.array(vocabularyTopicNoteSchema).max(6),
  classroom: z.array(vocabularyTopicClassroomSchema).max(6),
  subtopicLabels: z.record(z.string(), trimmedText(1, 80)),
});

/**
 * Both lists must be present, but either may be empty.
 */
export const vocabularyTopicPracticeSchema = z.object({
  worksheet: z.array(trimmedText(1, 8)).max(20),
  sentenceBuilder: z.array(trimmedText(1, 12)).max(8),
});

export const vocabularyTopicSubtopicSchema = z.object({
  key: z.string().trim().regex(TOPIC_KEY),
  labelJa: trimmedText(1, 40),
});

/**
 * `gloss` and the example's translations may lack languages, yet a key outside the known language
 * codes is refused. `subtopic` is just non-empty text at this level; whether it exists is settled
 * in the source file's check, which can see the subtopic list.
 */
export const vocabularyTopicWordSourceSchema = z.object({
  text: word,
  reading: trimmedText(1, 80),
  core: z.boolean().default(false),
  subtopic: z.string().trim().min(1),
  pos: trimmedText(0, 24).default(''),
  gloss: z.partialRecord(contentLocale, trimmedText(1, 200)),
  example: z.object({
    ...japaneseSentence,
    translation: z.partialRecord(contentLocale, translation),
    source,
  }),
});

/** One topic as its authors write it. */
export const vocabularyTopicSourceFileSchema = z
  .object({
    slug: vocabularyTopicSlugSchema,
    aliases: z.array(vocabularyTopicSlugSchema).default([]),
    group: z.enum(VOCABULARY_TOPIC_GROUPS),
    kind: z.enum(VOCABULARY_TOPIC_KINDS).default('topic'),
    nameJa: trimmedText(1, 20),
    nameReading: trimmedText(1, 40),
    sortOrder: z.int().min(0).max(10_000),
    subtopics: z.array(vocabularyTopicSubtopicSchema).min(1).max(12),
    relatedTopics: z.array(vocabularyTopicSlugSchema).max(6).default([]),
    relatedArticles: z.array(z.string().trim().min(1)).max(8).default([]),
    relatedBlogs: z.array(z.string().trim().min(1)).max(4).default([]),
    practice: vocabularyTopicPracticeSchema,
    words: z.array(vocabularyTopicWordSourceSchema).min(1).max(maxWords),
    translations: z.partialRecord(contentLocale, vocabularyTopicTranslationSchema),
    review: z.unknown().optional(),
  })
  .check(({ value: { subtopics, words, translations }, issues }) => {
    // Adds an issue and carries on instead of throwing, so one pass can list several problems,
    // each with the path to its field.
    const report = (message: string, path: PropertyKey[], input: unknown) =>
      issues.push({ code: 'custom', message, path, input });
    const keys = new Set(subtopics.map(({ key }) => key));
    // Filled as the loop runs, so a word is compared with those before it: of three equal words,
    // the second and third are reported and the first is not. Texts are already trimmed, so spaces
    // around a word do not hide a repeat.
    const texts = new Set<string>();
    for (const [index, { text, subtopic }] of words.entries()) {
      if (!keys.has(subtopic)) {
        report(`Unknown subtopic "${subtopic}"`, ['words', index, 'subtopic'], subtopic);
      }
      if (texts.has(text)) report(`Duplicate word "${text}"`, ['words', index, 'text'], text);
      texts.add(text);
    }
    // The record accepts any subset of languages, so the need for English has to be stated
    // separately.
    if (!translations.en) report('English is required', ['translations'], translations);
    // Only languages present are checked. With subtopics `a` and `b` and an English page that
    // labels only `a`, the one issue is at `translations.en.subtopicLabels.b`.
    for (const [locale, content] of Object.entries(translations)) {
      for (const key of keys) {
        // An empty label counts as missing, just like an absent one.
        if (content.subtopicLabels[key]) continue;
        report('Missing subtopic label', ['translations', locale, 'subtopicLabels', key], undefined);
      }
    }
  });

/**
 * The type after parsing, with defaults filled in: `aliases` is an array here even if the author
 * left it out.
 */
export type VocabularyTopicSource = z.infer<typeof vocabularyTopicSourceFileSchema>;
export type VocabularyTopicTranslation = z.infer<typeof vocabularyTopicTranslationSchema>;

// ---- What the procedures take

export const vocabularyTopicListSchema = z.object({ language });

/**
 * `slug` is plain text here, so one that `parseTopicSlug` would reject still passes this schema.
 */
export const vocabularyTopicDetailSchema = z.object({
  slug: trimmedText(1, 80),
  language,
  learningLanguage: language,
  imageText: z.enum(['all', 'locale']).optional(),
  imageLocale: language,
});

export const vocabularyTopicForWordSchema = z.object({ text: wordText, language });

/**
 * A request with just a slug becomes band 'all' with an empty word list.
 */
export const vocabularyTopicHandoutSchema = z.object({
  slug: vocabularyTopicSlugSchema,
  language,
  secondLanguage: language,
  band,
  words: z.array(word).max(maxHandoutWords).default([]),
});

/**
 * Inherits the handout's fields and defaults; a bare slug gives a bilingual A4 sheet with
 * pictures, exercises and answer key switched on.
 */
export const topicHandoutRenderSchema = vocabularyTopicHandoutSchema.extend({
  version: z.enum(['bilingual', 'student']).default('bilingual'),
  pictures: z.boolean().default(true),
  exercises: z.boolean().default(true),
  answerKey: z.boolean().default(true),
  paper: z.enum(['a4', 'letter']).default('a4'),
});

export const vocabularyTopicBookmarkAllSchema = z.object({
  slug: vocabularyTopicSlugSchema,
  band,
  words: z.array(word).max(maxWords).default([]),
});

/**
 * No default and at least one word, unlike bookmarking: an empty or missing list is refused.
 */
export const vocabularyTopicUnbookmarkWordsSchema = z.object({
  slug: vocabularyTopicSlugSchema,
  words: z.array(word).min(1).max(maxWords),
});

export const vocabularyTopicSavedWordsSchema = z.object({ slug: vocabularyTopicSlugSchema });

// ---- The content panel

const id = z.string().min(1);
const status = z.enum(VOCABULARY_TOPIC_STATUSES);

export const panelVocabularyTopicListSchema = z.object({ status: status.optional() });
export const panelVocabularyTopicIdSchema = z.object({ id });
export const panelVocabularyTopicStatusSchema = z.object({ id, status });
export const panelVocabularyTopicReviewSchema = z.object({
  id,
  locale: contentLocale,
  reviewed: z.boolean(),
});
/**
 * Takes the complete page, not a partial change. Labels are not matched against subtopic keys
 * here, since that check belongs to the source file, where both are present.
 */
export const panelVocabularyTopicSaveTranslationSchema = z.object({
  id,
  locale: contentLocale,
  content: vocabularyTopicTranslationSchema,
});
