import { type ReactNode, useEffect } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useT } from '@/i18n';
import { useReducedMotion } from '@/platform/reduced-motion';
import { cn } from '../theme/cn';
import { useMotionActive } from './motion-activity';

const REST_OPACITY = 0.55;

/** The setting is followed here as it changes; the animation layer knows only its value at the app's start. */
const pulse = { duration: 850, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never };

interface SkeletonProps {
  className?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  round?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A grey block in the place of content to come. It pulses while somebody can see it. */
export function Skeleton({ className, width, height = 14, round = false, style }: SkeletonProps) {
  const pulses = !useReducedMotion();
  const motionActive = useMotionActive();
  const opacity = useSharedValue(REST_OPACITY);
  const pulseStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    if (!pulses || !motionActive) {
      opacity.set(REST_OPACITY);
      return;
    }
    opacity.set(withRepeat(withTiming(1, pulse), -1, true, undefined, ReduceMotion.Never));
    return () => cancelAnimation(opacity);
  }, [pulses, motionActive, opacity]);

  return (
    <Animated.View
      aria-hidden
      className={cn('rounded-[8px] bg-line dark:bg-line-dark', round && 'rounded-pill', className)}
      style={[{ height, width }, pulseStyle, style]}
    />
  );
}

interface SkeletonGroupProps {
  label?: string;
  children?: ReactNode;
  className?: string;
  style?: StyleProp<ViewStyle>;
}

/** A set of blocks that a screen reader tells as one busy progress indicator. */
export function SkeletonGroup({ label, children, className, style }: SkeletonGroupProps) {
  const { common } = useT();
  return (
    <View
      accessible
      role="progressbar"
      aria-busy
      aria-label={label ?? common.loading}
      className={className}
      style={style}
    >
      {children}
    </View>
  );
}
