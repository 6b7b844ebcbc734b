/*
 * Draws the days of activity as a grid with a colour legend beneath. The days are cut into weeks,
 * the measured width decides how many weeks fit, and each day's score picks its colour. One text
 * with the count of active days serves as both the grid's accessible label and the caption.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { UNKNOWN_FIGURE } from '@/lib/content-format';
import { type ActivityDay, activityLevel, activityScore, weekColumns } from './activity-heat';

const CELL = 12;
const GAP = 3;
/**
 * Used until the layout has been measured; it gives 40 weeks, as (600 + 3) / 15 is rounded down.
 */
const UNMEASURED_WIDTH = 600;

/**
 * Indexed by activityLevel, so there must be a class for each level from 0 to 4, coldest first;
 * the legend draws them in this order.
 */
const heatClasses = [
  'bg-surface dark:bg-surface-dark',
  'bg-success/25 dark:bg-success-mode-dark/30',
  'bg-success/45 dark:bg-success-mode-dark/50',
  'bg-success/70 dark:bg-success-mode-dark/75',
  'bg-success dark:bg-success-mode-dark',
];

/** The days of learning, a column a week; what has no room is the oldest. */
export function ActivityHeatmap({ days, known }: { days: readonly ActivityDay[]; known: boolean }) {
  const texts = useT().widePages.account;
  const { width, onLayout } = useContainerWidth();
  const weeks = useMemo(() => weekColumns(days), [days]);
  // A row of n columns has n - 1 gaps, so one gap is added before dividing: a width of 300 gives
  // 303 / 15, rounded down to 20 weeks. At least 1 is kept, as slice(-0) would return all weeks.
  const shownWeeks = Math.max(1, Math.floor(((width || UNMEASURED_WIDTH) + GAP) / (CELL + GAP)));
  // Counts all the days given, also those in weeks that have no room.
  const activeDays = known
    ? texts.activeDays(days.filter((day) => activityScore(day) > 0).length)
    : UNKNOWN_FIGURE;
  return (
    <View onLayout={onLayout} className="gap-3">
      <View accessible role="img" aria-label={activeDays} className="flex-row" style={{ gap: GAP }}>
        {weeks.slice(-shownWeeks).map((week, index) => (
          <View key={week.find((day) => day)?.date ?? index} style={{ gap: GAP }}>
            {week.map((day, weekday) => (
              <View
                key={day?.date ?? weekday}
                className={cn('rounded-[3px]', day && heatClasses[activityLevel(activityScore(day))])}
                style={{ width: CELL, height: CELL }}
              />
            ))}
          </View>
        ))}
      </View>
      <View aria-hidden className="flex-row items-center gap-1">
        <Text className="flex-1 text-[12px] text-muted dark:text-muted-dark">{activeDays}</Text>
        <Text className="mr-1 text-[11px] text-subtle dark:text-subtle-dark">{texts.less}</Text>
        {heatClasses.map((heat) => (
          <View key={heat} className={cn('size-2.5 rounded-[3px]', heat)} />
        ))}
        <Text className="ml-1 text-[11px] text-subtle dark:text-subtle-dark">{texts.more}</Text>
      </View>
    </View>
  );
}
