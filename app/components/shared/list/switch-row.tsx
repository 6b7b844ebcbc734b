/*
 * Draws a label, an optional detail and a pill switch as one control. It keeps no state: a press
 * hands the opposite of `checked` to `onToggle`, and the pill changes once the parent passes the
 * new value back. The pill gets no handler of its own, so there is a single place to press.
 */
import { View } from 'react-native';
import { PillSwitch } from '../button/pill-switch';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { ToneIcon } from '../icon/tone-icon';
import { Pressable } from '../press/pressable';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import type { Tone } from '../theme/tone';

interface SwitchRowProps {
  label: string;
  detail?: string;
  detailLines?: number;
  /**
   * With an icon the row is at least 60 high, otherwise 52.
   */
  icon?: AppIconName;
  tone?: Tone;
  checked: boolean;
  /**
   * Called for a locked row just the same, so the handler has to check for that before it changes
   * anything.
   */
  onToggle: (checked: boolean) => void;
  /**
   * Stops the press itself, whereas `locked` only reaches the pill and the small lock beside the
   * label.
   */
  disabled?: boolean;
  /** Looks disabled and can be pressed: `onToggle` says what is missing. */
  locked?: boolean;
  /**
   * The detail is used when this is left out.
   */
  accessibilityHint?: string;
  className?: string;
  labelClassName?: string;
}

/** Something to turn on or off, for a `GroupedList` or alone: the whole row takes the press and tells the state. */
export function SwitchRow({
  label,
  detail,
  detailLines,
  icon,
  tone,
  checked,
  onToggle,
  disabled = false,
  locked = false,
  accessibilityHint = detail,
  className,
  labelClassName,
}: SwitchRowProps) {
  return (
    <Pressable
      role="switch"
      aria-label={label}
      accessibilityHint={accessibilityHint}
      aria-checked={checked}
      aria-disabled={disabled || undefined}
      disabled={disabled}
      onPress={() => onToggle(!checked)}
      className={cn(
        'flex-row items-center gap-3 px-4 py-2.5 rounded-card -outline-offset-2 active:opacity-70',
        icon ? 'min-h-[60px]' : 'min-h-[52px]',
        className,
      )}
    >
      {icon && <ToneIcon icon={icon} tone={tone} />}
      <View className="min-w-0 flex-1">
        <View className="flex-row items-center gap-1.5">
          <Text
            numberOfLines={3}
            className={cn('shrink font-semibold text-[15px] text-ink dark:text-ink-dark', labelClassName)}
          >
            {label}
          </Text>
          {locked && <AppIcon name="lock-closed-outline" size={14} color="subtle" />}
        </View>
        {detail ? (
          <Text
            numberOfLines={detailLines}
            className="mt-0.5 text-[12px] text-muted leading-[17px] dark:text-muted-dark"
          >
            {detail}
          </Text>
        ) : null}
      </View>
      <PillSwitch on={checked} disabled={disabled || locked} />
    </Pressable>
  );
}
