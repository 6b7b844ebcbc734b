import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePressGuard } from '@/components/shared/press/use-press-guard';
import type { ToolKey } from '../dictionary-tools';
import { dragTargetIndex, moveToolPosition, type ToolPositions } from './tool-positions';

export const ROW_HEIGHT = 68;

const SETTLE = { duration: 180 };
/** By how much a lifted row grows. */
const LIFT_GROWTH = 0.02;
const SHADOW_OPACITY = 0.14;
/** How far a row may go beyond the first and the last slot. */
const OVERSHOOT = ROW_HEIGHT / 3;

interface RowDragOptions {
  toolKey: ToolKey;
  /** Where the row stands at first. */
  slot: number;
  count: number;
  /** Shared by all rows. */
  positions: SharedValue<ToolPositions>;
  /** Stays the same from one drawing to the next, or a drag would break off. */
  onDrop: (positions: ToolPositions) => void;
}

/** Keeps a row at its slot, and lets a finger on its handle take it to another. */
export function useRowDrag({ toolKey, slot, count, positions, onDrop }: RowDragOptions) {
  const guard = usePressGuard();
  const top = useSharedValue(slot * ROW_HEIGHT);
  const startTop = useSharedValue(0);
  const dragging = useSharedValue(false);
  /** From 0, at rest, to 1, above the other rows. */
  const lift = useSharedValue(0);

  useAnimatedReaction(
    () => positions.get()[toolKey] ?? 0,
    (current, previous) => {
      if (current !== previous && !dragging.get()) top.set(withTiming(current * ROW_HEIGHT, SETTLE));
    },
  );

  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .activeOffsetY([-4, 4])
        .failOffsetX([-24, 24])
        .onStart(() => {
          dragging.set(true);
          lift.set(withTiming(1));
          startTop.set(top.get());
          scheduleOnRN(guard.activate);
        })
        .onUpdate(({ translationY }) => {
          const lowest = (count - 1) * ROW_HEIGHT + OVERSHOOT;
          top.set(Math.min(Math.max(startTop.get() + translationY, -OVERSHOOT), lowest));
          const from = positions.get()[toolKey] ?? 0;
          const to = dragTargetIndex(0, top.get(), ROW_HEIGHT, count);
          if (to !== from) positions.set(moveToolPosition(positions.get(), from, to));
        })
        .onFinalize(() => {
          scheduleOnRN(guard.release);
          if (!dragging.get()) return;
          dragging.set(false);
          lift.set(withTiming(0));
          top.set(withTiming((positions.get()[toolKey] ?? 0) * ROW_HEIGHT, SETTLE));
          scheduleOnRN(onDrop, positions.get());
        }),
    [toolKey, count, positions, onDrop, guard, top, startTop, dragging, lift],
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
