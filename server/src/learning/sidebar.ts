import type { LearningSidebar } from '@wendle/common/contract';
import type { Database } from '../database/open-database';
import { addDays, serverDay } from './local-day';
import { currentStreak, readStreakDays } from './streak';

const HEATMAP_DAYS = 182;

/** The learner's figures, and what was done on each day of the last half year. */
export async function readSidebar(
  database: Database,
  userId: string,
  today = serverDay(),
): Promise<LearningSidebar> {
  const marks = await database.selectFrom('articleMark').selectAll().where('userId', '=', userId).execute();
  const words = await database.selectFrom('word').selectAll().where('userId', '=', userId).execute();
  const reviews = await database
    .selectFrom('wordReview')
    .select('reviewedAt')
    .where('userId', '=', userId)
    .execute();
  const streakDays = await readStreakDays(database, userId);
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

  const now = new Date().toISOString();
  const learned = words.filter((word) => word.learnedAt);
  const mastered = learned.filter((word) => word.memory === 5).length;
  const completedOn = countByDay(marks.map((mark) => mark.finishedOn));
  const readOn = countByDay(marks.map((mark) => mark.readOn));
  const reviewedOn = countByDay(reviews.map((review) => review.reviewedAt));
  const savedOn = countByDay(words.map((word) => word.savedAt));
  return {
    isAuthenticated: true,
    streak: currentStreak(streakDays, today),
    stats: {
      daysLearn: streakDays.size,
      articlesRead: marks.filter((mark) => mark.readOn).length,
      wordsSaved: words.filter((word) => word.savedAt).length,
      wordsLookedUp: lookups,
      minutesRead: Math.floor((seconds ?? 0) / 60),
      wordsMastered: mastered,
    },
    reviewStats: {
      reviewedCount: learned.length,
      dueCount: words.filter((word) => word.dueAt && word.dueAt <= now).length,
      masteredCount: mastered,
      learningCount: learned.length - mastered,
    },
    activityHeatmap: Array.from({ length: HEATMAP_DAYS }, (_, index) => {
      const date = addDays(today, index + 1 - HEATMAP_DAYS);
      return {
        date,
        articlesCompleted: completedOn.get(date) ?? 0,
        articlesRead: readOn.get(date) ?? 0,
        wordsReviewed: reviewedOn.get(date) ?? 0,
        wordsSaved: savedOn.get(date) ?? 0,
      };
    }),
  };
}

/** Takes days and moments. */
function countByDay(times: (string | null)[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const time of times) {
    const day = time?.slice(0, 10);
    if (day) counts.set(day, (counts.get(day) ?? 0) + 1);
  }
  return counts;
}
