import type { LearningSidebar } from '@wendle/common/contract';

export type ActivityDay = LearningSidebar['activityHeatmap'][number];

const DAYS_A_WEEK = 7;
/** From these scores on a day is shown a level warmer. */
const LEVEL_STARTS = [1, 3, 8, 16];

export const activityScore = ({
  articlesCompleted,
  articlesRead,
  wordsReviewed,
  wordsSaved,
}: ActivityDay): number => 3 * articlesCompleted + 2 * articlesRead + wordsReviewed + wordsSaved;

/** From 0 for a day without anything to 4. */
export const activityLevel = (score: number): number => LEVEL_STARTS.filter((start) => score >= start).length;

/** Consecutive days cut into weeks from Monday to Sunday; null before the first day. */
export function weekColumns(days: readonly ActivityDay[]): (ActivityDay | null)[][] {
  const [first] = days;
  if (!first) return [];
  const weekday = (new Date(`${first.date}T12:00:00Z`).getUTCDay() + DAYS_A_WEEK - 1) % DAYS_A_WEEK;
  const cells = [...Array<null>(weekday).fill(null), ...days];
  return Array.from({ length: Math.ceil(cells.length / DAYS_A_WEEK) }, (_, week) =>
    cells.slice(week * DAYS_A_WEEK, (week + 1) * DAYS_A_WEEK),
  );
}
