import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useStableCallback } from '@/lib/use-stable-callback';

interface ListEndOptions {
  /** Another object or list whenever the items change. */
  items: object;
  loading: boolean;
  /** Left out while nothing more can be loaded. */
  loadMore: (() => void) | undefined;
  /** How close to the end counts as near, for a view of this height. */
  reach: (height: number) => number;
  /** For a plain scroll view, which doesn't tell by itself that its end is near. */
  asksOnScroll?: boolean;
}

/**
 * Asks for the next page once each time the reader nears the end. What a list shows at its foot comes and goes
 * with each try, and must not pass for a new end: a page that can't load would be asked for without end.
 */
export function useListEnd({ items, loading, loadMore, reach, asksOnScroll = false }: ListEndOptions) {
  const askedBelow = useRef<object | undefined>(undefined);
  const onEndReached = useStableCallback(() => {
    if (!loadMore || loading || askedBelow.current === items) return;
    askedBelow.current = items;
    loadMore();
  });
  const onScroll = useStableCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (loading) return;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (left > reach(layoutMeasurement.height)) askedBelow.current = undefined;
    else if (asksOnScroll) onEndReached();
  });
  return { onEndReached, onScroll };
}
