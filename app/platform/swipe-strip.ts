import { useEffect, useMemo } from 'react';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  resolveHorizontalSwipe,
  type SwipeDirection,
  swipeDirection,
  TRANSITION_DURATION,
} from './horizontal-swipe';

/** The finger's way before the strip follows it, and how far it may stray up or down before that. */
const DRAG_START_DISTANCE = 24;
const DRAG_STRAY_DISTANCE = 20;

interface SwipeStripOptions {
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
  onDragEnd: () => void;
}

/** Pages in a row that a finger pulls sideways: the strip's offset and the drag that moves it. */
export function useSwipeStrip({
  index,
  pageCount,
  pageWidth,
  pageGap = 0,
  enabled = true,
  onIndexChange,
  onBoundarySwipe,
  onDragStart,
  onDragEnd,
}: SwipeStripOptions): { offset: SharedValue<number>; pan: PanGesture } {
  const pageStep = pageWidth + pageGap;
  const offset = useSharedValue(-index * pageStep);

  useEffect(() => {
    offset.set(withTiming(-index * pageStep, { duration: TRANSITION_DURATION }));
  }, [index, offset, pageStep]);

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
        offset.set(Math.min(0, Math.max(-(pageCount - 1) * pageStep, -index * pageStep + translationX)));
      })
      .onEnd(({ translationX, translationY }, finished) => {
        const direction = finished ? swipeDirection(translationX, translationY, pageWidth) : null;
        if (direction === null) return settle(index);
        const outcome = resolveHorizontalSwipe({ direction, index, pageCount });
        if (outcome.type === 'select') {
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

  return { offset, pan };
}
