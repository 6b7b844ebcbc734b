import { vocabularyReviewBatchSizes } from '@wendle/common';
import type { ReviewOutcome } from '@wendle/common/contract';

export const REVIEW_BATCH_SIZES = vocabularyReviewBatchSizes;

/** The wait before the next word comes by itself. */
export const NEXT_WORD_DELAY_MS = 3000;

/** So many right answers in a row are celebrated. */
export const COMBO_MIN = 3;

/** A missed word stays, so that it can be studied. */
export const advancesAutomatically = (outcome: ReviewOutcome): boolean =>
  outcome !== 'revealed_after_two_mistakes' && outcome !== 'forgot';

export function nextStreak(streak: number, outcome: ReviewOutcome): number {
  if (outcome === 'correct') return streak + 1;
  return outcome === 'mastered' ? streak : 0;
}
