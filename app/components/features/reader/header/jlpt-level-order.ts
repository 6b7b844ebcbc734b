import { getJlptLevelRank, JLPT_LEVELS } from '@wendle/common';

/** Sorts levels from the easiest to the hardest, and whatever is no level after them. */
export function jlptLevelOrder(level: unknown): number {
  const rank = getJlptLevelRank(level);
  return rank === -1 ? JLPT_LEVELS.length : rank;
}
