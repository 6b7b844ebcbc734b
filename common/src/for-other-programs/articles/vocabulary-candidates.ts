import { normalizeLearningItem } from './learning-items';

/**
 * The first distinct candidates for a version's core vocabulary. Reserves what it chooses, so that the
 * next level gets other words.
 */
export function selectDistinctArticleVocabularyCandidates<Candidate extends { readonly text: string }>(
  candidates: readonly Candidate[],
  reserved: Set<string>,
  { max }: { readonly max: number },
): Candidate[] {
  const chosen: Candidate[] = [];
  for (const candidate of candidates) {
    if (chosen.length === max) break;
    const form = normalizeArticleVocabularyCandidate(candidate.text);
    if (!form || reserved.has(form)) continue;
    reserved.add(form);
    chosen.push(candidate);
  }
  return chosen;
}

export function normalizeArticleVocabularyCandidate(text: string): string {
  return normalizeLearningItem(text);
}
