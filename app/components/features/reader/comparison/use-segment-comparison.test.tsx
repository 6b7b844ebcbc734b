import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { SegmentComparisonAnswer } from '@wendle/common/contract';
import type { ReactNode } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { createMobileQueryClient } from '@/lib/query-client';
import { useSegmentComparison } from './use-segment-comparison';

type Request = { segmentId: string };

const server = vi.hoisted(() => ({ read: vi.fn(), generate: vi.fn() }));
vi.mock('@/lib/mobile-rpc', () => ({
  mobileRpc: {
    app: { article: { segmentComparison: server.read, generateSegmentComparison: server.generate } },
  },
}));
vi.mock('@/components/shared/toast/app-toast', () => ({ appToast: { error: vi.fn() } }));

/** What the server has made or is making. */
const jobs = new Map<string, SegmentComparisonAnswer['status']>();

beforeEach(() => {
  jobs.clear();
  server.read.mockReset().mockImplementation(async ({ segmentId }: Request) => ({
    status: jobs.get(segmentId) ?? 'missing',
  }));
  server.generate.mockReset();
});

function compare(segmentId = 'a') {
  const client = createMobileQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const initialProps = {
    visible: true,
    signedIn: true,
    userId: 'me' as string | undefined,
    articleVersionId: 'v',
    segmentId: segmentId as string | null,
    language: 'en' as const,
  };
  const { result, rerender } = renderHook(useSegmentComparison, { initialProps, wrapper });
  return {
    result,
    show: (change: Partial<typeof initialProps>) => rerender({ ...initialProps, ...change }),
  };
}

const refusal = (code: string, status: number) => Object.assign(new Error(code), { code, status });

test('asks once for what is missing, however often it is opened or pressed, and each paragraph gets its own', async () => {
  const answers = new Map<string, (answer: SegmentComparisonAnswer) => void>();
  server.generate.mockImplementation(
    ({ segmentId }: Request) => new Promise((resolve) => answers.set(segmentId, resolve)),
  );
  const { result, show } = compare();
  await waitFor(() => expect(result.current.generating).toBe(true));
  act(() => {
    result.current.start();
    result.current.start();
  });
  show({ visible: false, segmentId: null });
  show({ segmentId: 'b' });
  await waitFor(() => expect(answers.has('b')).toBe(true));
  show({ segmentId: 'a' });
  expect(result.current.generating).toBe(true);
  act(() => result.current.start());
  expect(server.generate.mock.calls.map(([{ segmentId }]) => segmentId)).toEqual(['a', 'b']);

  for (const [id, answer] of answers) {
    jobs.set(id, 'succeeded');
    answer({ status: 'succeeded' });
  }
  await waitFor(() =>
    expect(result.current).toMatchObject({ generating: false, answer: { status: 'succeeded' } }),
  );
  show({ segmentId: 'b' });
  await waitFor(() => expect(result.current.answer?.status).toBe('succeeded'));
});

test('a refused request is not repeated by itself', async () => {
  server.generate.mockRejectedValue(refusal('TOO_MANY_REQUESTS', 429));
  const { result, show } = compare();
  await waitFor(() => expect(server.generate).toHaveBeenCalledTimes(1));
  await waitFor(() => expect(result.current.generating).toBe(false));
  show({ visible: false, segmentId: null });
  show({});
  await waitFor(() => expect(result.current.answer?.status).toBe('missing'));
  expect(server.generate).toHaveBeenCalledTimes(1);
});

test('who signs in again, or is signed in after all, is no longer asked to', async () => {
  server.generate.mockRejectedValue(refusal('UNAUTHORIZED', 401));
  const { result, show } = compare();
  await waitFor(() => expect(result.current.needsLogin).toBe(true));
  act(() => result.current.retry());
  await waitFor(() => expect(result.current.needsLogin).toBe(false));

  act(() => result.current.start());
  await waitFor(() => expect(result.current.needsLogin).toBe(true));
  show({ signedIn: false, userId: undefined });
  expect(result.current.needsLogin).toBe(true);
  show({});
  await waitFor(() => expect(result.current.needsLogin).toBe(false));
});

test('a lost connection does not end what the server is making', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  jobs.set('a', 'running');
  const { result } = compare();
  await waitFor(() => expect(result.current.answer?.status).toBe('running'));
  server.read.mockRejectedValueOnce(new Error('offline'));
  await act(() => vi.advanceTimersByTimeAsync(2_500));
  expect(result.current).toMatchObject({ failed: false, answer: { status: 'running' } });
  jobs.set('a', 'succeeded');
  await act(() => vi.advanceTimersByTimeAsync(2_500));
  expect(result.current.answer?.status).toBe('succeeded');
  vi.useRealTimers();
});
