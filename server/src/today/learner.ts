import type { JlptLevel, LevelChangeSource, TodayTrackEvent } from '@wendle/common';
import type { DailyGoal } from '@wendle/common/contract';
import type { Database } from '../database/open-database';
import type { Dictionary } from '../dictionary/dictionary';
import { type ArticleMark, readMarks } from '../learning/article-marks';
import type { LearnerClock } from '../learning/learner-clock';
import { readStreakDays } from '../learning/streak';
import { readAnswers, readWords } from '../words/learner-words';
import { isDue, isInReview } from '../words/word';

/** What a day's plan is made from. Days are the learner's own. */
export interface Learner {
  readingLevel: JlptLevel | null;
  assessedLevel: JlptLevel | null;
  joinedOn: string;
  goal: DailyGoal;
  marks: ReadonlyMap<string, ArticleMark>;
  streakDays: ReadonlySet<string>;
  /** Quizzes answered in full, the latest first. */
  quizzes: Quiz[];
  visits: Visit[];
  words: { due: number; dueFromEarlierDays: number; reviewedToday: number; learnedToday: number };
  /** The latest first. */
  levelChanges: { from: JlptLevel | null; to: JlptLevel | null; source: LevelChangeSource; day: string }[];
  dismissals: { key: string; day: string }[];
}

export interface Quiz {
  versionId: string;
  questions: number;
  /** 0 to 1. */
  accuracy: number;
  day: string;
}

export interface Visit {
  versionId: string;
  activeSeconds: number;
  progressRatio: number;
  reachedEnd: boolean;
  distinctLookups: number;
}

interface Services {
  database: Database;
  dictionary: Dictionary;
}

export async function readLearner(services: Services, userId: string, clock: LearnerClock): Promise<Learner> {
  const { database } = services;
  const user = await database
    .selectFrom('user')
    .selectAll()
    .where('id', '=', userId)
    .executeTakeFirstOrThrow();
  const marks = await readMarks(database, userId);
  const changes = await database
    .selectFrom('levelChange')
    .selectAll()
    .where('userId', '=', userId)
    .orderBy('id', 'desc')
    .execute();
  const visits = await database
    .selectFrom('readingSummary')
    .selectAll()
    .where('userId', '=', userId)
    .execute();
  return {
    readingLevel: user.articleReadingLevel,
    assessedLevel: user.assessedJlptLevel,
    joinedOn: clock.dayOf(user.createdAt),
    goal: { articles: user.goalArticles, clearReviews: user.goalClearReviews === 1 },
    marks,
    streakDays: await readStreakDays(database, userId),
    quizzes: await readQuizzes(database, userId, marks),
    visits: visits.map((visit) => ({ ...visit, reachedEnd: visit.reachedEnd === 1 })),
    words: await countWords(services, userId, clock),
    levelChanges: changes.map(({ fromLevel, toLevel, source, changedAt }) => ({
      from: fromLevel,
      to: toLevel,
      source,
      day: clock.dayOf(changedAt),
    })),
    dismissals: await readDismissals(database, userId),
  };
}

async function readQuizzes(
  database: Database,
  userId: string,
  marks: ReadonlyMap<string, ArticleMark>,
): Promise<Quiz[]> {
  const quizzes = await database
    .selectFrom('quizAttempt')
    .select(({ fn }) => [
      'versionId',
      fn.countAll<number>().as('questions'),
      fn.avg<number>('isCorrect').as('accuracy'),
      fn.max('day').as('day'),
    ])
    .where('userId', '=', userId)
    .groupBy('versionId')
    .orderBy('day', 'desc')
    .execute();
  return quizzes.filter(({ versionId }) => marks.get(versionId)?.quizOn);
}

async function countWords(services: Services, userId: string, clock: LearnerClock) {
  const words = await readWords(services, userId);
  const answers = await readAnswers(services.database, userId);
  const due = words.filter((word) => isInReview(word) && isDue(word, clock));
  const isToday = (moment: string | null) => moment !== null && clock.dayOf(moment) === clock.today;
  return {
    due: due.length,
    dueFromEarlierDays: due.filter(({ dueOn }) => dueOn !== null && dueOn < clock.today).length,
    reviewedToday: answers.filter(({ reviewedAt }) => isToday(reviewedAt)).length,
    learnedToday: words.filter(({ learnedAt }) => isToday(learnedAt)).length,
  };
}

async function readDismissals(database: Database, userId: string): Promise<Learner['dismissals']> {
  const rows = await database
    .selectFrom('todayEvent')
    .select(['event', 'day'])
    .where('userId', '=', userId)
    .where('name', '=', 'level_event_dismissed')
    .orderBy('id', 'desc')
    .execute();
  return rows.flatMap(({ event, day }) => {
    const dismissed: TodayTrackEvent = JSON.parse(event);
    return 'dismissKey' in dismissed ? [{ key: dismissed.dismissKey, day }] : [];
  });
}
