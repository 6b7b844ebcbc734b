/*
 * Joins the analysed tokens of a built text into words for display and marks those that belong to
 * a picked word. The ranges must refer to the same text as the tokens, as they are matched by
 * offset alone.
 */
import { fromStoredJapaneseTokens } from '../tokens/japanese-tokens';
import { groupJapaneseWords, type JapaneseWord } from '../tokens/japanese-words';
import type { StoredJapaneseToken } from '../tokens/stored-token-schema';
import { hasJapaneseLetter } from './check-sentence';
import type { TargetRange } from './target-ranges';

/** A word of a built text, as it is shown. */
export interface SentenceWord {
  start: number;
  end: number;
  text: string;
  lemma: string;
  reading: string;
  /** Which picked word it belongs to. */
  targetIndex?: number;
  /** False for punctuation. */
  word: boolean;
  source: JapaneseWord;
}

export const buildSentenceWords = (
  tokens: readonly StoredJapaneseToken[],
  ranges: readonly (TargetRange | undefined)[],
): SentenceWord[] =>
  groupJapaneseWords(fromStoredJapaneseTokens(tokens)).map((source) => {
    const { start, end, surface, lemma } = source;
    // Any overlap counts, so 勉強 and した both point to a picked 勉強する. Index 0 is a valid target; -1
    // means none.
    const targetIndex = ranges.findIndex((range) => range && range.start < end && start < range.end);
    return {
      start,
      end,
      text: surface,
      lemma,
      reading: source.tokens.map((token) => token.reading || token.surface).join(''),
      ...(targetIndex >= 0 && { targetIndex }),
      word: source.tokens.some((token) => token.pos !== '記号' && hasJapaneseLetter(token.surface)),
      source,
    };
  });
