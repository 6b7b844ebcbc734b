/*
 * Runs the stroke cache over a Map in place of real files, mostly through `loadStrokeData` with a
 * stubbed `fetch`. The tests can thus see both what was requested and what was kept. They cover
 * reuse, replacing a damaged file, answers that must not be kept, giving up, and pruning.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadStrokeData } from './load-stroke-data';
import { createStrokeCache, type StrokeFile, type StrokeFileBackend } from './stroke-cache';

const record = (character: string) => JSON.stringify({ v: 1, c: character, s: ['M0 0H9'], n: [null] });

/**
 * The order of the Map stands for age: the entry put in first is listed with `modifiedAt` 0 and
 * counts as the oldest. Writing a name again keeps its old place.
 */
function memoryBackend(): StrokeFileBackend & { texts: Map<string, string> } {
  const texts = new Map<string, string>();
  return {
    texts,
    list: async () =>
      [...texts].map(([name, text], index): StrokeFile => ({ name, bytes: text.length, modifiedAt: index })),
    read: async (name) => texts.get(name) ?? null,
    write: async (name, text) => {
      texts.set(name, text);
    },
    remove: async (name) => {
      texts.delete(name);
    },
  };
}

/**
 * Each load gets a new cache, so only the backend's texts carry over from one load to the next.
 */
const load = (character: string, backend: StrokeFileBackend, signal = new AbortController().signal) =>
  loadStrokeData(character, signal, { origin: 'https://strokes.test/', cache: createStrokeCache(backend) });

const answer = (body: string, type = 'application/json', status = 200) =>
  new Response(body, { status, headers: { 'content-type': type } });

const fetchMock = vi.fn<typeof fetch>();
beforeEach(() => vi.stubGlobal('fetch', fetchMock));
afterEach(() => {
  fetchMock.mockReset();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a character that was shown once needs no network', async () => {
  const backend = memoryBackend();
  fetchMock.mockResolvedValueOnce(answer(record('一')));
  expect((await load('一', backend))?.c).toBe('一');
  // The file may be written after the load has resolved, so the test waits for it. Its name is the
  // character's code point in hex, filled up to five digits.
  await vi.waitFor(() => expect([...backend.texts.keys()]).toEqual(['04e00.json']));
  fetchMock.mockRejectedValue(new TypeError('offline'));
  expect((await load('一', backend))?.c).toBe('一');
  expect(fetchMock.mock.calls.map(([address]) => address)).toEqual([
    'https://strokes.test/strokes/kanjivg-20260714/04e00.json',
  ]);
});

test('a damaged file is replaced', async () => {
  const backend = memoryBackend();
  // A well-formed record, but for another character than the file's name says.
  backend.texts.set('04e00.json', record('二'));
  fetchMock.mockResolvedValueOnce(answer(record('一')));
  expect((await load('一', backend))?.c).toBe('一');
  await vi.waitFor(() => expect(backend.texts.get('04e00.json')).toBe(record('一')));
});

test.each([
  ['no file', answer('', 'text/plain', 404), null],
  ['a page', answer('<html>', 'text/html'), null],
  ['half a record', answer('{"v":1'), 'Malformed stroke data: 一'],
  ['a failing server', answer('', 'text/plain', 500), 'Stroke data request failed: 500'],
])('%s is not kept', async (_, response, result) => {
  const backend = memoryBackend();
  fetchMock.mockResolvedValueOnce(response);
  // Turning a rejection into its message lets one column of the table hold both null results and
  // errors.
  const loaded = load('一', backend).catch((error: Error) => error.message);
  expect(await loaded).toBe(result);
  expect(backend.texts.size).toBe(0);
});

test('a silent server is given up, and so is a screen that has gone', async () => {
  vi.useFakeTimers();
  const backend = memoryBackend();
  fetchMock.mockImplementation(() => new Promise(() => {}));
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const silent = expect(load('一', backend)).rejects.toThrow('timed out after 10000 ms');
  await vi.advanceTimersByTimeAsync(10_000);
  await silent;
  const screen = new AbortController();
  const left = expect(load('一', backend, screen.signal)).rejects.toThrow();
  await vi.advanceTimersByTimeAsync(1);
  screen.abort();
  await left;
});

test('the oldest files go once there are too many', async () => {
  const backend = memoryBackend();
  for (const name of ['a', 'b', 'c']) backend.texts.set(name, 'x'.repeat(10));
  // The fourth file breaks the limit of 3 while the bytes stay far below 1000, so just `a` goes.
  await createStrokeCache(backend, { maxEntries: 3, maxBytes: 1000 }).write('一', record('一'));
  expect([...backend.texts.keys()]).toEqual(['b', 'c', '04e00.json']);
});
