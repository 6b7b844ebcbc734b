/*
 * Checks when `useListEnd` asks for another page, without drawing a list. `openList` plays the
 * list's part: it reports the end, scrolls and runs a load, while a spy counts the requests.
 */
import { act, renderHook } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { expect, it, vi } from 'vitest';
import { useListEnd } from './use-list-end';

/**
 * Half of it is the reach in these tests, so the end is near within 400 points.
 */
const VIEW_HEIGHT = 800;

/** A list of 20 items in 4,000 points, whose foot holds a placeholder while it loads. */
function openList() {
  const loadMore = vi.fn();
  let items: object = {};
  const { result, rerender } = renderHook(
    ({ loading }) => useListEnd({ items, loading, loadMore, reach: (height) => height / 2 }),
    { initialProps: { loading: false } },
  );
  return {
    loadMore,
    endReached: () => act(() => result.current.onEndReached()),
    scrollTo: (y: number, height = 4_000) =>
      act(() =>
        result.current.onScroll({
          nativeEvent: {
            contentOffset: { x: 0, y },
            contentSize: { width: 390, height },
            layoutMeasurement: { width: 390, height: VIEW_HEIGHT },
          },
        } as NativeSyntheticEvent<NativeScrollEvent>),
      ),
    load: (found?: object) => {
      rerender({ loading: true });
      // Without `found` the same object stays, which is how a failed load looks to the hook.
      items = found ?? items;
      rerender({ loading: false });
    },
  };
}

it('asks once for a page that can’t load, and again when the reader comes back to the end', () => {
  const list = openList();
  list.endReached();
  list.load();
  // 4,000 − 3,200 − 800 leaves 0 points, so the hold stays.
  list.scrollTo(3_200);
  list.endReached();
  expect(list.loadMore).toHaveBeenCalledOnce();
  // Now 2,200 points are left, more than 400, which lifts the hold.
  list.scrollTo(1_000);
  list.endReached();
  expect(list.loadMore).toHaveBeenCalledTimes(2);
});

it('goes on below a page that has come', () => {
  const list = openList();
  list.endReached();
  list.load({});
  list.endReached();
  expect(list.loadMore).toHaveBeenCalledTimes(2);
});
