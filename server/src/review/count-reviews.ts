import type { ReviewCounts } from '@wendle/common/contract';
import type { LearnerClock } from '../learning/learner-clock';
import { isDue, isInReview, type Word } from '../words/word';

export function countReviews(words: readonly Word[], clock: LearnerClock): ReviewCounts {
  const inReview = words.filter(isInReview);
  const due = inReview.filter((word) => isDue(word, clock));
  const dueLater = inReview.flatMap((word) => {
    if (word.dueOn === null || isDue(word, clock)) return [];
    return word.dueOn > clock.today ? clock.startOf(word.dueOn) : (word.restsUntil ?? []);
  });
  return {
    dueCount: due.length,
    totalCount: inReview.length,
    nextReviewAt: dueLater.sort().at(0) ?? null,
  };
}
