/*
 * Reads reports of reading and listening and requests for the reading history. Reports must name
 * the learner's local day, while the sidebar may leave it out.
 */
import { z } from 'zod';
import { explanationLanguage, fallbackPage, localDateSchema } from './pieces';
import { requiredText } from './text';

/**
 * One report covers 1 to 15 whole seconds, so longer reading has to arrive as several reports.
 */
export const recordReadingSchema = z.object({
  articleId: requiredText,
  articleVersionId: requiredText,
  seconds: z.int().min(1).max(15),
  localDate: localDateSchema,
});

export const recordArticleAudioSchema = z.object({
  articleId: requiredText,
  articleVersionId: requiredText,
  localDate: localDateSchema,
});

export const learningSidebarSchema = z.object({ localDate: localDateSchema.optional() });

export const listReadingHistorySchema = z.object({
  page: fallbackPage,
  limit: z.int().min(1).max(50).default(20),
  language: explanationLanguage.optional(),
});
