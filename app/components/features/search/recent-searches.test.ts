/*
 * Runs the rule for one remembered text on plain arrays first, then the store on top of the
 * device's storage. Text is put under the key before a store is made, so the store cases go from
 * raw string through load to get, broken or foreign content included.
 */
import { beforeEach, expect, test } from 'vitest';
import { secureStore } from '@/platform/secure-store';
import { createRecentSearchStore, withRecentSearch } from './recent-searches';

const KEY = 'recent';
const ten = Array.from({ length: 10 }, (_, index) => `word ${index}`);

// The tests share one key, so a list left by one of them would otherwise be loaded by the next.
beforeEach(() => secureStore.deleteItem(KEY));

test.each([
  ['  taberu　', ['猫'], ['taberu', '猫']],
  ['猫', ['犬', '猫'], ['猫', '犬']],
  ['Taberu', ['taberu'], ['Taberu', 'taberu']],
  [' 　 ', ['猫'], ['猫']],
  ['新', ten, ['新', ...ten.slice(0, 9)]],
])('after "%s" in %j', (text, before, after) => {
  expect(withRecentSearch(before, text)).toEqual(after);
});

test.each([
  ['[1, "勉強", null]', ['勉強']],
  ['{"items": ["勉強"]}', []],
  ['勉強', []],
])('%s is read as %j', async (stored, recent) => {
  await secureStore.setItem(KEY, stored);
  const store = createRecentSearchStore(KEY);
  await store.load();
  expect(store.get()).toEqual(recent);
});

test('a search before the stored list is read joins it, and clearing leaves an empty list', async () => {
  await secureStore.setItem(KEY, '["猫"]');
  const store = createRecentSearchStore(KEY);
  // Neither call sees 猫 yet. Once the stored list is read, 犬 goes in front of it and then 鳥 in
  // front of both.
  store.remember('犬');
  store.remember('鳥');
  await store.load();
  expect(await secureStore.getItem(KEY)).toBe('["鳥","犬","猫"]');
  store.clear();
  expect(await secureStore.getItem(KEY)).toBe('[]');
});
