import type { Database } from '../database/open-database';
import { noteIfRoom } from '../full-disk';
import { addDays, checkLocalDay } from './local-day';

/** The time where a learner is. */
export interface LearnerClock {
  now: string;
  /** The learner's own day. */
  today: string;
  /** On which day a moment fell there. */
  dayOf(moment: string): string;
  /** When a day begins there. */
  startOf(day: string): string;
}

/** What a call says of the learner's time; few say anything. */
export interface ToldTime {
  localDate?: string;
  timeZone?: string;
}

/** Keeps the time zone for the calls that don't tell it. */
export async function readClock(
  database: Database,
  userId: string,
  { localDate, timeZone }: ToldTime = {},
): Promise<LearnerClock> {
  const user = database.selectFrom('user').select('timeZone').where('id', '=', userId);
  const known = (await user.executeTakeFirst())?.timeZone ?? null;
  const isNew = timeZone !== undefined && timeZone !== known && isTimeZone(timeZone);
  if (isNew) {
    await noteIfRoom(database.updateTable('user').set({ timeZone }).where('id', '=', userId).execute());
  }
  return clockIn(isNew ? timeZone : known, localDate && checkLocalDay(localDate));
}

export function clockIn(timeZone: string | null, today?: string): LearnerClock {
  // Swedish writes a date as 2026-06-15.
  const format = new Intl.DateTimeFormat('sv-SE', { timeZone: timeZone ?? 'UTC' });
  const dayOf = (moment: string) => format.format(new Date(moment));
  const now = new Date().toISOString();
  return {
    now,
    today: today ?? dayOf(now),
    dayOf,
    startOf(day) {
      // Zones differ by quarters of an hour, and a day may begin at one o'clock: look for the first quarter of it.
      const earliest = Date.parse(`${addDays(day, -1)}T00:00:00Z`);
      const quarter = (count: number) => new Date(earliest + count * QUARTER_MS).toISOString();
      let before = 0;
      let first = 3 * 24 * 4;
      while (first - before > 1) {
        const middle = Math.floor((before + first) / 2);
        if (dayOf(quarter(middle)) < day) before = middle;
        else first = middle;
      }
      return quarter(first);
    },
  };
}

const QUARTER_MS = 15 * 60 * 1000;

function isTimeZone(text: string): boolean {
  try {
    return Boolean(new Intl.DateTimeFormat('en', { timeZone: text }));
  } catch {
    return false;
  }
}
