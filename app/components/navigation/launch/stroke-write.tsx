/*
 * Animates the logo by fading its marks and uncovering them again one after another. Each mark is
 * drawn twice: as a faint guide, and as a full copy behind an opening that grows with progress.
 * The poses come in logo units and are scaled to points here.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { LaunchMotion, LaunchMotionFrameProps } from './launch-motion';
import { LogoStroke, LogoTile } from './logo';
import { LOGO_PART_NAMES, LOGO_VIEW_BOX, type LogoPart } from './logo-artwork';
import { type StrokeWindow, strokeWindow, traceOpacity } from './motion-poses';

/**
 * Windows overlap, so a mark starts before the previous one is complete. None may start before
 * 0.115, when the old marks have faded out, or its mark would be cut off while still visible. The
 * last one ends at 0.938, which leaves the whole logo at rest for about 80 ms of 1300.
 */
const strokes: Record<LogoPart, StrokeWindow> = {
  leftLeg: { from: 0.115, to: 0.385, direction: 'up' },
  rightLeg: { from: 0.215, to: 0.477, direction: 'up' },
  innerDots: { from: 0.3, to: 0.46, direction: 'down' },
  innerBar: { from: 0.385, to: 0.538, direction: 'down' },
  innerBox: { from: 0.462, to: 0.654, direction: 'right' },
  pageLow: { from: 0.615, to: 0.808, direction: 'out' },
  pageTop: { from: 0.731, to: 0.938, direction: 'out' },
};

export const strokeWriteMotion: LaunchMotion = {
  id: 'stroke-write',
  introMs: 1300,
  loopMs: 1300,
  Frame: StrokeWriteFrame,
};

/** The marks fade and are written anew, stroke by stroke. */
export function StrokeWriteFrame({ progress, size }: LaunchMotionFrameProps) {
  return (
    <View style={{ width: size, height: size }}>
      <LogoTile />
      {LOGO_PART_NAMES.map((part) => (
        <Stroke key={part} part={part} progress={progress} size={size} />
      ))}
    </View>
  );
}

function Stroke({ part, progress, size }: { part: LogoPart; progress: SharedValue<number>; size: number }) {
  const stroke = strokes[part];
  // Points per logo unit: 112 / 130, about 0.86, at the launch size.
  const unit = size / LOGO_VIEW_BOX;
  const trace = useAnimatedStyle(() => ({ opacity: traceOpacity(progress.get(), stroke) }));
  const opening = useAnimatedStyle(() => {
    const { x, y, width, height, opacity } = strokeWindow(progress.get(), stroke);
    return { left: x * unit, top: y * unit, width: width * unit, height: height * unit, opacity };
  });
  // The mark stays in its place on the square while the opening over it moves.
  const mark = useAnimatedStyle(() => {
    // Cancels the opening's own offset: with x at 25 and size 112 the opening sits at 21.5 points
    // and the mark within it at -21.5.
    const { x, y } = strokeWindow(progress.get(), stroke);
    return { left: -x * unit, top: -y * unit };
  });
  // The inner view has the logo's full size rather than filling its parent, or the mark would
  // shrink with the opening instead of being clipped by it.
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, trace]}>
        <LogoStroke part={part} />
      </Animated.View>
      <Animated.View style={[{ position: 'absolute', overflow: 'hidden' }, opening]}>
        <Animated.View style={[{ position: 'absolute', width: size, height: size }, mark]}>
          <LogoStroke part={part} />
        </Animated.View>
      </Animated.View>
    </>
  );
}
