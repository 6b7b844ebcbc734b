import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Circle, Svg } from '@/platform/icon-shapes';
import { type Color, useColor } from '../theme/use-color';
import { ProgressArc } from './progress-arc';

interface ProgressRingProps {
  /** From 0 to 1. */
  progress: number;
  size?: number;
  strokeWidth?: number;
  /** Else the brand's colour, and that of success once the ring is full. */
  color?: Color;
  trackColor?: Color;
  /** Stands in the centre. */
  children?: ReactNode;
  accessibilityLabel?: string;
}

export function ProgressRing({
  progress,
  size = 72,
  strokeWidth = 7,
  color,
  trackColor = 'surface',
  children,
  accessibilityLabel,
}: ProgressRingProps) {
  const reached = Math.min(1, Math.max(0, progress));
  const trackStroke = useColor(trackColor);
  const stroke = useColor(color ?? (reached === 1 ? 'success' : 'brand'));

  const centre = size / 2;
  const radius = (size - strokeWidth) / 2;
  const circle = { cx: centre, cy: centre, r: radius, strokeWidth, fill: 'none' };
  // Without a name of its own it is part of what stands around it.
  const spoken = accessibilityLabel !== undefined && {
    accessible: true,
    role: 'progressbar' as const,
    'aria-label': accessibilityLabel,
    'aria-valuemin': 0,
    'aria-valuemax': 100,
    'aria-valuenow': Math.round(reached * 100),
  };
  return (
    <View {...spoken} className="items-center justify-center" style={{ width: size, height: size }}>
      <Svg width={size} height={size} style={{ position: 'absolute' }}>
        <Circle {...circle} stroke={trackStroke} />
        <ProgressArc {...circle} stroke={stroke} reached={reached} />
      </Svg>
      {children}
    </View>
  );
}
