/*
 * Describes the plan from which an article is generated. The content plan holds what the source
 * says, the level plans hold how a level tells it, and the generation plan joins both with
 * optional speakers and the marks that tie it to a source and a policy.
 */
import { z } from 'zod';
import { JLPT_LEVELS } from '../../levels/jlpt-levels';
import { trimmedText } from '../../schemas/text';
import {
  ARTICLE_GENERATION_POLICY,
  ARTICLE_PLAN_REVISION,
  NARRATIVE_STRATEGIES,
} from '../articles/generation-policy';
import { DIALOGUE_SPEAKER_LIMITS } from '../dialogue/dialogue-format';
import { dialoguePlanSpeakerSchema } from './dialogue';

/** What a source says, whatever the level of its readers. */
export const articleContentPlanSchema = z.object({
  topic: trimmedText(1, 1000),
  coreFacts: z
    .array(z.object({ fact: trimmedText(1, 2000), sourceQuote: trimmedText(1, 4000) }))
    .min(1)
    .max(12),
  progression: z.array(trimmedText(1, 1000)).min(1).max(12),
  essentialQualifications: z.array(trimmedText(1, 2000)).max(12),
  optionalDetails: z.array(trimmedText(1, 2000)).max(12),
  difficultTerms: z
    .array(z.object({ term: trimmedText(1, 40), meaning: trimmedText(1, 200) }))
    .max(12)
    .optional(),
});

/**
 * The grammar and vocabulary lists are required but may be empty; the strategy and the included
 * details may be left out.
 */
export const articleLevelPlanSchema = z.object({
  jlptLevel: z.enum(JLPT_LEVELS),
  narrativeStrategy: z.enum(NARRATIVE_STRATEGIES).optional(),
  expressionFocus: trimmedText(1, 1000),
  includedDetails: z.array(trimmedText(1, 2000)).max(12).optional(),
  grammarFocus: z.array(trimmedText(1, 300)).max(6),
  vocabularyTargets: z.array(z.object({ text: trimmedText(1, 40) })).max(12),
});

/** The same article at another level, against which a new version is compared. */
export const articleVersionReferenceSchema = z.object({
  jlptLevel: z.enum(JLPT_LEVELS),
  textJa: trimmedText(0, 10_000),
  keyVocabulary: z.array(trimmedText(1, 100)).max(40).default([]),
});

/**
 * A revision other than the current one is turned into undefined by catch and the plan is still
 * accepted, while a wrong policy refuses the whole plan. The fingerprint is 64 lowercase hex
 * digits; capitals fail.
 */
export const articleGenerationPlanSchema = articleContentPlanSchema.extend({
  revision: z.literal(ARTICLE_PLAN_REVISION).optional().catch(undefined),
  levelPlans: z.array(articleLevelPlanSchema).max(9).optional(),
  speakers: z.array(dialoguePlanSpeakerSchema).max(DIALOGUE_SPEAKER_LIMITS.max).optional(),
  sourceFingerprint: z.string().regex(/^[0-9a-f]{64}$/),
  policy: z.literal(ARTICLE_GENERATION_POLICY),
});

/**
 * These types describe the value after parsing, so a field with a default is not optional in them.
 */
export type ArticleContentPlan = z.infer<typeof articleContentPlanSchema>;
export type ArticleLevelPlan = z.infer<typeof articleLevelPlanSchema>;
export type ArticleVersionReference = z.infer<typeof articleVersionReferenceSchema>;
export type ArticleGenerationPlan = z.infer<typeof articleGenerationPlanSchema>;
