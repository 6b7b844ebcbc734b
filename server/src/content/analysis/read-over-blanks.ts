import type { StoredJapaneseToken } from '@wendle/common';
import { placeWords } from './words';

/**
 * What a word is depends on its neighbours, between which beginners set blanks: しょうが ない, たべて みたいです. The
 * rules see them side by side, and the blanks are put back: within a word where it goes on behind them.
 */
export function readOverBlanks(
  tokens: readonly StoredJapaneseToken[],
  read: (words: readonly StoredJapaneseToken[]) => StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const isBetweenKana = ({ surface }: StoredJapaneseToken, index: number): boolean =>
    /^[ \u3000]+$/.test(surface) &&
    /[ぁ-ゖ]$/.test(tokens[index - 1]?.surface ?? '') &&
    /^[ぁ-ゖ]/.test(tokens[index + 1]?.surface ?? '');
  const blanks = new Map(tokens.filter(isBetweenKana).map((blank) => [blank.start, blank]));
  if (blanks.size === 0) return read(tokens);

  const start = tokens[0]?.start ?? 0;
  let end = start;
  const words = read(tokens.filter((token) => !blanks.has(token.start))).flatMap((word, index, all) => {
    let surface = '';
    let apart: StoredJapaneseToken | undefined;
    for (const sign of word.surface.split('')) {
      const blank = blanks.get(end);
      if (blank && surface === '' && !goesOn(all[index - 1], word)) apart = blank;
      else surface += blank?.surface ?? '';
      surface += sign;
      end += (blank?.surface.length ?? 0) + 1;
    }
    const lemma = word.lemma ?? (surface === word.surface ? undefined : word.surface);
    return [...(apart ? [apart] : []), { ...word, surface, ...(lemma && { lemma }) }];
  });
  return placeWords(words, start);
}

/** Whether the word ends the one before it: たべて います, おいしく ない. */
const goesOn = (before: StoredJapaneseToken | undefined, { pos, posDetail }: StoredJapaneseToken): boolean =>
  pos === '動詞' && posDetail?.[0] === '非自立'
    ? before?.posDetail?.[0] === '接続助詞'
    : pos === '助動詞' && before?.conjugationForm === '連用テ接続';
