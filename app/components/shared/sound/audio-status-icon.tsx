import { ActivityIndicator } from 'react-native';
import { AppIcon } from '../icon/app-icon';
import { useMotionActive } from '../status/motion-activity';
import { colors } from '../theme/theme';
import { SoundWaveIcon } from './sound-wave-icon';

/** How a short sound stands. */
export type AudioStatus = 'idle' | 'loading' | 'playing' | 'error';

interface AudioStatusIconProps {
  status: AudioStatus;
  color?: string;
  size?: number;
}

export function AudioStatusIcon({ status, color = colors.brand, size = 20 }: AudioStatusIconProps) {
  const motionActive = useMotionActive();
  if (status === 'loading') {
    return <ActivityIndicator size="small" color={color} animating={motionActive} hidesWhenStopped={false} />;
  }
  if (status === 'error') return <AppIcon name="refresh-outline" size={size} color={colors.danger} />;
  return <SoundWaveIcon color={color} size={size} animated={status === 'playing'} />;
}
