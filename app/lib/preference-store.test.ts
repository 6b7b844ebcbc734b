/*
 * Checks how the defaults, the stored record and changes made before the first read come together.
 */
import { beforeEach, expect, test } from 'vitest';
import { secureStore } from '@/platform/secure-store';
import { preferenceStore } from './preference-store';

const KEY = 'lamp';
const defaults = { on: false, colour: 'white' };

const lamp = (earlyChange?: 'joins-stored') =>
  preferenceStore({
    key: KEY,
    defaults,
    parse: ({ on, colour }) => ({ on: on === true, colour: typeof colour === 'string' ? colour : 'white' }),
    earlyChange,
  });

// The stored red differs from the default white, so the colour shows whether the record was used.
beforeEach(() => secureStore.setItem(KEY, '{"on":false,"colour":"red"}'));

test.each([
  ['drops the stored record', undefined, { on: true, colour: 'white' }],
  ['joins the stored record', 'joins-stored', { on: true, colour: 'red' }],
] as const)('a change made before the first read %s', async (_name, earlyChange, expected) => {
  const store = lamp(earlyChange);
  store.set({ on: true });
  expect(store.isLoaded()).toBe(false);
  // The early change has already begun the read, and this waits for that same one.
  await store.load();
  expect(store.get()).toEqual(expected);
  expect(await secureStore.getItem(KEY)).toBe(JSON.stringify(expected));
});

// The first text fails to parse, "null" and "3" read as an empty record, and the empty text is
// never parsed. Without a change nothing is written back.
test.each(['[not a record', 'null', '3', ''])('with "%s" stored, the defaults serve', async (text) => {
  await secureStore.setItem(KEY, text);
  const store = lamp();
  await store.load();
  expect(store.get()).toEqual(defaults);
  expect(await secureStore.getItem(KEY)).toBe(text);
});
