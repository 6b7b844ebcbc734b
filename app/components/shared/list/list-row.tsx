/*
 * Draws one row: a mark at the front, the title with an optional detail below it, and a mark at
 * the end. What the caller passes for either end wins over the icon or chevron. The row is
 * memoised, so a parent that passes a new `onPress` or element each time has it drawn again.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { ToneIcon } from '../icon/tone-icon';
import { Pressable, type PressableProps } from '../press/pressable';
import { MixedText } from '../text/mixed-text';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import type { Tone } from '../theme/tone';
import { ROW_DIVIDER_CLASS } from './grouped-list';

interface ListRowProps {
  title: string;
  /**
   * Also read out as the accessibility hint. An empty string draws no second line.
   */
  detail?: string;
  icon?: AppIconName;
  /**
   * Colours only the row's own icon, and has no effect beside `leading`.
   */
  tone?: Tone;
  /** Takes the icon's place. */
  leading?: ReactNode;
  /** Takes the chevron's place. */
  trailing?: ReactNode;
  /**
   * Without it the row is disabled and shows no chevron.
   */
  onPress?: PressableProps['onPress'];
  destructive?: boolean;
  /**
   * Draws the line above and gives up the rounded corners. A `GroupedList` already draws its own
   * lines.
   */
  divider?: boolean;
  titleLines?: number;
  detailLines?: number;
  titleLang?: string;
  /** Whether the detail names a language in itself. */
  namesLanguage?: boolean;
  accessibilityLabel?: string;
  role?: 'button' | 'link';
}

/** The standard row of lists and settings. */
export const ListRow = memo(function ListRow({
  title,
  detail,
  icon,
  tone,
  leading,
  trailing,
  onPress,
  destructive = false,
  divider = false,
  titleLines,
  detailLines,
  titleLang,
  namesLanguage,
  accessibilityLabel = title,
  role = 'button',
}: ListRowProps) {
  // Decides on the chevron alone: a destructive row can still be pressed. `trailing` replaces the
  // chevron unless it is null or undefined, so false leaves that end empty.
  const leadsOn = onPress !== undefined && !destructive;
  return (
    <Pressable
      role={role}
      aria-label={accessibilityLabel}
      accessibilityHint={detail}
      disabled={!onPress}
      onPress={onPress}
      className={cn(
        'min-h-[60px] flex-row items-center gap-3 px-4 py-2.5 -outline-offset-2 active:opacity-70',
        // Round like the card, which would cut the corners of the focus ring.
        divider ? ROW_DIVIDER_CLASS : 'rounded-card',
      )}
    >
      {leading ?? (icon && <ToneIcon icon={icon} tone={tone} />)}
      <View className="min-w-0 flex-1">
        <Text
          lang={titleLang}
          numberOfLines={titleLines}
          className={cn(
            'font-semibold text-[15px]',
            destructive ? 'text-danger dark:text-danger-mode-dark' : 'text-ink dark:text-ink-dark',
          )}
        >
          {title}
        </Text>
        {detail ? (
          <MixedText
            namesLanguage={namesLanguage}
            numberOfLines={detailLines}
            className="mt-0.5 text-[12px] text-muted dark:text-muted-dark"
          >
            {detail}
          </MixedText>
        ) : null}
      </View>
      {trailing ?? (leadsOn && <AppIcon name="chevron-forward" size={17} color="subtle" />)}
    </Pressable>
  );
});
