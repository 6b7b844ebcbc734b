import { useEffect, useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePressGuard } from '@/components/shared/press/use-press-guard';
import { useReducedMotion } from '@/platform/reduced-motion';
import { TILE_HEIGHT } from './board-layout';
import { type DropZone, insertionIndex, type TileBox, zoneAt } from './flow-layout';

/** Shared by all tiles of a board. */
export interface DragSurroundings {
  /** The other placed tiles as they lay when the drag began. */
  othersBoxes: SharedValue<readonly TileBox[]>;
  answerBottom: SharedValue<number>;
}

interface TileDragOptions extends DragSurroundings {
  /** Undefined until the board has a place for the tile. */
  target: TileBox | undefined;
  width: number;
  /** -1 in the pool. */
  placedIndex: number;
  disabled: boolean;
  onTap: () => void;
  onDragStart: () => void;
  /** The tile would land elsewhere now. */
  onDragMove: (zone: DropZone, index: number) => void;
  onDragEnd: (zone: DropZone, index: number) => void;
}

const MOVE = { duration: 220, easing: Easing.out(Easing.cubic), reduceMotion: ReduceMotion.Never };
const LIFT = { duration: 120, reduceMotion: ReduceMotion.Never };
const LAND = { duration: 140, reduceMotion: ReduceMotion.Never };
const LIFT_SCALE = 1.06;
const DRAG_START_DISTANCE = 4;
const LONGEST_TAP_MS = 800;

/** Brings a tile to its place, and lets a finger take it elsewhere. */
export function useTileDrag({
  target,
  width,
  placedIndex,
  disabled,
  othersBoxes,
  answerBottom,
  onTap,
  onDragStart,
  onDragMove,
  onDragEnd,
}: TileDragOptions) {
  const motionReduced = useReducedMotion();
  const guard = usePressGuard();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const targetX = useSharedValue(0);
  const targetY = useSharedValue(0);
  const scale = useSharedValue(1);
  const dragging = useSharedValue(false);
  const isPlaced = useSharedValue(false);
  const start = useSharedValue({ x: 0, y: 0 });
  const last = useSharedValue<{ zone: DropZone; index: number }>({ zone: 0, index: -1 });

  const left = target?.x;
  const top = target?.y;
  useEffect(() => {
    if (left === undefined || top === undefined) return;
    targetX.set(left);
    targetY.set(top);
    // The end of the drag brings the tile to its place.
    if (dragging.get()) return;
    const jumps = motionReduced || !isPlaced.get();
    x.set(jumps ? left : withTiming(left, MOVE));
    y.set(jumps ? top : withTiming(top, MOVE));
    isPlaced.set(true);
  }, [left, top, motionReduced, x, y, targetX, targetY, dragging, isPlaced]);

  const gesture = useMemo(() => {
    const pan = Gesture.Pan()
      .enabled(!disabled)
      .minDistance(DRAG_START_DISTANCE)
      .onStart(() => {
        start.set({ x: x.get(), y: y.get() });
        dragging.set(true);
        if (!motionReduced) scale.set(withTiming(LIFT_SCALE, LIFT));
        last.set({ zone: placedIndex < 0 ? 0 : 1, index: placedIndex });
        scheduleOnRN(guard.activate);
        scheduleOnRN(onDragStart);
      })
      .onUpdate(({ translationX, translationY }) => {
        x.set(start.get().x + translationX);
        y.set(start.get().y + translationY);
        const centreX = x.get() + width / 2;
        const centreY = y.get() + TILE_HEIGHT / 2;
        const zone = zoneAt(centreY, answerBottom.get());
        const index = zone === 1 ? insertionIndex(othersBoxes.get(), centreX, centreY) : -1;
        if (zone === last.get().zone && index === last.get().index) return;
        last.set({ zone, index });
        scheduleOnRN(onDragMove, zone, index);
      })
      .onFinalize(() => {
        scheduleOnRN(guard.release);
        if (!dragging.get()) return;
        dragging.set(false);
        scale.set(motionReduced ? 1 : withTiming(1, LAND));
        x.set(motionReduced ? targetX.get() : withTiming(targetX.get(), MOVE));
        y.set(motionReduced ? targetY.get() : withTiming(targetY.get(), MOVE));
        scheduleOnRN(onDragEnd, last.get().zone, last.get().index);
      });
    const tap = Gesture.Tap()
      .enabled(!disabled)
      .maxDuration(LONGEST_TAP_MS)
      .onEnd(() => scheduleOnRN(onTap));
    return Gesture.Exclusive(pan, tap);
  }, [
    disabled,
    motionReduced,
    placedIndex,
    width,
    guard,
    onTap,
    onDragStart,
    onDragMove,
    onDragEnd,
    othersBoxes,
    answerBottom,
    x,
    y,
    targetX,
    targetY,
    scale,
    dragging,
    start,
    last,
  ]);

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return { gesture, style };
}
