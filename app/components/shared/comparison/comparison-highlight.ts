import {
  type ActiveSource,
  type AlignmentLink,
  type ComparisonBlock,
  type ComparisonDocument,
  type PartReading,
  type ReadingSpan,
  sourcePartReading,
} from '@wendle/common';
import type { Tone } from '../theme/tone';

type Side = 'source' | 'target';

/** What is picked in a block: a source part, a piece of the translation, or a link between them. */
export interface ComparisonSelection {
  readonly side: Side | 'link';
  readonly index: number;
}

/** What lights up in a block, by index. */
export interface BlockHighlight {
  readonly links: ReadonlySet<number>;
  readonly source: ReadonlySet<number>;
  readonly target: ReadonlySet<number>;
}

/** A link in words. */
export interface CorrespondenceRow {
  readonly linkIndex: number;
  readonly kind: AlignmentLink['kind'];
  readonly note: string;
  readonly source: string;
  readonly target: string;
}

/** A range of the source text in code points; the end is exclusive. */
export interface CharacterRange {
  readonly start: number;
  readonly end: number;
}

export const LINK_TONES: readonly Tone[] = ['brand', 'info', 'success', 'warning', 'accent', 'danger'];

export const toneFor = (linkIndex: number): Tone =>
  LINK_TONES[Math.max(0, linkIndex) % LINK_TONES.length] ?? 'brand';

/** The first link that holds the part or piece, whose tone it wears; -1 without one. */
export const linkIndexFor = (block: ComparisonBlock, side: Side, index: number): number =>
  block.links.findIndex((link) => link[side].includes(index));

/** A selection lights up all that it corresponds to; without one the parts being said do. */
export function blockHighlight(
  { links }: ComparisonBlock,
  selection: ComparisonSelection | null,
  activeSources: readonly number[] = [],
): BlockHighlight {
  const isChosen = (link: AlignmentLink, index: number) => {
    if (!selection) return link.source.some((part) => activeSources.includes(part));
    return selection.side === 'link'
      ? index === selection.index
      : link[selection.side].includes(selection.index);
  };
  const chosen = links.flatMap((link, index) => (isChosen(link, index) ? [{ link, index }] : []));
  const lit = (side: Side) =>
    new Set([
      ...chosen.flatMap(({ link }) => link[side]),
      ...(selection?.side === side ? [selection.index] : []),
    ]);
  return { links: new Set(chosen.map(({ index }) => index)), source: lit('source'), target: lit('target') };
}

export function toggleSelection(
  current: ComparisonSelection | null,
  tapped: ComparisonSelection,
): ComparisonSelection | null {
  return current?.side === tapped.side && current.index === tapped.index ? null : tapped;
}

export function correspondenceRows(
  { links, source, target }: ComparisonBlock,
  highlight: BlockHighlight,
  onlyHighlighted: boolean,
): CorrespondenceRow[] {
  return links.flatMap((link, linkIndex) => {
    if (link.kind === 'punctuation' || (onlyHighlighted && !highlight.links.has(linkIndex))) return [];
    return {
      linkIndex,
      kind: link.kind,
      note: link.note.trim(),
      source: inOrder(link.source)
        .map((index) => source[index]?.text ?? '')
        .join(''),
      target: inOrder(link.target)
        .map((index) => target[index] ?? '')
        .join('')
        .trim(),
    };
  });
}

export const sourceReadings = (
  block: ComparisonBlock,
  readings: readonly ReadingSpan[] = [],
): PartReading[] => block.source.map((part) => sourcePartReading(part, readings));

export const activeSourcesByBlock = (blockCount: number, active: readonly ActiveSource[]): number[][] =>
  Array.from({ length: blockCount }, (_, index) =>
    active.filter(({ block }) => block === index).map(({ source }) => source),
  );

export const activeSourcesInRanges = (
  { blocks }: ComparisonDocument,
  ranges: readonly CharacterRange[],
): ActiveSource[] =>
  blocks.flatMap((block, index) =>
    block.source.flatMap((part, source) =>
      ranges.some((range) => range.end > part.start && range.start < part.end)
        ? { block: index, source }
        : [],
    ),
  );

export const isPunctuationText = (text: string): boolean => /^[\p{P}\p{S}\s]+$/u.test(text);

const inOrder = (indexes: readonly number[]) => [...indexes].sort((a, b) => a - b);
