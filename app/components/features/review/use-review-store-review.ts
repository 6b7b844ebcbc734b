import type { ReviewRoundResult } from '@wendle/common/contract';
import { useEffect, useRef } from 'react';
import { maybeRequestStoreReview, STORE_REVIEW_DELAY_MS } from '@/lib/store-review/store-review-moments';
import { noteReviewRoundCompleted } from '@/state/store-review';

/** Counts the rounds that go well. After one of them, leaving the review is a moment to ask for a review in the store. */
export function useReviewStoreReview(result: ReviewRoundResult | null): void {
  const counted = useRef(false);
  useEffect(() => {
    if (result && noteReviewRoundCompleted(result.accuracy)) counted.current = true;
  }, [result]);
  useEffect(
    () => () => {
      if (counted.current) setTimeout(maybeRequestStoreReview, STORE_REVIEW_DELAY_MS);
      counted.current = false;
    },
    [],
  );
}
