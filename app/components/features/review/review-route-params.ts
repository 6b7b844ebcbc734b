import type { TodayTask } from '@wendle/common/contract';

type WordTask = Extract<TodayTask, { type: 'review_due' | 'learn_new_words' }>;

/** What the review screen is opened with for a word task of the day's plan. */
export function reviewRouteParams(target: WordTask['target']): Record<string, string> {
  const count = String(target.count);
  return target.kind === 'learn'
    ? { kind: 'learn', level: target.source.level, count }
    : { kind: 'review', source: 'all', count };
}
