import type { StoredJapaneseToken } from '@wendle/common';
import type { KnownReadings } from './known-words';
import { NOUN, textOf } from './words';

/** The analyser cuts names and brands that it doesn't know by words that it does: ユニ and クロ, ペ and ドロ. */
export function joinKatakana(
  tokens: readonly StoredJapaneseToken[],
  { taught, listed, others }: KnownReadings,
): StoredJapaneseToken[] {
  const isPiece = ({ surface }: StoredJapaneseToken) =>
    surface.length <= 2 && ![taught, listed, others].some((words) => words.has(surface));
  const runs: StoredJapaneseToken[][] = [];
  for (const token of tokens) {
    const last = KATAKANA.test(token.surface) && runs.at(-1);
    if (last && KATAKANA.test(last[0]?.surface ?? '')) last.push(token);
    else runs.push([token]);
  }
  return runs.flatMap((run) => {
    if (run.length === 1 || !run.some(isPiece)) return run;
    const reading = run.map((part) => part.reading).join('');
    return [{ surface: textOf(run), start: run[0]?.start ?? 0, reading, ...NOUN }];
  });
}

const KATAKANA = /^[ァ-ヺー]+$/;
