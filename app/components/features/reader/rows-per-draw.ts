import type { ReaderSegmentItem } from './reader-segments-cache';

/** So much text is drawn in one go without a pause that anybody feels; it fills the first screen too. */
const CHARACTERS_PER_DRAW = 160;

/** How many rows to draw at once: fewer where the paragraphs are long. */
export function rowsPerDraw(segments: readonly ReaderSegmentItem[], most: number): number {
  const length = segments.reduce((sum, { text }) => sum + text.length, 0);
  const average = length / Math.max(1, segments.length);
  return Math.max(1, Math.min(most, Math.ceil(CHARACTERS_PER_DRAW / Math.max(1, average))));
}
