/*
 * Checks requests to start a vocabulary session, to see an overview and to list history. The
 * source union is shared by starting and history, so both describe a set of words in the same way.
 */
import { z } from 'zod';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { VOCABULARY_REVIEW_MODES } from '../review/review-settings';
import {
  VOCABULARY_HISTORY_LIMIT,
  VOCABULARY_SESSION_COUNTS,
  VOCABULARY_SESSION_KINDS,
  type VocabularySource,
} from '../review/vocabulary-session';
import { VOCABULARY_TOPIC_BANDS } from '../topics/vocabulary-topics';
import { listGroup } from './pieces';
import { trimmedText } from './text';
import { vocabularyTopicSlugSchema } from './vocabulary-topics';

const articleVersionId = trimmedText(1, 64);

/**
 * The first branch covers three types that need no further fields. The others carry what locates
 * their words, with `group` or `band` optional. `satisfies` ties the output to `VocabularySource`
 * at compile time.
 */
export const vocabularySourceSchema = z.discriminatedUnion('type', [
  z.object({ type: z.enum(['all', 'bookmarks', 'mistakes']) }),
  z.object({ type: z.literal('jlpt'), level: z.enum(JLPT_LEVELS), group: listGroup.optional() }),
  z.object({ type: z.literal('article'), versionId: articleVersionId, group: listGroup.optional() }),
  z.object({
    type: z.literal('topic'),
    slug: vocabularyTopicSlugSchema,
    band: z.enum(VOCABULARY_TOPIC_BANDS).optional(),
  }),
]) satisfies z.ZodType<VocabularySource>;

/** What is left out is taken from the learner's settings. */
export const startVocabularySessionSchema = z.object({
  kind: z.enum(VOCABULARY_SESSION_KINDS).optional(),
  mode: z.enum(VOCABULARY_REVIEW_MODES).optional(),
  source: vocabularySourceSchema.optional(),
  count: z.literal(VOCABULARY_SESSION_COUNTS).optional(),
});

export const vocabularyOverviewSchema = z.object({
  articleVersionId: articleVersionId.optional(),
  topicSlug: vocabularyTopicSlugSchema.optional(),
});

/**
 * Unlike at the start of a session, `source` is required. The default is used as it stands,
 * without being checked against the maximum of 30.
 */
export const vocabularyHistorySchema = z.object({
  source: vocabularySourceSchema,
  limit: z.int().min(1).max(30).default(VOCABULARY_HISTORY_LIMIT),
});
