import { useMemo } from 'react';
import type { PaginatedListState } from '@/lib/use-paginated-list';

/** A list of saved things without those that were removed since it was read, wherever that was. */
export function useStillSaved<Item>(
  list: PaginatedListState<Item>,
  saved: ReadonlySet<string>,
  /** The name under which it is known to be saved. */
  markOf: (item: Item) => string,
): PaginatedListState<Item> {
  const items = useMemo(
    () => list.items.filter((item) => saved.has(markOf(item))),
    [list.items, saved, markOf],
  );
  const removed = list.items.length - items.length;
  return {
    ...list,
    items,
    total: list.total === undefined ? undefined : Math.max(0, list.total - removed),
    // What follows the removed ones is on its way.
    loading: list.loading || (items.length === 0 && list.hasMore && !list.error),
  };
}
