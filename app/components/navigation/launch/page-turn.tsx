/*
 * Animates the logo by turning its two pages while the whole breathes. One progress value from 0
 * to 1 drives everything: the frame scales the full stack, and each page adds its own turn within
 * that scale. The other marks are plain layers beneath the pages.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { LaunchMotion, LaunchMotionFrameProps } from './launch-motion';
import { LogoStroke, LogoTile } from './logo';
import { LOGO_VIEW_BOX, type LogoPart } from './logo-artwork';
import { breathScale, PAGE_TURN, PAGE_TURN_TIMES, type PageWindow, turnedPage } from './motion-poses';

/**
 * Can name the frame before its declaration because function declarations are hoisted.
 */
export const pageTurnMotion: LaunchMotion = {
  id: 'page-turn',
  ...PAGE_TURN_TIMES,
  Frame: PageTurnFrame,
};

/** The two pages of the book turn over, one after the other, while the logo takes a breath. */
export function PageTurnFrame({ progress, size }: LaunchMotionFrameProps) {
  // Reading progress inside the animated style lets the scale follow it without a React render.
  const breath = useAnimatedStyle(() => ({ transform: [{ scale: breathScale(progress.get()) }] }));
  return (
    <Animated.View style={[{ width: size, height: size }, breath]}>
      <LogoTile />
      <LogoStroke part="leftLeg" />
      <LogoStroke part="rightLeg" />
      <LogoStroke part="innerDots" />
      <LogoStroke part="innerBar" />
      <LogoStroke part="innerBox" />
      <Page part="pageLow" turn={PAGE_TURN.pageLow} progress={progress} size={size} />
      <Page part="pageTop" turn={PAGE_TURN.pageTop} progress={progress} size={size} />
    </Animated.View>
  );
}

function Page({
  part,
  turn,
  progress,
  size,
}: {
  part: LogoPart;
  turn: PageWindow;
  progress: SharedValue<number>;
  size: number;
}) {
  const style = useAnimatedStyle(() => {
    const { scaleX, lift } = turnedPage(progress.get(), turn);
    // Lift is in logo units and upwards is negative: at size 112 a lift of 4 moves the page by 4 *
    // 112 / 130, about 3.4 points. The layer fills the square, so scaleX mirrors it about the
    // logo's centre line.
    return { transform: [{ translateY: (-lift * size) / LOGO_VIEW_BOX }, { scaleX }] };
  });
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <LogoStroke part={part} />
    </Animated.View>
  );
}
