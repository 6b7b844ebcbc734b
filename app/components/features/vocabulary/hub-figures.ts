import { getJlptLevelRank, type JlptLevel } from '@wendle/common';
import type { VocabularyOverview, VocabularyOverviewCard } from '@wendle/common/contract';

/** A level's word list, and how far the learner has come with it. */
export interface LearnLevelCard {
  level: JlptLevel;
  totalCount: number;
  learnedCount: number;
  masteredCount: number;
  /** The learner's own level. */
  current: boolean;
  complete: boolean;
}

/** Saved words are either mastered or still being learned. */
export interface WordBookStats {
  saved: number;
  learning: number;
  mastered: number;
}

export type ReviewCardState =
  { kind: 'due'; count: number; minutes: number } | { kind: 'done' } | { kind: 'empty' };

const REVIEW_SECONDS_PER_WORD = 12;

export const reviewMinutes = (dueCount: number): number =>
  Math.max(1, Math.round((dueCount * REVIEW_SECONDS_PER_WORD) / 60));

export function reviewCardState(dueCount: number, totalCount: number): ReviewCardState {
  if (dueCount > 0) return { kind: 'due', count: dueCount, minutes: reviewMinutes(dueCount) };
  return { kind: totalCount > 0 ? 'done' : 'empty' };
}

/** The learner's own level first, then the others from the easiest on. */
export function learnLevelCards(
  collections: readonly VocabularyOverviewCard[],
  currentLevel: JlptLevel | null,
): LearnLevelCard[] {
  return byLevel(
    collections.flatMap(({ source, progress: { totalCount, learnedCount, masteredCount } }) =>
      source.type === 'jlpt'
        ? {
            level: source.level,
            totalCount,
            learnedCount,
            masteredCount,
            current: source.level === currentLevel,
            complete: totalCount > 0 && learnedCount >= totalCount,
          }
        : [],
    ),
  ).sort((one, other) => Number(other.current) - Number(one.current));
}

export const byLevel = (cards: readonly LearnLevelCard[]): LearnLevelCard[] =>
  [...cards].sort((one, other) => getJlptLevelRank(one.level) - getJlptLevelRank(other.level));

export function wordBookStats(
  overview: Pick<VocabularyOverview, 'review'> | undefined,
): WordBookStats | null {
  const card = overview?.review.find(({ source }) => source.type === 'bookmarks');
  if (!card) return null;
  const { totalCount: saved, masteredCount } = card.progress;
  const mastered = Math.min(masteredCount, saved);
  return { saved, learning: saved - mastered, mastered };
}

/** From 0 to 1. */
export const progressShare = (part: number, total: number): number =>
  total > 0 ? Math.min(1, Math.max(0, part / total)) : 0;
