/*
 * Replaces the analysed reading of picked words with the one that they were picked with.
 * lockTargetReadings finds the tokens under each range and hands them to lockWord if the word
 * stands as picked, otherwise to lockInflected. Both return null when nothing is to change, and
 * then the tokens stay as they are. Readings are compared and stored in hiragana, and the analysed
 * one is kept in analyzedReading.
 */
import { hasKanji, isKanaOnly, toHiragana } from '../kana/kana-text';
import { readingOfStoredTokens } from '../tokens/japanese-tokens';
import { lemmaReadingOf } from '../tokens/lemma-reading';
import type { StoredJapaneseToken } from '../tokens/stored-token-schema';
import type { TargetRange } from './target-ranges';

/** Gives picked words the reading that they were picked with, where the analysis read them otherwise. */
export function lockTargetReadings(
  text: string,
  tokens: readonly StoredJapaneseToken[],
  ranges: readonly (TargetRange | undefined)[],
): { tokens: StoredJapaneseToken[]; locked: number } {
  let result = [...tokens];
  let locked = 0;
  for (const range of ranges) {
    if (!range?.reading || isKanaOnly(range.word)) continue;
    // Looked up anew for each range, since an earlier merge may have shortened the list. Tokens
    // must be in order of start.
    const from = result.findIndex((token) => token.start >= range.start);
    const covered = result.filter((token) => token.start >= range.start && token.start < range.end);
    const last = covered.at(-1);
    // The range has to begin exactly where a token begins and be covered to its end; otherwise
    // part of a token would get the reading of the whole word.
    if (!last || covered[0]?.start !== range.start || last.start + last.surface.length < range.end) continue;
    const isAsPicked = range.exact && text.slice(range.start, range.end) === range.word;
    const reading = toHiragana(range.reading);
    const changed = isAsPicked
      ? lockWord(covered, range.word, reading)
      : lockInflected(covered, range.word, reading);
    if (!changed) continue;
    result = [...result.slice(0, from), ...changed, ...result.slice(from + covered.length)];
    locked++;
  }
  return { tokens: result, locked };
}

function lockWord(
  covered: readonly StoredJapaneseToken[],
  word: string,
  reading: string,
): StoredJapaneseToken[] | null {
  const [first] = covered;
  const analyzedReading = readingOfStoredTokens(covered);
  if (!first || toHiragana(analyzedReading) === reading) return null;
  if (covered.length === 1) return [withReading(first, reading)];
  // The merged token below keeps only the part of speech of the first piece, so merging inflected
  // pieces would lose their conjugation.
  if (covered.some((token) => token.conjugationType)) return null;
  const { start, pos, posDetail } = first;
  return [{ surface: word, start, reading, pos, ...(posDetail && { posDetail }), analyzedReading }];
}

/** Only the head carries the word's own kanji; its ending stays as it is. */
function lockInflected(
  covered: readonly StoredJapaneseToken[],
  word: string,
  reading: string,
): StoredJapaneseToken[] | null {
  const [head, ...rest] = covered;
  if (!head) return null;
  const headReading = readInflected(head, word, reading);
  // The tokens behind the head, such as た in 開いた, keep their own readings.
  return headReading && headReading !== toHiragana(head.reading)
    ? [withReading(head, headReading), ...rest]
    : null;
}

function readInflected(head: StoredJapaneseToken, word: string, reading: string): string | null {
  const { surface, lemma = surface } = head;
  if (lemma !== word) {
    // In 勉強した the head is only 勉強, so a picked べんきょうする gives it べんきょう, without する.
    const isDivided = word.endsWith('する') && surface === word.slice(0, -2) && reading.endsWith('する');
    return isDivided ? reading.slice(0, -2) : null;
  }
  const known = lemmaReadingOf(head);
  if (!known || known === reading) return null;
  // 開い and 開く share 開, which leaves い and く. The picked あく loses く and gains い: あい.
  let stem = 0;
  while (stem < lemma.length && surface[stem] === lemma[stem]) stem++;
  const ending = toHiragana(surface.slice(stem));
  const lemmaEnding = toHiragana(lemma.slice(stem));
  // Kanji in the differing part has no known kana, and a reading without the lemma's ending can't
  // belong to this word.
  if (hasKanji(ending + lemmaEnding) || !reading.endsWith(lemmaEnding)) return null;
  return reading.slice(0, reading.length - lemmaEnding.length) + ending;
}

/**
 * An analysedReading that is already there wins, so locking a token twice still keeps the first
 * analysis.
 */
const withReading = (token: StoredJapaneseToken, reading: string): StoredJapaneseToken => ({
  ...token,
  reading,
  analyzedReading: token.analyzedReading ?? token.reading,
});

/** Words whose kanji nobody could read. */
export const unreadableWords = (
  tokens: readonly Pick<StoredJapaneseToken, 'surface' | 'reading'>[],
): string[] => [
  ...new Set(
    tokens.filter(({ surface, reading }) => hasKanji(surface) && !reading).map((token) => token.surface),
  ),
];
