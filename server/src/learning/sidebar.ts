import type { LearningSidebar } from '@wendle/common/contract';
import type { Content } from '../content/load-content';
import type { Database } from '../database/open-database';
import type { Dictionary } from '../dictionary/dictionary';
import { readAnswers, readWords } from '../words/learner-words';
import { isDueForReview, isMastered, isSaved } from '../words/word';
import type { LearnerClock } from './learner-clock';
import { addDays } from './local-day';
import { readReadingDays } from './reading-days';
import { currentStreak } from './streak';

const HEATMAP_DAYS = 182;

/** The learner's figures, and what was done on each day of the last half year. */
export async function readSidebar(
  services: { content: Content; database: Database; dictionary: Dictionary },
  userId: string,
  clock: LearnerClock,
): Promise<LearningSidebar> {
  const { database } = services;
  const { today, dayOf } = clock;
  const firstDay = addDays(today, 1 - HEATMAP_DAYS);
  const marks = await database.selectFrom('articleMark').selectAll().where('userId', '=', userId).execute();
  const words = await readWords(services, userId);
  const answers = await readAnswers(database, userId, clock.startOf(firstDay));
  const readingDays = await readReadingDays(services, userId);
  const { read, finished, streakDays } = readingDays;
  const { lookups } = await database
    .selectFrom('lookup')
    .select(({ fn }) => fn.countAll<number>().as('lookups'))
    .where('userId', '=', userId)
    .executeTakeFirstOrThrow();
  const { seconds } = await database
    .selectFrom('readingTime')
    .select(({ fn }) => fn.sum<number | null>('seconds').as('seconds'))
    .where('userId', '=', userId)
    .executeTakeFirstOrThrow();

  const learned = words.filter((word) => word.learnedAt);
  const mastered = learned.filter(isMastered).length;
  const reviewedOn = countByDay(answers.map(({ reviewedAt }) => dayOf(reviewedAt)));
  const savedOn = countByDay(words.map(({ savedAt }) => savedAt && dayOf(savedAt)));
  return {
    isAuthenticated: true,
    streak: currentStreak(readingDays, today),
    stats: {
      daysLearn: streakDays.size,
      articlesRead: marks.filter((mark) => mark.readOn).length,
      wordsSaved: words.filter(isSaved).length,
      wordsLookedUp: lookups,
      minutesRead: Math.floor((seconds ?? 0) / 60),
      wordsMastered: mastered,
    },
    reviewStats: {
      reviewedCount: learned.length,
      dueCount: words.filter((word) => isDueForReview(word, clock)).length,
      masteredCount: mastered,
      learningCount: learned.length - mastered,
    },
    activityHeatmap: Array.from({ length: HEATMAP_DAYS }, (_, index) => {
      const date = addDays(firstDay, index);
      return {
        date,
        articlesCompleted: finished.get(date)?.size ?? 0,
        articlesRead: read.get(date)?.size ?? 0,
        wordsReviewed: reviewedOn.get(date) ?? 0,
        wordsSaved: savedOn.get(date) ?? 0,
      };
    }),
  };
}

function countByDay(days: (string | null)[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const day of days) {
    if (day) counts.set(day, (counts.get(day) ?? 0) + 1);
  }
  return counts;
}
