import { useSyncExternalStore } from 'react';
import { setColorSchemeChoice } from '@/platform/appearance';
import { createEmitter } from '@/platform/emitter';
import type { FastStore } from '@/platform/fast-store';

export const APPEARANCE_PREFERENCES = ['system', 'light', 'dark'] as const;

export type AppearancePreference = (typeof APPEARANCE_PREFERENCES)[number];

const KEY = 'appearance';

const changes = createEmitter();
let current: AppearancePreference = 'system';
let storage: FastStore | null = null;

export const parseAppearancePreference = (value: unknown): AppearancePreference =>
  value === 'light' || value === 'dark' ? value : 'system';

/** Whether the app follows the device's light or dark mode or keeps to one of them. */
export const appearancePreference = {
  restore(store: FastStore): void {
    storage = store;
    current = parseAppearancePreference(attempt(() => store.getString(KEY)));
    if (current !== 'system') setColorSchemeChoice(current);
    changes.emit();
  },
  get: (): AppearancePreference => current,
  set(value: unknown): void {
    const next = parseAppearancePreference(value);
    if (next === current) return;
    current = next;
    setColorSchemeChoice(next);
    attempt(() => (next === 'system' ? storage?.remove(KEY) : storage?.set(KEY, next)));
    changes.emit();
  },
  subscribe: changes.add,
};

export const useAppearancePreference = (): AppearancePreference =>
  useSyncExternalStore(appearancePreference.subscribe, appearancePreference.get);

function attempt<Result>(work: () => Result): Result | undefined {
  try {
    return work();
  } catch {
    return undefined;
  }
}
