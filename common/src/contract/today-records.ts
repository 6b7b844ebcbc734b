import type { ReadingStep } from './article-records';
import type { Level } from './primitives';

export interface TodayQueueItem {
  articleId: string;
  slug: string;
  versionId: string;
  titleJa: string;
  titlePrimary: string | null;
  titleEn: string;
  jlptLevel: Level;
  publishedAt: string;
  estimatedMinutes: number;
  wordCount: number;
  progress: { read: boolean };
  coverImageUrl: string | null;
}

export interface TodayQueuePage {
  items: TodayQueueItem[];
  nextCursor?: string | null;
  exhausted: boolean;
}

export interface DailyGoal {
  articles: number;
  clearReviews: boolean;
}

export type TodayTask = { id: string; status: 'open' | 'done'; estimatedMinutes: number } & (
  | { type: 'set_level'; params: Record<string, never> }
  | { type: 'continue_reading'; target: TodayQueueItem; params: { remaining: ReadingStep[] } }
  | {
      type: 'today_article';
      target: TodayQueueItem;
      params: { level: Level; fromLevel?: Level };
      reasonCode:
        | 'current_level'
        | 'level_up'
        | 'level_down'
        | 'inferred_level'
        | 'default_level'
        | 'level_exhausted';
    }
  | {
      type: 'review_due';
      target: { kind: 'review'; count: number };
      params: { count: number; backlog: number; reviewedToday?: number };
    }
  | {
      type: 'learn_new_words';
      target: { kind: 'learn'; count: number; source: { type: 'jlpt'; level: Level } };
      params: { level: Level; count: number; learnedToday?: number; dueCount?: number };
    }
);

/** What the learner's recent reading rests on; accuracies run from 0 to 1. */
export interface LevelBasis {
  quizCount: number;
  averageAccuracy: number;
  articlesRead: number;
}

export interface LevelSuggestion {
  kind: 'challenge' | 'suggest_up' | 'suggest_down' | 'confirm_inferred';
  from?: Level | null;
  to: Level;
  dismissKey: string;
  challengeArticleId?: string;
  basis: LevelBasis & { inferredReads?: number | null; challenge?: { accuracy: number } };
}

export interface TodayPlan {
  localDate: string;
  goal: DailyGoal;
  /** At most 4, in display order, with unique ids. */
  tasks: TodayTask[];
  progress: {
    articlesCompleted: number;
    extraArticles: number;
    reviewsCleared: boolean | null;
    met: boolean;
    tasksDone: number;
    tasksTotal: number;
    allTasksDone: boolean;
  };
  streak: { current: number; checkedInToday: boolean; week: { date: string; checkedIn: boolean }[] };
  queue: TodayQueuePage;
  /** Left out when there is none: null would hide `levelEvent`. */
  levelSuggestion?: LevelSuggestion;
  levelEvent?: { type: string; from: Level; to: Level; basis: LevelBasis } | null;
  /** `from` is the level in force. */
  levelRevert?: { from: Level; to: Level; until: string } | null;
}
