import type { Level } from './primitives';

export interface LearningSidebar {
  isAuthenticated: true;
  streak: { current: number; checkedInToday: boolean };
  stats: {
    daysLearn: number;
    articlesRead: number;
    wordsSaved: number;
    wordsLookedUp: number;
    minutesRead: number;
    wordsMastered: number;
  };
  reviewStats: { reviewedCount: number; dueCount: number; masteredCount: number; learningCount?: number };
  /** Every calendar day without gaps, oldest first, ending today. */
  activityHeatmap: {
    date: string;
    articlesCompleted: number;
    articlesRead: number;
    wordsReviewed: number;
    wordsSaved: number;
  }[];
}

export interface LearningSums {
  articlesRead: number;
  wordsLearned: number;
  minutes: number;
}

export interface WeeklyLearning {
  /** From Monday to Sunday, the days to come with zeros. */
  days: ({ date: string } & LearningSums)[];
  week: LearningSums;
  previousWeek: LearningSums;
  allTime: LearningSums & { since: string | null; activeDays: number };
}

/** A version that the learner has read. */
export interface LearningHistoryEntry {
  id: string;
  slug: string;
  titleJa: string;
  originalTitle: string;
  titlePrimary?: string;
  jlptLevel: Level;
  coverImageUrl?: string | null;
  /** The learner's own day. */
  completedAt?: string;
}
