/*
 * Draws a small rounded button that looks either chosen or not, with an optional icon before its
 * label. It holds no state: the caller passes `selected` and changes it in response to `onPress`.
 * The label goes through `MixedText` together with its language hints, and the states for
 * assistive technology are worked out apart from the colours.
 */
import type { ReactNode } from 'react';
import type { AccessibilityState, GestureResponderEvent } from 'react-native';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { Pressable } from '../press/pressable';
import { MixedText } from '../text/mixed-text';
import { cn } from '../theme/cn';

interface ChipProps {
  label: string;
  selected?: boolean;
  /**
   * Coloured to match `selected`; drawn only if `iconElement` is `null` or undefined.
   */
  icon?: AppIconName;
  /** Takes the icon's place. */
  iconElement?: ReactNode;
  /** States beside or in place of "selected". */
  accessibilityState?: AccessibilityState;
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * Falls back to `label` when left out.
   */
  accessibilityLabel?: string;
  lang?: string;
  /** The part of the label that is Japanese. */
  japanese?: string;
  /** Whether the label names a language in itself. */
  namesLanguage?: boolean;
  numberOfLines?: number;
}

/** A choice among several that can be on or off. */
export function Chip({
  label,
  selected = false,
  icon,
  iconElement,
  accessibilityState,
  onPress,
  accessibilityLabel = label,
  lang,
  japanese,
  namesLanguage,
  numberOfLines,
}: ChipProps) {
  // Later keys win, so `accessibilityState` can replace the announced `selected`. The colours
  // still follow the `selected` prop: with `selected` true and `{ selected: undefined, checked:
  // true }`, the chip looks chosen but is announced as checked, not selected.
  const state = { selected, ...accessibilityState };
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel}
      aria-selected={state.selected}
      aria-checked={state.checked}
      aria-expanded={state.expanded}
      aria-disabled={state.disabled}
      aria-busy={state.busy}
      onPress={onPress}
      hitSlop={{ top: 4, bottom: 4 }}
      className={cn(
        'min-h-9 max-w-full shrink flex-row items-center gap-1.5 rounded-pill border px-3.5 py-1.5 -outline-offset-2 active:opacity-70',
        selected
          ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
          : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
      )}
    >
      {iconElement ?? (icon && <AppIcon name={icon} size={15} color={selected ? 'brandDark' : 'muted'} />)}
      <MixedText
        lang={lang}
        japanese={japanese}
        namesLanguage={namesLanguage}
        numberOfLines={numberOfLines}
        maxFontSizeMultiplier={1.25}
        className={cn(
          'shrink font-semibold text-[13px]',
          selected ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
        )}
      >
        {label}
      </MixedText>
    </Pressable>
  );
}
