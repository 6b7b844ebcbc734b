import { containsJapanese } from '@wendle/common';
import type { ReaderToken } from './reader-tokens';

/** The longest segment that is compared with its translation word by word, in characters. */
export const ARTICLE_COMPARISON_MAX_CHARACTERS = 400;

export function isComparable(tokens: readonly ReaderToken[], translation: string): boolean {
  const text = tokens.map((token) => token.text).join('');
  return (
    translation.trim() !== '' &&
    Array.from(text).length <= ARTICLE_COMPARISON_MAX_CHARACTERS &&
    containsJapanese(text)
  );
}
