/*
 * Picks the picture for a sound's status: a spinner, a retry arrow or the speaker, whose waves run
 * only while the sound plays.
 */
import { ActivityIndicator } from 'react-native';
import { AppIcon } from '../icon/app-icon';
import { useMotionActive } from '../status/motion-activity';
import { type Color, useColor } from '../theme/use-color';
import { SoundWaveIcon } from './sound-wave-icon';

/** How a short sound stands. */
export type AudioStatus = 'idle' | 'loading' | 'playing' | 'error';

interface AudioStatusIconProps {
  status: AudioStatus;
  color?: Color;
  size?: number;
}

export function AudioStatusIcon({ status, color: asked = 'brand', size = 20 }: AudioStatusIconProps) {
  const color = useColor(asked);
  const motionActive = useMotionActive();
  if (status === 'loading') {
    // With motion off the spinner stands still but stays in sight, since `hidesWhenStopped` would
    // otherwise make it vanish.
    return <ActivityIndicator size="small" color={color} animating={motionActive} hidesWhenStopped={false} />;
  }
  // Ignores the colour that was asked for.
  if (status === 'error') return <AppIcon name="refresh-outline" size={size} color="danger" />;
  return <SoundWaveIcon color={color} size={size} animated={status === 'playing'} />;
}
