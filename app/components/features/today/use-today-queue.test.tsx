import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { TodayQueuePage } from '@wendle/common/contract';
import { beforeEach, expect, test, vi } from 'vitest';
import { item, somePlan } from './testing/plan';
import { useTodayQueue } from './use-today-queue';

const { nextArticles } = vi.hoisted(() => ({ nextArticles: vi.fn() }));
vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: { today: { nextArticles } } } }));
vi.mock('@/lib/auth-state', () => ({ useAuthState: () => ({ user: { id: 'mio' } }) }));
vi.mock('@/lib/use-learning-language', () => ({
  useLearningLanguage: () => 'en',
  useCacheNamespace: vi.fn(),
}));

beforeEach(() => nextArticles.mockReset());

function queueOf(queue: TodayQueuePage, allDone = true) {
  const client = new QueryClient();
  const plan = somePlan({ queue });
  return renderHook(() => useTodayQueue(plan, allDone), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
}

test('a finished day goes on page by page, each article once, until nothing is left', async () => {
  nextArticles
    .mockResolvedValueOnce({ items: [item('a'), item('b')], nextCursor: 'c2', exhausted: false })
    .mockResolvedValueOnce({ items: [item('c')], nextCursor: null, exhausted: true });
  const { result } = queueOf({ items: [item('a')], nextCursor: 'c1', exhausted: false });
  const listed = () => result.current.items.map(({ articleId }) => articleId).join('');
  expect(nextArticles).not.toHaveBeenCalled();

  for (const [cursor, articles] of [
    ['c1', 'ab'],
    ['c2', 'abc'],
  ]) {
    act(() => result.current.loadMore());
    await waitFor(() => expect(listed()).toBe(articles));
    expect(nextArticles.mock.lastCall?.[0]).toMatchObject({ cursor, limit: 10 });
  }
  expect(result.current.exhausted).toBe(true);
  act(() => result.current.loadMore());
  expect(nextArticles).toHaveBeenCalledTimes(2);
});

test.each([
  ['an open task', { items: [], nextCursor: 'c1', exhausted: false }, false],
  ['no further page', { items: [], nextCursor: null, exhausted: false }, true],
])('with %s nothing more is asked for', (_, queue, allDone) => {
  const { result } = queueOf(queue, allDone);
  act(() => result.current.loadMore());
  expect(nextArticles).not.toHaveBeenCalled();
});
