import { isKanaOnly, toHiragana } from '../kana/kana-text';
import type { JapaneseWord } from '../tokens/japanese-words';
import { lemmaReadingOf } from '../tokens/lemma-reading';

/** Where a picked word sits in a text, perhaps inflected. */
export interface TargetRange {
  word: string;
  start: number;
  end: number;
  /** It stands there as it was picked. */
  exact: boolean;
  /** The reading that it was picked with. */
  reading?: string;
}

type Place = Pick<TargetRange, 'start' | 'end' | 'exact'> & { score: number };

/** A range for each target, in their order; no two share a character. Longer targets choose first. */
export function findTargetRanges(
  text: string,
  targets: readonly { readonly text: string }[],
  words: readonly JapaneseWord[] = [],
): (TargetRange | undefined)[] {
  const ranges: (TargetRange | undefined)[] = targets.map(() => undefined);
  const taken: TargetRange[] = [];
  const isFree = ({ start, end }: Place) => taken.every((range) => end <= range.start || start >= range.end);
  const longestFirst = targets
    .map((target, index) => ({ word: target.text, index }))
    .sort((a, b) => b.word.length - a.word.length);

  for (const { word, index } of longestFirst) {
    const [best] = [
      ...exactPlaces(text, word, words),
      ...inflectedPlaces(word, words),
      ...dividedPlaces(word, words),
    ]
      .filter(isFree)
      .sort((a, b) => b.score - a.score || a.start - b.start);
    if (!best) continue;
    const { start, end } = best;
    const range = { word, start, end, exact: best.exact && text.slice(start, end) === word };
    taken.push(range);
    ranges[index] = range;
  }
  return ranges;
}

/** As written. Where only the beginning is a word's own, the rest of that word belongs to it too. */
function exactPlaces(text: string, target: string, words: readonly JapaneseWord[]): Place[] {
  const isStart = (place: number) => words.some((word) => word.start === place);
  const isEnd = (place: number) => words.some((word) => word.end === place);
  const places: Place[] = [];
  let start = target ? text.indexOf(target) : -1;
  for (; start >= 0; start = text.indexOf(target, start + 1)) {
    let end = start + target.length;
    if (isStart(start) && !isEnd(end)) {
      end = words.find((word) => word.start < end && word.end >= end)?.end ?? end;
    }
    places.push({ start, end, exact: true, score: (isStart(start) ? 2 : 0) + (isEnd(end) ? 1 : 0) });
  }
  return places;
}

function inflectedPlaces(target: string, words: readonly JapaneseWord[]): Place[] {
  const kana = isKanaOnly(target) ? toHiragana(target) : null;
  return words
    .filter(({ lemma, tokens }) => {
      return lemma === target || (kana !== null && toHiragana(lemmaReadingOf(tokens[0])) === kana);
    })
    .map(({ start, end }) => ({ start, end, exact: false, score: 3 }));
}

/** 勉強する is two words: the noun, and a form of する behind it. */
function dividedPlaces(target: string, words: readonly JapaneseWord[]): Place[] {
  if (!target.endsWith('する')) return [];
  const noun = target.slice(0, -2);
  return words.flatMap(({ surface, start }, index) => {
    const next = words[index + 1];
    return surface === noun && next?.lemma === 'する' ? { start, end: next.end, exact: false, score: 3 } : [];
  });
}
