/*
 * Draws a tinted tile with an icon or the caller's own content in its middle. The size sets tile
 * and icon together, while `iconSize` changes the icon alone. The memo helps little where
 * `children` is a new element at each render.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { cn } from '../theme/cn';
import { type Tone, toneClasses } from '../theme/tone';
import { AppIcon, type AppIconName } from './app-icon';

const sizes = {
  sm: { tile: 'h-9 w-9 rounded-[12px]', icon: 17 },
  md: { tile: 'h-10 w-10 rounded-[14px]', icon: 19 },
  lg: { tile: 'h-11 w-11 rounded-[14px]', icon: 22 },
};

interface ToneIconProps {
  icon?: AppIconName;
  tone?: Tone;
  size?: keyof typeof sizes;
  iconSize?: number;
  circle?: boolean;
  className?: string;
  /** Takes the icon's place. */
  children?: ReactNode;
}

/** A soft tile in a tone's colour around an icon. */
export const ToneIcon = memo(function ToneIcon({
  icon,
  tone = 'brand',
  size = 'md',
  iconSize,
  circle = false,
  className,
  children,
}: ToneIconProps) {
  // `??` falls back to the icon only for null or undefined: `false` as `children` leaves the tile
  // empty.
  return (
    <View
      className={cn(
        'items-center justify-center',
        sizes[size].tile,
        circle && 'rounded-pill',
        toneClasses[tone].soft,
        className,
      )}
    >
      {children ?? (icon && <AppIcon name={icon} size={iconSize ?? sizes[size].icon} color={tone} />)}
    </View>
  );
});
