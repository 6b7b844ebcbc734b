import type { ContractInputs } from '@wendle/common/contract';

export type ReadingSummary = ContractInputs['app']['learning']['recordReadingSummary'];

/** One sitting with an article version, from its opening or the last report on. */
export interface ReadingVisit {
  readonly articleId: string;
  readonly versionId: string;
  /** Of the stretches that are over. */
  activeMs: number;
  /** When the running stretch began. */
  since: number | null;
  /** Place of the last segment seen; -1 when none was. */
  maxIndex: number;
  /** Number of segments. */
  total: number;
  lookups: number;
  readonly words: Set<string>;
}

type VisitPlace = Pick<ReadingVisit, 'articleId' | 'versionId' | 'total'>;

export const newVisit = ({ articleId, versionId, total }: VisitPlace): ReadingVisit => ({
  articleId,
  versionId,
  total,
  activeMs: 0,
  since: null,
  maxIndex: -1,
  lookups: 0,
  words: new Set(),
});

/** What a visit amounts to at a given moment. */
export function visitSummary(
  { activeMs, since, maxIndex, total, lookups, words }: ReadingVisit,
  now: number,
): Omit<ReadingSummary, 'articleId' | 'articleVersionId' | 'localDate'> {
  const seen = maxIndex + 1;
  return {
    activeSeconds: Math.round((activeMs + (since === null ? 0 : now - since)) / 1_000),
    progressRatio: total > 0 ? Math.min(1, seen / total) : 0,
    reachedEnd: total > 0 && seen >= total,
    lookupCount: lookups,
    distinctLookups: words.size,
  };
}
