import { containsJapanese } from '@wendle/common';
import type { ReaderToken } from '../text/reader-tokens';

/** The longest segment that is compared with its translation word by word, in characters. */
export const ARTICLE_COMPARISON_MAX_CHARACTERS = 400;

/** Off until there is a view of it: no paragraph offers what would open nothing. */
const HAS_COMPARISON_VIEW: boolean = false;

export function isComparable(tokens: readonly ReaderToken[], translation: string): boolean {
  const text = tokens.map((token) => token.text).join('');
  return (
    HAS_COMPARISON_VIEW &&
    translation.trim() !== '' &&
    Array.from(text).length <= ARTICLE_COMPARISON_MAX_CHARACTERS &&
    containsJapanese(text)
  );
}
