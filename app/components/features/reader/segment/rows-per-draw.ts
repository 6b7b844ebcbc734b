import type { ReaderSegmentItem } from './reader-segments-cache';

/** How much text is drawn in one go, in characters. */
export const DRAWN_AT_ONCE = {
  /** What fills the first screen below the article's head. */
  firstOnPhone: 110,
  firstOnWide: 330,
  /** More would hold up a finger that scrolls. */
  later: 100,
};

/** How many rows hold so many characters: fewer where the paragraphs are long. */
export function rowsPerDraw(
  segments: readonly ReaderSegmentItem[],
  characters: number,
  most: number,
): number {
  const length = segments.reduce((sum, { text }) => sum + text.length, 0);
  return Math.max(1, Math.min(most, Math.ceil((characters * segments.length) / Math.max(1, length))));
}
