/*
 * Runs useLevelTest against a mocked server and a real query cache, and checks what it sends,
 * shows and tells in toasts. Each test seeds the cache through levelTest, sets the server's
 * answers and then steps through with advance, which starts a test when no round is shown and
 * submits the round otherwise. The mocks are shared by all the tests and are reset before each.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { profileKey } from '@/lib/profile-changes';
import { useLevelTest } from './use-level-test';

/**
 * Vitest lifts vi.mock above the imports, so what the factories use must be made in vi.hoisted to
 * exist by then.
 */
const { rpc, toast, RpcError } = vi.hoisted(() => ({
  rpc: {
    user: { getProfile: vi.fn(), updateProfile: vi.fn() },
    jlptTest: { status: vi.fn(), start: vi.fn(), submitBatch: vi.fn() },
  },
  toast: { success: vi.fn(), error: vi.fn() },
  RpcError: class extends Error {
    status = 429;
  },
}));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: rpc }, RpcError }));
// The id has to match the one in profileKey below, or the hook would look for its profile under
// another key.
vi.mock('@/lib/auth-state', () => ({
  useAuthState: () => ({ status: 'authenticated', user: { id: 'mio' } }),
}));
vi.mock('@/lib/analytics/analytics', () => ({ analytics: { capture: vi.fn() } }));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: toast }));

const batch = (round: number, ...ids: string[]) => ({
  round,
  totalRounds: 3,
  probeLevel: 'N4',
  words: ids.map((vocabularyId) => ({ vocabularyId, written: vocabularyId, reading: vocabularyId })),
});
const known = (...ids: string[]) => ids.map((vocabularyId) => ({ vocabularyId, known: true }));
const unknown = (...ids: string[]) => ids.map((vocabularyId) => ({ vocabularyId, known: false }));

// Resetting also drops answers that were queued with the Once variants, so none leaks into the
// next test.
beforeEach(() => {
  vi.resetAllMocks();
  rpc.jlptTest.status.mockRejectedValue(new Error('away'));
});

function levelTest(articleReadingLevel: string | null = 'N3') {
  // Seeded data never goes stale, so a query without a stale time of its own doesn't fetch over it
  // when the hook mounts.
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
  client.setQueryData(profileKey('mio'), { articleReadingLevel, assessedJlptLevel: null });
  // There must be an entry for its invalidation to be seen; a missing query has no state.
  client.setQueryData(['today-plan'], {});
  const { result } = renderHook(useLevelTest, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  // Reads the current result at each call, since every render replaces the object and its
  // functions.
  return { client, shown: () => result.current, advance: () => act(() => result.current.advance()) };
}

/** Takes a test of a single round. */
async function finish(test: ReturnType<typeof levelTest>) {
  rpc.jlptTest.start.mockResolvedValue(batch(1, '犬'));
  rpc.jlptTest.submitBatch.mockResolvedValue({
    status: 'completed',
    assessedLevel: 'N4',
    estimatedVocabulary: 900,
  });
  // The first call starts the test, the second submits its one round. No batch is left afterwards,
  // so this can be run again on the same hook.
  await test.advance();
  await test.advance();
}

test('each round carries the words and results of those before it', async () => {
  const { client, shown, advance } = levelTest();
  const results = [{ probeLevel: 'N4', known: 1, total: 2 }];
  const moreResults = [{ probeLevel: 'N4', known: 2, total: 3 }];
  rpc.jlptTest.start.mockResolvedValue(batch(1, '犬', '猫'));
  rpc.jlptTest.submitBatch
    .mockResolvedValueOnce({ status: 'continue', batch: batch(2, '山'), levelResults: results })
    .mockResolvedValueOnce({ status: 'continue', batch: batch(3, '川'), levelResults: moreResults })
    .mockResolvedValueOnce({ status: 'completed', assessedLevel: 'N4', estimatedVocabulary: 900 });

  await advance();
  act(() => shown().toggleWord('猫'));
  await advance();
  act(() => shown().toggleWord('山'));
  await advance();
  await advance();
  // What round 1 carries; the later rounds override the empty lists. The results of round 3 are
  // the second answer's alone, not both joined, while the excluded words add up.
  const sent = { probeLevel: 'N4', excludeVocabularyIds: [], levelResults: [] };
  expect(rpc.jlptTest.submitBatch.mock.calls).toEqual([
    [{ ...sent, round: 1, responses: [...unknown('犬'), ...known('猫')] }],
    [
      {
        ...sent,
        round: 2,
        excludeVocabularyIds: ['犬', '猫'],
        levelResults: results,
        responses: known('山'),
      },
    ],
    [
      {
        ...sent,
        round: 3,
        excludeVocabularyIds: ['犬', '猫', '山'],
        levelResults: moreResults,
        responses: unknown('川'),
      },
    ],
  ]);
  // The seeded profile had no assessed level and getProfile has no answer here, so N4 comes from
  // the finished test.
  expect(shown()).toMatchObject({
    batch: null,
    result: { assessedLevel: 'N4', estimatedVocabulary: 900 },
    profile: { articleReadingLevel: 'N3', assessedJlptLevel: 'N4' },
    syncOffer: { reading: 'N3', assessed: 'N4' },
  });
  expect(client.getQueryState(['today-plan'])?.isInvalidated).toBe(true);
  // Finishing a test leaves the reading level alone; saving it waits for the learner to accept.
  expect(rpc.user.updateProfile).not.toHaveBeenCalled();
});

test('a second round that fails is sent again unchanged', async () => {
  const { shown, advance } = levelTest();
  rpc.jlptTest.start.mockResolvedValue(batch(1, '犬'));
  rpc.jlptTest.submitBatch
    .mockResolvedValueOnce({ status: 'continue', batch: batch(2, '山', '川'), levelResults: [] })
    .mockRejectedValueOnce(new TypeError('Network request failed'))
    .mockRejectedValueOnce(new RpcError('Too many tests today'));
  await advance();
  await advance();
  act(() => shown().toggleWord('川'));
  await advance();
  await advance();
  // Skips the call for round 1, which went through; the two left are the failed attempts at round
  // 2.
  const [, first, second] = rpc.jlptTest.submitBatch.mock.calls;
  expect(first).toMatchObject([{ round: 2, responses: [...unknown('山'), ...known('川')] }]);
  expect(second).toEqual(first);
  // A network failure is told in general words, an RpcError in its own.
  expect(toast.error.mock.calls.map(([told]) => told)).toEqual([
    "The round couldn't be submitted",
    'Too many tests today',
  ]);
});

test('a double tap asks once', async () => {
  const { shown } = levelTest();
  rpc.jlptTest.start.mockResolvedValue(batch(1, '犬'));
  // Both calls come from the same render, so a busy flag that shows only after a redraw couldn't
  // stop the second.
  await act(() => Promise.all([shown().advance(), shown().advance()]));
  expect(rpc.jlptTest.start).toHaveBeenCalledOnce();
  expect(rpc.jlptTest.submitBatch).not.toHaveBeenCalled();
});

test('the offer stays until its level is saved', async () => {
  const test = levelTest();
  await finish(test);
  // A promise runs its executor at once, so the real reject is in place before acceptSync is
  // called.
  let refuse = (_error: Error) => {};
  rpc.user.updateProfile.mockReturnValueOnce(new Promise((_resolve, reject) => (refuse = reject)));
  let accepting: Promise<void> | undefined;
  // Keeps the promise without awaiting it: act would otherwise wait for a refusal that comes
  // later.
  await act(async () => {
    accepting = test.shown().acceptSync();
  });
  const offer = { reading: 'N3', assessed: 'N4' };
  // The profile shows N4 before the server has answered, yet the offer still stands and still
  // names N3.
  expect(test.shown()).toMatchObject({
    savingLevel: true,
    syncOffer: offer,
    profile: { articleReadingLevel: 'N4' },
  });
  await act(async () => {
    refuse(new Error('away'));
    await accepting;
  });
  // The refusal puts N3 back and leaves the offer open for another try.
  expect(test.shown()).toMatchObject({ syncOffer: offer, profile: { articleReadingLevel: 'N3' } });
  expect(toast.error).toHaveBeenCalledWith("Your reading level couldn't be saved", expect.anything());

  rpc.user.updateProfile.mockResolvedValue({ articleReadingLevel: 'N4' });
  await act(() => test.shown().acceptSync());
  expect(rpc.user.updateProfile).toHaveBeenLastCalledWith({
    articleReadingLevel: 'N4',
    levelChangeSource: 'test_sync',
  });
  expect(test.shown().syncOffer).toBeNull();
  // One entry in all, so the refused attempt told of no success.
  expect(toast.success.mock.calls).toEqual([['Your level is now N4']]);
});

test('a refused offer comes back with the next test only', async () => {
  const test = levelTest();
  await finish(test);
  act(() => test.shown().keepLevel());
  // A test that fails to start keeps the old result, and doesn't bring the refused offer back.
  rpc.jlptTest.start.mockRejectedValueOnce(new Error('away'));
  await test.advance();
  expect(test.shown()).toMatchObject({ result: { assessedLevel: 'N4' }, syncOffer: null });
  await finish(test);
  expect(test.shown().syncOffer).not.toBeNull();
});

// With null there is no reading level to change, and N4 is what the test finds anyway. Null
// doesn't trigger the default of N3, as undefined would.
test.each([null, 'N4'])('a learner who reads at %s gets no offer', async (level) => {
  const test = levelTest(level);
  await finish(test);
  expect(test.shown()).toMatchObject({ result: { assessedLevel: 'N4' }, syncOffer: null });
});
