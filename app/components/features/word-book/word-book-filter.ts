import type { SavedWord } from '@wendle/common/contract';
import { firstParameter } from '@/lib/first-parameter';

/** In the order in which they are offered. */
export const WORD_BOOK_FILTERS = ['all', 'learning', 'mastered'] as const;

export type WordBookFilter = (typeof WORD_BOOK_FILTERS)[number];

export function parseWordBookFilter(parameter: string | string[] | undefined): WordBookFilter {
  const asked = firstParameter(parameter);
  return WORD_BOOK_FILTERS.find((filter) => filter === asked) ?? 'all';
}

export const isMastered = ({ reviewStatus }: SavedWord): boolean => reviewStatus === 'mastered';

export const matchesWordBookFilter = (word: SavedWord, filter: WordBookFilter): boolean =>
  filter === 'all' || isMastered(word) === (filter === 'mastered');
