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
import { Path, Svg } from 'react-native-svg';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useMotionActive } from '../status/motion-activity';

/** Innermost first. */
export const SOUND_WAVES = [
  'M14 9.5A3 3 0 0 1 14 14.5',
  'M16.5 7.5A6 6 0 0 1 16.5 16.5',
  'M19 5.5A9 9 0 0 1 19 18.5',
];
export const WAVE_CYCLE_MS = 1400;
export const WAVE_DIM_OPACITY = 0.22;

const SPEAKER = 'M3.5 9.5H6.5L10.5 6V18L6.5 14.5H3.5Z';
/** One step a wave to light up, and one for all of them to fade. */
const CYCLE_STEPS = SOUND_WAVES.length + 1;
const ALL_LIT = SOUND_WAVES.length;

interface SoundWaveIconProps {
  color: string;
  size?: number;
  /** The waves light up one after the other. */
  animated?: boolean;
}

export function SoundWaveIcon({ color, size = 20, animated = false }: SoundWaveIconProps) {
  const motionReduced = useReducedMotion();
  const motionActive = useMotionActive();
  const runs = animated && !motionReduced && motionActive;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={1.6}
      aria-hidden
    >
      <Path d={SPEAKER} strokeLinejoin="round" />
      {runs ? (
        <RunningWaves />
      ) : (
        SOUND_WAVES.map((wave) => <Path key={wave} d={wave} strokeLinecap="round" />)
      )}
    </Svg>
  );
}

/** The opacity of a wave at a moment of the cycle, which runs from 0 to 4. */
export function waveOpacity(phase: number, index: number): number {
  'worklet';
  const lit = phase >= ALL_LIT ? CYCLE_STEPS - phase : Math.min(1, Math.max(0, phase - index));
  return WAVE_DIM_OPACITY + (1 - WAVE_DIM_OPACITY) * lit;
}

const cycle = { duration: WAVE_CYCLE_MS, easing: Easing.linear, reduceMotion: ReduceMotion.Never };

function RunningWaves() {
  const phase = useSharedValue(0);
  useEffect(() => {
    phase.set(withRepeat(withTiming(CYCLE_STEPS, cycle), -1, false, undefined, ReduceMotion.Never));
    return () => cancelAnimation(phase);
  }, [phase]);
  return SOUND_WAVES.map((wave, index) => <RunningWave key={wave} path={wave} index={index} phase={phase} />);
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

function RunningWave({ path, index, phase }: { path: string; index: number; phase: SharedValue<number> }) {
  const animatedProps = useAnimatedProps(() => ({ opacity: waveOpacity(phase.get(), index) }));
  return <AnimatedPath d={path} strokeLinecap="round" animatedProps={animatedProps} />;
}
