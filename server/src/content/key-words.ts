import {
  fromStoredJapaneseTokens,
  groupJapaneseWords,
  type JapaneseWord,
  lemmaReadingOf,
  type StoredJapaneseToken,
} from '@wendle/common';

export const wordsOf = (tokens: readonly StoredJapaneseToken[]): JapaneseWord[] =>
  groupJapaneseWords(fromStoredJapaneseTokens(tokens));

/** How a word is read among the words of a text, as written or in another form; null when it isn't there. */
export function readingAmong(words: readonly JapaneseWord[], word: string): string | null {
  for (const [first, { start, surface }] of words.entries()) {
    if (!word.startsWith(surface)) continue;
    const run = words.slice(first).filter(({ end }) => end <= start + word.length);
    if (run.map((part) => part.surface).join('') === word) return run.map(({ reading }) => reading).join('');
  }
  const inflected = words.find(({ lemma }) => lemma === word);
  return inflected ? lemmaReadingOf(inflected.tokens[0]) : null;
}
