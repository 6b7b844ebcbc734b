import type { ReviewRoundResult } from '@wendle/common/contract';
import { useEffect } from 'react';
import { noteReviewRoundCompleted } from '@/state/store-review';

/** Counts a round that went well among what makes somebody a regular learner. */
export function useReviewStoreReview(result: ReviewRoundResult | null): void {
  useEffect(() => {
    if (result) noteReviewRoundCompleted(result.accuracy);
  }, [result]);
}
