import { type SecureKeyValueStore, secureStore } from '@/platform/secure-store';
import { parseRecord } from './session-store';

/** A guest's anonymous account on the server. */
export interface GuestAccount {
  userId: string;
  token: string;
  /** Earlier guest accounts of this device, oldest first. */
  previousUserIds?: string[];
  /** Accounts that declined to take this guest's data, oldest first. */
  declinedUserIds?: string[];
}

export const GUEST_ACCOUNT_STORE_KEY = 'wendle.mobile.guest-account.v1';
export const MAX_PREVIOUS_GUESTS = 5;

export const guestAccountStore = createGuestAccountStore(secureStore);

export function createGuestAccountStore(store: SecureKeyValueStore) {
  let current: GuestAccount | null | undefined;

  const get = async (): Promise<GuestAccount | null> => {
    if (current !== undefined) return current;
    const loaded = parseGuestAccount(await store.getItem(GUEST_ACCOUNT_STORE_KEY));
    // A record stored or cleared while this one was read is the newer truth.
    if (current === undefined) current = loaded;
    return current;
  };
  const set = async (account: GuestAccount): Promise<void> => {
    await store.setItem(GUEST_ACCOUNT_STORE_KEY, JSON.stringify(account));
    current = account;
  };

  return {
    get,
    getToken: async (): Promise<string | null> => {
      try {
        return (await get())?.token ?? null;
      } catch {
        return null;
      }
    },
    set,
    async setDeclined(userId: string, declined: boolean): Promise<void> {
      const account = await get();
      if (!account) return;
      const others = (account.declinedUserIds ?? []).filter((id) => id !== userId);
      const declinedUserIds = declined ? [...others, userId].slice(-MAX_PREVIOUS_GUESTS) : others;
      await set({ ...account, declinedUserIds });
    },
    async clear(): Promise<void> {
      current = null;
      await store.deleteItem(GUEST_ACCOUNT_STORE_KEY);
    },
  };
}

export function parseGuestAccount(text: string | null): GuestAccount | null {
  const record = parseRecord(text);
  if (!record || !isFilledText(record.userId) || !isFilledText(record.token)) return null;
  return {
    userId: record.userId,
    token: record.token,
    ...idList('previousUserIds', record.previousUserIds),
    ...idList('declinedUserIds', record.declinedUserIds),
  };
}

/** The ids that the next guest account of this device remembers. */
export const previousGuestIds = (account: GuestAccount | null): string[] =>
  account ? [...(account.previousUserIds ?? []), account.userId].slice(-MAX_PREVIOUS_GUESTS) : [];

const isFilledText = (value: unknown): value is string => typeof value === 'string' && value !== '';

function idList(name: 'previousUserIds' | 'declinedUserIds', value: unknown): Partial<GuestAccount> {
  const ids = Array.isArray(value) ? value.filter(isFilledText).slice(-MAX_PREVIOUS_GUESTS) : [];
  return ids.length > 0 ? { [name]: ids } : {};
}
