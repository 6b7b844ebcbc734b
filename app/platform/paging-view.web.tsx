import { type ReactNode, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { CLIPPED } from './clipped';
import { outOfReach } from './out-of-reach';
import { usePageWidth } from './page-width';
import type { PagingViewProps } from './paging-view';
import { useSwipeStrip } from './swipe-strip';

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
  const [firstPage] = useState(initialPage);
  const [page, setPage] = useState(firstPage);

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

  const { offset, pan } = useSwipeStrip({
    index: page,
    pageCount: children.length,
    pageWidth: width,
    enabled: swipeEnabled,
    onIndexChange: turnTo,
    onDragStart,
    onDragEnd,
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={[{ flex: 1 }, CLIPPED]}>
        <Animated.View style={[{ flex: 1, flexDirection: 'row', width: width * children.length }, moved]}>
          {children.map((child, index) => (
            <StripPage key={child.key} index={index} width={width} selected={index === page} offset={offset}>
              {child}
            </StripPage>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/** Drawn while any of it can be seen. Keys and screen readers find the selected page alone. */
function StripPage({
  index,
  width,
  selected,
  offset,
  children,
}: {
  index: number;
  width: number;
  selected: boolean;
  offset: SharedValue<number>;
  children: ReactNode;
}) {
  const style = useAnimatedStyle((): ViewStyle & { visibility: 'visible' | 'hidden' } => ({
    visibility: Math.abs(offset.get() + index * width) < width ? 'visible' : 'hidden',
  }));
  return (
    <Animated.View {...outOfReach(!selected)} style={[{ width }, style]}>
      {children}
    </Animated.View>
  );
}
