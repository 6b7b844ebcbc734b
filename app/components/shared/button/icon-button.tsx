/*
 * Draws a circular button that holds a single icon and takes its measures from the `sizes` table.
 * Being active changes the icon colour, the fill and the dark border, though the `surface` variant
 * limits that to the icon. The icon's opacity follows the state: 0.4 when disabled, which wins
 * over 0.55 while pressed.
 */
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { cn } from '../theme/cn';
import type { Color } from '../theme/use-color';

interface IconButtonProps {
  name: AppIconName;
  onPress?: () => void;
  /**
   * Required, since an icon gives a screen reader no text to read.
   */
  accessibilityLabel: string;
  active?: boolean;
  size?: 'default' | 'small' | 'compact';
  /**
   * Unset, it follows `active`; a colour given here stays the same in both states.
   */
  iconColor?: Color;
  /** "surface" keeps its fill when active. */
  variant?: 'default' | 'surface';
  disabled?: boolean;
}

/** A round button with an icon alone. */
export function IconButton({
  name,
  onPress,
  accessibilityLabel,
  active = false,
  size = 'default',
  iconColor = active ? 'brandDark' : 'ink',
  variant = 'default',
  disabled = false,
}: IconButtonProps) {
  // `hitSlop` adds to both sides: `compact` is 36 points across, and 36 + 4 + 4 makes 44.
  const { circle, hitSlop, iconSize } = sizes[size];
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      aria-disabled={disabled || undefined}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      className={cn(
        'items-center justify-center rounded-full border border-transparent',
        circle,
        active && variant === 'default'
          ? 'bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
          : 'bg-surface dark:border-line-dark dark:bg-surface-dark',
      )}
    >
      {({ pressed }) => (
        <AppIcon
          name={name}
          size={iconSize}
          color={iconColor}
          style={{ opacity: disabled ? 0.4 : pressed ? 0.55 : 1 }}
        />
      )}
    </Pressable>
  );
}

/** Smaller circles still take touches over 44 points. */
const sizes = {
  default: { circle: 'size-11', hitSlop: 0, iconSize: 20 },
  small: { circle: 'size-10', hitSlop: 2, iconSize: 18 },
  compact: { circle: 'size-9', hitSlop: 4, iconSize: 16 },
};
