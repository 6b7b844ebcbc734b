/*
 * Draws a small pill-shaped label with an optional icon or other element before it. The size sets
 * padding, text class and icon size together, while the tone sets the background and the colours
 * of text and icon. The label goes through MixedText, so its Japanese part can keep its own letter
 * shapes in a Chinese interface.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { MixedText } from '../text/mixed-text';
import { cn } from '../theme/cn';
import { type Tone, toneClasses } from '../theme/tone';

const sizes = {
  xs: { padding: 'px-2 py-0.5', text: 'text-[10px]', icon: 11 },
  sm: { padding: 'px-2 py-0.5', text: 'text-[11px]', icon: 12 },
  md: { padding: 'px-2.5 py-1', text: 'text-[12px]', icon: 13 },
};

const neutralClasses = {
  soft: 'bg-elevated dark:bg-elevated-dark',
  text: 'text-muted dark:text-muted-dark',
};

interface BadgeProps {
  label: string;
  /** The part of the label that is Japanese. */
  japanese?: string;
  tone?: Tone | 'neutral';
  size?: keyof typeof sizes;
  weight?: 'bold' | 'semibold';
  icon?: AppIconName;
  /** Takes the icon's place. */
  leading?: ReactNode;
  className?: string;
}

/**
 * The memo compares props shallowly, so an element built inline for leading makes the badge render
 * again each time.
 */
export const Badge = memo(function Badge({
  label,
  japanese,
  tone = 'neutral',
  size = 'sm',
  weight = 'bold',
  icon,
  leading,
  className,
}: BadgeProps) {
  const { padding, text, icon: iconSize } = sizes[size];
  const classes = tone === 'neutral' ? neutralClasses : toneClasses[tone];
  // Only null or undefined in leading lets the icon show; false leaves the place empty even when
  // an icon is given.
  return (
    <View className={cn('flex-row items-center gap-1 rounded-pill', padding, classes.soft, className)}>
      {leading ??
        (icon && <AppIcon name={icon} size={iconSize} color={tone === 'neutral' ? 'muted' : tone} />)}
      <MixedText
        japanese={japanese}
        maxFontSizeMultiplier={1.25}
        className={cn(text, classes.text, weight === 'bold' ? 'font-bold' : 'font-semibold')}
      >
        {label}
      </MixedText>
    </View>
  );
});
