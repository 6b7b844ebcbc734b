import { useEffect, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import { secureStore } from '@/platform/secure-store';

export type RecentSearchStore = ReturnType<typeof createRecentSearchStore>;

export const RECENT_SEARCH_LIMIT = 10;

export const globalRecentSearches = createRecentSearchStore('wendle.mobile.recent-searches.v1');
export const dictionaryRecentSearches = createRecentSearchStore(
  'wendle.mobile.dictionary-recent-searches.v1',
);

/** What was searched for lately, newest first, kept on the device. */
export function createRecentSearchStore(key: string) {
  const changes = createEmitter();
  let recent: readonly string[] = [];
  let loading: Promise<void> | null = null;

  const load = () => {
    loading ??= secureStore
      .getItem(key)
      .then((stored) => {
        recent = parseRecentSearches(stored);
        changes.emit();
      })
      .catch(() => {});
    return loading;
  };
  // A change waits for the stored list, which it would otherwise replace.
  const change = async (next: (before: readonly string[]) => readonly string[]) => {
    await load();
    recent = next(recent);
    changes.emit();
    await secureStore.setItem(key, JSON.stringify(recent)).catch(() => {});
  };

  return {
    get: () => recent,
    subscribe: changes.add,
    load,
    remember: (text: string) => change((before) => withRecentSearch(before, text)),
    clear: () => change(() => []),
  };
}

export function withRecentSearch(recent: readonly string[], text: string): readonly string[] {
  const trimmed = text.trim();
  if (trimmed === '') return recent;
  return [trimmed, ...recent.filter((other) => other !== trimmed)].slice(0, RECENT_SEARCH_LIMIT);
}

export function useRecentSearches(store: RecentSearchStore = globalRecentSearches) {
  useEffect(() => {
    store.load();
  }, [store]);
  const recent = useSyncExternalStore(store.subscribe, store.get, store.get);
  return { recent, remember: store.remember, clear: store.clear };
}

function parseRecentSearches(stored: string | null): string[] {
  const value: unknown = stored ? JSON.parse(stored) : [];
  return Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];
}
