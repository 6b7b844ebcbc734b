import { useEffect, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import { secureStore } from '@/platform/secure-store';

interface PreferenceStoreOptions<Preferences> {
  /** Names the entry on the device, as in "wendle.mobile.reader-preferences.v1". */
  key: string;
  defaults: Preferences;
  /** Reads each field of a stored record, and gives its default in place of what is missing or wrong. */
  parse: (stored: Readonly<Record<string, unknown>>) => Preferences;
}

export interface PreferenceStore<Preferences> {
  get: () => Preferences;
  set: (change: Partial<Preferences>) => void;
  subscribe: (listener: () => void) => () => void;
  /** Reads the stored record, once. */
  load: () => Promise<void>;
}

/** A small record that is kept on the device. A change made before it was read wins over the stored record. */
export function preferenceStore<Preferences extends object>({
  key,
  defaults,
  parse,
}: PreferenceStoreOptions<Preferences>): PreferenceStore<Preferences> {
  const changes = createEmitter();
  let current = defaults;
  let loading: Promise<void> | null = null;
  let loaded = false;
  let changedEarly = false;

  const write = () => {
    secureStore.setItem(key, JSON.stringify(current)).catch(() => {});
  };

  const read = async () => {
    try {
      const text = await secureStore.getItem(key);
      if (text && !changedEarly) {
        current = parse(toRecord(JSON.parse(text)));
        changes.emit();
      }
    } catch {
      // The defaults serve as well.
    }
    loaded = true;
    if (changedEarly) write();
  };

  const load = () => {
    loading ??= read();
    return loading;
  };

  return {
    get: () => current,
    set(change) {
      current = { ...current, ...change };
      if (loaded) write();
      else {
        changedEarly = true;
        load();
      }
      changes.emit();
    },
    subscribe: changes.add,
    load,
  };
}

export function usePreferences<Preferences>(store: PreferenceStore<Preferences>): Preferences {
  useEffect(() => {
    store.load();
  }, [store]);
  return useSyncExternalStore(store.subscribe, store.get, store.get);
}

const toRecord = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {};
