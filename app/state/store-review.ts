import { useSyncExternalStore } from 'react';
import { createMemoryStorage } from '@/lib/local-cache';
import { createEmitter } from '@/platform/emitter';

/** What the device remembers of how much somebody has done with the app. */
export interface StoreReviewState {
  /** Articles read to their end. */
  completed: number;
  /** When something was first counted, in ms. */
  firstSeenAt: number | null;
}

interface StoreReviewStorage {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
}

const STORAGE_KEY = 'wendle.store-review.v1';
const EMPTY_STATE: StoreReviewState = { completed: 0, firstSeenAt: null };

const changes = createEmitter();
let storage: StoreReviewStorage = createMemoryStorage();
let current: StoreReviewState | null = null;

export function installStoreReviewStorage(store: StoreReviewStorage): void {
  storage = store;
  current = null;
}

export function getStoreReviewState(): StoreReviewState {
  current ??= load();
  return current;
}

export const useStoreReviewState = (): StoreReviewState =>
  useSyncExternalStore(changes.add, getStoreReviewState);

export function noteArticleCompleted(now = Date.now()): void {
  const { completed, firstSeenAt } = getStoreReviewState();
  current = { completed: completed + 1, firstSeenAt: firstSeenAt ?? now };
  try {
    storage.set(STORAGE_KEY, JSON.stringify(current));
  } catch {
    // A full device keeps the count for this run only.
  }
  changes.emit();
}

function load(): StoreReviewState {
  try {
    const { completed, firstSeenAt } = JSON.parse(storage.getString(STORAGE_KEY) ?? '{}');
    return {
      completed: Number.isFinite(completed) ? Math.max(0, Math.floor(completed)) : 0,
      firstSeenAt: Number.isFinite(firstSeenAt) ? firstSeenAt : null,
    };
  } catch {
    return EMPTY_STATE;
  }
}
