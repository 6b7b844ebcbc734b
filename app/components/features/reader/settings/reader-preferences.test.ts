/*
 * Tests the parser directly, and the preference store through its hook with secure storage
 * replaced by mocks. The store lives at module level, so open() imports the module afresh to get
 * one that has read nothing yet. A restart is played by handing the last written record back
 * through getItem before opening again.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { parseReaderPreferences } from './reader-preferences';

const KEY = 'wendle.mobile.reader-preferences.v1';
/**
 * Hoisted because vi.mock runs before the imports, and its factory needs storage to exist by then.
 */
const { storage } = vi.hoisted(() => ({ storage: { getItem: vi.fn(), setItem: vi.fn() } }));
vi.mock('@/platform/secure-store', () => ({ secureStore: storage }));

/**
 * Flattens each write into one object, the storage key beside the parsed fields.
 */
const written = () => storage.setItem.mock.calls.map(([key, text]) => ({ key, ...JSON.parse(text) }));

/** As after a start of the app. */
async function open() {
  // Without this the import would return the cached module, with the state that an earlier open()
  // left in its store.
  vi.resetModules();
  const { useReaderPreferences } = await import('./reader-preferences');
  return renderHook(useReaderPreferences).result;
}

beforeEach(() => {
  // The reset also drops recorded calls, so written() starts empty in each test.
  storage.getItem.mockReset().mockResolvedValue(null);
  storage.setItem.mockReset().mockResolvedValue(undefined);
});

test('each wrong field falls back by itself', () => {
  const stored = {
    fontSize: 21,
    fontFamily: 'mono',
    furiganaOn: 'off',
    showRomaji: 'yes',
    lineSpacing: 'compact',
  };
  // 21 is not an offered size and becomes 22. 'off' is a valid mode but no value to switch back on
  // to, so furiganaOn becomes 'all'. 'compact' is valid and survives its wrong neighbours.
  expect(parseReaderPreferences(stored)).toMatchObject({
    fontSize: 22,
    fontFamily: 'sans',
    furiganaOn: 'all',
    showRomaji: false,
    lineSpacing: 'compact',
  });
});

test('furigana comes back as it was, also after a restart', async () => {
  const reader = await open();
  await waitFor(() => expect(storage.getItem).toHaveBeenCalledWith(KEY));
  act(() => reader.current.setFurigana('above-level'));
  act(() => reader.current.toggleFurigana());
  expect(reader.current.preferences.furigana).toBe('off');
  // The record carries the extra field that written() added, which the parser does not read.
  storage.getItem.mockResolvedValue(JSON.stringify(written().at(-1)));

  const restarted = await open();
  await waitFor(() => expect(restarted.current.preferences.furigana).toBe('off'));
  act(() => restarted.current.toggleFurigana());
  expect(restarted.current.preferences.furigana).toBe('above-level');
});

test('a change made before the stored record was read wins over it', async () => {
  let answer = (_text: string) => {};
  storage.getItem.mockReturnValue(
    new Promise((resolve) => {
      // A promise runs its executor at once, so answer is already the real resolver when the
      // module is opened.
      answer = resolve;
    }),
  );
  const reader = await open();
  act(() => reader.current.toggle('showRomaji'));
  expect(written()).toEqual([]);
  await act(async () => answer('{"fontSize":28,"showRomaji":false}'));
  expect(reader.current.preferences).toMatchObject({ fontSize: 22, showRomaji: true });
  expect(written()).toEqual([expect.objectContaining({ key: KEY, fontSize: 22, showRomaji: true })]);
});

test('a damaged record leaves the defaults and is left alone', async () => {
  storage.getItem.mockResolvedValue('{"fontSize":');
  const reader = await open();
  // Lets the pending read settle; otherwise the checks below would run before the damaged text had
  // been handled.
  await act(async () => {});
  expect(reader.current.preferences.fontSize).toBe(22);
  expect(written()).toEqual([]);
});
