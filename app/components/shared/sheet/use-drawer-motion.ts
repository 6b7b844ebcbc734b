import { useCallback, useEffect, useMemo, useRef } from 'react';
import { Gesture, type PanGesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  Easing,
  type SharedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { dismissKeyboard } from '@/platform/keyboard';
import { usePressGuard } from '../press/use-press-guard';

const OPEN_MS = 260;
const CLOSE_MS = 180;
/** A drag longer than this, in points, or let go faster than this, in points a second, dismisses. */
const DISMISS_DISTANCE = 100;
const DISMISS_VELOCITY = 900;
/** The finger's way before a drag begins, and how far it may stray across the axis before that. */
const DRAG_START_DISTANCE = 10;
const DRAG_STRAY_DISTANCE = 20;

/** The way along which a drawer opens and is dragged away. */
export type DismissAxis = 'down' | 'right';

export interface DrawerMotion {
  /** Points from fully open along the dismiss axis. */
  offset: SharedValue<number>;
  pan: PanGesture;
  /** True while the finger is on content that can still scroll back: the drag is the scroller's then. */
  scrollerHolds: SharedValue<boolean>;
  /** Slides the drawer out and calls `onClosed`; resolves once the drawer has gone. */
  close: () => Promise<void>;
  /** From the wish to close until the drawer has gone. */
  isLeaving: () => boolean;
}

export function isDismissingRelease(translation: number, velocity: number): boolean {
  'worklet';
  return translation > DISMISS_DISTANCE || velocity > DISMISS_VELOCITY;
}

export function useDrawerMotion({
  visible,
  axis,
  closedOffset,
  draggable,
  onClosed,
}: {
  visible: boolean;
  axis: DismissAxis;
  closedOffset: number;
  draggable: boolean;
  onClosed: () => void;
}): DrawerMotion {
  const guard = usePressGuard();
  const offset = useSharedValue(closedOffset);
  const closing = useSharedValue(false);
  const dragging = useSharedValue(false);
  const grabbedAt = useSharedValue(0);
  const scrollerHolds = useSharedValue(false);

  const shown = useRef(false);
  const leaving = useRef(false);
  const afterwards = useRef<(() => void)[]>([]);
  const latestOnClosed = useRef(onClosed);
  useEffect(() => {
    latestOnClosed.current = onClosed;
  }, [onClosed]);

  useEffect(() => {
    if (!visible) return;
    shown.current = true;
    leaving.current = false;
    closing.set(false);
    offset.set(withTiming(0, { duration: OPEN_MS, easing: Easing.out(Easing.cubic) }));
    return () => {
      // A drawer hidden in the middle of a drag never hears that drag's end.
      shown.current = false;
      dragging.set(false);
      guard.release();
      for (const resolve of afterwards.current.splice(0)) resolve();
    };
  }, [visible, closing, dragging, guard, offset]);

  const finishClosing = useCallback(() => {
    closing.set(false);
    latestOnClosed.current();
  }, [closing]);

  const slideOut = useCallback(() => {
    'worklet';
    closing.set(true);
    offset.set(
      withTiming(closedOffset, { duration: CLOSE_MS, easing: Easing.in(Easing.cubic) }, (finished) => {
        if (finished) scheduleOnRN(finishClosing);
      }),
    );
  }, [closedOffset, closing, finishClosing, offset]);

  const close = useCallback(() => {
    if (!shown.current) return Promise.resolve();
    leaving.current = true;
    dismissKeyboard();
    scheduleOnUI(() => {
      'worklet';
      if (!closing.get()) slideOut();
    });
    return new Promise<void>((resolve) => afterwards.current.push(resolve));
  }, [closing, slideOut]);
  const isLeaving = useCallback(() => leaving.current, []);

  const pan = useMemo(() => {
    const startLeaving = () => {
      leaving.current = true;
    };
    const holdPresses = () => {
      if (shown.current) guard.activate();
    };
    const recogniser = Gesture.Pan()
      .enabled(draggable)
      .onStart(() => {
        scheduleOnRN(holdPresses);
        if (scrollerHolds.get()) return;
        dragging.set(true);
        cancelAnimation(offset);
        grabbedAt.set(offset.get());
        scheduleOnRN(dismissKeyboard);
      })
      .onUpdate(({ translationX, translationY }) => {
        if (!dragging.get()) return;
        const translation = axis === 'right' ? translationX : translationY;
        offset.set(Math.max(0, grabbedAt.get() + translation));
      })
      .onFinalize(({ translationX, translationY, velocityX, velocityY }, ended) => {
        scheduleOnRN(guard.release);
        if (!dragging.get()) return;
        dragging.set(false);
        const dismissed =
          ended &&
          (axis === 'right'
            ? isDismissingRelease(translationX, velocityX)
            : isDismissingRelease(translationY, velocityY));
        // A drag that caught the closing slide, or that a close request came into, completes the close.
        if (dismissed || closing.get()) {
          scheduleOnRN(startLeaving);
          slideOut();
        } else offset.set(withTiming(0, { duration: CLOSE_MS, easing: Easing.out(Easing.cubic) }));
      });
    const stray = [-DRAG_STRAY_DISTANCE, DRAG_STRAY_DISTANCE] satisfies [number, number];
    return axis === 'right'
      ? recogniser.activeOffsetX(DRAG_START_DISTANCE).failOffsetY(stray)
      : recogniser.activeOffsetY(DRAG_START_DISTANCE).failOffsetX(stray);
  }, [axis, closing, draggable, dragging, grabbedAt, guard, offset, scrollerHolds, slideOut]);

  return { offset, pan, scrollerHolds, close, isLeaving };
}
