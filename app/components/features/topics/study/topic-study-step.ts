import type { VocabularyOverviewCard } from '@wendle/common/contract';

/** What comes next with a collection of words. */
export function topicStudyStep({
  totalCount,
  learnedCount,
  dueCount,
  newCount = totalCount - learnedCount,
}: VocabularyOverviewCard['progress']): 'learn' | 'review' | 'done' {
  if (newCount > 0) return 'learn';
  return dueCount > 0 ? 'review' : 'done';
}
