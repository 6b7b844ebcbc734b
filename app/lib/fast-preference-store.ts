import { createEmitter } from '@/platform/emitter';
import type { FastStore } from '@/platform/fast-store';
import { createMemoryStorage } from './local-cache';
import { type PreferenceOptions, type PreferenceStore, parseStored } from './preference-store';

type Storage = Pick<FastStore, 'getString' | 'set'>;

export interface FastPreferenceStore<Preferences> extends PreferenceStore<Preferences> {
  /** Start-up hands the storage over. Before that, and on a full device, changes last for this run. */
  install: (storage: Storage) => void;
}

/** A small record that is kept on the device, in a store that answers at once. */
export function fastPreferenceStore<Preferences extends object>({
  key,
  defaults,
  parse,
}: PreferenceOptions<Preferences>): FastPreferenceStore<Preferences> {
  const changes = createEmitter();
  let storage: Storage = createMemoryStorage();
  let current: Preferences | null = null;

  const read = () => {
    try {
      const text = storage.getString(key);
      return text ? parseStored(text, parse) : defaults;
    } catch {
      return defaults;
    }
  };

  const get = () => {
    current ??= read();
    return current;
  };

  const update = (rule: (current: Preferences) => Preferences) => {
    const before = get();
    const next = rule(before);
    if (next === before) return false;
    current = next;
    try {
      storage.set(key, JSON.stringify(next));
    } catch {
      // The change lasts for this run.
    }
    changes.emit();
    return true;
  };

  return {
    get,
    set: (change) => void update((before) => ({ ...before, ...change })),
    update,
    subscribe: changes.add,
    load: async () => {},
    isLoaded: () => true,
    install(next) {
      storage = next;
      current = null;
    },
  };
}
