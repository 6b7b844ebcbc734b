import { useMemo } from 'react';
import type { ScrollView } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import {
  type AnimatedRef,
  measure,
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePressGuard } from '@/components/shared/press/use-press-guard';
import type { ToolKey } from '../dictionary-tools';
import { dragTargetIndex, edgeScrollSpeed, moveToolPosition, type ToolPositions } from './tool-positions';

const SETTLE = { duration: 180 };
/** By how much a lifted row grows. */
const LIFT_GROWTH = 0.02;
const SHADOW_OPACITY = 0.14;
/** How far a row may go beyond the first and the last slot, as a share of its height. */
const OVERSHOOT = 1 / 3;

/** What the rows scroll with. */
export interface RowPage {
  ref: AnimatedRef<ScrollView>;
  offset: SharedValue<number>;
}

interface RowDragOptions {
  toolKey: ToolKey;
  /** Where the row stands at first. */
  slot: number;
  count: number;
  /** From one row to the next. */
  rowHeight: number;
  /** Shared by all rows. */
  positions: SharedValue<ToolPositions>;
  page: RowPage;
  /** Stays the same from one drawing to the next, or a drag would break off. */
  onDrop: (positions: ToolPositions) => void;
}

/**
 * Keeps a row at its slot, and lets a finger on its handle take it to another. The page scrolls as long as the
 * finger stays at one of its edges.
 */
export function useRowDrag({ toolKey, slot, count, rowHeight, positions, page, onDrop }: RowDragOptions) {
  const guard = usePressGuard();
  const top = useSharedValue(slot * rowHeight);
  const overshoot = OVERSHOOT * rowHeight;
  const lowest = (count - 1) * rowHeight + overshoot;
  const start = useSharedValue({ top: 0, offset: 0, edges: { top: 0, bottom: 0 } });
  /** Where the finger is, and how far it and the page have gone since the start. */
  const finger = useSharedValue({ y: 0, travel: 0 });
  const scrolled = useSharedValue(0);
  const dragging = useSharedValue(false);
  /** From 0, at rest, to 1, above the other rows. */
  const lift = useSharedValue(0);

  useAnimatedReaction(
    () => positions.get()[toolKey] ?? 0,
    (current, previous) => {
      if (current !== previous && !dragging.get()) top.set(withTiming(current * rowHeight, SETTLE));
    },
  );

  useAnimatedReaction(
    () => (dragging.get() ? start.get().top + finger.get().travel + scrolled.get() : null),
    (dragged) => {
      if (dragged === null) return;
      top.set(Math.min(Math.max(dragged, -overshoot), lowest));
      const from = positions.get()[toolKey] ?? 0;
      const to = dragTargetIndex(0, top.get(), rowHeight, count);
      if (to !== from) positions.set(moveToolPosition(positions.get(), from, to));
    },
  );

  const { setActive: watchEdges } = useFrameCallback(({ timeSincePreviousFrame }) => {
    const { offset, edges } = start.get();
    const speed = edgeScrollSpeed(finger.get().y, edges);
    const isAtEnd = speed > 0 && top.get() >= lowest;
    if (speed === 0 || isAtEnd) return;
    const way = (speed * (timeSincePreviousFrame ?? 0)) / 1000;
    const next = Math.max(0, offset + scrolled.get() + way);
    scrolled.set(next - offset);
    scrollTo(page.ref, 0, next, false);
  }, false);

  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .activeOffsetY([-4, 4])
        .failOffsetX([-24, 24])
        .onStart(({ absoluteY }) => {
          const { pageY = 0, height = 0 } = measure(page.ref) ?? {};
          const edges = { top: pageY, bottom: pageY + height };
          start.set({ top: top.get(), offset: page.offset.get(), edges });
          finger.set({ y: absoluteY, travel: 0 });
          scrolled.set(0);
          dragging.set(true);
          lift.set(withTiming(1));
          scheduleOnRN(guard.activate);
          scheduleOnRN(watchEdges, true);
        })
        .onUpdate(({ absoluteY, translationY }) => finger.set({ y: absoluteY, travel: translationY }))
        .onFinalize(() => {
          scheduleOnRN(guard.release);
          scheduleOnRN(watchEdges, false);
          if (!dragging.get()) return;
          dragging.set(false);
          lift.set(withTiming(0));
          top.set(withTiming((positions.get()[toolKey] ?? 0) * rowHeight, SETTLE));
          scheduleOnRN(onDrop, positions.get());
        }),
    [
      toolKey,
      rowHeight,
      positions,
      page,
      onDrop,
      guard,
      watchEdges,
      top,
      start,
      finger,
      scrolled,
      dragging,
      lift,
    ],
  );

  const style = useAnimatedStyle(() => ({
    zIndex: dragging.get() ? 10 : 0,
    transform: [{ translateY: top.get() }, { scale: 1 + LIFT_GROWTH * lift.get() }],
  }));
  const shadowStyle = useAnimatedStyle(() => ({
    opacity: SHADOW_OPACITY * lift.get(),
  }));
  return { gesture, style, shadowStyle };
}
