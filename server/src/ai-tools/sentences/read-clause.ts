import type { StoredJapaneseToken } from '@wendle/common';
import { type Clause, writeClause } from './clause';

/** The tokens of a text that sentences are made of; null for others. */
export type KeptTokens = (text: string) => readonly StoredJapaneseToken[] | null;

/** The tokens of a written clause, put together from those of its words; null when one isn't kept. */
export function readClause(clause: Clause, kept: KeptTokens): StoredJapaneseToken[] | null {
  const tokens: StoredJapaneseToken[] = [];
  let length = 0;
  for (const { text, end = Number.POSITIVE_INFINITY } of cutClause(clause)) {
    const found = (PARTICLES.get(text) ?? kept(text))?.filter((token) => token.start < end);
    if (!found) return null;
    for (const token of found) {
      tokens.push({ ...token, start: length });
      length += token.surface.length;
    }
  }
  return tokens;
}

/** A kept text; of one that a joint changed, the beginning. */
interface Piece {
  text: string;
  end?: number;
}

function cutClause(clause: Clause): Piece[] {
  const chunks = writeClause(clause);
  const last = chunks.at(-1)?.text ?? '';
  const before = chunks.filter(({ role }) => role !== 'verb' && typeof role !== 'number');
  const pieces = before.flatMap((chunk) => chunk.pieces.map((text) => ({ text })));
  if (!('episode' in clause)) return [...pieces, { text: last }];
  // What happened is kept whole, since its words tell how to read each other.
  const { chunks: told, source } = clause.episode;
  if (!clause.leads && clause.joined !== 'such') return [...pieces, { text: source }];
  const end = told.slice(0, -1).join('').length;
  return [...pieces, ...(end > 0 ? [{ text: source, end }] : []), { text: last }];
}

const particle = (surface: string, ...posDetail: string[]): [string, StoredJapaneseToken[]] => [
  surface,
  [{ surface, start: 0, reading: surface, pos: '助詞', posDetail }],
];

/** By themselves they may be other words: で begins a sentence, too. */
const PARTICLES = new Map<string, StoredJapaneseToken[]>([
  ...[...'をにでへとが'].map((text) => particle(text, '格助詞', '一般')),
  particle('は', '係助詞'),
  particle('の', '連体化'),
  ['な', [{ surface: 'な', start: 0, reading: 'な', lemma: 'だ', pos: '助動詞' }]],
]);
