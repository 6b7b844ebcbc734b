import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n';
import { PulsingView } from '@/platform/pulsing-view';
import { useReducedMotion } from '@/platform/reduced-motion';
import { cn } from '../theme/cn';
import { useMotionActive } from './motion-activity';

interface SkeletonProps {
  className?: string;
  width?: DimensionValue;
  height?: DimensionValue;
  round?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A grey block in the place of content to come. It pulses while somebody can see it. */
export function Skeleton({ className, width, height = 14, round = false, style }: SkeletonProps) {
  const still = useReducedMotion();
  const motionActive = useMotionActive();
  return (
    <PulsingView
      aria-hidden
      pulses={motionActive && !still}
      className={cn('rounded-[8px] bg-line dark:bg-line-dark', round && 'rounded-pill', className)}
      style={[{ height, width }, style]}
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
