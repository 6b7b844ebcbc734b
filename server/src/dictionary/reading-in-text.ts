import { lemmaReadingOf, type StoredJapaneseToken, sliceStoredTokens } from '@wendle/common';

/** How a text reads the word that stands at that place: its dictionary form, or a run of tokens as written. */
export function readingAt(
  tokens: readonly StoredJapaneseToken[],
  start: number,
  word: string,
): string | undefined {
  const token = tokens.find((candidate) => candidate.start === start);
  if (token && (token.lemma ?? token.surface) === word) return lemmaReadingOf(token) || undefined;
  const covered = sliceStoredTokens(tokens, start, start + word.length);
  if (covered?.map(({ surface }) => surface).join('') !== word) return undefined;
  return covered.map(({ reading, surface }) => reading || surface).join('');
}
