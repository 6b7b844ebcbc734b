/*
 * Defines a launch motion in which the logo is pressed and two rings spread from behind it. One
 * shared progress value drives all three layers, and their animated styles read it without drawing
 * the components again. The rings come first in the tree, so the logo covers them.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import type { LaunchMotion, LaunchMotionFrameProps } from './launch-motion';
import { LogoStill } from './logo';
import { LOGO_VIEW_BOX } from './logo-artwork';
import { pressedScale, spreadRing } from './motion-poses';
import type { MotionWindow } from './motion-timing';

/**
 * Measured in units of the logo's view box, not in pixels.
 */
const RING_DIAMETER = 120;

/**
 * Shares of a cycle: in the intro of 1100 ms, this ring runs from about 160 to 1001 ms, the second
 * from 341 to 1100 ms.
 */
const firstRing = { from: 0.145, to: 0.91 };
const secondRing = { from: 0.31, to: 1 };

/**
 * The frame can be named before it is declared because function declarations are hoisted.
 */
export const inkBloomMotion: LaunchMotion = {
  id: 'ink-bloom',
  introMs: 1100,
  loopMs: 1000,
  Frame: InkBloomFrame,
};

/** The logo presses down like a seal, and two rings of ink spread from under it. */
export function InkBloomFrame({ progress, size }: LaunchMotionFrameProps) {
  const press = useAnimatedStyle(() => ({ transform: [{ scale: pressedScale(progress.get()) }] }));
  return (
    <View style={{ width: size, height: size }}>
      <Ring spread={firstRing} border={3} progress={progress} size={size} />
      <Ring spread={secondRing} border={2} progress={progress} size={size} />
      <Animated.View style={[StyleSheet.absoluteFill, press]}>
        <LogoStill size={size} />
      </Animated.View>
    </View>
  );
}

function Ring({
  spread,
  border,
  progress,
  size,
}: {
  spread: MotionWindow;
  border: number;
  progress: SharedValue<number>;
  size: number;
}) {
  useThemeRefresh();
  const style = useAnimatedStyle(() => {
    const { opacity, scale } = spreadRing(progress.get(), spread);
    return { opacity, transform: [{ scale }] };
  });
  // If the view box were 200 and the size 100, a unit would be 0.5 pixels, the diameter 60 and the
  // inset 20.
  const unit = size / LOGO_VIEW_BOX;
  const diameter = RING_DIAMETER * unit;
  const inset = (size - diameter) / 2;
  return (
    <Animated.View
      style={[
        {
          position: 'absolute',
          pointerEvents: 'none',
          left: inset,
          top: inset,
          width: diameter,
          height: diameter,
          borderRadius: diameter / 2,
          borderWidth: border * unit,
          borderColor: colors.logoTile,
        },
        style,
      ]}
    />
  );
}
