/*
 * Runs the session hook against a mocked server and a fake clock, and checks the round states, the
 * calls that go out and what the learner is told. The replies set before each test describe a
 * round of two questions, and a test overrides those it is about. Sounds and toasts are pushed
 * into one list, `told`, so their order can be checked together. `open` mounts the hook and lets
 * the first replies in, `openRound` adds a request and expects a running round, and `doNow` then
 * acts on the latest hook value.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ReviewStartRequest } from '../review-request';
import { useReviewSession } from './use-review-session';

/**
 * Vitest lifts `vi.mock` calls above the imports, so what their factories use has to be created in
 * `vi.hoisted`.
 */
const { server, told, speech } = vi.hoisted(() => ({
  server: {
    getSettings: vi.fn(),
    updateSettings: vi.fn(),
    start: vi.fn(),
    questions: vi.fn(),
    submit: vi.fn(),
    next: vi.fn(),
  },
  /** Whatever the learner sees in a toast, hears or feels. */
  told: [] as string[],
  speech: { beforePlay: () => {}, stop: vi.fn() },
}));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { learning: { review: server } } } }));
vi.mock('@/components/shared/toast/app-toast', () => ({
  appToast: { error: (text: string) => told.push(text), info: (text: string) => told.push(text) },
}));
vi.mock('@/lib/audio/sound-effects', () => ({
  playSoundEffect: (name: string) => told.push(name),
  useSfx: () => () => {},
}));
vi.mock('@/components/shared/sound/use-speech', () => ({
  useSpeech: (beforePlay: () => void) => {
    // Keeps the callback that the hook hands over, so a test can play the part of a clip that
    // starts.
    speech.beforePlay = beforePlay;
    return speech;
  },
}));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => ({ user: { id: 'mio' } }) }));
vi.mock('@/lib/current-user', () => ({ currentUserId: () => 'mio' }));
// Resolves at once, so a start is not held up by the language choice.
vi.mock('../../settings/target-language-provider', () => ({
  useTargetLanguageSelection: () => ({ waitForSave: async () => {} }),
}));

const question = (position: number) => ({
  id: `q${position}`,
  position,
  wordText: '猫',
  reading: 'ねこ',
  audioUrl: null,
  options: ['a', 'b', 'c'].map((id) => ({ id, definition: id })),
});
const resolved = (outcome: string) => ({ status: 'resolved', outcome, correctOptionId: 'a' });
const result = { total: 2, accuracy: 50, firstTryCorrect: 1, retryCorrect: 0, forgot: 1, mastered: 0 };

beforeEach(() => {
  vi.useFakeTimers();
  // Emptied in place, since the mocks push into this very array.
  told.length = 0;
  server.getSettings.mockResolvedValue({ mode: 'choice', batchSize: 10, dueCount: 2, totalCount: 2 });
  server.updateSettings.mockResolvedValue({});
  server.start.mockResolvedValue({
    status: 'started',
    sessionId: 's1',
    total: 2,
    mode: 'choice',
    question: question(1),
  });
  server.questions.mockResolvedValue({ questions: [question(1), question(2)] });
  server.submit.mockResolvedValue(resolved('correct'));
  server.next.mockResolvedValue({ status: 'question', total: 2, question: question(2) });
});
// Clears the recorded calls, so the counts in the next test start from zero.
afterEach(() => {
  vi.clearAllMocks();
  vi.useRealTimers();
});

/** Lets replies come in and the clock go on. */
const pass = (ms = 0) => act(async () => void (await vi.advanceTimersByTimeAsync(ms)));

async function open(request: ReviewStartRequest | null = null) {
  // A new client for each mounted hook keeps cached settings apart. Without `retry: false` a
  // failing query would be repeated with pauses before it gave up.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const hook = renderHook(() => useReviewSession(request), { wrapper });
  // Lets the settings and, with a request, the start reply arrive before the test goes on.
  await pass();
  return { ...hook, round: () => hook.result.current.round };
}
type Opened = Awaited<ReturnType<typeof open>>;

async function openRound(): Promise<Opened> {
  const opened = await open({ kind: 'review', source: { type: 'all' }, count: 10 });
  expect(opened.round().status).toBe('running');
  return opened;
}

/**
 * Reads `hook.current` at the time of the call; several calls within one action share the same
 * render, as quick presses do.
 */
const doNow = ({ result: hook }: Opened, action: (review: Opened['result']['current']) => void) =>
  act(async () => action(hook.current));

it('sends one answer a question, however often one presses, and goes on by itself', async () => {
  const review = await openRound();
  // Three presses in one go: the first sets `submitting`, and that flag refuses the other two.
  await doNow(review, ({ answer, act: give }) => {
    answer('a');
    answer('b');
    give('dont_know');
  });
  // By now the question has its resolution, which refuses this press.
  await doNow(review, ({ answer }) => answer('b'));
  expect(server.submit).toHaveBeenCalledTimes(1);
  expect(review.round()).toMatchObject({ streak: 1, autoAdvance: true });
  // Nothing may happen at 2,999 ms; one more millisecond completes the delay of 3,000.
  await pass(2999);
  expect(server.next).not.toHaveBeenCalled();
  await pass(1);
  expect(review.round()).toMatchObject({ session: { question: { id: 'q2' } }, resolution: null, streak: 1 });
  expect(told).toEqual(['correct']);
});

// The first two clear `autoAdvance`, and the effect that depends on it then drops its timer;
// leaving drops the timer through the cleanup on unmount.
it.each<[string, (review: Opened) => Promise<void>]>([
  ['a pause', (review) => doNow(review, ({ pauseAutoAdvance }) => pauseAutoAdvance())],
  ['a clip that is played', () => act(async () => speech.beforePlay())],
  ['leaving', async ({ unmount }) => unmount()],
])('stays at the question after %s', async (_what, stop) => {
  const review = await openRound();
  await doNow(review, ({ answer }) => answer('a'));
  // One second into the wait, so a timer is still pending when it is stopped.
  await pass(1000);
  await stop(review);
  await pass(10_000);
  expect(server.next).not.toHaveBeenCalled();
});

it('waits for the learner after a missed word', async () => {
  server.submit.mockResolvedValueOnce({ status: 'wrong', disabledOptionIds: ['b'] });
  server.submit.mockResolvedValueOnce(resolved('revealed_after_two_mistakes'));
  const review = await openRound();
  await doNow(review, ({ answer }) => answer('b'));
  // The first reply ruled out `b`, so this press does not reach the server.
  await doNow(review, ({ answer }) => answer('b'));
  expect(server.submit).toHaveBeenCalledTimes(1);
  await doNow(review, ({ answer }) => answer('c'));
  // These ten seconds show that a revealed word does not go on by itself, and they also make up
  // the 10 in `durationSeconds` below.
  await pass(10_000);
  expect(server.next).not.toHaveBeenCalled();
  server.next.mockResolvedValue({ status: 'completed', result });
  // The second call finds `advancing` set by the first, so one request goes out.
  await doNow(review, ({ advance }) => {
    advance();
    advance();
  });
  expect(server.next).toHaveBeenCalledTimes(1);
  expect(review.round()).toEqual({ status: 'finished', result, durationSeconds: 10 });
  expect(told).toEqual(['wrong', 'wrong']);
});

it('lets an answer that could not be sent be given again', async () => {
  server.submit.mockRejectedValueOnce(new Error('offline'));
  const review = await openRound();
  await doNow(review, ({ answer }) => answer('a'));
  // With no selection, busy flag or resolution left, the same option can be given a second time.
  expect(review.round()).toMatchObject({ selectedOptionId: null, submitting: false, resolution: null });
  await doNow(review, ({ answer }) => answer('a'));
  expect(told).toEqual(["Couldn't submit. Please try again.", 'correct']);
});

it.each(['submit', 'next'] as const)('says that a round is over when %s finds it gone', async (call) => {
  server[call].mockRejectedValueOnce({ code: 'NOT_FOUND' });
  const review = await openRound();
  await doNow(review, ({ answer }) => answer('a'));
  // For `next` the failing call is made by the timer, so the delay has to run out first; for
  // `submit` the round has expired before that.
  await pass(3000);
  expect(review.round().status).toBe('expired');
  expect(told.at(-1)).toBe('This review round expired. Please start again.');
});

it('says nothing to somebody who has left, whatever still arrives', async () => {
  const replies: ((value?: object) => void)[] = [];
  // Gives a promise that stays open until the test calls its entry in `replies`: with a value it
  // resolves, without one it rejects.
  const late = () =>
    new Promise((resolve, reject) => replies.push((value) => (value ? resolve(value) : reject())));
  server.submit.mockImplementation(late);
  // One answer succeeds and one fails, both after the screen has gone.
  for (const reply of [resolved('correct'), undefined]) {
    const review = await openRound();
    await doNow(review, ({ answer }) => answer('a'));
    review.unmount();
    replies.shift()?.(reply);
    await pass(10_000);
  }
  server.start.mockImplementation(late);
  const starting = await open({ kind: 'learn', source: { type: 'jlpt', level: 'N5' }, count: 10 });
  starting.unmount();
  // Called without a value, so the start is rejected after leaving and must not bring the failure
  // toast.
  replies.shift()?.();
  await pass(10_000);
  expect(told).toEqual([]);
});

it('starts with the size that is shown, also when it could not be kept, and in the learner’s own mode', async () => {
  server.updateSettings.mockRejectedValue(new Error('offline'));
  server.getSettings.mockResolvedValue({ mode: 'typing', batchSize: 10, dueCount: 30, totalCount: 30 });
  const review = await open();
  await doNow(review, ({ changeBatchSize }) => changeBatchSize(20));
  // No mode was picked, so the saved 'typing' is used; the 20 comes from the local choice, which a
  // failed save leaves in place.
  await doNow(review, ({ start }) => start());
  await pass();
  expect(server.start).toHaveBeenCalledExactlyOnceWith({ count: 20, mode: 'typing' });
  expect(told).toEqual(["Couldn't save the words per round."]);
  expect(review.result.current.pickedBatchSize).toBe(20);
});

// The modes in turn: the request's 'order' fails; `start()` names none, so the saved 'choice' is
// taken; `reviewAgain` then finds no last mode and goes back to the request's 'order'.
it('takes the saved mode for another try, and the asked-for one for another round', async () => {
  const request: ReviewStartRequest = { kind: 'review', source: { type: 'all' }, count: 10, mode: 'order' };
  server.start.mockRejectedValueOnce(new Error('offline'));
  const review = await open(request);
  expect([review.round().status, told]).toEqual(['failed', ["Review couldn't start. Please try again."]]);
  await doNow(review, ({ start }) => start());
  await pass();
  await doNow(review, ({ completeRound }) => completeRound(result));
  await doNow(review, ({ reviewAgain }) => reviewAgain());
  await pass();
  expect(server.start.mock.calls.map(([{ mode }]) => mode)).toEqual(['order', 'choice', 'order']);
});

// The saved 'dictation' must not show up in either call: a request of kind 'learn' goes out as it
// was given, the second time too.
it('leaves it to the server how new words are first shown', async () => {
  server.getSettings.mockResolvedValue({ mode: 'dictation', batchSize: 10, dueCount: 0, totalCount: 2 });
  const request: ReviewStartRequest = { kind: 'learn', source: { type: 'jlpt', level: 'N5' }, count: 10 };
  const review = await open(request);
  await doNow(review, ({ completeRound }) => completeRound(result));
  await doNow(review, ({ reviewAgain }) => reviewAgain());
  expect(server.start.mock.calls).toEqual([[request], [request]]);
});

it('tells where there is nothing to ask, and shows the newer figures', async () => {
  server.start.mockResolvedValue({ status: 'empty', dueCount: 0, totalCount: 7, nextReviewAt: null });
  const review = await open();
  await doNow(review, ({ start }) => start());
  await pass();
  expect(review.round().status).toBe('empty');
  // The reply's 0 and 7 replace the earlier 2 and 2, while the batch size of 10, which the reply
  // lacks, is kept.
  expect(review.result.current.settings.data).toMatchObject({ dueCount: 0, totalCount: 7, batchSize: 10 });
  expect(told).toEqual(['Nothing to review right now']);
});
