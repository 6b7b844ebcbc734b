import type { LearningSums, WeeklyLearning } from '@wendle/common/contract';

export const WEEKLY_METRICS = ['articlesRead', 'wordsLearned', 'minutes'] as const;

export type WeeklyMetric = (typeof WEEKLY_METRICS)[number] & keyof LearningSums;

export interface WeeklyBar {
  date: string;
  value: number;
  /** In points. */
  height: number;
  isToday: boolean;
  future: boolean;
}

export const MAX_BAR_HEIGHT = 36;

const MIN_BAR_HEIGHT = 3;
/** What sets the smallest day with anything done apart from one without. */
const SEEN_EXTRA_HEIGHT = 3;

/** One bar a day, the busiest at full height. */
export function weeklyBars(
  days: WeeklyLearning['days'],
  metric: WeeklyMetric,
  localDate: string,
  maxHeight = MAX_BAR_HEIGHT,
  minHeight = MIN_BAR_HEIGHT,
): WeeklyBar[] {
  const largest = Math.max(0, ...days.map((day) => day[metric]));
  return days.map((day) => {
    const value = day[metric];
    const share = value > 0 ? Math.round((value / largest) * maxHeight) : 0;
    return {
      date: day.date,
      value,
      height: value > 0 ? Math.max(minHeight + SEEN_EXTRA_HEIGHT, share) : minHeight,
      isToday: day.date === localDate,
      future: day.date > localDate,
    };
  });
}

/** How much more than last week; negative for less. */
export const weeklyDelta = ({ week, previousWeek }: WeeklyLearning, metric: WeeklyMetric): number =>
  week[metric] - previousWeek[metric];
