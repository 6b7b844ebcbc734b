import type { KeyVocabularyItem, Token } from '@wendle/common/contract';
import type { Tone } from '@/components/shared/theme/tone';
import { type ReaderToken, reuseTokens } from '../text/reader-tokens';

/** Who says a line of dialogue. */
export interface SegmentSpeaker {
  readonly name: string;
  readonly tone: Tone;
  readonly side: 'start' | 'end';
  /** Whether another speaker, or nobody, spoke before. */
  readonly showName: boolean;
}

/** One row of the article: a paragraph or a line of dialogue. */
export interface ReaderSegmentItem {
  readonly id: string;
  readonly text: string;
  readonly translation: string;
  readonly tokens: readonly ReaderToken[];
  readonly speaker: SegmentSpeaker | null;
  readonly hasAudio: boolean;
}

/** What the tokens of a segment are made of. The lists are compared by identity. */
interface TokenInputs {
  readonly stored: readonly Token[] | undefined;
  readonly vocabulary: readonly KeyVocabularyItem[];
  readonly text: string;
  readonly savedKey: string;
}

/** Built when the first asks, for most paragraphs are drawn later or never. */
type TokensOnDemand = () => readonly ReaderToken[];

/** Keeps the records of a screen's rows, so that a row redraws only when something in it has changed. */
export class ReaderSegmentsCache {
  private readonly tokens = new Map<string, { inputs: TokenInputs; tokens: TokensOnDemand }>();
  private readonly items = new Map<string, ReaderSegmentItem>();
  private rows: readonly ReaderSegmentItem[] = [];

  tokensFor(id: string, inputs: TokenInputs, build: TokensOnDemand): TokensOnDemand {
    const last = this.tokens.get(id);
    if (last && sameInputs(last.inputs, inputs)) return last.tokens;
    const tokens = onDemand(last ? () => reuseTokens(last.tokens(), build()) : build);
    this.tokens.set(id, { inputs, tokens });
    return tokens;
  }

  segment(item: ReaderSegmentItem): ReaderSegmentItem {
    const last = this.items.get(item.id);
    if (last && sameItem(last, item)) return last;
    this.items.set(item.id, item);
    return item;
  }

  /** The same list as long as nothing in it changes. */
  list(rows: readonly ReaderSegmentItem[]): readonly ReaderSegmentItem[] {
    const isSame = rows.length === this.rows.length && rows.every((row, index) => row === this.rows[index]);
    if (!isSame) this.rows = rows;
    return this.rows;
  }
}

function onDemand(build: TokensOnDemand): TokensOnDemand {
  let waiting: TokensOnDemand | null = build;
  let tokens: readonly ReaderToken[] = [];
  return () => {
    if (waiting) tokens = waiting();
    waiting = null;
    return tokens;
  };
}

const sameInputs = (a: TokenInputs, b: TokenInputs): boolean =>
  a.stored === b.stored && a.vocabulary === b.vocabulary && a.text === b.text && a.savedKey === b.savedKey;

const sameItem = (a: ReaderSegmentItem, b: ReaderSegmentItem): boolean =>
  a.text === b.text &&
  a.translation === b.translation &&
  a.tokens === b.tokens &&
  a.hasAudio === b.hasAudio &&
  sameSpeaker(a.speaker, b.speaker);

const sameSpeaker = (a: SegmentSpeaker | null, b: SegmentSpeaker | null): boolean =>
  a === b ||
  (a !== null &&
    b !== null &&
    a.name === b.name &&
    a.tone === b.tone &&
    a.side === b.side &&
    a.showName === b.showName);
