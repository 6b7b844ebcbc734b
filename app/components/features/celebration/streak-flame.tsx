import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { useMotionActive } from '@/components/shared/status/motion-activity';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { BreathingView } from '@/platform/breathing-view';
import { useReducedMotion } from '@/platform/reduced-motion';

interface StreakFlameProps {
  /** Null while nobody knows. */
  days: number | null;
  /** The streak has been kept today. */
  lit: boolean;
  size?: keyof typeof sizes;
  accessibilityLabel?: string;
}

export const FLAME_BREATHS = 3;

const sizes = {
  sm: { icon: 18, text: 'text-[14px]' },
  md: { icon: 24, text: 'text-[22px]' },
  lg: { icon: 34, text: 'text-[30px]' },
};

export function StreakFlame({ days, lit, size = 'md', accessibilityLabel }: StreakFlameProps) {
  const motionActive = useMotionActive();
  const reducedMotion = useReducedMotion();
  const breathes = lit && motionActive && !reducedMotion;

  const { icon, text } = sizes[size];
  return (
    <View
      accessible={accessibilityLabel !== undefined}
      aria-label={accessibilityLabel}
      role={accessibilityLabel === undefined ? undefined : 'img'}
      className="flex-row items-center gap-1"
    >
      <BreathingView breaths={breathes ? FLAME_BREATHS : 0}>
        <AppIcon name={lit ? 'flame' : 'flame-outline'} size={icon} color={lit ? 'brand' : 'subtle'} />
      </BreathingView>
      <Text
        className={cn(
          'font-bold',
          text,
          lit ? 'text-brand-dark dark:text-brand-light' : 'text-muted dark:text-muted-dark',
        )}
      >
        {days === null ? '—' : String(days)}
      </Text>
    </View>
  );
}
