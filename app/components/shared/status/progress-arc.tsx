import { useEffect } from 'react';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Circle } from 'react-native-svg';

export interface ProgressArcProps {
  cx: number;
  cy: number;
  r: number;
  strokeWidth: number;
  fill: string;
  stroke: string;
  /** The share of the circle, from 0 to 1. */
  reached: number;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const growth = { duration: 700, easing: Easing.out(Easing.cubic) };

/** A part of a circle, clockwise from its top, that grows to its length. */
export function ProgressArc({ reached, ...circle }: ProgressArcProps) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(reached, growth));
  }, [reached, shown]);

  const length = 2 * Math.PI * circle.r;
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - shown.get()) }));
  return (
    <AnimatedCircle
      {...circle}
      strokeLinecap="round"
      strokeDasharray={[length, length]}
      transform={`rotate(-90 ${circle.cx} ${circle.cy})`}
      animatedProps={arc}
    />
  );
}
