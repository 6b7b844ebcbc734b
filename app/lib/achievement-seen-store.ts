import { secureStore } from '@/platform/secure-store';
import { toTexts } from './preference-store';

const keyFor = (userId: string) =>
  `wendle.mobile.achievements-seen.v1.${userId.replace(/[^A-Za-z0-9_.-]/gu, '_')}`;

/** The achievements that this device has taken note of, by user. */
export const achievementSeenStore = {
  /** Null when nothing is stored that can be read. */
  async get(userId: string): Promise<ReadonlySet<string> | null> {
    try {
      const text = await secureStore.getItem(keyFor(userId));
      if (text === null) return null;
      return new Set(toTexts(JSON.parse(text)));
    } catch {
      return null;
    }
  },

  forget: (userId: string): Promise<void> => secureStore.deleteItem(keyFor(userId)).catch(() => {}),

  /** Never fails: at worst an achievement is told once more in a later run. */
  async set(userId: string, ids: readonly string[]): Promise<void> {
    try {
      await secureStore.setItem(keyFor(userId), JSON.stringify(ids));
    } catch {
      // As if it had never been told.
    }
  },
};
