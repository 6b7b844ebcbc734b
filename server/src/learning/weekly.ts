import { REVIEW_SECONDS_PER_WORD } from '@wendle/common';
import type { LearningSums, WeeklyLearning } from '@wendle/common/contract';
import { versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { Database } from '../database/open-database';
import type { Dictionary } from '../dictionary/dictionary';
import { readAnswers, readWords } from '../words/learner-words';
import type { LearnerClock } from './learner-clock';
import { addDays, mondayOf } from './local-day';
import { type ReadingDays, readReadingDays } from './reading-days';

interface Services {
  database: Database;
  content: Content;
  dictionary: Dictionary;
}

/** The learner's week from Monday to Sunday, beside the week before and everything so far. */
export async function readWeekly(
  services: Services,
  userId: string,
  { today, dayOf }: LearnerClock,
): Promise<WeeklyLearning> {
  const { read, streakDays } = await readReadingDays(services, userId);
  const byDay = await sumByDay(services, userId, read, dayOf);
  const daysFrom = (monday: string) => Array.from({ length: 7 }, (_, index) => addDays(monday, index));
  const monday = mondayOf(today);
  const sumOf = (days: string[]) => days.map((day) => byDay.get(day) ?? NOTHING).reduce(add, NOTHING);
  return {
    days: daysFrom(monday).map((date) => ({ date, ...roundMinutes(byDay.get(date) ?? NOTHING) })),
    week: roundMinutes(sumOf(daysFrom(monday))),
    previousWeek: roundMinutes(sumOf(daysFrom(addDays(monday, -7)))),
    allTime: {
      ...roundMinutes(sumOf([...byDay.keys()])),
      // Each text once, as the learner's other figures have it.
      articlesRead: new Set([...read.values()].flatMap((versionIds) => [...versionIds])).size,
      since: [...byDay.keys(), ...streakDays].sort()[0] ?? null,
      activeDays: streakDays.size,
    },
  };
}

const NOTHING: LearningSums = { articlesRead: 0, wordsLearned: 0, minutes: 0 };

/** Minutes are estimated from what was read and reviewed. */
async function sumByDay(
  services: Services,
  userId: string,
  read: ReadingDays['read'],
  dayOf: LearnerClock['dayOf'],
) {
  const { database, content } = services;
  const byDay = new Map<string, LearningSums>();
  const count = (day: string, sums: Partial<LearningSums>) =>
    byDay.set(day, add(byDay.get(day) ?? NOTHING, { ...NOTHING, ...sums }));

  for (const [day, versionIds] of read) {
    for (const versionId of versionIds) {
      const minutes = versionOf(content, versionId)?.version.estimatedMinutes ?? 0;
      count(day, { articlesRead: 1, minutes });
    }
  }
  for (const { learnedAt } of await readWords(services, userId)) {
    if (learnedAt) count(dayOf(learnedAt), { wordsLearned: 1 });
  }
  for (const { reviewedAt } of await readAnswers(database, userId)) {
    count(dayOf(reviewedAt), { minutes: REVIEW_SECONDS_PER_WORD / 60 });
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
