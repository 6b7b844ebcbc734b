import { Children, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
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
  const { width } = useWindowDimensions();
  const [page, setPage] = useState(initialPage);

  const latestOnPageSelected = useRef(onPageSelected);
  useEffect(() => {
    latestOnPageSelected.current = onPageSelected;
  }, [onPageSelected]);
  useEffect(() => latestOnPageSelected.current(initialPage), [initialPage]);

  const turnTo = useCallback((next: number) => {
    setPage(next);
    latestOnPageSelected.current(next);
  }, []);
  useImperativeHandle(ref, () => ({ turnTo }), [turnTo]);

  const { offset, pan } = useSwipeStrip({
    index: page,
    pageCount: Children.count(children),
    pageWidth: width,
    enabled: swipeEnabled,
    onIndexChange: turnTo,
    onDragStart,
    onDragEnd,
  });
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={{ flex: 1, overflow: 'hidden' }}>
        <Animated.View style={[{ flex: 1, flexDirection: 'row', width: width * children.length }, moved]}>
          {children.map((child, index) => (
            <View key={child.key} {...{ inert: index !== page }} style={{ width }}>
              {child}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}
