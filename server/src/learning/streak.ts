import type { Database } from '../database/open-database';
import { addDays } from './local-day';

/** Reading on a day for so long makes it count. */
const STREAK_SECONDS = 60;

/** The days that count for a learner's streak: those of a finished article, and of some reading. */
export async function readStreakDays(database: Database, userId: string): Promise<Set<string>> {
  const finished = await database
    .selectFrom('articleMark')
    .select('finishedOn as day')
    .where('userId', '=', userId)
    .where('finishedOn', 'is not', null)
    .$narrowType<{ day: string }>()
    .execute();
  const read = await database
    .selectFrom('readingTime')
    .select('day')
    .where('userId', '=', userId)
    .groupBy('day')
    .having(({ fn }) => fn.sum('seconds'), '>=', STREAK_SECONDS)
    .execute();
  return new Set([...finished, ...read].map(({ day }) => day));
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
