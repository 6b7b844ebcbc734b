/*
 * Describes both directions of the level test, which runs in up to three rounds. The server sends
 * a batch of words, the client returns its answers with the results so far, and the reply is
 * either another batch or the final level. A batch has the same shape at the start and in later
 * rounds.
 */
import { z } from 'zod';
import { ABILITY_BANDS } from '../levels/ability-bands';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { VOCABULARY_ENTRY_TYPES } from '../vocabulary/vocabulary-entries';
import { text } from './text';

/** The level whose words a batch probes. */
export const jlptTestProbeLevelSchema = z.enum(JLPT_LEVELS);

/**
 * `total` is at least 1, so a share such as 12 known of 20 can be worked out without dividing by
 * zero.
 */
export const jlptLevelResultSchema = z.object({
  probeLevel: jlptTestProbeLevelSchema,
  known: z.int().min(0),
  total: z.int().positive(),
});

export const jlptTestWordResponseSchema = z.object({
  vocabularyId: z.string(),
  written: z.string(),
  reading: z.string(),
  entryType: z.enum(VOCABULARY_ENTRY_TYPES),
  audioUrl: z.url().nullable(),
});

/**
 * The upper bound must agree with the literal `totalRounds: 3` below; change them together.
 */
const round = z.int().min(1).max(3);

export const jlptTestBatchResponseSchema = z.object({
  round,
  probeLevel: jlptTestProbeLevelSchema,
  words: z.array(jlptTestWordResponseSchema),
  totalRounds: z.literal(3),
});

export const jlptTestStartResponseSchema = jlptTestBatchResponseSchema;

/** The client carries the test: what it has shown and the results so far come back with every batch. */
export const jlptTestSubmitBatchSchema = z.object({
  round,
  probeLevel: jlptTestProbeLevelSchema,
  excludeVocabularyIds: z.array(text(0, 128)).max(500).default([]),
  levelResults: z.array(jlptLevelResultSchema).max(50).default([]),
  responses: z
    .array(z.object({ vocabularyId: text(1, 128), known: z.boolean() }))
    .min(1)
    .max(200),
});

/**
 * `status` picks the branch, so errors concern that branch alone: a `completed` reply without
 * `abilityBand` is refused for that field, not for a missing batch.
 */
export const jlptTestSubmitResponseSchema = z.discriminatedUnion('status', [
  z.object({
    status: z.literal('continue'),
    batch: jlptTestBatchResponseSchema,
    levelResults: z.array(jlptLevelResultSchema),
  }),
  z.object({
    status: z.literal('completed'),
    assessedLevel: z.enum(JLPT_LEVELS),
    abilityBand: z.enum(ABILITY_BANDS),
    estimatedVocabulary: z.int().min(0),
  }),
]);
