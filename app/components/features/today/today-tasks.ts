import type { DailyGoal, LevelSuggestion, TodayPlan, TodayTask } from '@wendle/common/contract';
import { reviewRouteParams } from '../review/review-request';

export type TaskDestination =
  | { kind: 'set_level' }
  | { kind: 'article'; slug: string; articleId: string }
  | { kind: 'review'; params: Record<string, string> };

/** Where a task is done. A newer server may plan tasks of which this app knows nothing. */
export function taskDestination(task: TodayTask): TaskDestination | undefined {
  switch (task.type) {
    case 'set_level':
      return { kind: 'set_level' };
    case 'continue_reading':
    case 'today_article':
      return { kind: 'article', slug: task.target.slug, articleId: task.target.articleId };
    case 'review_due':
    case 'learn_new_words':
      return { kind: 'review', params: reviewRouteParams(task.target) };
    default:
      return undefined;
  }
}

export const isArticleTask = (
  task: TodayTask,
): task is Extract<TodayTask, { type: 'continue_reading' | 'today_article' }> =>
  task.type === 'continue_reading' || task.type === 'today_article';

export const taskTargetId = (task: TodayTask): string | undefined =>
  isArticleTask(task) ? task.target.articleId : undefined;

/** How much of the day's goal is reached, from 0 to 1. */
export const goalRatio = (
  { articles }: DailyGoal,
  { met, articlesCompleted }: Pick<TodayPlan['progress'], 'met' | 'articlesCompleted'>,
): number => (met ? 1 : Math.min(1, articlesCompleted / Math.max(1, articles)));

/** A suggested level makes the task of setting one needless. */
export const visibleTodayTasks = (
  tasks: readonly TodayTask[],
  suggestion: Pick<LevelSuggestion, 'kind'> | null,
): TodayTask[] => tasks.filter(({ type }) => type !== 'set_level' || suggestion?.kind !== 'confirm_inferred');
