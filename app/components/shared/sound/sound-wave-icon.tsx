/*
 * Draws a speaker with three sound waves, which either stand still or light up in turn. Both forms
 * use the same wave paths, so the icon keeps its shape when the animation starts or stops.
 */
import { Path, Svg } from 'react-native-svg';
import { isLaterCodeHere } from '@/platform/later-code';
import { useReducedMotion } from '@/platform/reduced-motion';
import { useMotionActive } from '../status/motion-activity';
import { RunningWaves } from './running-waves';

/** Innermost first. */
export const SOUND_WAVES = [
  'M14 9.5A3 3 0 0 1 14 14.5',
  'M16.5 7.5A6 6 0 0 1 16.5 16.5',
  'M19 5.5A9 9 0 0 1 19 18.5',
];

/**
 * Shares the 24 by 24 view box with the waves, so the two have to be changed together.
 */
const SPEAKER = 'M3.5 9.5H6.5L10.5 6V18L6.5 14.5H3.5Z';

interface SoundWaveIconProps {
  color: string;
  size?: number;
  /** The waves light up one after the other. */
  animated?: boolean;
}

export function SoundWaveIcon({ color, size = 20, animated = false }: SoundWaveIconProps) {
  const motionReduced = useReducedMotion();
  const motionActive = useMotionActive();
  // A browser may have begun without the animations' code.
  const runs = animated && !motionReduced && motionActive && isLaterCodeHere();
  // Stroke colour and width are set once on the `Svg`; the speaker and the waves in either form
  // inherit them.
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
        <RunningWaves waves={SOUND_WAVES} />
      ) : (
        SOUND_WAVES.map((wave) => <Path key={wave} d={wave} strokeLinecap="round" />)
      )}
    </Svg>
  );
}
