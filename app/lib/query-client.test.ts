import { InfiniteQueryObserver, type QueryClient, QueryObserver } from '@tanstack/react-query';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createMobileQueryClient, recoverFailedQueries, setQueryAppStateReader } from './query-client';

let client: QueryClient;
const offline = new TypeError('Failed to fetch');
const aborted = Object.assign(new Error('aborted'), { name: 'AbortError' });

beforeEach(() => {
  vi.useFakeTimers();
  client = createMobileQueryClient();
});
afterEach(() => {
  client.clear();
  setQueryAppStateReader(() => 'active');
  vi.useRealTimers();
});

function watch(error: unknown) {
  const fetchOnce = vi.fn(() => Promise.reject(error));
  const stop = new QueryObserver(client, { queryKey: ['x'], queryFn: fetchOnce }).subscribe(() => {});
  return { fetchOnce, stop };
}

it.each([
  ['404', { status: 404 }, 'active', 1],
  ['503', { status: 503 }, 'active', 2],
  ['no network', offline, 'active', 3],
  ['no network behind another app', offline, 'background', 7],
  ['an abort', aborted, 'active', 1],
])('tries after %s %#', async (_name, error, appState, tries) => {
  setQueryAppStateReader(() => appState);
  const { fetchOnce } = watch(error);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(fetchOnce).toHaveBeenCalledTimes(tries);
});

it('fetches again what failed on the screen, at most once a second', async () => {
  const { fetchOnce, stop } = watch({ status: 503 });
  await vi.advanceTimersByTimeAsync(60_000);
  fetchOnce.mockClear();
  recoverFailedQueries(client, 5_000);
  await vi.advanceTimersByTimeAsync(10_000);
  recoverFailedQueries(client, 5_999);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(fetchOnce).toHaveBeenCalledTimes(2);
  stop();
  recoverFailedQueries(client, 9_000);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(fetchOnce).toHaveBeenCalledTimes(2);
});

it('leaves an aborted query alone', async () => {
  const { fetchOnce } = watch(aborted);
  await vi.advanceTimersByTimeAsync(1_000);
  recoverFailedQueries(client, 5_000);
  expect(fetchOnce).toHaveBeenCalledOnce();
});

it('fetches the further page of a list that failed, not the pages before it', async () => {
  const asked: number[] = [];
  const list = new InfiniteQueryObserver(client, {
    queryKey: ['list'],
    queryFn: async ({ pageParam }) => {
      asked.push(pageParam);
      if (asked.length === 2) throw Object.assign(new Error(), { status: 503 });
      return pageParam;
    },
    initialPageParam: 1,
    getNextPageParam: (last) => last + 1,
    retry: false,
  });
  list.subscribe(() => {});
  await vi.advanceTimersByTimeAsync(10);
  await list.fetchNextPage();
  recoverFailedQueries(client, 5_000);
  await vi.advanceTimersByTimeAsync(10);
  expect(asked).toEqual([1, 2, 2]);
  expect(list.getCurrentResult().data?.pages).toEqual([1, 2]);
});

it.each([
  ['keeps what is there when a request fails', { status: 500 }, 'a story'],
  ['lets go of what the server says is gone', { status: 404, code: 'NOT_FOUND' }, undefined],
])('%s', async (_name, error, left) => {
  client.setQueryData(['x'], 'a story');
  const observer = new QueryObserver(client, { queryKey: ['x'], queryFn: () => Promise.reject(error) });
  const stop = observer.subscribe(() => {});
  observer.refetch();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(observer.getCurrentResult()).toMatchObject({ isError: true, data: left });
  stop();
});

it('keeps the pages of a list of which the server knows no further one', async () => {
  const list = new InfiniteQueryObserver(client, {
    queryKey: ['list'],
    queryFn: async ({ pageParam }) => {
      if (pageParam > 1) throw Object.assign(new Error(), { status: 404, code: 'NOT_FOUND' });
      return pageParam;
    },
    initialPageParam: 1,
    getNextPageParam: (last) => last + 1,
  });
  const stop = list.subscribe(() => {});
  await vi.advanceTimersByTimeAsync(10);
  await list.fetchNextPage();
  expect(list.getCurrentResult()).toMatchObject({ isFetchNextPageError: true, data: { pages: [1] } });
  stop();
});
