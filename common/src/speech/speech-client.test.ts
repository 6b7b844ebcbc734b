import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { resolveSpeechAudio, type SpeechProcedures, speechRequestForText } from './speech-client';

type Answer = Awaited<ReturnType<SpeechProcedures['ensure']>>;

const asset = (status: Answer['status'], rest: Partial<Answer> = {}): Answer => ({
  status,
  assetId: 'a1',
  ...rest,
});
const ready = asset('ready', { audioUrl: 'a.mp3' });
const failed = (errorCode: string) => asset('failed', { errorCode });

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/** Plays the service's answers in order, and tells what was asked when, in ms from the start. */
async function resolve(
  answers: Answer[],
  request = speechRequestForText('猫'),
  signal = new AbortController().signal,
) {
  const start = Date.now();
  const calls: string[] = [];
  const answer = (call: string) => async () => {
    calls.push(`${call} ${Date.now() - start}`);
    return answers.shift() ?? ready;
  };
  const outcome = resolveSpeechAudio(
    { ensure: answer('ensure'), status: answer('status') },
    request,
    signal,
  ).catch((error: Error) => error.message);
  await vi.advanceTimersByTimeAsync(300_000);
  return [await outcome, calls];
}

test.each([
  [' 猫 ', 'character', '猫'],
  ['子猫', 'word', '子猫'],
  ['ね', 'word', 'ね'],
  ['𠮷', 'character', '𠮷'],
])('%s is asked for as a %s', (text, kind, asked) => {
  expect(speechRequestForText(text, 'よみ')).toEqual({ kind, text: asked, reading: 'よみ' });
});

test.each([
  ['ready speech is there at once', [ready], 'a.mp3', ['ensure 0']],
  [
    'speech in the making is asked after, not too often, and its address is asked for anew',
    [asset('generating', { retryAfterMs: 800 }), asset('generating', { retryAfterMs: 4000 }), ready, ready],
    'a.mp3',
    ['ensure 0', 'status 1500', 'status 5500', 'ensure 5500'],
  ],
  [
    'a passing failure is tried again once',
    [failed('DOUBAO_HTTP_503'), ready],
    'a.mp3',
    ['ensure 0', 'ensure 1500'],
  ],
  [
    'and no more than once',
    [failed('RATE_LIMITED'), failed('RATE_LIMITED')],
    'Audio could not be prepared. Please try again shortly.',
    ['ensure 0', 'ensure 1500'],
  ],
  [
    'any other failure is final',
    [failed('DOUBAO_HTTP_404')],
    'Audio could not be prepared. Please try again shortly.',
    ['ensure 0'],
  ],
])('%s', async (_, answers, outcome, calls) => {
  expect(await resolve([...answers])).toEqual([outcome, calls]);
});

test('the wait for speech in the making ends', async () => {
  const [outcome, calls] = await resolve(Array(20).fill(asset('generating', { retryAfterMs: 50_000 })));
  expect(outcome).toBe('Audio is still being prepared. Please try again.');
  expect(calls).toEqual(['ensure 0', 'status 50000', 'status 100000', 'status 150000']);
});

test('the sound of another wording of an example is refused, also when it shows late', async () => {
  const example = { kind: 'example', exampleId: 'e1', audioRevision: 3 } as const;
  const making = asset('generating', { audioRevision: 3 });
  const [outcome] = await resolve([making, ready, { ...ready, audioRevision: 4 }], example);
  expect(outcome).toBe('This example changed. Please refresh it before playing audio.');
});

test('a cancelled wait asks no more', async () => {
  const cancel = new AbortController();
  setTimeout(() => cancel.abort(new Error('another word')), 700);
  const making = asset('generating');
  expect(await resolve([making], undefined, cancel.signal)).toEqual(['another word', ['ensure 0']]);
});
