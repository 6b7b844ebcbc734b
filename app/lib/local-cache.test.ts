import { expect, it } from 'vitest';
import { accountScope, createLocalCache, createMemoryStorage, profileNamespace } from './local-cache';

const mine = accountScope('mio');
const french = { account: mine, ui: 'fr', learn: 'fr' };
const MINUTE = 60_000;

function setUp() {
  const storage = createMemoryStorage();
  const clock = { now: 1_000_000_000 };
  return { storage, clock, cache: createLocalCache(storage, () => clock.now) };
}

it('takes entries of the active namespace alone', () => {
  const { cache } = setUp();
  expect(cache.write(french, 'today-plan', 'a', 1)).toBe(false);
  cache.activate({ account: mine });
  expect(cache.write(profileNamespace(mine), 'profile', '', 1)).toBe(true);
  expect(cache.write(french, 'today-plan', 'a', 1)).toBe(false);
  cache.activate(french);
  expect(cache.write(french, 'today-plan', 'a|b', 1)).toBe(true);
  expect(cache.write({ ...french, account: 'guest' }, 'today-plan', 'a', 1)).toBe(false);
  expect(cache.read(french, 'today-plan', 'a|b')).toEqual({ data: 1, stale: false });
});

it('sweeps out other accounts, languages and strangers, but keeps what fits any language', () => {
  const { storage, cache } = setUp();
  cache.activate(french);
  cache.write(french, 'article-list', 'x', 1);
  cache.write(profileNamespace(mine), 'profile', '', 1);
  storage.set('someone-else', '1');
  cache.activate({ account: mine, learn: 'en' });
  expect(cache.activeNamespace()).toEqual({ account: mine, ui: 'fr', learn: 'en' });
  expect(storage.getAllKeys()).toEqual(['wendle.cache.v1|user:mio|-|-|profile|']);
  cache.activate({ account: 'guest' });
  expect(storage.getAllKeys()).toEqual([]);
});

it.each([
  [-6 * MINUTE, null],
  [-4 * MINUTE, { data: 1, stale: false }],
  [9 * MINUTE, { data: 1, stale: false }],
  [11 * MINUTE, { data: 1, stale: true }],
  [25 * 60 * MINUTE, null],
])('reads a plan %i ms after it was saved as %j', (age, expected) => {
  const { storage, clock, cache } = setUp();
  cache.activate(french);
  cache.write(french, 'today-plan', '', 1);
  clock.now += age;
  expect(cache.read(french, 'today-plan')).toEqual(expected);
  expect(storage.getAllKeys()).toHaveLength(expected ? 1 : 0);
});

it('keeps the five newest topics', () => {
  const { clock, cache } = setUp();
  cache.activate(french);
  for (const topic of ['a', 'b', 'c', 'd', 'e', 'f']) {
    clock.now += 1;
    cache.write(french, 'topic-detail', topic, topic);
  }
  expect(cache.read(french, 'topic-detail', 'a')).toBeNull();
  expect(cache.read(french, 'topic-detail', 'b')?.data).toBe('b');
});

it('stores nothing whose name looks like a secret, and survives a full device', () => {
  const { storage, cache } = setUp();
  cache.activate(french);
  cache.write(french, 'x', '', { items: [{ accessToken: 1, userEmail: 2, name: 'Mio' }], sessionId: 3 });
  expect(cache.read(french, 'x')?.data).toEqual({ items: [{ name: 'Mio' }] });
  storage.set = () => {
    throw new Error('full');
  };
  expect(cache.write(french, 'x', '', 1)).toBe(false);
});
