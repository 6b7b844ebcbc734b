import { isJlptLevel, type JlptLevel } from '@wendle/common';
import { secureStore } from '@/platform/secure-store';

const KEY = 'wendle.mobile.guest-level';

/** The reading level that a guest has picked. An account takes it over at the sign-in. */
export const guestLevelStore = {
  /** Undefined until the device has been asked. */
  known: (): JlptLevel | null | undefined => known,
  async get(): Promise<JlptLevel | null> {
    const stored = await secureStore.getItem(KEY).catch(() => null);
    const level = isJlptLevel(stored) ? stored : null;
    // One that was picked or given up meanwhile is newer.
    if (known === undefined) known = level;
    return level;
  },
  set(level: JlptLevel): Promise<void> {
    known = level;
    return secureStore.setItem(KEY, level).catch(() => {});
  },
  clear(): Promise<void> {
    known = null;
    return secureStore.deleteItem(KEY).catch(() => {});
  },
};

let known: JlptLevel | null | undefined;
