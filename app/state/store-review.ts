import { fastPreferenceStore } from '@/lib/fast-preference-store';
import { usePreferences } from '@/lib/preference-store';

/** What the device remembers of how much somebody has done with the app. */
export interface StoreReviewState {
  /** Articles read to their end. */
  completed: number;
  /** When something was first counted, in ms. */
  firstSeenAt: number | null;
}

const store = fastPreferenceStore<StoreReviewState>({
  key: 'wendle.store-review.v1',
  defaults: { completed: 0, firstSeenAt: null },
  parse: ({ completed, firstSeenAt }) => ({
    completed: isFiniteNumber(completed) ? Math.max(0, Math.floor(completed)) : 0,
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

const isFiniteNumber = (value: unknown): value is number => Number.isFinite(value);
