/*
 * Finds terms from the article's plan that a text still contains and turns them into one warning
 * that asks for plain words. Text and terms are normalized the same way before comparison, so
 * differences that normalization removes don't hide a term.
 */
import type { ArticleContentPlan } from '../schemas/generation-plan';
import type { ContentIssue } from './content-issue';
import { normalizeLearningItem } from './learning-items';

type DifficultTerm = NonNullable<ArticleContentPlan['difficultTerms']>[number];

/** The terms of the source that a text still uses. */
export function findDifficultTerms(text: string, terms: readonly DifficultTerm[]): DifficultTerm[] {
  const words = normalizeLearningItem(text);
  return terms.filter(({ term }) => {
    const item = normalizeLearningItem(term);
    // A term that normalizes to nothing would match every text, so it is dropped.
    return item !== '' && words.includes(item);
  });
}

export function getDifficultTermIssues(text: string, terms: readonly DifficultTerm[]): ContentIssue[] {
  const used = findDifficultTerms(text, terms).map(({ term, meaning }) => `“${term}” (${meaning})`);
  if (used.length === 0) return [];
  return [
    {
      code: 'difficult_term',
      severity: 'warning',
      message: `Express ${used.join('、')} in plain words this level understands instead of the source term.`,
      repairSuggested: true,
    },
  ];
}
