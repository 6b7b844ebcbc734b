import { ARTICLE_COMPARISON_MAX_CHARACTERS, containsJapanese } from '@wendle/common';
import type { ReaderToken } from '../text/reader-tokens';

/** Whether a paragraph can be laid beside its translation word by word. */
export function isComparable(tokens: readonly ReaderToken[], translation: string): boolean {
  const text = tokens.map((token) => token.text).join('');
  return (
    translation.trim() !== '' &&
    Array.from(text).length <= ARTICLE_COMPARISON_MAX_CHARACTERS &&
    containsJapanese(text)
  );
}
