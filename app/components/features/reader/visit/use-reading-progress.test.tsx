/*
 * Drives the progress hook with fake time and checks what it sends, which marks it shows and which
 * cached answers it freshens. Only the calls to the server, the auth state, the analytics and the
 * question whether somebody reads are mocked; the queue of reports and the query client are real.
 * A test sets the server's answer, lets beats of ten seconds pass and looks at the calls, and some
 * hold an answer back to see what happens after a switch or an unmount.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook } from '@testing-library/react';
import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setCurrentUserId } from '@/lib/current-user';
import { createMemoryStorage } from '@/lib/local-cache';
import { installReadingReportStorage } from '@/lib/reading-reports';
import { narratedArticle } from '../audio/testing/narrated-article';
import { chainFromParam, nextChainParam } from './reading-chain';
import { useReadingProgress } from './use-reading-progress';

/**
 * Shared and changed by the tests: the mocks read `surroundings` anew at each render, so a change
 * takes effect with the next `rerender`.
 */
const { learning, surroundings, capture } = vi.hoisted(() => ({
  learning: { recordReading: vi.fn(), recordAudio: vi.fn() },
  surroundings: { isReading: true, status: 'authenticated', user: { id: 'mio' } },
  capture: vi.fn(),
}));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { learning } } }));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => surroundings }));
vi.mock('@/lib/analytics/analytics', () => ({ analytics: { capture } }));
vi.mock('./use-is-reading', () => ({ useIsReading: () => surroundings.isReading }));

const marks = (...done: (keyof ArticleProgress)[]): ArticleProgress => ({
  read: done.includes('read'),
  audio: done.includes('audio'),
  quiz: done.includes('quiz'),
});

/**
 * Each call makes a new object, as a reload would. Only the version id and the marks differ, so n4
 * and n5 are two versions of the same article.
 */
function article(versionId: string, progress: ArticleProgress | null): ArticleDetail {
  const detail = narratedArticle();
  return { ...detail, version: { ...detail.version, id: versionId }, progress };
}

function read(detail: ArticleDetail, signedIn = true) {
  const client = new QueryClient();
  const invalidate = vi.spyOn(client, 'invalidateQueries');
  const hook = renderHook(({ shown }) => useReadingProgress(shown, signedIn), {
    initialProps: { shown: detail },
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  // Counts one query key that belongs to the article lists, so one refresh of the lists counts as
  // one, however many keys it touches.
  const countLists = () =>
    invalidate.mock.calls.filter(([filters]) => filters?.queryKey?.[0] === 'article-library').length;
  return { ...hook, client, invalidate, countLists };
}

/**
 * The async variant also lets promises settle between timers, so the answer to a beat is applied
 * before the test goes on.
 */
const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1_000));
const completions = () => capture.mock.calls.filter(([, { step }]) => step === 'complete');

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
  // A new storage for each test, so that reports left waiting by one don't reach the next.
  installReadingReportStorage(createMemoryStorage());
  // Has to match the user in `surroundings`: the hook drops an answer when the current user is
  // another one.
  setCurrentUserId('mio');
  Object.assign(surroundings, { isReading: true, status: 'authenticated' });
  learning.recordReading.mockResolvedValue(marks());
  // The content doesn't matter, as the hook sets the audio mark itself when the report is through.
  learning.recordAudio.mockResolvedValue({});
});

afterEach(cleanup);

test('reading counts in whole beats, and only while somebody reads', async () => {
  const { rerender } = read(article('n4', marks()));
  await pass(15);
  expect(learning.recordReading).toHaveBeenCalledTimes(1);
  expect(learning.recordReading).toHaveBeenCalledWith(
    expect.objectContaining({ articleVersionId: 'n4', seconds: 10 }),
    expect.anything(),
  );
  // The beat at 10 seconds is sent, and the 5 seconds after it are lost with the timer.
  surroundings.isReading = false;
  rerender({ shown: article('n4', marks()) });
  await pass(60);
  surroundings.isReading = true;
  rerender({ shown: article('n4', marks()) });
  // If those 5 seconds were carried over, a beat would fall into these 9. The second one comes
  // only after a full 10.
  await pass(9);
  expect(learning.recordReading).toHaveBeenCalledTimes(1);
  await pass(1);
  expect(learning.recordReading).toHaveBeenCalledTimes(2);
});

test('the end of reading is told once and freshens what counts on it', async () => {
  const { result, invalidate } = read(article('n4', marks()));
  learning.recordReading.mockResolvedValue(marks('read'));
  await pass(10);
  expect(result.current.progress).toEqual(marks('read'));
  const freshened = invalidate.mock.calls.length;
  expect(freshened).toBeGreaterThan(0);
  // Two more beats bring the same marks, which must neither count as a completion nor freshen
  // anything again.
  await pass(20);
  expect(completions()).toHaveLength(1);
  expect(invalidate).toHaveBeenCalledTimes(freshened);

  act(() => result.current.markQuizDone());
  await act(async () => result.current.recordAudioFinished());
  expect(result.current.progress).toEqual(marks('read', 'audio', 'quiz'));
});

test('the library learns of an end of reading once, also when the article tells of it', async () => {
  const { rerender, countLists } = read(article('n4', marks()));
  // From unread to read within n4 refreshes the lists. The next two renders don't: n4 was read
  // already, and n5 arrives as read without having been seen unread.
  rerender({ shown: article('n4', marks('read')) });
  expect(countLists()).toBe(1);
  rerender({ shown: article('n4', marks('read', 'audio')) });
  rerender({ shown: article('n5', marks('read')) });
  expect(countLists()).toBe(1);
  rerender({ shown: article('n3', marks()) });
  learning.recordReading.mockResolvedValue(marks('read'));
  // Here the mark comes with the answer to a beat. The count rises by one only, although both the
  // answer and the following render see the change.
  await pass(10);
  expect(countLists()).toBe(2);
});

test('the library learns of an end of reading that is answered after the reader was left', async () => {
  const { unmount, countLists } = read(article('n4', marks()));
  let answer = (_marks: ArticleProgress) => {};
  // Keeps the answer open, so that the test can unmount first and resolve it afterwards.
  learning.recordReading.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await pass(10);
  unmount();
  await act(async () => answer(marks('read')));
  expect(countLists()).toBe(1);
});

test('an article that is opened again has its new marks, in each language', async () => {
  const detail = article('n4', marks('audio'));
  const { client } = read(detail);
  // The key ends in the language, so one version may be cached several times. Both entries of n4
  // must get the new marks, and n5 must keep its own.
  for (const language of ['en', 'fr'])
    client.setQueryData(['article-detail', 'peach-boy-n4', language], detail);
  client.setQueryData(['article-detail', 'peach-boy-n5', 'en'], article('n5', marks()));
  learning.recordReading.mockResolvedValue(marks('read', 'audio'));
  await pass(10);
  const cached = client.getQueriesData<ArticleDetail>({ queryKey: ['article-detail'] });
  expect(cached.map(([, data]) => data?.progress)).toEqual([
    marks('read', 'audio'),
    marks('read', 'audio'),
    marks(),
  ]);
});

test('an answer that comes after a switch of level leaves the new level alone', async () => {
  const { result, rerender } = read(article('n4', null));
  let answer = (_marks: ArticleProgress) => {};
  learning.recordReading.mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await pass(10);
  // The beat was sent for n4, and its answer arrives while n5 is shown, so it must leave both the
  // marks and the completions untouched.
  rerender({ shown: article('n5', null) });
  await act(async () => answer(marks('read', 'audio')));
  expect(result.current.progress).toBeNull();
  expect(completions()).toEqual([]);
});

test('a guest’s listening is counted once and stays on the device', async () => {
  surroundings.status = 'anonymous';
  const { result } = read(article('n4', null), false);
  act(() => result.current.recordAudioFinished());
  act(() => result.current.recordAudioFinished());
  // Long enough for three beats, none of which may be sent for a guest.
  await pass(30);
  expect(capture.mock.calls.filter(([event]) => event === 'article_audio_complete')).toHaveLength(1);
  expect(learning.recordAudio).not.toHaveBeenCalled();
  expect(learning.recordReading).not.toHaveBeenCalled();
});

// Numbers below 1 and text without leading digits give 1, "7 articles" is read up to its first
// non-digit, a list counts by its first entry, and 5000 is cut to the maximum.
test.each([
  [undefined, 1],
  ['0', 1],
  ['-3', 1],
  ['next', 1],
  ['7 articles', 7],
  [['7', '8'], 7],
  ['5000', 999],
])('the chain of %j is %i', (param, chain) => expect(chainFromParam(param)).toBe(chain));

test('the chain stops growing', () => expect(nextChainParam(999)).toBe('999'));
