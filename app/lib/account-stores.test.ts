/*
 * Tests the session store and the guest account store on top of a key-value store held in memory.
 * The tests seed its entries, act through the store under test and then look at what it answers or
 * at the entries themselves. Storage failures come from spreading the memory store and replacing
 * one method with a rejecting one.
 */
import { expect, it, vi } from 'vitest';
import type { SecureKeyValueStore } from '@/platform/secure-store';
import {
  createGuestAccountStore,
  GUEST_ACCOUNT_STORE_KEY,
  parseGuestAccount,
  previousGuestIds,
} from './guest-account-store';
import { createSessionStore, parseSessionUser, SESSION_TOKEN_KEYS } from './session-store';

const { current, legacy, user } = SESSION_TOKEN_KEYS;
const ids = ['G1', 'G2', 'G3', 'G4', 'G5'];

/**
 * Writes change the passed object in place, so the returned `entries` shows the present state at
 * any time.
 */
function memoryStore(entries: Record<string, string> = {}) {
  const store: SecureKeyValueStore = {
    getItem: async (key) => entries[key] ?? null,
    setItem: async (key, value) => void Object.assign(entries, { [key]: value }),
    deleteItem: async (key) => void delete entries[key],
  };
  return { store, entries };
}

it('moves the token of an earlier version, and keeps it where it is when that fails', async () => {
  const { store, entries } = memoryStore({ [legacy]: 'old' });
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Just the write fails here; reads still reach the same entries.
  const failing = createSessionStore({ ...store, setItem: () => Promise.reject(new Error('locked')) });
  expect(await failing.getToken()).toBe('old');
  expect(entries).toEqual({ [legacy]: 'old' });
  expect(warn).toHaveBeenCalledOnce();
  // A new store over the same entries tries the move again, and this time the old key goes.
  expect(await createSessionStore(store).getToken()).toBe('old');
  expect(entries).toEqual({ [current]: 'old' });
});

it('keeps the cached user for the same token only', async () => {
  const { store, entries } = memoryStore({ [current]: 'one', [user]: '{"id":"u"}' });
  const session = createSessionStore(store);
  await session.setToken('one');
  expect(entries[user]).toBe('{"id":"u"}');
  await session.setToken('two');
  expect(entries).toEqual({ [current]: 'two' });
});

it('never keeps an anonymous user', async () => {
  const { store, entries } = memoryStore();
  const record = { id: 'u', name: '', email: '', image: null, role: null };
  await createSessionStore(store).setUser({ ...record, isAnonymous: true });
  expect(entries).toEqual({});
  expect(parseSessionUser(JSON.stringify({ ...record, isAnonymous: true }))).toBeNull();
  // A wrong type doesn't spoil the record: the image 3 becomes null, and the missing name and
  // email become empty strings.
  expect(parseSessionUser('{"id":"u","emailVerified":"yes","image":3}')).toEqual(record);
});

it('reads guest accounts with their last five ids', () => {
  // Seven earlier ids go in, so G-1 and G0 have to drop out.
  const account = { userId: 'G6', token: 't', previousUserIds: ['G-1', 'G0', ...ids] };
  expect(parseGuestAccount(JSON.stringify(account))).toEqual({ ...account, previousUserIds: ids });
  expect(parseGuestAccount('{"userId":"G6","token":""}')).toBeNull();
  // The present id joins as the newest, which pushes out G1 and keeps the count at five.
  expect(previousGuestIds({ ...account, previousUserIds: ids })).toEqual(['G2', 'G3', 'G4', 'G5', 'G6']);
});

it('answers nobody once the guest is forgotten, even while the deletion runs or fails', async () => {
  const { store } = memoryStore({ [GUEST_ACCOUNT_STORE_KEY]: '{"userId":"G","token":"t"}' });
  const guests = createGuestAccountStore({ ...store, deleteItem: () => Promise.reject(new Error('locked')) });
  expect(await guests.getToken()).toBe('t');
  // Not awaited yet, so that the next read happens while the deletion is still under way.
  const clearing = guests.clear();
  expect(await guests.get()).toBeNull();
  await expect(clearing).rejects.toThrow('locked');
  // The entry is still in storage after the failed deletion, so this null can't come from reading
  // it.
  expect(await guests.get()).toBeNull();
});
