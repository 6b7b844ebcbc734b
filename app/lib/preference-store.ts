import { useEffect, useState, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import { secureStore } from '@/platform/secure-store';

export interface PreferenceOptions<Preferences> {
  /** Names the entry on the device, as in "wendle.mobile.reader-preferences.v1". */
  key: string;
  defaults: Preferences;
  /** Reads each field of a stored record, and gives its default in place of what is missing or wrong. */
  parse: (stored: StoredRecord) => Preferences;
}

export interface SecurePreferenceOptions<Preferences> extends PreferenceOptions<Preferences> {
  /** Whether a change made before the first read drops the stored record or is laid over it. */
  earlyChange?: 'drops-stored' | 'joins-stored';
}

export type StoredRecord = Readonly<Record<string, unknown>>;

export interface PreferenceStore<Preferences> {
  get: () => Preferences;
  set: (change: Partial<Preferences>) => void;
  /** Tells whether the rule gave another value; the same one is neither written nor announced. */
  update: (rule: (current: Preferences) => Preferences) => boolean;
  subscribe: (listener: () => void) => () => void;
  /** Reads the stored record, once. Never fails. */
  load: () => Promise<void>;
  isLoaded: () => boolean;
}

/** A small record that is kept on the device, in the secure store. */
export function preferenceStore<Preferences extends object>({
  key,
  defaults,
  parse,
  earlyChange = 'drops-stored',
}: SecurePreferenceOptions<Preferences>): PreferenceStore<Preferences> {
  const changes = createEmitter();
  const early: ((current: Preferences) => Preferences)[] = [];
  let current = defaults;
  let loading: Promise<void> | null = null;
  let loaded = false;

  const write = () => {
    secureStore.setItem(key, JSON.stringify(current)).catch(() => {});
  };

  const read = async () => {
    try {
      const text = await secureStore.getItem(key);
      if (text && (early.length === 0 || earlyChange === 'joins-stored')) {
        current = early.reduce((value, rule) => rule(value), parseStored(text, parse));
        changes.emit();
      }
    } catch {
      // The defaults serve as well.
    }
    loaded = true;
    if (early.length > 0) write();
  };

  const load = () => {
    loading ??= read();
    return loading;
  };

  const update = (rule: (current: Preferences) => Preferences) => {
    const next = rule(current);
    if (next === current) return false;
    current = next;
    changes.emit();
    if (loaded) write();
    else {
      early.push(rule);
      load();
    }
    return true;
  };

  return {
    get: () => current,
    set: (change) => void update((before) => ({ ...before, ...change })),
    update,
    subscribe: changes.add,
    load,
    isLoaded: () => loaded,
  };
}

export function usePreferences<Preferences>(
  store: Pick<PreferenceStore<Preferences>, 'get' | 'subscribe' | 'load'>,
): Preferences {
  useEffect(() => {
    store.load();
  }, [store]);
  return useSyncExternalStore(store.subscribe, store.get, store.get);
}

/** False until the stored record has been read, for what must not begin with the defaults. */
export function usePreferencesLoaded(store: Pick<PreferenceStore<unknown>, 'load' | 'isLoaded'>): boolean {
  const [loaded, setLoaded] = useState(store.isLoaded);
  useEffect(() => {
    store.load().then(() => setLoaded(true));
  }, [store]);
  return loaded;
}

export const toTexts = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((item) => typeof item === 'string') : [];

/** Throws for a text that isn't JSON. */
export function parseStored<Value>(text: string, parse: (stored: StoredRecord) => Value): Value {
  const value = JSON.parse(text);
  // Some stores keep a list.
  return parse(typeof value === 'object' && value !== null ? value : {});
}
