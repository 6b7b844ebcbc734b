import { isJlptLevel, type JlptLevel } from '@wendle/common';
import { secureStore } from '@/platform/secure-store';

const KEY = 'wendle.mobile.guest-level';

/** The reading level that a guest has picked. An account takes it over at the sign-in. */
export const guestLevelStore = {
  async get(): Promise<JlptLevel | null> {
    const stored = await secureStore.getItem(KEY).catch(() => null);
    return isJlptLevel(stored) ? stored : null;
  },
  set: (level: JlptLevel): Promise<void> => secureStore.setItem(KEY, level).catch(() => {}),
  clear: (): Promise<void> => secureStore.deleteItem(KEY).catch(() => {}),
};
