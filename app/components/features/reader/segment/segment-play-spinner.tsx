/*
 * Draws a ring with one coloured edge and turns it on the UI thread through a shared angle.
 */
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useMotionActive } from '@/components/shared/status/motion-activity';
import { useReducedMotion } from '@/platform/reduced-motion';

/**
 * An even speed hides the seam where 360 jumps back to 0. Reduced motion is left to `turns`, so
 * the library must not apply it again.
 */
const TURN = { duration: 800, easing: Easing.linear, reduceMotion: ReduceMotion.Never };

/** Turns while somebody can see it and wants motion. */
export function SegmentPlaySpinner() {
  const motionActive = useMotionActive();
  const turns = !useReducedMotion() && motionActive;
  const angle = useSharedValue(0);
  const turnStyle = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  // Starts from 0 and repeats without end (-1) until motion is unwanted or the spinner goes, when
  // the cleanup stops it.
  useEffect(() => {
    if (!turns) return;
    angle.set(0);
    angle.set(withRepeat(withTiming(360, TURN), -1, false, undefined, ReduceMotion.Never));
    return () => cancelAnimation(angle);
  }, [turns, angle]);

  return (
    <Animated.View
      style={turnStyle}
      className="size-3 rounded-full border-2 border-brand/25 border-t-brand"
    />
  );
}
