/*
 * Checks how the language store reads, repairs and writes its one entry, on a storage kept in a
 * map. `setUp` gives each test its own store, since a store remembers its running decision and its
 * queue of writes. The table compares what `load` returns with what is left in storage; the tests
 * after it cover loads at the same moment, a failing read and a failing write.
 */
import { expect, test, vi } from 'vitest';
import { createUiLanguageStore, PRIOR_LAUNCH_KEYS } from './ui-language-store';

const KEY = 'wendle.mobile.language.v2';

function setUp({ entries = {}, languages = ['ko-KR', 'en-US'] }: Partial<Device> = {}) {
  const stored = new Map(Object.entries(entries));
  const storage = {
    getItem: vi.fn(async (key: string) => stored.get(key) ?? null),
    setItem: vi.fn(async (key: string, value: string) => {
      stored.set(key, value);
    }),
  };
  const deviceLanguageTags = vi.fn(() => languages);
  const store = createUiLanguageStore(storage, deviceLanguageTags);
  // `entry` looks into the map directly, so it adds nothing to the counted calls of `getItem`.
  return { store, storage, deviceLanguageTags, entry: () => stored.get(KEY) };
}

interface Device {
  entries: Record<string, string>;
  languages: string[];
}

// The last column is the entry afterwards. Entries that can't be used stay as they were; only one
// of version 2 with unknown languages is rewritten. The sound entry keeps its `theme`, which shows
// that nothing was written.
test.each<[string, Partial<Device>, string, string | undefined]>([
  ['a new device', {}, 'target ko', '{"version":2,"ui":"target","guest":"ko"}'],
  [
    'a new device in Latin',
    { languages: ['la-VA'] },
    'target en',
    '{"version":2,"ui":"target","guest":"en"}',
  ],
  [
    'a device where the app ran before',
    { entries: { 'wendle.mobile.session-token': '' } },
    'target en',
    '{"version":2,"ui":"target","guest":"en"}',
  ],
  ['an empty entry', { entries: { [KEY]: '' } }, 'target en', ''],
  ['a broken entry', { entries: { [KEY]: '{' } }, 'target en', '{'],
  ['an entry that is no record', { entries: { [KEY]: 'null' } }, 'target en', 'null'],
  [
    'an entry of another version',
    { entries: { [KEY]: '{"version":1,"ui":"ko","guest":"ko"}' } },
    'target en',
    '{"version":1,"ui":"ko","guest":"ko"}',
  ],
  [
    'an entry with unknown languages',
    { entries: { [KEY]: '{"version":2,"ui":"la","guest":"ja"}' } },
    'target en',
    '{"version":2,"ui":"target","guest":"en"}',
  ],
  [
    'a sound entry',
    { entries: { [KEY]: '{"version":2,"ui":"zh-Hant","guest":"fr","theme":"dark"}' } },
    'zh-Hant fr',
    '{"version":2,"ui":"zh-Hant","guest":"fr","theme":"dark"}',
  ],
])('%s gives its languages', async (_, device, languages, entry) => {
  const { store, entry: storedEntry } = setUp(device);
  const { ui, guest } = await store.load();
  expect(`${ui} ${guest}`).toBe(languages);
  // `load` doesn't wait for the write that repairs an entry, so that write gets a turn here.
  await Promise.resolve();
  expect(storedEntry()).toBe(entry);
});

test('loads at the same moment on a new device share one decision', async () => {
  const { store, storage, deviceLanguageTags } = setUp();
  const [one, other] = await Promise.all([store.load(), store.load()]);
  expect(one).toEqual(other);
  // Each caller gets a copy, so changing one record can't alter the other.
  expect(one).not.toBe(other);
  expect(deviceLanguageTags).toHaveBeenCalledTimes(1);
  expect(storage.setItem).toHaveBeenCalledTimes(1);
  // Both loads read the store's own entry, but the earlier entries are looked up once.
  expect(storage.getItem).toHaveBeenCalledTimes(2 + PRIOR_LAUNCH_KEYS.length);
});

test('a storage that can’t be read gives the default and is left alone', async () => {
  const { store, storage } = setUp();
  storage.getItem.mockImplementation(async (key) => {
    // The own entry seems to be missing, yet the search for earlier entries fails. Saving a guess
    // now would settle the language for good; unsaved, the next load can decide again.
    if (key === KEY) return null;
    throw new Error('locked');
  });
  await expect(store.load()).resolves.toEqual({ version: 2, ui: 'target', guest: 'en' });
  expect(storage.setItem).not.toHaveBeenCalled();
});

test('writes wait for each other, outlive a failed one, and are read back', async () => {
  const { store, storage, entry } = setUp();
  let refuse = () => {};
  // Holds the first write open until `refuse` is called, so the second has something to wait for.
  storage.setItem.mockImplementationOnce(
    () =>
      new Promise((_, reject) => {
        refuse = () => reject(new Error('full'));
      }),
  );
  const first = store.save({ version: 2, ui: 'ko', guest: 'ko' });
  const second = store.save({ version: 2, ui: 'target', guest: 'fr' });
  // Asked before either write has landed, it still gives `fr`, because it waits for the latest
  // save.
  const guest = store.guestLanguage();
  await Promise.resolve();
  expect(storage.setItem).toHaveBeenCalledTimes(1);

  refuse();
  await expect(first).rejects.toThrow('full');
  await second;
  expect(entry()).toBe('{"version":2,"ui":"target","guest":"fr"}');
  await expect(guest).resolves.toBe('fr');
});
