import { useInfiniteQuery } from '@tanstack/react-query';
import type { TodayPlan, TodayQueueItem } from '@wendle/common/contract';
import { useMemo } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { flattenPages } from '@/lib/use-paginated-list';
import { useStableCallback } from '@/lib/use-stable-callback';
import { inThisTimeZone, todayQueryKeys, useTodayRequest } from './use-today-plan';

export interface TodayQueueState {
  items: TodayQueueItem[];
  /** The server has nothing further at this level. */
  exhausted: boolean;
  loadingMore: boolean;
  loadMore: () => void;
}

const PAGE_SIZE = 10;

/** What to read next. It grows beyond the plan's own few articles only once every task is done. */
export function useTodayQueue(plan: TodayPlan | undefined, allDone: boolean): TodayQueueState {
  const userId = useAuthState().user?.id;
  const request = useTodayRequest();
  const start = plan?.queue.nextCursor ?? null;
  const { data, hasNextPage, isFetching, fetchNextPage } = useInfiniteQuery({
    queryKey: [...todayQueryKeys.queue(userId, request.localDate, start), request.language],
    queryFn: ({ pageParam, signal }) =>
      mobileRpc.app.today.nextArticles(
        { ...inThisTimeZone(request), cursor: pageParam ?? undefined, limit: PAGE_SIZE },
        { signal },
      ),
    initialPageParam: start,
    getNextPageParam: ({ nextCursor }) => nextCursor,
    // Only a learner who nears the end of the list asks for more.
    enabled: false,
  });

  const first = plan?.queue;
  const pages = data?.pages;
  const items = useMemo(
    () =>
      flattenPages(
        [first, ...(pages ?? [])].map((page) => ({ items: page?.items ?? [], hasMore: true })),
        ({ articleId }) => articleId,
      ),
    [first, pages],
  );
  const exhausted = plan !== undefined && (pages?.at(-1)?.exhausted ?? plan.queue.exhausted);
  const loadMore = useStableCallback(() => {
    if (allDone && !exhausted && start && !isFetching && (!pages || hasNextPage)) fetchNextPage();
  });
  return { items, exhausted, loadingMore: isFetching, loadMore };
}
