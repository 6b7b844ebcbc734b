/*
 * Holds the switches for sound and haptics in one record for the whole module, read by components
 * through the hook and by other code through get. load brings in what was stored, set changes the
 * record and writes it back, and both pass through replace, which tells the subscribers. Before
 * either has run, get answers with the defaults.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { createEmitter } from '@/platform/emitter';
import { secureStore } from '@/platform/secure-store';

/** What accompanies answers and taps. */
export interface FeedbackSettings {
  readonly sound: boolean;
  readonly haptics: boolean;
}

export const DEFAULT_FEEDBACK_SETTINGS: FeedbackSettings = { sound: true, haptics: true };

const STORAGE_KEY = 'wendle.mobile.feedback-settings';

const changes = createEmitter();
let current = DEFAULT_FEEDBACK_SETTINGS;
let loading: Promise<void> | null = null;

export const feedbackSettings = {
  get: (): FeedbackSettings => current,

  /** Reads the stored settings once. */
  load(): Promise<void> {
    // The promise is kept, so calls at the same time or later share one read. A failed read counts
    // as done: the settings stay as they are and it is not tried again.
    loading ??= secureStore.getItem(STORAGE_KEY).then(
      (stored) => replace(parseFeedbackSettings(stored)),
      () => {},
    );
    return loading;
  },

  set(change: Partial<FeedbackSettings>): void {
    // Comes before the write, which stores the whole of current and not just the change. If the
    // write fails, the change still holds in memory.
    replace({ ...current, ...change });
    secureStore.setItem(STORAGE_KEY, JSON.stringify(current)).catch(() => {});
  },

  subscribe: changes.add,
};

export function useFeedbackSettings(): FeedbackSettings {
  useEffect(() => {
    feedbackSettings.load();
  }, []);
  // React compares snapshots by identity, so a change must be a new record; one altered in place
  // would not be drawn.
  return useSyncExternalStore(feedbackSettings.subscribe, feedbackSettings.get, feedbackSettings.get);
}

export function parseFeedbackSettings(stored: string | null): FeedbackSettings {
  // Each switch falls back on its own: {"sound":false,"haptics":1} gives sound false and haptics
  // true.
  const { sound, haptics } = parseRecord(stored);
  return {
    sound: typeof sound === 'boolean' ? sound : DEFAULT_FEEDBACK_SETTINGS.sound,
    haptics: typeof haptics === 'boolean' ? haptics : DEFAULT_FEEDBACK_SETTINGS.haptics,
  };
}

function parseRecord(stored: string | null): { sound?: unknown; haptics?: unknown } {
  try {
    const value: unknown = JSON.parse(stored ?? '');
    return typeof value === 'object' && value !== null ? value : {};
  } catch {
    return {};
  }
}

function replace(settings: FeedbackSettings): void {
  current = settings;
  changes.emit();
}
