/*
 * Checks the figures of one reading stretch: active time stops at 14,400 seconds, which is four
 * hours, and progress is a fraction with 0 and 1 both allowed.
 */
import { z } from 'zod';
import { localDateSchema } from './pieces';
import { trimmedText } from './text';

const id = trimmedText(1, 64);

/** One stretch of a visit to an article. */
export const readingSummaryInputSchema = z.object({
  articleId: id,
  articleVersionId: id,
  localDate: localDateSchema,
  activeSeconds: z.int().min(0).max(14_400),
  progressRatio: z.number().min(0).max(1),
  reachedEnd: z.boolean(),
  lookupCount: z.int().min(0).max(2000),
  distinctLookups: z.int().min(0).max(2000),
});

export type ReadingSummary = z.infer<typeof readingSummaryInputSchema>;
