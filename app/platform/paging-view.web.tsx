/*
 * Lays the pages side by side in a swipe strip and holds which one is selected. A swipe and the
 * handle given to the parent both go through turnTo, which sets the page and reports it. While the
 * strip moves, all pages are visible; once it rests, only the selected one is.
 */
import { useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { CLIPPED } from './clipped';
import { TRANSITION_DURATION } from './horizontal-swipe';
import { outOfReach } from './out-of-reach';
import { usePageWidth } from './page-width';
import type { PagingViewProps } from './paging-view';
import { SwipeStrip } from './swipe-strip';

export type { PagingViewHandle, PagingViewProps } from './paging-view';

/** The package's own view can't be loaded in a browser. This one is as wide as the window. */
export function PagingView({
  ref,
  initialPage,
  swipeEnabled,
  onPageSelected,
  onDragStart = () => {},
  onDragEnd = () => {},
  children,
}: PagingViewProps) {
  const width = usePageWidth();
  // Kept from the first render: a later change of initialPage turns no page.
  const [firstPage] = useState(initialPage);
  const [page, setPage] = useState(firstPage);

  // Through this ref turnTo stays the same function, and the first page is not reported again,
  // when the parent passes a new callback.
  const latestOnPageSelected = useRef(onPageSelected);
  useEffect(() => {
    latestOnPageSelected.current = onPageSelected;
  }, [onPageSelected]);
  useEffect(() => latestOnPageSelected.current(firstPage), [firstPage]);

  const turnTo = useCallback((next: number) => {
    setPage(next);
    latestOnPageSelected.current(next);
  }, []);
  useImperativeHandle(ref, () => ({ turnTo }), [turnTo]);

  const [dragged, setDragged] = useState(false);
  /** Null from a drag on, until the strip has come to rest again. */
  const [restsAt, setRestsAt] = useState<number | null>(firstPage);
  // From page 0 to 2, restsAt is still 0, so page 1 shows as it passes; when the timer sets 2, the
  // others hide. A new turn or drag clears the timer, which would otherwise hide pages in
  // mid-movement.
  useEffect(() => {
    if (dragged) return;
    const timer = setTimeout(() => setRestsAt(page), TRANSITION_DURATION);
    return () => clearTimeout(timer);
  }, [page, dragged]);

  return (
    <SwipeStrip
      index={page}
      pageCount={children.length}
      pageWidth={width}
      enabled={swipeEnabled}
      onIndexChange={turnTo}
      onDragStart={() => {
        setDragged(true);
        setRestsAt(null);
        onDragStart();
      }}
      onDragEnd={() => {
        setDragged(false);
        onDragEnd();
      }}
      style={[{ flex: 1 }, CLIPPED]}
      stripStyle={{ flex: 1, width: width * children.length }}
    >
      {children.map((child, index) => (
        // Keys and screen readers find the selected page alone.
        <View
          key={child.key}
          {...outOfReach(index !== page)}
          style={[
            { width },
            { visibility: restsAt !== page || index === page ? 'visible' : 'hidden' } as ViewStyle,
          ]}
        >
          {child}
        </View>
      ))}
    </SwipeStrip>
  );
}
