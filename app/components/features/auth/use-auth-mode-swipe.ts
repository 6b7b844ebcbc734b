import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { usePressGuard } from '@/components/shared/press/use-press-guard';
import { useReducedMotion } from '@/platform/reduced-motion';
import { type AuthMode, modeAfterSwipe, modePosition } from './auth-modes';

const SLIDE_MS = 220;
/** The finger's way across before the swipe begins, and down or up before it can't any more. */
const SWIPE_START_DISTANCE = 20;

/**
 * The drawer's mode, changed by its switch or by a swipe; the new mode's content slides in from its side.
 * `beforeChange` answers whether it changed the form, which is then drawn once more before it slides.
 */
export function useAuthModeSwipe(contentWidth: number, beforeChange: () => boolean) {
  const guard = usePressGuard();
  const slideMs = useReducedMotion() ? 0 : SLIDE_MS;
  const offset = useSharedValue(0);
  const [mode, setMode] = useState<AuthMode>('password');
  const currentMode = useRef(mode);

  const apply = (next: AuthMode) => {
    if (next === currentMode.current) return;
    const direction = modePosition(next) > modePosition(currentMode.current) ? 1 : -1;
    currentMode.current = next;
    offset.set(direction * contentWidth);
    offset.set(withTiming(0, { duration: slideMs, easing: Easing.out(Easing.cubic) }));
    setMode(next);
  };
  const changeMode = (next: AuthMode) => {
    if (next === currentMode.current) return;
    if (beforeChange()) requestAnimationFrame(() => apply(next));
    else apply(next);
  };

  const latestChangeMode = useRef(changeMode);
  useEffect(() => {
    latestChangeMode.current = changeMode;
  });
  const tabSwipeGesture = useMemo(
    () =>
      Gesture.Pan()
        .runOnJS(true)
        .activeOffsetX([-SWIPE_START_DISTANCE, SWIPE_START_DISTANCE])
        .failOffsetY([-SWIPE_START_DISTANCE, SWIPE_START_DISTANCE])
        .onStart(guard.activate)
        .onEnd((swipe) => {
          const next = modeAfterSwipe(currentMode.current, swipe);
          if (next) latestChangeMode.current(next);
        })
        .onFinalize(guard.release),
    [guard],
  );

  const resetMode = useCallback(() => {
    currentMode.current = 'password';
    offset.set(0);
    setMode('password');
  }, [offset]);

  const contentSlideStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return { mode, changeMode, tabSwipeGesture, contentSlideStyle, resetMode };
}
