import { fastPreferenceStore } from '@/lib/fast-preference-store';
import { usePreferences } from '@/lib/preference-store';

/** What the device remembers of how much somebody has done with the app. */
export interface StoreReviewState {
  /** Articles read to their end. */
  completed: number;
  /** Rounds of word review that went well. */
  reviewRounds: number;
  /** When something was first counted, in ms. */
  firstSeenAt: number | null;
}

/** In percent. */
const STORE_REVIEW_MIN_REVIEW_ACCURACY = 60;

const store = fastPreferenceStore<StoreReviewState>({
  key: 'wendle.store-review.v1',
  defaults: { completed: 0, reviewRounds: 0, firstSeenAt: null },
  parse: ({ completed, reviewRounds, firstSeenAt }) => ({
    completed: toCount(completed),
    reviewRounds: toCount(reviewRounds),
    firstSeenAt: isFiniteNumber(firstSeenAt) ? firstSeenAt : null,
  }),
});

export const installStoreReviewStorage = store.install;

export const getStoreReviewState = store.get;

export const useStoreReviewState = (): StoreReviewState => usePreferences(store);

export function noteArticleCompleted(now = Date.now()): void {
  const { completed, firstSeenAt } = store.get();
  store.set({ completed: completed + 1, firstSeenAt: firstSeenAt ?? now });
}

/** Tells whether the round counted: one that went badly is no moment to remember. */
export function noteReviewRoundCompleted(accuracy: number, now = Date.now()): boolean {
  if (accuracy < STORE_REVIEW_MIN_REVIEW_ACCURACY) return false;
  const { reviewRounds, firstSeenAt } = store.get();
  store.set({ reviewRounds: reviewRounds + 1, firstSeenAt: firstSeenAt ?? now });
  return true;
}

const toCount = (value: unknown): number => (isFiniteNumber(value) ? Math.max(0, Math.floor(value)) : 0);

const isFiniteNumber = (value: unknown): value is number => Number.isFinite(value);
