/*
 * Draws a pressable card with a toned icon, a title, an optional detail and an optional badge. The
 * badge, the frame and the button props are built once and shared by two layouts: a full-width row
 * ending in a chevron, and an upright tile of fixed height. `memo` skips the redraw while the
 * props stay the same, which a new `onPress` function on each render would defeat.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '../icon/app-icon';
import { ToneIcon } from '../icon/tone-icon';
import { Pressable } from '../press/pressable';
import { Badge } from '../status/badge';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import type { Tone } from '../theme/tone';

interface FeatureTileProps {
  title: string;
  /**
   * Doubles as the accessibility hint.
   */
  detail?: string;
  icon: AppIconName;
  tone: Tone;
  onPress: () => void;
  badge?: string;
  /** "tile" fills its share of a row of tiles, "row" takes the whole width. */
  layout?: 'tile' | 'row';
}

/** A card that leads on to one thing the app can do. */
export const FeatureTile = memo(function FeatureTile({
  title,
  detail,
  icon,
  tone,
  onPress,
  badge,
  layout = 'tile',
}: FeatureTileProps) {
  // Only `undefined` means no badge; an empty string would still draw one.
  const label = badge === undefined ? null : <Badge label={badge} tone={tone} />;
  const frame = 'rounded-card border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark';
  // `as const` keeps `role` as the literal `'button'`; as a plain `string` it wouldn't fit the
  // `role` prop.
  const button = { role: 'button', 'aria-label': title, accessibilityHint: detail, onPress } as const;
  if (layout === 'row') {
    return (
      <Pressable
        {...button}
        className={cn('min-h-16 flex-row items-center gap-3 px-4 py-3 active:opacity-70', frame)}
      >
        <ToneIcon icon={icon} tone={tone} iconSize={20} />
        <View className="min-w-0 flex-1">
          <Text className="font-semibold text-[15px] text-ink dark:text-ink-dark">{title}</Text>
          {detail && (
            <Text numberOfLines={2} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
              {detail}
            </Text>
          )}
        </View>
        {label}
        <AppIcon name="chevron-forward" size={17} color="subtle" />
      </Pressable>
    );
  }
  // The detail box keeps its height of two 16px lines even when empty, so titles sit at the same
  // level across a row of tiles. The row layout drops an empty detail instead.
  return (
    <Pressable
      {...button}
      className={cn('h-[136px] min-w-0 flex-1 justify-between p-4 active:opacity-70', frame)}
    >
      <View className="flex-row items-start justify-between gap-2">
        <ToneIcon icon={icon} tone={tone} size="lg" />
        {label}
      </View>
      <View>
        <Text numberOfLines={1} className="font-semibold text-[15px] text-ink dark:text-ink-dark">
          {title}
        </Text>
        <Text
          numberOfLines={2}
          className="mt-0.5 h-8 text-[12px] text-muted leading-[16px] dark:text-muted-dark"
        >
          {detail}
        </Text>
      </View>
    </Pressable>
  );
});
