/*
 * Draws a stroke once as a hint, holds it for a moment and fades it out. Two shared values drive
 * this, one for the drawn portion and one for the opacity, and a change of playKey starts both
 * again.
 */
import { memo, useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Path } from 'react-native-svg';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import type { PreparedStroke } from './prepare-strokes';
import { STROKE_WIDTH } from './stroke-layers';

const DRAW_MS = 700;
const SHOWN_MS = 1300;
const FADE_MS = 350;

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** Shows once how the next stroke is written, each time `playKey` changes. */
export const HintStroke = memo(function HintStroke({
  stroke: { path, length },
  playKey,
}: {
  stroke: PreparedStroke;
  playKey: number;
}) {
  useThemeRefresh();
  const portion = useSharedValue(0);
  const opacity = useSharedValue(0);
  const dash = length + STROKE_WIDTH;

  useEffect(() => {
    // Key 0 means that no hint was asked for yet, so nothing plays on first mount.
    if (playKey === 0) return;
    const drawn = { duration: DRAW_MS, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never };
    // Back to the start first, or a replay would go on from where the last one ended.
    portion.set(0);
    portion.set(withTiming(1, drawn));
    opacity.set(1);
    // The delay counts from the start of the drawing: drawn by 700 ms, held until 1300, gone by
    // 1650.
    opacity.set(withDelay(SHOWN_MS, withTiming(0, { duration: FADE_MS }), ReduceMotion.Never));
    // Stops a running hint before the next one begins, and on unmount.
    return () => {
      cancelAnimation(portion);
      cancelAnimation(opacity);
    };
  }, [playKey, portion, opacity]);

  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: dash * (1 - portion.get()),
    opacity: opacity.get(),
  }));
  return (
    <AnimatedPath
      d={path}
      fill="none"
      stroke={colors.brand}
      strokeWidth={1.3 * STROKE_WIDTH}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeDasharray={[dash, dash]}
      animatedProps={animatedProps}
    />
  );
});
