import { type InfiniteData, type QueryKey, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import type { PaginatedPage } from './articles/fetch-articles';
import { type CacheNamespace, getLocalCache } from './local-cache';
import { useStableCallback } from './use-stable-callback';

interface PaginatedListOptions<Item, Params extends object> {
  loadPage: (page: number, params: Params, signal: AbortSignal) => Promise<PaginatedPage<Item>>;
  params: Params;
  /** The start of the query's key; the parameters follow. */
  queryKey?: QueryKey;
  getItemKey?: (item: Item) => string;
  /** Where page 1 is kept for the next launch. */
  cache?: {
    namespace: CacheNamespace;
    family: string;
    isWhole: (kept: unknown) => kept is PaginatedPage<Item>;
  };
  enabled?: boolean;
}

export interface PaginatedListState<Item> {
  items: Item[];
  /** How many all pages hold, as far as that is known. */
  total?: number;
  hasMore: boolean;
  loading: boolean;
  loadingMore: boolean;
  refreshing: boolean;
  /** What shows is the list before this one, or page 1 of an earlier launch. */
  isCached: boolean;
  error: boolean;
  loadMore: () => void;
  refresh: () => Promise<void>;
}

type Pages<Item> = InfiniteData<PaginatedPage<Item>, number>;

const DEFAULT_KEY = ['paginated-list'] as const;

/** An endless list over a loader of pages. */
export function usePaginatedList<Item, Params extends object>({
  loadPage,
  params,
  queryKey = DEFAULT_KEY,
  getItemKey,
  cache,
  enabled = true,
}: PaginatedListOptions<Item, Params>): PaginatedListState<Item> {
  const client = useQueryClient();
  const fullKey = [...queryKey, params];
  const cacheParam = JSON.stringify(params);
  const [refreshing, setRefreshing] = useState(false);

  const readCached = (): Pages<Item> | undefined => {
    const page = cache && getLocalCache().read(cache.namespace, cache.family, cacheParam)?.data;
    return cache?.isWhole(page) ? { pages: [page], pageParams: [1] } : undefined;
  };
  const query = useInfiniteQuery({
    queryKey: fullKey,
    queryFn: async ({ pageParam, signal }) => {
      const page = await loadPage(pageParam, params, signal);
      if (cache && pageParam === 1) getLocalCache().write(cache.namespace, cache.family, cacheParam, page);
      return page;
    },
    initialPageParam: 1,
    getNextPageParam: (last, _pages, page) => (last.hasMore ? page + 1 : undefined),
    enabled,
    placeholderData: (previous, previousQuery) =>
      previous && isSameList(previousQuery?.queryKey, fullKey) ? previous : readCached(),
  });
  const { isPending, isError, isFetching, isFetchingNextPage, hasNextPage, isPlaceholderData } = query;
  const { fetchNextPage, refetch } = query;
  // A query that fails drops its placeholder; the page of the last launch is still better than nothing.
  const kept = query.data === undefined && isError ? readCached() : undefined;
  const data = query.data ?? kept;

  const items = useMemo(() => flattenPages(data?.pages ?? [], getItemKey), [data?.pages, getItemKey]);
  const loadMore = useStableCallback(async () => {
    if (!hasNextPage || isFetchingNextPage) return;
    // Pages that are being read anew come first: the next one follows the last of them.
    if (isFetching) await refetch({ cancelRefetch: false });
    fetchNextPage({ cancelRefetch: false });
  });
  const refresh = useStableCallback(async () => {
    client.setQueryData<Pages<Item>>(fullKey, keepFirstPage);
    setRefreshing(true);
    try {
      await refetch();
    } finally {
      setRefreshing(false);
    }
  });

  return {
    items,
    total: data?.pages[0]?.total,
    hasMore: data === undefined || hasNextPage,
    loading: isPending || (isPlaceholderData && isFetching),
    loadingMore: isFetchingNextPage,
    refreshing,
    isCached: isPlaceholderData || kept !== undefined,
    error: isError,
    loadMore,
    refresh,
  };
}

/** The items of all pages; of those with the same key, the first. */
export function flattenPages<Item>(
  pages: readonly PaginatedPage<Item>[],
  getItemKey?: (item: Item) => string,
): Item[] {
  const items = pages.flatMap((page) => page.items);
  if (!getItemKey) return items;
  const seen = new Set<string>();
  return items.filter((item) => {
    const key = getItemKey(item);
    return !seen.has(key) && seen.add(key);
  });
}

export function keepFirstPage<Page>(
  data: InfiniteData<Page, number> | undefined,
): InfiniteData<Page, number> | undefined {
  if (!data || data.pages.length < 2) return data;
  return { pages: data.pages.slice(0, 1), pageParams: data.pageParams.slice(0, 1) };
}

/** Another filter of the same list in the same language may stay on screen while the new one loads. */
function isSameList(previous: QueryKey | undefined, next: QueryKey): boolean {
  const describe = (key: QueryKey) => {
    const { language, locale }: { language?: unknown; locale?: unknown } = Object(key.at(-1));
    return JSON.stringify([key.slice(0, -1), language, locale]);
  };
  return previous !== undefined && describe(previous) === describe(next);
}
