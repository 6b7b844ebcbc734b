import type { Database } from '../database/open-database';
import { noteIfRoom } from '../full-disk';
import { addDays, checkLocalDay, isPossibleDay } from './local-day';

/** The time where a learner is. */
export interface LearnerClock {
  now: string;
  /** The learner's own day. */
  today: string;
  /** On which day a moment fell where the learner was then. */
  dayOf(moment: string): string;
  /** When a day begins where the learner is now. */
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
  const told = timeZone === undefined ? null : toTimeZone(timeZone);
  if (told && told !== known) await noteIfRoom(noteTimeZone(database, userId, told, known));
  const day = localDate && checkLocalDay(localDate);
  return clockIn(
    told ?? known,
    day && isPossibleDay(day) ? day : undefined,
    await readJourneys(database, userId),
  );
}

/**
 * Earlier days stay as they were where the learner lived them. On the way far to the east one is lost: it hardly comes,
 * and ends no streak.
 */
async function noteTimeZone(
  database: Database,
  userId: string,
  here: string,
  known: string | null,
): Promise<void> {
  await database.updateTable('user').set({ timeZone: here }).where('id', '=', userId).execute();
  if (known === null) return;
  const { now, today, startOf } = clockIn(here);
  const dayBefore = addDays(today, -1);
  // A flight may have had a stop, where the app was opened.
  const recent = (await readJourneys(database, userId)).filter(({ until }) => until > startOf(dayBefore));
  const from = [known, ...recent.map(({ timeZone }) => timeZone)];
  const begins = Math.max(...from.map((timeZone) => Date.parse(clockIn(timeZone).startOf(today))));
  const hoursAhead = (begins - Date.parse(startOf(today))) / HOUR_MS;
  const lostDay = hoursAhead >= LOST_DAY_HOURS ? dayBefore : null;
  await database
    .insertInto('earlierTimeZone')
    .values({ userId, until: now, timeZone: known, lostDay })
    .onConflict((conflict) => conflict.doNothing())
    .execute();
}

const readJourneys = (database: Database, userId: string) =>
  database.selectFrom('earlierTimeZone').selectAll().where('userId', '=', userId).orderBy('until').execute();

export function clockIn(
  timeZone: string | null,
  today?: string,
  earlier: readonly { until: string; timeZone: string }[] = [],
): LearnerClock {
  const here = timeZone ?? 'UTC';
  const now = new Date().toISOString();
  return {
    now,
    today: today ?? dayIn(here, now),
    dayOf: (moment) => dayIn(earlier.find(({ until }) => moment < until)?.timeZone ?? here, moment),
    startOf(day) {
      // Zones differ by quarters of an hour, and a day may begin at one o'clock: look for the first quarter of it.
      const earliest = Date.parse(`${addDays(day, -1)}T00:00:00Z`);
      const quarter = (count: number) => new Date(earliest + count * QUARTER_MS).toISOString();
      let before = 0;
      let first = 3 * 24 * 4;
      while (first - before > 1) {
        const middle = Math.floor((before + first) / 2);
        if (dayIn(here, quarter(middle)) < day) before = middle;
        else first = middle;
      }
      return quarter(first);
    },
  };
}

const HOUR_MS = 60 * 60 * 1000;
const QUARTER_MS = HOUR_MS / 4;

/** As from London to Sydney in June, which takes a day in the air. */
const LOST_DAY_HOURS = 9;

/** Making one takes far longer than using it. */
const formats = new Map<string, Intl.DateTimeFormat>();

function dayIn(timeZone: string, moment: string): string {
  // Swedish writes a date as 2026-06-15.
  const format = formats.get(timeZone) ?? new Intl.DateTimeFormat('sv-SE', { timeZone });
  formats.set(timeZone, format);
  return format.format(new Date(moment));
}

/** Devices call the same zone Asia/Calcutta and Asia/Kolkata. Null for what names none. */
function toTimeZone(name: string): string | null {
  try {
    return new Intl.DateTimeFormat('en', { timeZone: name }).resolvedOptions().timeZone;
  } catch {
    return null;
  }
}
