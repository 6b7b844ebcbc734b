/*
 * Moves a row of pages sideways by one shared offset, which is 0 at the first page and negative
 * beyond it. A drag sets the offset directly; on release the strip glides to a page and the owner
 * hears of a new index. The owner holds the index, and an effect brings the strip to it whenever
 * it changes.
 */
import { type ReactNode, useEffect, useMemo } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  DRAG_START_DISTANCE,
  DRAG_STRAY_DISTANCE,
  resolveHorizontalSwipe,
  type SwipeDirection,
  swipeDirection,
  TRANSITION_DURATION,
} from './horizontal-swipe';

export interface SwipeStripProps extends Pick<ViewProps, 'style' | 'onLayout'> {
  /** The strip's own, within the frame that shows a part of it. */
  stripStyle?: StyleProp<ViewStyle>;
  /** The selected page; the caller's own, which the strip follows. */
  index: number;
  pageCount: number;
  pageWidth: number;
  pageGap?: number;
  enabled?: boolean;
  onIndexChange: (index: number) => void;
  /** A swipe past the first or the last page. */
  onBoundarySwipe?: (direction: SwipeDirection) => void;
  /** For a press guard: the finger that lets go of the strip must not press what lies beneath. */
  onDragStart: () => void;
  /**
   * Also comes after a touch that never became a drag, so without an onDragStart before it.
   */
  onDragEnd: () => void;
  children: ReactNode;
}

/** Pages in a row that a finger pulls sideways. */
export function SwipeStrip({
  style,
  onLayout,
  stripStyle,
  index,
  pageCount,
  pageWidth,
  pageGap = 0,
  enabled = true,
  onIndexChange,
  onBoundarySwipe,
  onDragStart,
  onDragEnd,
  children,
}: SwipeStripProps) {
  const pageStep = pageWidth + pageGap;
  const offset = useSharedValue(-index * pageStep);

  // Covers turns that come from outside the gesture, and a new page width, which shifts where each
  // page lies.
  useEffect(() => {
    offset.set(withTiming(-index * pageStep, { duration: TRANSITION_DURATION }));
  }, [index, offset, pageStep]);

  // The handlers capture the index and the sizes, so the gesture must be rebuilt when one of them
  // changes.
  const pan = useMemo(() => {
    const settle = (page: number) => {
      'worklet';
      offset.set(withTiming(-page * pageStep, { duration: TRANSITION_DURATION }));
    };
    return Gesture.Pan()
      .enabled(enabled)
      .activeOffsetX([-DRAG_START_DISTANCE, DRAG_START_DISTANCE])
      .failOffsetY([-DRAG_STRAY_DISTANCE, DRAG_STRAY_DISTANCE])
      .onStart(() => scheduleOnRN(onDragStart))
      .onUpdate(({ translationX }) => {
        // Keeps the strip between its ends: with three pages of 400 and index 1, a pull of -500
        // gives -900 and is held at -800, while +500 gives 100 and is held at 0.
        offset.set(Math.min(0, Math.max(-(pageCount - 1) * pageStep, -index * pageStep + translationX)));
      })
      .onEnd(({ translationX, translationY }, finished) => {
        // A cancelled drag has no direction and glides back to the page it came from.
        const direction = finished ? swipeDirection(translationX, translationY, pageWidth) : null;
        if (direction === null) return settle(index);
        const outcome = resolveHorizontalSwipe({ direction, index, pageCount });
        if (outcome.type === 'select') {
          // The strip sets off without waiting for the owner, who must then take over the new
          // index: if it kept the old one, the effect would not run and the strip would rest on an
          // unselected page.
          scheduleOnRN(onIndexChange, outcome.index);
          return settle(outcome.index);
        }
        if (onBoundarySwipe) scheduleOnRN(onBoundarySwipe, outcome.direction);
        settle(index);
      })
      .onFinalize(() => scheduleOnRN(onDragEnd));
  }, [
    enabled,
    index,
    offset,
    onBoundarySwipe,
    onDragEnd,
    onDragStart,
    onIndexChange,
    pageCount,
    pageStep,
    pageWidth,
  ]);

  // Reads the offset in the animated style, so a drag moves the strip without rendering the pages
  // again.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={style} onLayout={onLayout}>
        <Animated.View style={[{ flexDirection: 'row' }, stripStyle, moved]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}
