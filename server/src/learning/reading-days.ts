import { effectiveReadSeconds } from '@wendle/common';
import { versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { Database } from '../database/open-database';
import { readMarks } from './article-marks';

/** Reading on a day for so long makes it count. */
const STREAK_SECONDS = 60;

/** Whoever knows a text reads it faster, but nobody in the time that scrolling through it takes. */
const SHARE_OF_FIRST_READ = 1 / 3;

/** What counts of a learner's reading, by the learner's own days. */
export interface ReadingDays {
  /**
   * The versions that were read on each day. After the first time, one counts again on a day on which its end was
   * reached once more, or on which it was read for as long as a first read takes.
   */
  read: VersionsByDay;
  /** Those that were finished, and those that were read again since. */
  finished: VersionsByDay;
  /** The days of the streak: those on which a version was read or finished, and those of some reading. */
  streakDays: ReadonlySet<string>;
  /** Those that a flight to the east left out: nobody can be asked to have read on them. */
  lostDays: ReadonlySet<string>;
}

type VersionsByDay = ReadonlyMap<string, ReadonlySet<string>>;

export async function readReadingDays(
  { content, database }: { content: Content; database: Database },
  userId: string,
): Promise<ReadingDays> {
  const marks = await readMarks(database, userId);
  const times = await database
    .selectFrom('readingTime')
    .select(['versionId', 'day', 'seconds'])
    .where('userId', '=', userId)
    .execute();
  // Each interruption ends a visit: one may have taken the time, and another reached the end.
  const toTheEnd = await database
    .selectFrom('readingSummary')
    .select(({ fn }) => ['versionId', 'day', fn.sum<number>('activeSeconds').as('seconds')])
    .where('userId', '=', userId)
    .groupBy(['versionId', 'day'])
    .having(({ fn }) => fn.max('reachedEnd'), '=', 1)
    .execute();
  const asGuest = await database
    .selectFrom('guestReadingDay')
    .select(['versionId', 'day'])
    .where('userId', '=', userId)
    .execute();
  const journeys = await database
    .selectFrom('earlierTimeZone')
    .select('lostDay')
    .where('userId', '=', userId)
    .execute();

  const read = new Map<string, Set<string>>();
  const finished = new Map<string, Set<string>>();
  const add = (days: typeof read, day: string, versionId: string) =>
    days.set(day, (days.get(day) ?? new Set()).add(versionId));
  for (const { versionId, readOn, finishedOn } of marks.values()) {
    if (readOn) add(read, readOn, versionId);
    if (finishedOn) add(finished, finishedOn, versionId);
  }
  for (const { versionId, day } of asGuest) add(read, day, versionId);
  const readAgain = (readings: typeof times, share: number) => {
    for (const { versionId, day, seconds } of readings) {
      // A day that has counted stays one when its story leaves the library.
      const minutes = versionOf(content, versionId)?.version.estimatedMinutes ?? 0;
      if (seconds < share * effectiveReadSeconds(minutes)) continue;
      const { readOn, finishedOn } = marks.get(versionId) ?? {};
      if (readOn && readOn < day) add(read, day, versionId);
      if (finishedOn && finishedOn < day) add(finished, day, versionId);
    }
  };
  readAgain(times, 1);
  readAgain(toTheEnd, SHARE_OF_FIRST_READ);

  const secondsOn = new Map<string, number>();
  for (const { day, seconds } of times) secondsOn.set(day, (secondsOn.get(day) ?? 0) + seconds);
  const longDays = [...secondsOn].filter(([, seconds]) => seconds >= STREAK_SECONDS).map(([day]) => day);
  return {
    read,
    finished,
    streakDays: new Set([...read.keys(), ...finished.keys(), ...longDays]),
    lostDays: new Set(journeys.flatMap(({ lostDay }) => lostDay ?? [])),
  };
}
