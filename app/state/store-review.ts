import { fastPreferenceStore } from '@/lib/fast-preference-store';
import { type StoredRecord, usePreferences } from '@/lib/preference-store';
import { appVersion } from '@/platform/application';

/** What the device remembers of how much somebody has done with the app, and what the app has asked for it. */
export interface StoreReviewState {
  /** Articles read to their end. */
  completed: number;
  /** Rounds of review that went well. */
  reviewRounds: number;
  /** When something was first counted; all times are in ms. */
  firstSeenAt: number | null;
  lastRequestedAt: number | null;
  /** The app's version at that time. */
  lastRequestedVersion: string | null;
  cardShownVersion: string | null;
  cardShownAt: number | null;
}

export const EMPTY_STORE_REVIEW_STATE: StoreReviewState = {
  completed: 0,
  reviewRounds: 0,
  firstSeenAt: null,
  lastRequestedAt: null,
  lastRequestedVersion: null,
  cardShownVersion: null,
  cardShownAt: null,
};

/** In percent. */
export const STORE_REVIEW_MIN_REVIEW_ACCURACY = 60;

const store = fastPreferenceStore<StoreReviewState>({
  key: 'wendle.store-review.v1',
  defaults: EMPTY_STORE_REVIEW_STATE,
  parse: parseStoreReviewState,
});

export const installStoreReviewStorage = store.install;

export const getStoreReviewState = store.get;

export const useStoreReviewState = (): StoreReviewState => usePreferences(store);

export const noteArticleCompleted = (now = Date.now()): void =>
  note(now, ({ completed }) => ({ completed: completed + 1 }));

/** Tells whether the round went well enough to count. */
export function noteReviewRoundCompleted(accuracy: number | null | undefined, now = Date.now()): boolean {
  const counts = typeof accuracy === 'number' && accuracy >= STORE_REVIEW_MIN_REVIEW_ACCURACY;
  if (counts) note(now, ({ reviewRounds }) => ({ reviewRounds: reviewRounds + 1 }));
  return counts;
}

/** Tells whether it is the first time for this version of the app. */
export function noteRateCardShown(now = Date.now()): boolean {
  const version = appVersion();
  if (!version || store.get().cardShownVersion === version) return false;
  note(now, () => ({ cardShownVersion: version, cardShownAt: now }));
  return true;
}

function parseStoreReviewState(stored: StoredRecord): StoreReviewState {
  return {
    completed: toCount(stored.completed),
    reviewRounds: toCount(stored.reviewRounds),
    firstSeenAt: toTime(stored.firstSeenAt),
    lastRequestedAt: toTime(stored.lastRequestedAt),
    lastRequestedVersion: toText(stored.lastRequestedVersion),
    cardShownVersion: toText(stored.cardShownVersion),
    cardShownAt: toTime(stored.cardShownAt),
  };
}

const note = (now: number, change: (state: StoreReviewState) => Partial<StoreReviewState>): void =>
  void store.update((state) => ({ ...state, firstSeenAt: state.firstSeenAt ?? now, ...change(state) }));

const toCount = (value: unknown): number => Math.max(0, Math.floor(toTime(value) ?? 0));

const toTime = (value: unknown): number | null =>
  typeof value === 'number' && Number.isFinite(value) ? value : null;

const toText = (value: unknown): string | null => (typeof value === 'string' ? value : null);
