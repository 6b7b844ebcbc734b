import type { Database } from '../database/open-database';
import { addDays } from './local-day';

/** Reading on a day for so long makes it count. */
const STREAK_SECONDS = 60;

/** The days that count for a learner's streak: those of an article that was read or finished, and of some reading. */
export async function readStreakDays(database: Database, userId: string): Promise<Set<string>> {
  const marks = await database
    .selectFrom('articleMark')
    .select(['readOn', 'finishedOn'])
    .where('userId', '=', userId)
    .execute();
  const read = await database
    .selectFrom('readingTime')
    .select('day')
    .where('userId', '=', userId)
    .groupBy('day')
    .having(({ fn }) => fn.sum('seconds'), '>=', STREAK_SECONDS)
    .execute();
  const marked = marks.flatMap((mark) => [mark.readOn, mark.finishedOn]).filter((day) => day !== null);
  return new Set([...marked, ...read.map(({ day }) => day)]);
}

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
