/*
 * Covers the life of a feedback message: sending, editing, replying, deciding on a promotion and
 * listing. General messages and promotion reports share one create schema, in which the promotion
 * fields are optional by type and then demanded by a second check that depends on `kind`.
 */
import { z } from 'zod';
import { sortOrder } from './pieces';
import { text, trimmedText } from './text';

/**
 * Leaving the field out gives an empty list, so the promotion check can rely on finding an array.
 */
const feedbackSnapshotsSchema = z
  .array(z.url('Invalid snapshot URL'))
  .max(3, 'You can provide up to 3 snapshots')
  .default([]);

/**
 * The keys drive the check in `feedbackCreateSchema`: a field added here becomes required for
 * promotions, with its value as the message.
 */
const requiredForPromotion = {
  platform: 'Platform is required',
  postUrl: 'Post link is required',
  accountUrl: 'Account link is required',
  snapshots: 'At least one screenshot is required',
} as const;

/** A message to the staff, or the report of a post about the app that earns its author a reward. */
export const feedbackCreateSchema = z
  .object({
    title: text(1, 200, { tooShort: 'Title is required', tooLong: 'Title too long' }),
    content: text(1, 2000, {
      tooShort: 'Content is required',
      tooLong: 'Content must be less than 2000 characters',
    }),
    snapshots: feedbackSnapshotsSchema,
    kind: z.enum(['GENERAL', 'PROMOTION']).default('GENERAL'),
    platform: trimmedText(0, 80).optional(),
    postUrl: z.url().optional(),
    accountUrl: z.url().optional(),
    claimedLikes: z.int().min(0).max(10_000_000).optional(),
  })
  .superRefine((feedback, context) => {
    if (feedback.kind !== 'PROMOTION') return;
    // `Object.keys` is typed as plain strings; the cast lets each key index both the feedback and
    // the messages.
    for (const field of Object.keys(requiredForPromotion) as (keyof typeof requiredForPromotion)[]) {
      // One test covers a missing value, an empty text and an empty list. A promotion with
      // platform `  ` is trimmed to length 0 and is refused like one without a platform.
      if (!feedback[field]?.length) {
        // The path ties the message to its own field, and the loop goes on, so several gaps are
        // reported at once.
        context.addIssue({ code: 'custom', path: [field], message: requiredForPromotion[field] });
      }
    }
  });

export const feedbackUpdateSchema = z.object({
  id: z.string(),
  title: text(1, 200).optional(),
  content: text(1, 2000).optional(),
  snapshots: feedbackSnapshotsSchema,
});

export const feedbackIdSchema = z.object({ id: z.string() });

export const feedbackDeleteSchema = feedbackIdSchema;

export const feedbackReplySchema = z.object({
  id: z.string(),
  replyContent: text(1, 2000, {
    tooShort: 'Reply is required',
    tooLong: 'Reply must be less than 2000 characters',
  }),
});

export const promotionReviewSchema = z.object({
  id: z.string(),
  decision: z.enum(['APPROVE', 'REJECT']),
  reason: trimmedText(0, 2000).optional(),
});

export const feedbackStatusFilterSchema = z.enum(['ALL', 'PENDING', 'REPLIED']);

/**
 * Without a `status` only pending feedback is asked for; `ALL` must be sent to lift the filter.
 */
export const feedbackListSchema = z.object({
  page: z.int().min(1).default(1),
  pageSize: z.int().min(1).max(100).default(10),
  search: z.string().optional(),
  status: feedbackStatusFilterSchema.default('PENDING'),
  userId: z.string().optional(),
  sortBy: z.enum(['createdAt', 'updatedAt']).default('createdAt'),
  sortOrder,
});
