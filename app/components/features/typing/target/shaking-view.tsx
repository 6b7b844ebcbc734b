import { type ReactNode, useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useReducedMotion } from '@/platform/reduced-motion';

interface ShakingViewProps extends ViewProps {
  /** Each new number shakes the view; 0 never does. */
  shakeKey?: number;
  /** How far to the side, in points, and for how many milliseconds each. */
  steps?: readonly (readonly [offset: number, duration: number])[];
  children: ReactNode;
}

const SHORT_SHAKE = [
  [-4, 50],
  [4, 60],
  [-2, 60],
  [2, 60],
  [0, 60],
] as const;

/** Answers something wrong with a shake. */
export function ShakingView({ shakeKey = 0, steps = SHORT_SHAKE, style, ...rest }: ShakingViewProps) {
  const motionReduced = useReducedMotion();
  const offset = useSharedValue(0);
  const shakeStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    if (shakeKey === 0 || motionReduced) return;
    offset.set(
      withSequence(
        ...steps.map(([side, duration]) => withTiming(side, { duration, reduceMotion: ReduceMotion.Never })),
      ),
    );
  }, [shakeKey, steps, motionReduced, offset]);

  return <Animated.View {...rest} style={[style, shakeStyle]} />;
}
