/*
 * Cuts a sentence into chunks for a board on which its order has to be found again, and judges the
 * taps. Tokens are grouped into phrases and merged down to the maximum; without usable tokens the
 * plain text is cut instead. Both ways yield the same kind of piece, which gets its id in sentence
 * order before the seeded shuffle lays out the board.
 */
import { type RubySegment, toRubySegmentsForTokens } from '@wendle/common';
import type { Token } from '@wendle/common/contract';
import { seededShuffle } from './seeded-shuffle';
import { checkTileTap, type TileTapResult } from './tile-tap';

export interface SentenceChunk {
  readonly id: string;
  readonly text: string;
  /** May be empty. */
  readonly reading: string;
  readonly ruby: readonly RubySegment[];
}

export interface SentenceChunkDeck {
  /** The answer, in the order of the sentence. */
  readonly chunks: readonly SentenceChunk[];
  /** As they lie on the board. */
  readonly tiles: readonly SentenceChunk[];
}

interface SentenceChunkOptions {
  maxChunks?: number;
  seed?: string;
}

type Piece = Omit<SentenceChunk, 'id'>;

const CHUNK_PUNCTUATION = /^[\s、。！？「」『』（）・,.!?…—―〜～:;"'()[\]]+$/u;
const SEPARATORS = /[、。！？「」『』（）,.!? ]+/u;

export function buildSentenceChunkDeck(
  text: string,
  tokens?: readonly Token[] | null,
  reading = '',
  { maxChunks = 8, seed = text }: SentenceChunkOptions = {},
): SentenceChunkDeck {
  const phrases = mergeShortest(groupIntoPhrases(tokens ?? []), maxChunks);
  // Null or empty tokens and tokens that are all punctuation leave no phrases, and the plain text
  // takes over.
  const pieces = phrases.length > 0 ? phrases.map(toPiece) : splitPlainText(text, reading, maxChunks);
  const chunks = pieces.map((piece, index) => ({ id: `c${index}`, ...piece }));
  return { chunks, tiles: outOfOrder(chunks, seededShuffle(chunks, `${seed}:chunks`)) };
}

export const checkSentenceChunkTap = (
  { chunks, tiles }: SentenceChunkDeck,
  selectedIds: readonly string[],
  tappedId: string,
): TileTapResult =>
  checkTileTap(
    chunks.map((chunk) => chunk.text),
    tiles,
    selectedIds,
    tappedId,
  );

/** Words with the particles and endings that hang on them; punctuation parts them and is left out. */
function groupIntoPhrases(tokens: readonly Token[]): Token[][] {
  const phrases: Token[][] = [];
  // The phrase still open to particles and endings. 猫, が, 魚, を, 食べ, た become 猫が, 魚を and 食べた;
  // punctuation closes it, so a particle right after a comma starts a phrase of its own.
  let current: Token[] | null = null;
  for (const token of tokens) {
    if (isPunctuationToken(token)) current = null;
    else if (current && shouldAttachToPrevious(token)) current.push(token);
    else {
      current = [token];
      phrases.push(current);
    }
  }
  return phrases;
}

const isPunctuationToken = ({ pos, surface }: Token): boolean =>
  pos === '記号' || CHUNK_PUNCTUATION.test(surface);

const shouldAttachToPrevious = ({ pos, posDetail = [] }: Token): boolean =>
  pos === '助詞' || pos === '助動詞' || posDetail.includes('接尾') || posDetail.includes('非自立');

/** Joins the shortest neighbours, the first of them on a tie, until few enough are left. */
function mergeShortest(phrases: readonly Token[][], maximum: number): Token[][] {
  const merged = [...phrases];
  while (merged.length > maximum && merged.length > 1) {
    // Entry i is the length of phrases i and i + 1 together. Lengths 3, 1, 2, 4 give 4, 3, 6, so
    // the middle two are joined, leaving 3, 3, 4.
    const lengths = merged
      .slice(1)
      .map((phrase, index) => textOf([...(merged[index] ?? []), ...phrase]).length);
    const shortest = lengths.indexOf(Math.min(...lengths));
    merged.splice(shortest, 2, merged.slice(shortest, shortest + 2).flat());
  }
  return merged;
}

const textOf = (tokens: readonly Token[]): string => tokens.map(({ surface }) => surface).join('');

/**
 * A token without a reading lends its surface, so the joined reading has no gap.
 */
const toPiece = (tokens: readonly Token[]): Piece => ({
  text: textOf(tokens),
  reading: tokens.map(({ surface, reading }) => reading || surface).join(''),
  ruby: toRubySegmentsForTokens(tokens),
});

/** Where nothing is known of its words: at the punctuation, else in equal slices. */
function splitPlainText(text: string, reading: string, maxChunks: number): Piece[] {
  const plain = text.replace(/\s+/gu, ' ').trim();
  const parts = plain.split(SEPARATORS).filter(Boolean);
  const pieces = parts.length >= 2 ? parts : slice(parts[0] ?? plain, Math.min(maxChunks, 5));
  // The reading can't be divided without tokens, so it is kept only when the text stays in one
  // piece.
  return pieces.map((piece) => ({
    text: piece,
    reading: pieces.length === 1 ? reading || piece : '',
    ruby: [{ text: piece }],
  }));
}

function slice(text: string, parts: number): string[] {
  const characters = Array.from(text);
  // Up to 6 characters are cut in pairs, so 5 give 2, 2 and 1; 12 characters in 5 parts get size 3
  // and make 4 pieces. An empty text makes none.
  const size = characters.length <= 6 ? 2 : Math.ceil(characters.length / parts);
  const starts = Array.from({ length: Math.ceil(characters.length / size) }, (_, index) => index * size);
  return starts.map((start) => characters.slice(start, start + size).join(''));
}

/** The board never shows the answer as it is, where another order says something else. */
function outOfOrder(answer: readonly SentenceChunk[], shuffled: SentenceChunk[]): SentenceChunk[] {
  // Texts are compared and not ids, since two chunks with the same text can change places and the
  // sentence still reads the same.
  const inOrder = shuffled.every(({ text }, index) => text === answer[index]?.text);
  const [first, ...others] = shuffled;
  const differs = others.some(({ text }) => text !== first?.text);
  // Moving the first chunk to the end is enough, because such a turn repeats the same order only
  // if all texts are equal, which has been ruled out: A, A, B becomes A, B, A.
  return first && inOrder && differs ? [...others, first] : shuffled;
}
