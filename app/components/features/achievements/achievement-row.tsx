/*
 * Shows one achievement as a row: medal, name, detail, and then either the unlock status or a bar
 * with the progress. The texts come ready from `useAchievementTexts`, and the width of the bar
 * from `achievementProgress`, rounded to whole percents: 5 of 7 gives 71%. The row is one
 * accessible group whose label joins name, detail and status. For a locked item the status already
 * holds the progress, so the bar needs no label of its own.
 */
import type { AchievementItem } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { AchievementMedal } from './achievement-medal';
import { achievementProgress } from './achievement-views';
import { useAchievementTexts } from './use-achievement-texts';

export const AchievementRow = memo(function AchievementRow({ item }: { item: AchievementItem }) {
  const { name, detail, progress, status } = useAchievementTexts(item);
  // Picks the last part of the row: `achievementProgress` is 1 for what is unlocked, so a bar
  // would just be full there.
  const { unlocked } = item;
  return (
    <View
      accessible
      role="group"
      aria-label={[name, detail, status].join(', ')}
      className="min-h-[72px] flex-row items-center gap-3.5 px-4 py-3"
    >
      <AchievementMedal item={item} />
      <View className="min-w-0 flex-1">
        <Text
          className={cn(
            'font-semibold text-[15px]',
            unlocked ? 'text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
          )}
        >
          {name}
        </Text>
        <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{detail}</Text>
        {unlocked ? (
          <Text className="mt-1 font-medium text-[12px] text-success dark:text-success-mode-dark">
            {status}
          </Text>
        ) : (
          <View className="mt-2 flex-row items-center gap-2.5">
            <View className="h-1.5 flex-1 overflow-hidden rounded-pill bg-surface dark:bg-surface-dark">
              <View
                className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark"
                style={{ width: `${Math.round(achievementProgress(item) * 100)}%` }}
              />
            </View>
            <Text className="text-[11px] text-muted dark:text-muted-dark">{progress}</Text>
          </View>
        )}
      </View>
    </View>
  );
});
