import {
  fromStoredJapaneseTokens,
  groupJapaneseWords,
  type JapaneseWord,
  lemmaReadingOf,
  type StoredJapaneseToken,
} from '@wendle/common';

export const wordsOf = (tokens: readonly StoredJapaneseToken[]): JapaneseWord[] =>
  groupJapaneseWords(fromStoredJapaneseTokens(tokens));

/** How a word is read in a text where it stands as written or in another form; null when it doesn't. */
export function readingInText(word: string, tokens: readonly StoredJapaneseToken[]): string | null {
  const words = wordsOf(tokens);
  for (const [first, { start }] of words.entries()) {
    const last = words.findIndex(({ end }) => end === start + word.length);
    const run = words.slice(first, last + 1);
    if (run.map(({ surface }) => surface).join('') === word)
      return run.map(({ reading }) => reading).join('');
  }
  const inflected = words.find(({ lemma }) => lemma === word);
  return inflected ? lemmaReadingOf(inflected.tokens[0]) : null;
}
