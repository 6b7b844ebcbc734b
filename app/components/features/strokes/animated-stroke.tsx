/*
 * Draws one stroke of a character as a function of a shared clock. Two copies of the path lie on
 * top of each other: one in the brand colour that grows, and one in ink that appears at the end.
 */
import { memo } from 'react';
import Animated, { type SharedValue, useAnimatedProps } from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import type { PreparedStroke } from './prepare-strokes';
import { STROKE_WIDTH } from './stroke-layers';
import { strokePortionAt } from './stroke-timeline';

interface AnimatedStrokeProps {
  stroke: PreparedStroke;
  start: number;
  duration: number;
  time: SharedValue<number>;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

const line = {
  fill: 'none',
  strokeWidth: STROKE_WIDTH,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** A stroke that is drawn along its path, and turns to ink once it is complete. */
export const AnimatedStroke = memo(function AnimatedStroke({
  stroke: { path, length },
  start,
  duration,
  time,
}: AnimatedStrokeProps) {
  useThemeRefresh();
  // The dash and its gap are longer than the path by one stroke width, so the next dash and its
  // round cap stay beyond the end.
  const dash = length + STROKE_WIDTH;
  const finished = useAnimatedProps(() => ({
    opacity: strokePortionAt(time.get(), start, duration) === 1 ? 1 : 0,
  }));
  const growing = useAnimatedProps(() => {
    const portion = strokePortionAt(time.get(), start, duration);
    // At portion 0.25 three quarters of the dash are still shifted away. At 0 the path is hidden,
    // or its round cap could show as a dot; at 1 the ink copy takes over.
    return { strokeDashoffset: dash * (1 - portion), opacity: portion > 0 && portion < 1 ? 1 : 0 };
  });
  return (
    <>
      <AnimatedPath d={path} stroke={colors.ink} {...line} animatedProps={finished} />
      <AnimatedPath
        d={path}
        stroke={colors.brand}
        strokeDasharray={[dash, dash]}
        {...line}
        animatedProps={growing}
      />
    </>
  );
});
