/*
 * Draws the launch logo on its ground and provides the stage on which a launch sequence plays it.
 * The stage and the cover share two values: progress moves the logo through a cycle, and exit
 * fades the ground while the logo swells. The hook makes both, and its result has to be passed to
 * the cover, or nothing on screen would follow the calls.
 */
import { useMemo } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  Easing,
  type EasingFunction,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { LaunchStage } from './launch-sequence';
import { LogoStill } from './logo';
import { LAUNCH_LOGO_SIZE } from './logo-artwork';
import { coverOpacity, swollenScale } from './motion-poses';
import { pageTurnMotion } from './page-turn';

export interface CoverMotion extends LaunchStage {
  progress: SharedValue<number>;
  exit: SharedValue<number>;
}

export interface LaunchCoverProps extends ViewProps {
  motion: CoverMotion;
  /** Shows the logo at rest. */
  still: boolean;
}

export function useCoverMotion(): CoverMotion {
  const progress = useSharedValue(0);
  const exit = useSharedValue(0);
  // Shared values keep their identity, so the stage stays the same object from one draw to the
  // next.
  return useMemo(
    () => ({
      progress,
      exit,
      playCycle(durationMs, onEnd) {
        // The last cycle left the value at 1; without this step the next would have no way to go.
        progress.set(0);
        animate(progress, durationMs, Easing.linear, onEnd);
      },
      cyclePosition: () => progress.get(),
      // Goes on from wherever the value stands: at 0.6, the remaining 0.4 takes the whole given
      // duration.
      hurryCycle: (durationMs, onEnd) => animate(progress, durationMs, Easing.out(Easing.quad), onEnd),
      fadeOut: (durationMs, onEnd) => animate(exit, durationMs, Easing.linear, onEnd),
    }),
    [progress, exit],
  );
}

/** The logo in motion, on a ground that fades out with it. */
export function LaunchCover({ motion: { progress, exit }, still, style, ...props }: LaunchCoverProps) {
  const fading = useAnimatedStyle(() => ({ opacity: coverOpacity(exit.get()) }));
  const swelling = useAnimatedStyle(() => ({ transform: [{ scale: swollenScale(exit.get()) }] }));
  return (
    <Animated.View {...props} style={[style, fading]}>
      <Animated.View style={swelling}>
        {still ? (
          <LogoStill size={LAUNCH_LOGO_SIZE} />
        ) : (
          <pageTurnMotion.Frame progress={progress} size={LAUNCH_LOGO_SIZE} />
        )}
      </Animated.View>
    </Animated.View>
  );
}

/** The overlay follows the reduced-motion setting itself; the animation layer would skip to the end. */
function animate(value: SharedValue<number>, duration: number, easing: EasingFunction, onEnd: () => void) {
  value.set(
    withTiming(1, { duration, easing, reduceMotion: ReduceMotion.Never }, (finished) => {
      'worklet';
      // An animation replaced by a newer one ends with finished false, so a hurried cycle doesn't
      // also report the end of the one it cut short. The callback runs on the UI thread, and onEnd
      // has to run on the JavaScript one.
      if (finished) scheduleOnRN(onEnd);
    }),
  );
}
