/*
 * Draws a text button in six looks and three sizes, with a spinner in place of its content while
 * loading. Two lookup tables hold the styling: `looks` supplies colours by variant and `sizes`
 * supplies measures by size. `ChunkyButton` joins them, and a single flag for disabled or loading
 * replaces the variant's colours with muted ones and disables the press.
 */
import type { ReactElement } from 'react';
import { type AccessibilityState, type GestureResponderEvent, View } from 'react-native';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { ariaState } from '../press/aria-state';
import { Pressable } from '../press/pressable';
import { LoadingIndicator } from '../status/loading-indicator';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import type { ThemeColors } from '../theme/theme';

export type ChunkyButtonVariant = 'brand' | 'ink' | 'soft' | 'outline' | 'success' | 'danger';
export type ChunkyButtonSize = 'sm' | 'md' | 'lg';

interface ChunkyButtonProps {
  label: string;
  onPress?: (event: GestureResponderEvent) => void;
  icon?: AppIconName;
  /** Any element before the label, in place of `icon`. */
  iconElement?: ReactElement;
  variant?: ChunkyButtonVariant;
  size?: ChunkyButtonSize;
  /**
   * Takes the label out of view, yet `accessibilityLabel` still names the button.
   */
  loading?: boolean;
  disabled?: boolean;
  accessibilityLabel?: string;
  /**
   * Spread after the button's own `busy` and `disabled`, so it can replace what is announced. The
   * `disabled` prop passed to `Pressable` still comes from `disabled || loading` alone.
   */
  accessibilityState?: AccessibilityState;
  className?: string;
}

/** The app's main text button. */
export function ChunkyButton({
  label,
  onPress,
  icon,
  iconElement,
  variant = 'brand',
  size = 'md',
  loading = false,
  disabled = false,
  accessibilityLabel = label,
  accessibilityState,
  className,
}: ChunkyButtonProps) {
  // Both tables are declared below the component, which works because they are read at render,
  // after the whole module has run.
  const look = looks[variant];
  const { height, hitSlop, iconSize, labelSize } = sizes[size];
  const off = disabled || loading;
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      {...ariaState({ busy: loading, disabled: off, ...accessibilityState })}
      disabled={off}
      hitSlop={hitSlop}
      onPress={onPress}
      className={cn(
        'justify-center rounded-control',
        height,
        off ? 'bg-line dark:bg-line-dark' : look.fill,
        !off && 'active:scale-[0.98] active:opacity-[0.86]',
        className,
      )}
    >
      <View className={cn('flex-row items-center justify-center gap-2', size === 'sm' ? 'px-3' : 'px-4')}>
        {loading ? (
          <LoadingIndicator color="muted" />
        ) : (
          <>
            {iconElement ??
              (icon && <AppIcon name={icon} size={iconSize} color={off ? 'muted' : look.iconColor} />)}
            <Text
              className={cn(
                'shrink text-center font-bold',
                look.solid ? labelSize.solid : labelSize.plain,
                off ? 'text-muted dark:text-muted-dark' : look.label,
              )}
            >
              {label}
            </Text>
          </>
        )}
      </View>
    </Pressable>
  );
}

interface Look {
  /**
   * Left out while the button is off, so an outline button loses its border then too.
   */
  fill: string;
  label: string;
  iconColor: keyof ThemeColors;
  /** A full-colour fill carries a larger label on small buttons. */
  solid: boolean;
}

/**
 * `as const` keeps `iconColor` as the literal `'onBrand'`; widened to `string`, it wouldn't fit
 * `keyof ThemeColors` in the looks that spread it.
 */
const onBrand = { label: 'text-on-brand dark:text-on-brand-dark', iconColor: 'onBrand' } as const;

const looks: Record<ChunkyButtonVariant, Look> = {
  brand: { fill: 'bg-brand dark:bg-brand-mode-dark', solid: true, ...onBrand },
  ink: {
    fill: 'bg-ink dark:bg-ink-dark',
    label: 'text-on-ink dark:text-on-ink-dark',
    iconColor: 'onInk',
    solid: false,
  },
  soft: {
    fill: 'bg-brand-soft dark:bg-brand-soft-dark',
    label: 'text-brand-dark dark:text-brand-light',
    iconColor: 'brandDark',
    solid: false,
  },
  outline: {
    fill: 'border border-line-strong bg-elevated dark:border-line-strong-dark dark:bg-elevated-dark',
    label: 'text-ink dark:text-ink-dark',
    iconColor: 'ink',
    solid: false,
  },
  success: { fill: 'bg-success', solid: true, ...onBrand },
  danger: { fill: 'bg-danger', solid: true, ...onBrand },
};

/**
 * Label sizes differ by `solid` at `sm` alone: a small brand button gets 15px and a small soft one
 * 13px. The `hitSlop` of 2 there brings a height of 40 up to 44. `satisfies` demands an entry for
 * each size while keeping the exact fields that `ChunkyButton` destructures.
 */
const sizes = {
  sm: {
    height: 'min-h-10',
    hitSlop: 2,
    iconSize: 16,
    labelSize: { solid: 'text-[15px]', plain: 'text-[13px]' },
  },
  md: {
    height: 'min-h-12',
    hitSlop: 0,
    iconSize: 19,
    labelSize: { solid: 'text-[15px]', plain: 'text-[15px]' },
  },
  lg: {
    height: 'min-h-14',
    hitSlop: 0,
    iconSize: 19,
    labelSize: { solid: 'text-[16px]', plain: 'text-[16px]' },
  },
} satisfies Record<ChunkyButtonSize, object>;
