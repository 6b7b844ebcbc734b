/*
 * Shows one achievement as a column to press: a large medal, the name and a short text below. That
 * text is the date for an unlocked item, or the status when no day is known, and the progress for
 * a locked one. The detail isn't drawn; a screen reader gets it as the hint.
 */
import type { AchievementItem } from '@wendle/common/contract';
import { memo } from 'react';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { AchievementMedal } from './achievement-medal';
import { useAchievementTexts } from './use-achievement-texts';

interface AchievementTileProps {
  item: AchievementItem;
  /**
   * Called without the item. It should be the same function on each render, or `memo` can't skip
   * the tile.
   */
  onPress: () => void;
}

export const AchievementTile = memo(function AchievementTile({ item, onPress }: AchievementTileProps) {
  const { name, detail, date, progress, status } = useAchievementTexts(item);
  return (
    <Pressable
      role="button"
      aria-label={`${name}, ${status}`}
      accessibilityHint={detail}
      onPress={onPress}
      className="min-w-0 flex-1 items-center active:opacity-70"
    >
      <AchievementMedal item={item} size="lg" />
      <Text
        numberOfLines={2}
        className={cn(
          'mt-2 text-center font-semibold text-[13px]',
          item.unlocked ? 'text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
        )}
      >
        {name}
      </Text>
      <Text numberOfLines={2} className="mt-0.5 text-center text-[11px] text-muted dark:text-muted-dark">
        {item.unlocked ? (date ?? status) : progress}
      </Text>
    </Pressable>
  );
});
