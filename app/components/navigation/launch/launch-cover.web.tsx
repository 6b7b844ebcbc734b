/*
 * Plays the launch logo in the browser with the Web Animations API instead of shared values. Each
 * layer has a ref, and a stage method turns a pose function into a row of keyframes and starts
 * them on the elements behind those refs. The cover must therefore be mounted with the same motion
 * object before a method is called. The running cycle is kept in a closure, so that it can be
 * measured, cancelled and replaced.
 */
import { createRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { LaunchStage } from './launch-sequence';
import { LogoStill, LogoStroke, LogoTile } from './logo';
import { LAUNCH_LOGO_SIZE, LOGO_VIEW_BOX } from './logo-artwork';
import {
  breathScale,
  coverOpacity,
  PAGE_TURN,
  type PageWindow,
  swollenScale,
  turnedPage,
} from './motion-poses';

/** The browser draws straight lines between the moments at which a motion is computed. */
const MOMENTS = 60;

type Pose = (position: number) => Keyframe;

interface CoverMotion extends LaunchStage {
  layers: ReturnType<typeof createLayers>;
}

interface LaunchCoverProps extends ViewProps {
  motion: CoverMotion;
  still: boolean;
}

/**
 * The initial function runs once per mount, so refs and stage stay the same for the life of the
 * component.
 */
export function useCoverMotion(): CoverMotion {
  const [motion] = useState(createCoverMotion);
  return motion;
}

/** The browser itself moves the layers, also while the app is busy with its start. */
export function LaunchCover({ motion: { layers }, still, ...props }: LaunchCoverProps) {
  return (
    <View {...props} ref={layers.cover}>
      <View ref={layers.logo}>
        {still ? (
          <LogoStill size={LAUNCH_LOGO_SIZE} />
        ) : (
          <View ref={layers.square} style={{ width: LAUNCH_LOGO_SIZE, height: LAUNCH_LOGO_SIZE }}>
            <LogoTile />
            <LogoStroke part="leftLeg" />
            <LogoStroke part="rightLeg" />
            <LogoStroke part="innerDots" />
            <LogoStroke part="innerBar" />
            <LogoStroke part="innerBox" />
            <View ref={layers.pageLow} style={StyleSheet.absoluteFill}>
              <LogoStroke part="pageLow" />
            </View>
            <View ref={layers.pageTop} style={StyleSheet.absoluteFill}>
              <LogoStroke part="pageTop" />
            </View>
          </View>
        )}
      </View>
    </View>
  );
}

const createLayers = () => ({
  cover: createRef<View>(),
  logo: createRef<View>(),
  square: createRef<View>(),
  pageLow: createRef<View>(),
  pageTop: createRef<View>(),
});

function createCoverMotion(): CoverMotion {
  const layers = createLayers();
  let cycle: Animation[] = [];

  const playFrom = (start: number, ease: (x: number) => number, durationMs: number, onEnd: () => void) => {
    // The old animations would otherwise hold their last pose. Cancelling fires no finish event,
    // so their onEnd isn't called.
    for (const animation of cycle) animation.cancel();
    // Squeezes the pose into what is left of the cycle. From 0.6, halfway through with the
    // quadratic easing: 0.6 + 0.4 × 0.75 = 0.9.
    const from =
      (pose: Pose): Pose =>
      (x) =>
        pose(start + (1 - start) * ease(x));
    // The square comes first because its animation alone reports the end and gives the position of
    // the cycle.
    cycle = [
      ...animate(layers.square, from(breath), durationMs, onEnd),
      ...animate(layers.pageLow, from(turn(PAGE_TURN.pageLow)), durationMs),
      ...animate(layers.pageTop, from(turn(PAGE_TURN.pageTop)), durationMs),
    ];
  };
  // Without a cycle, as when the logo is still and has no square, the position counts as 1, the
  // end at rest.
  const cyclePosition = () => cycle[0]?.effect?.getComputedTiming().progress ?? 1;

  return {
    layers,
    playCycle: (durationMs, onEnd) => playFrom(0, (x) => x, durationMs, onEnd),
    cyclePosition,
    // The position is read as an argument, before playFrom cancels the old cycle. A cancelled
    // animation has no progress, and the position would come out as 1.
    hurryCycle: (durationMs, onEnd) => playFrom(cyclePosition(), easeOutQuad, durationMs, onEnd),
    fadeOut(durationMs, onEnd) {
      // Widened to unknown so that the check below can narrow the ref from a View to the DOM
      // element that it holds on the web.
      const { current: cover }: { current: unknown } = layers.cover;
      // React may be busy with the first page; touches must reach that at once.
      if (cover instanceof HTMLElement) cover.style.setProperty('pointer-events', 'none', 'important');
      animate(layers.logo, (exit) => ({ transform: `scale(${swollenScale(exit)})` }), durationMs);
      // Both exits last equally long, so only this one needs to report the end.
      animate(layers.cover, (exit) => ({ opacity: coverOpacity(exit) }), durationMs, onEnd);
    },
  };
}

const breath: Pose = (position) => ({ transform: `scale(${breathScale(position)})` });

const turn =
  (page: PageWindow): Pose =>
  (position) => {
    // The lift is in view box units and goes upwards, hence the minus. With a size of 100 and a
    // view box of 200, a lift of 10 would be -5px.
    const { scaleX, lift } = turnedPage(position, page);
    return { transform: `translateY(${(-lift * LAUNCH_LOGO_SIZE) / LOGO_VIEW_BOX}px) scaleX(${scaleX})` };
  };

const easeOutQuad = (x: number): number => 1 - (1 - x) ** 2;

/** The layer keeps its last pose. */
function animate(
  { current: element }: { current: unknown },
  pose: Pose,
  duration: number,
  onEnd: (() => void) | null = null,
): Animation[] {
  // A layer that isn't mounted gives no animation, and then onEnd isn't called either.
  if (!(element instanceof HTMLElement)) return [];
  // 61 poses make 60 equal steps including both ends; a cycle of 1200 ms would get one every 20
  // ms.
  const poses = Array.from({ length: MOMENTS + 1 }, (_, moment) => pose(moment / MOMENTS));
  const animation = element.animate(poses, { duration, fill: 'forwards' });
  animation.onfinish = onEnd;
  return [animation];
}
