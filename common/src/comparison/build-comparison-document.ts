/*
 * Turns a checked analysis of a text and its translation into one document with offsets. The
 * blocks must join to exactly the given text and translation, and the readings to the text, before
 * any block is built. Then each block in order has its target cut, its links checked against the
 * pieces and its source parts placed. The first broken rule throws, so a caller gets a whole
 * document or none.
 */
import type { PrimaryLanguageCode } from '../languages';
import {
  type AlignedCue,
  type AlignmentLink,
  COMPARISON_VERSION,
  type ComparisonBlock,
  type ComparisonDocument,
  isReadable,
  type ReadingSpan,
} from './comparison-document';

export interface ComparisonInput {
  text: string;
  language: PrimaryLanguageCode;
  translation: string;
  readings: ReadingSpan[];
  cues: AlignedCue[];
  analysis: { blocks: AnalysisBlock[] };
}

/** A block as an analysis gives it: the target pieces are ranges of its translation, in code points. */
export interface AnalysisBlock {
  source: string[];
  translation: string;
  targetRanges: { start: number; end: number }[];
  links: AlignmentLink[];
}

/** Throws an error that names the first broken rule. */
export function buildComparisonDocument(input: ComparisonInput): ComparisonDocument {
  const { text, translation, readings, analysis } = input;
  const isSameText =
    analysis.blocks.flatMap((block) => block.source).join('') === text &&
    analysis.blocks.map((block) => block.translation).join('') === translation;
  if (!isSameText) throw new Error('ALIGNMENT_TEXT_CHANGED');
  if (readings.map((span) => span.text).join('') !== text) throw new Error('INVALID_READING_ALIGNMENT');

  // Runs on across the blocks, so offsets count from the start of the whole text and the blocks
  // must be mapped in order.
  let offset = 0;
  const blocks = analysis.blocks.map((block, index): ComparisonBlock => {
    const target = cutTarget(block, index);
    checkLinks(block.links, { source: block.source, target }, index);
    const source = block.source.map((part) => {
      const start = offset;
      // Spreading counts code points: '𠮷の' moves the offset by 2, though its length is 3.
      offset += [...part].length;
      return { text: part, start, end: offset };
    });
    return { translation: block.translation, target, links: block.links, source };
  });
  return {
    version: COMPARISON_VERSION,
    sourceText: text,
    targetLanguage: input.language,
    translation,
    readings,
    cues: input.cues,
    blocks,
  };
}

function cutTarget({ source, translation, targetRanges }: AnalysisBlock, block: number): string[] {
  const broken = new Error(`INVALID_ALIGNMENT_PARTS:block=${block}`);
  const characters = [...translation];
  let cursor = 0;
  const pieces = targetRanges.map(({ start, end }) => {
    // A range must begin where the last one ended and hold at least one character, so gaps,
    // overlaps and empty pieces fail. 0–3 followed by 4–9 throws, since the cursor stands at 3.
    // The start needs no integer check of its own, as it must equal a cursor that takes only
    // checked ends.
    const isNext = start === cursor && Number.isInteger(end) && end > start && end <= characters.length;
    if (!isNext) throw broken;
    cursor = end;
    return characters.slice(start, end).join('');
  });
  const isWhole = pieces.length > 0 && cursor === characters.length;
  // The ranges must also reach the end: 0–8 of nine characters leaves the cursor at 8 and throws.
  if (!isWhole || source.length === 0 || source.includes('')) throw broken;
  return pieces;
}

const SIDES = ['source', 'target'] as const;

function checkLinks(
  links: readonly AlignmentLink[],
  parts: Record<(typeof SIDES)[number], readonly string[]>,
  block: number,
): void {
  const used = { source: new Set<number>(), target: new Set<number>() };
  links.forEach((link, index) => {
    const sides = SIDES.filter((side) => link[side].length > 0).length;
    if (sides === 0) throw new Error('EMPTY_ALIGNMENT_LINK');
    // An unmatched link fills exactly one side and needs a note that isn't blank; the other kinds
    // need both sides.
    const isSound = link.kind === 'unmatched' ? sides === 1 && link.note.trim() !== '' : sides === 2;
    if (!isSound) throw new Error('INVALID_ALIGNMENT_LINK');
    for (const side of SIDES) {
      const ids = link[side];
      const count = parts[side].length;
      // Runs before the range check, so [9, 9] counts as a duplicate even when there is no part 9.
      // Only repeats within one link fail; two links may share a part.
      if (new Set(ids).size < ids.length) throw new Error('DUPLICATE_ALIGNMENT_REFERENCE');
      for (const id of ids) {
        if (!Number.isInteger(id) || id < 0 || id >= count) {
          const place = `block=${block}:link=${index}:side=${side}:id=${id}:count=${count}`;
          throw new Error(`INVALID_ALIGNMENT_REFERENCE:${place}`);
        }
        used[side].add(id);
      }
    }
  });
  // Runs after all links are collected. A part without a letter or number, such as ', ', may stay
  // unlinked.
  const isComplete = SIDES.every((side) =>
    parts[side].every((part, index) => used[side].has(index) || !isReadable(part)),
  );
  if (!isComplete) throw new Error('INCOMPLETE_ALIGNMENT');
}
