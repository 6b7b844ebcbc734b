import { addDays } from './local-day';

/**
 * A streak that ended yesterday still runs: today can go on with it. Whoever has travelled west may have read
 * tomorrow already, and loses nothing by the day that comes twice.
 */
export function currentStreak(
  days: ReadonlySet<string>,
  today: string,
): { current: number; checkedInToday: boolean } {
  const checkedInToday = days.has(today);
  let current = days.has(addDays(today, 1)) ? 1 : 0;
  for (let day = checkedInToday ? today : addDays(today, -1); days.has(day); day = addDays(day, -1))
    current++;
  return { current, checkedInToday };
}
