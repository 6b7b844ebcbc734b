/*
 * Drives a SpeechPrefetcher whose resolver, clock and download the test holds in its own hands. A
 * request parks its resolve function in `answers` under its text, so the test decides when an
 * address comes and which one. The prefetcher calls the resolver a microtask after `warm`, so
 * `settle` has to run before `answers` is read. The clock and the mocks are shared by the tests
 * and start afresh before each.
 */
import { type SpeechRequest, speechRequestForText } from '@wendle/common/speech-client';
import { beforeEach, expect, test, vi } from 'vitest';
import { SpeechPrefetcher } from './speech-prefetcher';

const word = (text: string) => ({ request: speechRequestForText(text) });
/**
 * A timer fires after the promise jobs that are already queued, so request and download chains
 * have run through.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

let now = 0;
/** Ends the request for a word; the service answers no other way. */
let answers: Map<string, (url: string | null) => void>;
const download = vi.fn(async (url: string) => `file:${url}`);
const discard = vi.fn();

const prefetcher = (settings = {}) =>
  new SpeechPrefetcher({
    resolve: (request: SpeechRequest) =>
      new Promise((resolve) => answers.set('text' in request ? request.text : '', resolve)),
    discard,
    // Reads the variable on each call, so assigning `now` moves the prefetcher's clock.
    now: () => now,
    ...settings,
  });

beforeEach(() => {
  now = 0;
  answers = new Map();
  download.mockClear();
  discard.mockClear();
});

test('scopes share a clip: it is asked for once, kept while one wants it, and played from its file', async () => {
  const speech = prefetcher({ download });
  speech.warm('a', [word('猫'), word('猫'), word('犬')]);
  speech.warm('b', [word('猫')]);
  await settle();
  speech.release('a');
  const heard = speech.wait(word('猫'), new AbortController().signal);
  // 犬 is answered too, but its request was aborted when its only scope left, so the answer is
  // dropped.
  for (const [text, answer] of answers) answer(`${text}.mp3`);
  expect(await heard).toBe('猫.mp3');
  await settle();
  expect(speech.snapshot()).toEqual([
    { key: 'character:猫:', url: '猫.mp3', local: 'file:猫.mp3', pending: false, scopes: ['b'] },
  ]);
  // Past the 30 minutes of an address, yet a local file does not expire.
  now = 40 * 60_000;
  expect([speech.lookup(word('猫')), download.mock.calls.length]).toEqual(['file:猫.mp3', 1]);
});

test('an address that was only asked for is good for half an hour, a given one for ever', async () => {
  const speech = prefetcher();
  const given = { ...word('鳥'), audioUrl: 'bird.mp3' };
  speech.warm('a', [word('猫'), given]);
  await settle();
  answers.get('猫')?.('cat.mp3');
  await settle();
  now = 30 * 60_000;
  expect([speech.lookup(word('猫')), speech.lookup(given)]).toEqual(['cat.mp3', 'bird.mp3']);
  // At exactly 30 minutes the address still holds; one millisecond more ends it.
  now++;
  expect([speech.lookup(word('猫')), speech.lookup(given)]).toEqual([null, 'bird.mp3']);
  expect([...answers.keys()]).toEqual(['猫']);
});

test('clips that nobody wants go once there are too many, oldest first and with their files', async () => {
  const speech = prefetcher({ download, maxClips: 2 });
  const clip = (name: string) => ({ ...word(name), audioUrl: name });
  speech.warm('a', [clip('1'), clip('2'), clip('3')]);
  await settle();
  // Three clips exceed the limit of two, but wanted clips are not trimmed.
  expect(speech.snapshot()).toHaveLength(3);
  speech.warm('a', [clip('2'), clip('4')]);
  expect(speech.snapshot().map(({ url }) => url)).toEqual(['2', '4']);
  // Warming 2 and 4 makes the order 1, 3, 2, 4; dropping 1 and 3 brings the count to two.
  expect(discard.mock.calls).toEqual([['file:1'], ['file:3']]);
  await settle();
  expect(speech.lookup(clip('4'))).toBe('file:4');
});

test('waiting ends with its signal, and a failed request leaves room for the next', async () => {
  const speech = prefetcher();
  speech.warm('a', [word('猫')]);
  await settle();
  const cancel = new AbortController();
  const heard = speech.wait(word('猫'), cancel.signal);
  cancel.abort();
  expect(await heard).toBeNull();
  answers.get('猫')?.(null);
  await settle();
  expect(speech.snapshot()).toEqual([]);
});
