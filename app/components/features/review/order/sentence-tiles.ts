import { storedTokensMatchText } from '@wendle/common';
import type { Token } from '@wendle/common/contract';
import { buildReaderWords } from '@/components/shared/ruby/reader-words';
import { swap } from '../../typing/engine/seeded-shuffle';

export interface SentenceTile {
  /** Its place in the sentence, from 0. */
  id: string;
  text: string;
  /** It holds the word that is reviewed. */
  target: boolean;
}

type Piece = Omit<SentenceTile, 'id'>;

export const MAX_SENTENCE_TILES = 8;

const WORD_CHARACTER = /[\p{L}\p{N}]/u;
const SHUFFLES = 8;

/** A sentence in pieces, in its order. Joined they give the sentence again. */
export function buildSentenceTiles(
  text: string,
  word: string,
  maxTiles = MAX_SENTENCE_TILES,
  tokens: readonly Token[] | null = null,
): SentenceTile[] {
  const sentence = text.trim();
  // The offsets of the tokens count from where the text begins.
  const known = sentence === text ? tokens : null;
  const pieces = joinPunctuation(sentenceWords(sentence, word, known), word);
  return mergeShortest(pieces, Math.max(2, maxTiles)).map((piece, index) => ({
    id: String(index),
    ...piece,
  }));
}

function sentenceWords(sentence: string, word: string, tokens: readonly Token[] | null): string[] {
  if (tokens && storedTokensMatchText(tokens, sentence))
    return buildReaderWords(tokens, [word]).map(({ surface }) => surface);
  const start = word === '' ? -1 : sentence.indexOf(word);
  if (start === -1) return segment(sentence);
  return [...segment(sentence.slice(0, start)), word, ...segment(sentence.slice(start + word.length))];
}

/** Android's script engine has no segmenter. */
function segment(text: string): string[] {
  const { Segmenter }: { Segmenter?: typeof Intl.Segmenter } = Intl;
  if (!Segmenter) return Array.from(text);
  return Array.from(new Segmenter('ja', { granularity: 'word' }).segment(text), (part) => part.segment);
}

/** Punctuation and blanks hang on the word before them; at the start of the sentence, on the one after. */
function joinPunctuation(words: readonly string[], word: string): Piece[] {
  const pieces: Piece[] = [];
  let found = false;
  for (const text of words) {
    const last = pieces.at(-1);
    const isWord = WORD_CHARACTER.test(text);
    const target: boolean = isWord && !found && text === word;
    found ||= target;
    const joins = last && (!isWord || !WORD_CHARACTER.test(last.text));
    if (joins) pieces[pieces.length - 1] = { text: last.text + text, target: last.target || target };
    else pieces.push({ text, target });
  }
  return pieces;
}

/** Joins the shortest neighbours until few enough are left. The reviewed word stays by itself. */
function mergeShortest(pieces: readonly Piece[], maximum: number): Piece[] {
  const merged = [...pieces];
  while (merged.length > maximum) {
    let shortest = -1;
    let fewest = Number.POSITIVE_INFINITY;
    for (const [index, right] of merged.entries()) {
      const left = merged[index - 1];
      if (!left || left.target || right.target) continue;
      const length = Array.from(left.text + right.text).length;
      if (length < fewest) {
        fewest = length;
        shortest = index - 1;
      }
    }
    if (shortest === -1) break;
    const [left, right] = merged.slice(shortest, shortest + 2);
    merged.splice(shortest, 2, { text: `${left?.text}${right?.text}`, target: false });
  }
  return merged;
}

/** The tiles out of order, as far as their texts let one tell. */
export function shuffleTiles(
  tiles: readonly SentenceTile[],
  random: () => number = Math.random,
): SentenceTile[] {
  const textsOf = (list: readonly SentenceTile[]) => list.map(({ text }) => text).join('\n');
  const canDiffer = new Set(tiles.map(({ text }) => text)).size > 1;
  for (let attempt = 0; attempt < SHUFFLES; attempt++) {
    const shuffled = shuffle(tiles, random);
    if (!canDiffer || textsOf(shuffled) !== textsOf(tiles)) return shuffled;
  }
  return [...tiles].reverse();
}

function shuffle<Item>(items: readonly Item[], random: () => number): Item[] {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last -= 1)
    swap(shuffled, last, Math.floor(random() * (last + 1)));
  return shuffled;
}
