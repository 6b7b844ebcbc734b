/*
 * Checks what the panel sends about articles: saving a whole article, listing, scheduling and
 * setting the reading of a token. The upsert schema nests versions with their segments, vocabulary
 * and exercises, each read by its own schema. Its last step compares parts with each other, such
 * as the format with the cast, and runs after the defaults are filled in, so it needs no null
 * checks for them.
 */
import { z } from 'zod';
import { ARTICLE_SEGMENT_COUNT_LIMITS, MAX_ARTICLE_ABILITY_BANDS } from '../../articles/article-budgets';
import { SOURCE_LANGUAGE } from '../../languages';
import { ABILITY_BANDS } from '../../levels/ability-bands';
import { JLPT_LEVELS } from '../../levels/jlpt-levels';
import { paginationSchema, slugSchema } from '../../schemas/fields';
import { sortOrder } from '../../schemas/pieces';
import { requiredText, text, trimmedText } from '../../schemas/text';
import { ARTICLE_GENERATION_POLICY } from '../articles/generation-policy';
import { ARTICLE_FORMATS } from '../dialogue/dialogue-format';
import { dialogueSegmentCueSchema, dialogueSpeakersSchema } from './dialogue';
import { articleGenerationPlanSchema } from './generation-plan';
import { localizedTextSchema, optionalLocalizedTextSchema } from './localized-text';

export const panelSpeakerKeySchema = trimmedText(1, 32);

/**
 * Repeats are found by set size: beginner given twice makes a set of 1 against a list of 2 and is
 * refused.
 */
export const panelAbilityBandsSchema = z
  .array(z.enum(ABILITY_BANDS))
  .min(1)
  .max(MAX_ARTICLE_ABILITY_BANDS)
  .refine((bands) => new Set(bands).size === bands.length, 'Choose each level only once.');

/**
 * Whole milliseconds from 0 up; fractions and negative times are refused.
 */
const milliseconds = z.int().min(0);

const timedWordSchema = z.object({
  text: requiredText,
  startTimeMs: milliseconds,
  endTimeMs: milliseconds,
  confidence: z.number().min(0).max(1).optional(),
});

const audioChunkSchema = z.object({
  index: z.int().min(0),
  text: requiredText,
  audioUrl: z.url(),
  durationMs: milliseconds.nullable(),
  mediaDurationMs: milliseconds.nullish(),
  startTimeMs: milliseconds.optional(),
  endTimeMs: milliseconds.optional(),
  transcript: text(0, 20_000).optional(),
  /** What was sent to speech synthesis. */
  speechText: text(0, 40_000).optional(),
  timingSource: z.enum(['sentence-estimate', 'provider']).optional(),
  words: z.array(timedWordSchema),
});

/**
 * Speaker key and cue may be absent or null, since whether they are wanted depends on the format
 * of the article, which panelArticleUpsertSchema checks.
 */
const panelArticleSegmentSchema = z.object({
  id: z.string().optional(),
  text: localizedTextSchema,
  speakerKey: panelSpeakerKeySchema.nullish(),
  cue: dialogueSegmentCueSchema.nullish(),
  audioUrl: z.string().nullish(),
  audioDurationMs: milliseconds.nullish(),
  mediaDurationMs: milliseconds.nullish(),
  audioChunks: z.array(audioChunkSchema).optional(),
});

/** A draft may hold texts that are no localized text yet, such as none at all. */
const draftTexts = z.union([localizedTextSchema, z.record(z.string(), z.string())]).default({});

/**
 * A word may come without a reading or a definition: missing strings become empty, missing
 * definitions become an empty record, and it counts as key vocabulary unless told otherwise.
 */
const panelArticleVocabularySchema = z.object({
  id: z.string().optional(),
  vocabularyId: z.string().default(''),
  displayText: requiredText,
  reading: z.string().default(''),
  definition: draftTexts,
  contextDefinition: draftTexts,
  audioUrl: z.string().nullish(),
  isKeyVocabulary: z.boolean().default(true),
  segmentIndex: z.int().min(0).default(0),
});

const panelExerciseOptionSchema = z.object({
  id: z.string().optional(),
  label: text(1, 4),
  text: localizedTextSchema,
  isCorrect: z.boolean().default(false),
});

const panelExerciseSchema = z.object({
  id: z.string().optional(),
  type: requiredText,
  prompt: localizedTextSchema,
  answerExplanation: localizedTextSchema,
  options: z.array(panelExerciseOptionSchema).min(2),
});

/**
 * The title needs at least one text that is not empty, while the description may stay empty. That
 * the two video addresses come as a pair is checked in panelArticleUpsertSchema.
 */
export const panelArticleVersionSchema = z.object({
  id: z.string().optional(),
  generationPolicy: z.literal(ARTICLE_GENERATION_POLICY).nullish(),
  jlptLevel: z.enum(JLPT_LEVELS),
  slug: slugSchema,
  title: localizedTextSchema,
  description: optionalLocalizedTextSchema.default({}),
  articleVideoUrl: text(0, 500).nullish(),
  articleVideoPreviewUrl: text(0, 500).nullish(),
  articleVideoDurationMs: z.int().positive().nullish(),
  segments: z.array(panelArticleSegmentSchema).min(ARTICLE_SEGMENT_COUNT_LIMITS.min),
  vocabularyCandidates: z
    .array(z.object({ text: requiredText, isSelected: z.boolean().default(false) }))
    .default([]),
  vocabulary: z.array(panelArticleVocabularySchema).default([]),
  exercises: z.array(panelExerciseSchema).default([]),
});

export const panelArticleUpsertSchema = z
  .object({
    id: z.string().optional(),
    generationPlan: articleGenerationPlanSchema.nullish(),
    originalTitle: text(1, 200),
    storySlug: text(0, 80).optional(),
    originalText: requiredText,
    format: z.enum(ARTICLE_FORMATS).default('prose'),
    dialogueSpeakers: dialogueSpeakersSchema.default([]),
    abilityBands: panelAbilityBandsSchema,
    source: text(0, 500).nullish(),
    coverImageUrl: text(0, 500).nullish(),
    versions: z.array(panelArticleVersionSchema).min(1).max(JLPT_LEVELS.length),
  })
  .superRefine((article, context) => {
    // The rules below report through this and go on, so one answer can hold several problems.
    const report = (path: (string | number)[], message: string) =>
      context.addIssue({ code: 'custom', path, message });
    const cast = new Set(article.dialogueSpeakers.map((speaker) => speaker.key));
    // Flattens the segments of the versions into one list that keeps their full paths, such as
    // versions, 1, segments, 0 for the first segment of the second version.
    const segments = article.versions.flatMap((version, versionIndex) =>
      version.segments.map((segment, index) => ({
        segment,
        path: ['versions', versionIndex, 'segments', index],
      })),
    );

    if (article.format === 'dialogue') {
      for (const { segment, path } of segments) {
        // A line without text in the source language needs no speaker. A missing key becomes an
        // empty string, which no cast can hold, because speaker keys start with a letter.
        if (segment.text[SOURCE_LANGUAGE] && !cast.has(segment.speakerKey ?? '')) {
          report([...path, 'speakerKey'], 'Choose a speaker for this line.');
        }
      }
    }
    for (const [index, version] of article.versions.entries()) {
      // True when both addresses are set or both are blank; an empty string, null and undefined
      // all count as blank.
      if (!version.articleVideoUrl === !version.articleVideoPreviewUrl) continue;
      // Exactly one address is set at this point, so the issue goes to the other field.
      const missing = version.articleVideoUrl ? 'articleVideoPreviewUrl' : 'articleVideoUrl';
      report(['versions', index, missing], 'Upload both the complete video and the 20-second preview.');
    }
    if (article.format === 'prose') {
      if (cast.size) report(['dialogueSpeakers'], 'Prose articles cannot include dialogue speakers.');
      if (article.generationPlan?.speakers?.length) {
        report(['generationPlan', 'speakers'], 'Prose articles cannot include dialogue plan speakers.');
      }
      for (const { segment, path } of segments) {
        if (segment.speakerKey || segment.cue) report(path, 'Prose segments cannot include dialogue fields.');
      }
    }
  });

export const panelArticleListSchema = paginationSchema.extend({
  search: z.string().optional(),
  abilityBand: z.enum(ABILITY_BANDS).optional(),
  jlptLevel: z.enum(JLPT_LEVELS).optional(),
  status: z.enum(['draft', 'published']).optional(),
  sortBy: z.enum(['readCount', 'createdAt', 'publishedAt']).default('createdAt'),
  sortOrder,
});

export const panelArticleIdSchema = z.object({ id: z.string() });

/**
 * The time needs Z or an offset such as +09:00, so that it names one instant in any time zone.
 */
export const panelArticleScheduleSchema = z.object({
  id: z.string(),
  scheduledAt: z.iso.datetime({ offset: true }),
});

/**
 * Empty text and null both pass as a reading. The long vowel mark ー is listed by itself because
 * Unicode assigns it to neither the Hiragana nor the Katakana script.
 */
export const panelArticleTokenReadingSchema = z.object({
  articleVersionId: requiredText,
  target: requiredText,
  start: z.int().min(0),
  surface: text(1, 100),
  reading: trimmedText(0, 100)
    .regex(/^[\p{Script=Hiragana}\p{Script=Katakana}ー]*$/u, 'Use kana only.')
    .nullable(),
});

export const panelArticleRebuildTokensSchema = z.object({
  articleId: requiredText,
  onlyStale: z.boolean().optional(),
});
