import type { JlptLevel, LevelChangeSource, TodayTrackEvent } from '@wendle/common';
import type { DailyGoal } from '@wendle/common/contract';
import type { Database } from '../database/open-database';
import { type ArticleMark, readMarks } from '../learning/article-marks';
import type { LearnerClock } from '../learning/learner-clock';
import { addDays } from '../learning/local-day';
import { readReadingDays } from '../learning/reading-days';
import { type CurrentStreak, currentStreak } from '../learning/streak';
import { collectWords, isNew } from '../words/collections';
import { readAnswers, readWords } from '../words/learner-words';
import { isDueForReview } from '../words/word';
import type { WordSources } from '../words/word-lists';
import { readFillIns } from './planned-tasks';

/** What a day's plan is made from. Days are the learner's own. */
export interface Learner {
  readingLevel: JlptLevel | null;
  assessedLevel: JlptLevel | null;
  joinedOn: string;
  goal: DailyGoal;
  marks: ReadonlyMap<string, ArticleMark>;
  streakDays: ReadonlySet<string>;
  streak: CurrentStreak;
  /** Versions that the learner was given for lack of others: they say nothing of the level. */
  fillIns: ReadonlySet<string>;
  /** Quizzes answered in full, the latest first. */
  quizzes: Quiz[];
  visits: Visit[];
  /** The versions that were finished today, also those that had been before. */
  finishedToday: ReadonlySet<string>;
  words: {
    due: number;
    dueFromEarlierDays: number;
    reviewedToday: number;
    learnedToday: number;
    /** How many words of each level are still to learn. */
    newByLevel: Readonly<Record<JlptLevel, number>>;
  };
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

/** What the learner has chosen counts more than what a test has found. */
export const knownLevel = ({
  readingLevel,
  assessedLevel,
}: Pick<Learner, 'readingLevel' | 'assessedLevel'>): JlptLevel | null => readingLevel ?? assessedLevel;

type Services = WordSources & { database: Database };

export async function readLearner(services: Services, userId: string, clock: LearnerClock): Promise<Learner> {
  const { database } = services;
  const user = await database
    .selectFrom('user')
    .selectAll()
    .where('id', '=', userId)
    .executeTakeFirstOrThrow();
  const marks = await readMarks(database, userId);
  const readingDays = await readReadingDays(services, userId);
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
    streakDays: readingDays.streakDays,
    streak: currentStreak(readingDays, clock.today),
    fillIns: await readFillIns(database, userId),
    quizzes: await readQuizzes(database, userId, marks),
    visits: visits.map((visit) => ({ ...visit, reachedEnd: visit.reachedEnd === 1 })),
    finishedToday: readingDays.finished.get(clock.today) ?? new Set(),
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

/** The quizzes that were answered whole. */
export async function readQuizzes(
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
  // After a flight to the west, the day had begun before it did here.
  const since = clock.startOf(addDays(clock.today, -1));
  const answers = await readAnswers(services.database, userId, since);
  const due = words.filter((word) => isDueForReview(word, clock));
  const isToday = (moment: string | null) => moment !== null && clock.dayOf(moment) === clock.today;
  const countNew = async (level: JlptLevel) =>
    (await collectWords(services, words, { type: 'jlpt', level }, 'en')).filter(isNew).length;
  const reviewed = answers.filter(({ kind, reviewedAt }) => kind === 'review' && isToday(reviewedAt));
  return {
    due: due.length,
    dueFromEarlierDays: due.filter(({ dueOn }) => dueOn !== null && dueOn < clock.today).length,
    // A word that was forgotten is asked again on the same day.
    reviewedToday: new Set(reviewed.map(({ text }) => text)).size,
    learnedToday: words.filter((word) => word.isFromList === 1 && isToday(word.learnedAt)).length,
    newByLevel: {
      N5: await countNew('N5'),
      N4: await countNew('N4'),
      N3: await countNew('N3'),
      N2: await countNew('N2'),
      N1: await countNew('N1'),
    },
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
