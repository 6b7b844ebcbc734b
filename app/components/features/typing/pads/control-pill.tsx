/*
 * Draws a rounded text button whose label is both what is shown and its accessible name.
 */
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface ControlPillProps {
  label: string;
  onPress: () => void;
  /**
   * Blocks the press, dims the pill and sets aria-disabled, which is left out altogether while the
   * pill is enabled.
   */
  disabled?: boolean;
  /**
   * Changes only the colours: a soft brand fill without a visible border, for the action that
   * should stand out.
   */
  emphasis?: boolean;
}

/** A small button below a pad. */
export const ControlPill = ({ label, onPress, disabled = false, emphasis = false }: ControlPillProps) => (
  <Pressable
    role="button"
    aria-label={label}
    aria-disabled={disabled || undefined}
    disabled={disabled}
    hitSlop={4}
    onPress={onPress}
    className={cn(
      'h-9 justify-center rounded-pill border px-3 active:opacity-70',
      emphasis
        ? 'border-transparent bg-brand-soft dark:bg-brand-soft-dark'
        : 'border-line-strong bg-elevated dark:border-line-strong-dark dark:bg-elevated-dark',
      disabled && 'opacity-50',
    )}
  >
    <Text
      maxFontSizeMultiplier={1.3}
      className={cn(
        'font-medium text-[13px]',
        emphasis ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
      )}
    >
      {label}
    </Text>
  </Pressable>
);
