/*
 * Builds plans, tasks and queue items for tests, each complete and valid by default. The factories
 * nest: a plan holds an article task, whose target is the item 'fox' with the slug 'fox-n4'.
 * Changes are spread last and replace whole fields, so a test that passes progress has to give all
 * of it.
 */
import type { TodayPlan, TodayQueueItem, TodayTask } from '@wendle/common/contract';

/**
 * Fixed, so that a plan built here doesn't depend on the clock.
 */
export const DAY = '2026-03-08';

/** A plan of one open article. */
export const somePlan = (changes: Partial<TodayPlan> = {}): TodayPlan => ({
  localDate: DAY,
  goal: { articles: 1, clearReviews: true },
  tasks: [todayArticle()],
  progress: {
    articlesCompleted: 0,
    extraArticles: 0,
    reviewsCleared: null,
    met: false,
    tasksDone: 0,
    tasksTotal: 1,
    allTasksDone: false,
  },
  streak: { current: 0, checkedInToday: false, week: [] },
  queue: { items: [], exhausted: false },
  ...changes,
});

export const todayArticle = (
  changes: Partial<Extract<TodayTask, { type: 'today_article' }>> = {},
): TodayTask => ({
  id: 'article',
  type: 'today_article',
  status: 'open',
  estimatedMinutes: 2,
  target: item('fox'),
  params: { level: 'N4' },
  reasonCode: 'current_level',
  ...changes,
});

export const item = (articleId: string, changes: Partial<TodayQueueItem> = {}): TodayQueueItem => ({
  articleId,
  slug: `${articleId}-n4`,
  versionId: `${articleId}-n4`,
  titleJa: 'きつね',
  titlePrimary: 'The Fox',
  titleEn: 'The Fox',
  jlptLevel: 'N4',
  publishedAt: '2026-01-01T00:00:00.000Z',
  estimatedMinutes: 2,
  wordCount: 100,
  progress: { read: false },
  coverImageUrl: null,
  ...changes,
});
