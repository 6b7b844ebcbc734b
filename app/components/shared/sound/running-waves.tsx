import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Path } from 'react-native-svg';

const WAVE_CYCLE_MS = 1400;
const WAVE_DIM_OPACITY = 0.22;

const WAVE_COUNT = 3;
/** One step a wave to light up, and one for all of them to fade. */
const CYCLE_STEPS = WAVE_COUNT + 1;

/** The opacity of a wave at a moment of the cycle, which runs from 0 to 4. */
function waveOpacity(phase: number, index: number): number {
  'worklet';
  const lit = phase >= WAVE_COUNT ? CYCLE_STEPS - phase : Math.min(1, Math.max(0, phase - index));
  return WAVE_DIM_OPACITY + (1 - WAVE_DIM_OPACITY) * lit;
}

const cycle = { duration: WAVE_CYCLE_MS, easing: Easing.linear, reduceMotion: ReduceMotion.Never };

/** Apart from the icon, which most of the time stands still and needs no animation library. */
export function RunningWaves({ waves }: { waves: readonly string[] }) {
  const phase = useSharedValue(0);
  useEffect(() => {
    phase.set(withRepeat(withTiming(CYCLE_STEPS, cycle), -1, false, undefined, ReduceMotion.Never));
    return () => cancelAnimation(phase);
  }, [phase]);
  return waves.map((wave, index) => <RunningWave key={wave} path={wave} index={index} phase={phase} />);
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

function RunningWave({ path, index, phase }: { path: string; index: number; phase: SharedValue<number> }) {
  const animatedProps = useAnimatedProps(() => ({ opacity: waveOpacity(phase.get(), index) }));
  return <AnimatedPath d={path} strokeLinecap="round" animatedProps={animatedProps} />;
}
