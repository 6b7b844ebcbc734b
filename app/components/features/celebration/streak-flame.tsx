import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { useMotionActive } from '@/components/shared/status/motion-activity';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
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

const BREATH_MS = 900;
const BREATH_SCALE = 1.08;
const sizes = {
  sm: { icon: 18, text: 'text-[14px]' },
  md: { icon: 24, text: 'text-[22px]' },
  lg: { icon: 34, text: 'text-[30px]' },
};

export function StreakFlame({ days, lit, size = 'md', accessibilityLabel }: StreakFlameProps) {
  const scale = useSharedValue(1);
  const motionActive = useMotionActive();
  const reducedMotion = useReducedMotion();
  const breathes = lit && motionActive && !reducedMotion;

  useEffect(() => {
    if (!breathes) return;
    const breath = withSequence(
      withTiming(BREATH_SCALE, { duration: BREATH_MS }),
      withTiming(1, { duration: BREATH_MS }),
    );
    scale.value = withRepeat(breath, FLAME_BREATHS);
    return () => {
      cancelAnimation(scale);
      scale.value = 1;
    };
  }, [breathes, scale]);

  const flame = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  const { icon, text } = sizes[size];
  return (
    <View
      accessible={accessibilityLabel !== undefined}
      aria-label={accessibilityLabel}
      role={accessibilityLabel === undefined ? undefined : 'img'}
      className="flex-row items-center gap-1"
    >
      <Animated.View style={flame}>
        <AppIcon name={lit ? 'flame' : 'flame-outline'} size={icon} color={lit ? 'brand' : 'subtle'} />
      </Animated.View>
      <Text
        className={cn(
          'font-bold',
          text,
          lit ? 'text-brand-dark dark:text-brand-mode-dark' : 'text-muted dark:text-muted-dark',
        )}
      >
        {days === null ? '—' : String(days)}
      </Text>
    </View>
  );
}
