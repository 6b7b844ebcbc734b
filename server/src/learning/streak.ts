import { addDays } from './local-day';
import type { ReadingDays } from './reading-days';

export interface CurrentStreak {
  current: number;
  checkedInToday: boolean;
}

/**
 * A streak that ended yesterday still runs: today can go on with it. Whoever has travelled west may have read
 * tomorrow already, and loses nothing by the day that comes twice. Nor does a day that never came end a streak.
 */
export function currentStreak(
  { streakDays, lostDays }: Pick<ReadingDays, 'streakDays' | 'lostDays'>,
  today: string,
): CurrentStreak {
  const checkedInToday = streakDays.has(today);
  let current = streakDays.has(addDays(today, 1)) ? 1 : 0;
  let day = checkedInToday ? today : addDays(today, -1);
  for (; streakDays.has(day) || lostDays.has(day); day = addDays(day, -1)) if (streakDays.has(day)) current++;
  return { current, checkedInToday };
}
