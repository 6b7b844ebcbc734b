/*
 * Sets what requests about articles may hold: lists, single articles, word lookups, quizzes and
 * audio. The shapes are built from shared pieces, so slugs, languages, readings and local dates
 * follow the same rules here as in the other schemas that use them. Parsing checks form and ranges
 * only; whether a slug, version or segment exists is not decided here.
 */
import { z } from 'zod';
import { ABILITY_BANDS } from '../levels/ability-bands';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { ARTICLE_AUDIO_SPEAKER_IDS } from '../speech/japanese-voices';
import { slugSchema } from './fields';
import { contentListPageSchema, explanationLanguage, kanaReading, localDateSchema, wordText } from './pieces';
import { requiredText, text } from './text';

/**
 * Adds the article filters to the shared paging fields, so `limit` comes from there, with a
 * default of 12. The date is matched by shape alone: 2026-13-45 passes and 2026-1-5 does not.
 */
export const articleListSchema = contentListPageSchema.extend({
  abilityBand: z.enum(ABILITY_BANDS).optional(),
  jlptLevel: z.enum(JLPT_LEVELS).optional(),
  publishedDate: z
    .string()
    .regex(/^\d{4}-\d{2}-\d{2}$/, 'Invalid published date')
    .optional(),
  search: text(0, 100).optional(),
  language: explanationLanguage.optional(),
  unreadOnly: z.boolean().optional(),
});

export const articleRelatedSchema = z.object({
  slug: slugSchema,
  language: explanationLanguage.optional(),
  limit: z.int().min(1).max(6).default(3),
});

export const articleDetailSchema = z.object({
  slug: slugSchema,
  language: explanationLanguage.optional(),
});

export const articleStorySchema = z.object({ storySlug: slugSchema });

export const articleResolveSlugSchema = z.object({ slug: slugSchema });

export const ensureArticleAudioSchema = z.object({
  articleVersionId: requiredText,
  speakerId: z.enum(ARTICLE_AUDIO_SPEAKER_IDS),
});

/** A word looked up where it stands: `start` is its offset in the segment, `surface` the form written there. */
export const articleLookupSchema = z.object({
  slug: slugSchema,
  text: wordText,
  segmentId: requiredText.optional(),
  start: z.int().min(0).max(100_000).optional(),
  surface: wordText.optional(),
  reading: kanaReading.optional(),
  language: explanationLanguage.optional(),
});

/**
 * A submission needs 1 to 20 answers. Repeated exercise ids are not looked for.
 */
export const submitArticleQuizSchema = z.object({
  articleVersionId: requiredText,
  answers: z
    .array(z.object({ exerciseId: requiredText, selectedOptionId: requiredText }))
    .min(1)
    .max(20),
  localDate: localDateSchema.optional(),
});

export const articleSegmentComparisonSchema = z.object({
  articleVersionId: requiredText,
  segmentId: requiredText,
  language: explanationLanguage,
});
