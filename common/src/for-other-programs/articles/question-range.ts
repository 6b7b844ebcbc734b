/*
 * Gives the smallest and largest number of questions for an article, from its generation policy or
 * else its level.
 */
import { QA_COUNT_RANGES } from '../../articles/article-budgets';
import { getAbilityBandForJlpt } from '../../levels/ability-bands';
import type { JlptLevel } from '../../levels/jlpt-levels';
import { ARTICLE_GENERATION_POLICY } from './generation-policy';

/** A short reading has few questions at every level. */
export const SHORT_READING_QUESTION_RANGE = { min: 2, max: 3 } as const;

export function getArticleQuestionRange(
  level: JlptLevel,
  policy: string | null | undefined,
): { readonly min: number; readonly max: number } {
  // The policy outranks the level: even N1 gets 2 to 3 questions under it. Null or another policy
  // falls through to the level's ability band.
  if (policy === ARTICLE_GENERATION_POLICY) return SHORT_READING_QUESTION_RANGE;
  return QA_COUNT_RANGES[getAbilityBandForJlpt(level)];
}
