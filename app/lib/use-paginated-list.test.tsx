import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { usePaginatedList } from './use-paginated-list';

const pages = [['a', 'b'], ['b', 'c'], ['d']];

function renderList(failing: Set<number>) {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const loadPage = async (page: number) => {
    if (failing.has(page)) throw new Error('offline');
    return { items: pages[page - 1] ?? [], hasMore: page < pages.length };
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  return renderHook(
    () => usePaginatedList({ loadPage, params: {}, queryKey: ['letters'], getItemKey: (item) => item }),
    { wrapper },
  ).result;
}

test('a list that could not load says so, and loads when asked again', async () => {
  const failing = new Set([1]);
  const list = renderList(failing);
  expect(list.current).toMatchObject({ loading: true, error: false });
  await waitFor(() => expect(list.current).toMatchObject({ loading: false, error: true, items: [] }));

  failing.clear();
  await act(() => list.current.refresh());
  expect(list.current).toMatchObject({ loading: false, error: false, items: ['a', 'b'], hasMore: true });
});

test('a later page that fails leaves what is there, and is asked for again', async () => {
  const failing = new Set([2]);
  const list = renderList(failing);
  await waitFor(() => expect(list.current.items).toEqual(['a', 'b']));
  act(() => list.current.loadMore());
  await waitFor(() => expect(list.current.error).toBe(true));
  expect(list.current).toMatchObject({ items: ['a', 'b'], hasMore: true, loadingMore: false });

  failing.clear();
  act(() => list.current.loadMore());
  await waitFor(() => expect(list.current.items).toEqual(['a', 'b', 'c']));
});
