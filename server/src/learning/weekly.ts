import { REVIEW_SECONDS_PER_WORD } from '@wendle/common';
import type { LearningSums, WeeklyLearning } from '@wendle/common/contract';
import { versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { Database } from '../database/open-database';
import { addDays, localDayOf, mondayOf } from './local-day';

/** The learner's week from Monday to Sunday, beside the week before and everything so far. */
export async function readWeekly(
  database: Database,
  content: Content,
  userId: string,
  today: string,
  timeZone: string | undefined,
): Promise<WeeklyLearning> {
  const byDay = await sumByDay(database, content, userId, timeZone);
  const daysFrom = (monday: string) => Array.from({ length: 7 }, (_, index) => addDays(monday, index));
  const monday = mondayOf(today);
  const sumOf = (days: string[]) => days.map((day) => byDay.get(day) ?? NOTHING).reduce(add, NOTHING);
  const activeDays = [...byDay.keys()].sort();
  return {
    days: daysFrom(monday).map((date) => ({ date, ...roundMinutes(byDay.get(date) ?? NOTHING) })),
    week: roundMinutes(sumOf(daysFrom(monday))),
    previousWeek: roundMinutes(sumOf(daysFrom(addDays(monday, -7)))),
    allTime: {
      ...roundMinutes(sumOf(activeDays)),
      since: activeDays[0] ?? null,
      activeDays: activeDays.length,
    },
  };
}

const NOTHING: LearningSums = { articlesRead: 0, wordsLearned: 0, minutes: 0 };

/** Minutes are estimated from what was read and reviewed. */
async function sumByDay(database: Database, content: Content, userId: string, timeZone: string | undefined) {
  const byDay = new Map<string, LearningSums>();
  const count = (day: string, sums: Partial<LearningSums>) =>
    byDay.set(day, add(byDay.get(day) ?? NOTHING, { ...NOTHING, ...sums }));

  const marks = await database
    .selectFrom('articleMark')
    .select(['versionId', 'readOn'])
    .where('userId', '=', userId)
    .execute();
  for (const { versionId, readOn } of marks) {
    const minutes = versionOf(content, versionId)?.version.estimatedMinutes ?? 0;
    if (readOn) count(readOn, { articlesRead: 1, minutes });
  }
  const words = await database.selectFrom('word').select('learnedAt').where('userId', '=', userId).execute();
  for (const { learnedAt } of words) {
    if (learnedAt) count(localDayOf(learnedAt, timeZone), { wordsLearned: 1 });
  }
  const reviews = await database
    .selectFrom('wordReview')
    .select('reviewedAt')
    .where('userId', '=', userId)
    .execute();
  for (const { reviewedAt } of reviews) {
    count(localDayOf(reviewedAt, timeZone), { minutes: REVIEW_SECONDS_PER_WORD / 60 });
  }
  return byDay;
}

function add(a: LearningSums, b: LearningSums): LearningSums {
  return {
    articlesRead: a.articlesRead + b.articlesRead,
    wordsLearned: a.wordsLearned + b.wordsLearned,
    minutes: a.minutes + b.minutes,
  };
}

const roundMinutes = (sums: LearningSums): LearningSums => ({ ...sums, minutes: Math.round(sums.minutes) });
