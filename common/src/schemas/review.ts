/*
 * Holds the shapes of vocabulary review requests, from settings to a submitted answer. Identifiers
 * need only be non-empty and are kept untrimmed.
 */
import { z } from 'zod';
import { VOCABULARY_REVIEW_MODES, vocabularyReviewBatchSizes } from '../review/review-settings';
import { requiredText } from './text';

/**
 * `batchSize` must equal one of the listed values; a number between two of them is refused, not
 * rounded.
 */
export const vocabularyReviewSettingsSchema = z.object({
  batchSize: z.literal(vocabularyReviewBatchSizes),
  mode: z.enum(VOCABULARY_REVIEW_MODES).optional(),
});

export const vocabularyReviewSessionSchema = z.object({ sessionId: requiredText });

/** Nothing ties the action to the other fields: the procedure decides what they mean together. */
export const submitVocabularyReviewSchema = z.object({
  sessionId: requiredText,
  questionId: requiredText,
  action: z.enum(['answer', 'dont_know', 'remembered', 'practice']),
  selectedOptionId: requiredText.optional(),
  mistakes: z.int().min(0).max(100).optional(),
  revealed: z.boolean().optional(),
});

export const resetVocabularyReviewSchema = z.object({ vocabularyBookmarkId: requiredText });
