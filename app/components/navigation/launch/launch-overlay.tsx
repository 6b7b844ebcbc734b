/*
 * Covers the app with the moving logo from the first draw until a launch sequence lets it go. The
 * body creates two shared values and a stage that animates them, and hands the stage to the
 * sequence, which decides when to play, hurry or fade. The first layout hides the native splash
 * and begins the sequence. At the end the sequence calls back, and the overlay removes itself.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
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
import { getThemeColors } from '@/components/shared/theme/theme';
import { getMessages } from '@/i18n';
import { useColorScheme } from '@/platform/appearance';
import { useReducedMotion } from '@/platform/reduced-motion';
import { hideSplash } from '@/platform/splash';
import { launchGate } from '@/state/launch-gate';
import { createLaunchSequence, type LaunchStage } from './launch-sequence';
import { LogoStill } from './logo';
import { LAUNCH_LOGO_SIZE } from './logo-artwork';
import { coverOpacity, PAGE_TURN_TIMES, swollenScale } from './motion-poses';
import { pageTurnMotion } from './page-turn';

/** Covers the app while it starts. Drawn once a run, above everything else. */
export function LaunchOverlay() {
  // Asked only at mount: an overlay mounted after the launch has finished draws nothing.
  const [visible, setVisible] = useState(() => !launchGate.isFinished());
  return visible ? <LaunchOverlayBody onDone={() => setVisible(false)} /> : null;
}

function LaunchOverlayBody({ onDone }: { onDone: () => void }) {
  const backgroundColor = getThemeColors(useColorScheme()).app;
  const still = useReducedMotion();
  const progress = useSharedValue(0);
  const exit = useSharedValue(0);
  // Separate from being visible: during the exit the overlay is still drawn but no longer takes
  // touches.
  const [covering, setCovering] = useState(true);
  // Created once per mount, as a second sequence would drive the same two values. It keeps the
  // first onDone it was given, which works because that only calls a state setter.
  const [sequence] = useState(() =>
    createLaunchSequence(
      PAGE_TURN_TIMES,
      createStage(progress, exit, () => setCovering(false)),
      onDone,
    ),
  );

  useEffect(() => {
    if (still) sequence.rest();
  }, [still, sequence]);
  // The sequence's stop is the cleanup itself, called without its object when the overlay
  // unmounts.
  useEffect(() => sequence.stop, [sequence]);

  const fading = useAnimatedStyle(() => ({ opacity: coverOpacity(exit.get()) }));
  const swelling = useAnimatedStyle(() => ({ transform: [{ scale: swollenScale(exit.get()) }] }));

  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={getMessages().common.loading}
      onLayout={() => {
        // Waits for the layout, so that the splash doesn't go before the overlay has its place.
        // Layout events come again when the size changes, so this handler can run more than once.
        hideSplash();
        sequence.begin();
      }}
      style={[
        StyleSheet.absoluteFill,
        {
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor,
          pointerEvents: covering ? 'auto' : 'none',
        },
        fading,
      ]}
    >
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

function createStage(
  progress: SharedValue<number>,
  exit: SharedValue<number>,
  uncover: () => void,
): LaunchStage {
  return {
    playCycle(durationMs, onEnd) {
      // Each cycle starts from 0, while a hurried one goes on from the current value.
      progress.set(0);
      animate(progress, durationMs, Easing.linear, onEnd);
    },
    cyclePosition: () => progress.get(),
    hurryCycle: (durationMs, onEnd) => animate(progress, durationMs, Easing.out(Easing.quad), onEnd),
    fadeOut(durationMs, onEnd) {
      // Comes before the fade, so that the app below can be touched while the overlay is still
      // fading.
      uncover();
      animate(exit, durationMs, Easing.linear, onEnd);
    },
  };
}

/** The overlay follows the reduced-motion setting itself; the animation layer would skip to the end. */
function animate(value: SharedValue<number>, duration: number, easing: EasingFunction, onEnd: () => void) {
  value.set(
    withTiming(1, { duration, easing, reduceMotion: ReduceMotion.Never }, (finished) => {
      'worklet';
      // False when another animation took over the value; only a cycle that reached 1 reports its
      // end, and it does so back on the JavaScript thread.
      if (finished) scheduleOnRN(onEnd);
    }),
  );
}
