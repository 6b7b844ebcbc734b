/*
 * Keeps short lists of searched texts in preference stores, one for each storage key, and gives
 * components a hook to read and change them. A change is a function from the old list to a new
 * one, so no list is edited in place.
 */
import { preferenceStore, toTexts, usePreferences } from '@/lib/preference-store';

export type RecentSearchStore = ReturnType<typeof createRecentSearchStore>;

export const RECENT_SEARCH_LIMIT = 10;

/**
 * These calls can stand above createRecentSearchStore because function declarations are hoisted.
 */
export const globalRecentSearches = createRecentSearchStore('wendle.mobile.recent-searches.v1');
export const dictionaryRecentSearches = createRecentSearchStore(
  'wendle.mobile.dictionary-recent-searches.v1',
);

/** What was searched for lately, newest first, kept on the device. */
export function createRecentSearchStore(key: string) {
  const { get, subscribe, load, update } = preferenceStore<readonly string[]>({
    key,
    defaults: [],
    parse: toTexts,
    earlyChange: 'joins-stored',
  });
  return {
    get,
    subscribe,
    load,
    remember: (text: string) => void update((recent) => withRecentSearch(recent, text)),
    clear: () => void update(() => []),
  };
}

export function withRecentSearch(recent: readonly string[], text: string): readonly string[] {
  // trim also takes off the full-width space that Japanese keyboards type.
  const trimmed = text.trim();
  // The same array goes back, so blank text neither adds nor moves anything.
  if (trimmed === '') return recent;
  // The same text is taken out before the cut. With ten entries, repeating one moves it to the
  // front and keeps ten, while a new one pushes out the oldest. The comparison is exact, so
  // "Taberu" and "taberu" both stay.
  return [trimmed, ...recent.filter((other) => other !== trimmed)].slice(0, RECENT_SEARCH_LIMIT);
}

export function useRecentSearches(store: RecentSearchStore = globalRecentSearches) {
  const recent = usePreferences(store);
  return { recent, remember: store.remember, clear: store.clear };
}
