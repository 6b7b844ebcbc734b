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
  children: ReactNode;
}

const step = (offset: number, duration: number) =>
  withTiming(offset, { duration, reduceMotion: ReduceMotion.Never });

/** Answers a wrong character with a short shake. */
export function ShakingView({ shakeKey = 0, style, ...rest }: ShakingViewProps) {
  const motionReduced = useReducedMotion();
  const offset = useSharedValue(0);
  const shakeStyle = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    if (shakeKey === 0 || motionReduced) return;
    offset.set(withSequence(step(-4, 50), step(4, 60), step(-2, 60), step(2, 60), step(0, 60)));
  }, [shakeKey, motionReduced, offset]);

  return <Animated.View {...rest} style={[style, shakeStyle]} />;
}
