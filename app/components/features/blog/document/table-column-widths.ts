/*
 * Sizes table columns without measuring drawn text. tableColumnWidths estimates the widest cell of
 * each column from its characters and keeps it within limits; fitColumnWidths can then stretch
 * such widths over a frame. cellText flattens a cell to the one line that is estimated.
 */
import { type BlogTableRow, getBlogInlineText } from '@wendle/common';

export const TABLE_FONT_SIZE = 14;

const CELL_INSET = 28;
const FRAME_BORDERS = 2;
export const NARROWEST_COLUMN = 88;
const WIDEST_COLUMN = 220;

const WIDE_CHARACTER = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}\p{Script=Hangul}]/u;

/** Wide enough for the longest text of each column, within limits. */
export function tableColumnWidths({ content: rows }: { content: readonly BlogTableRow[] }): number[] {
  // Rows may differ in length. The 0 gives an empty table no columns, where Math.max alone would
  // give -Infinity.
  const columnCount = Math.max(0, ...rows.map(({ content }) => content.length));
  return Array.from({ length: columnCount }, (_, column) => {
    const natural = Math.max(...rows.map((row) => estimateTextWidth(cellText(row, column))));
    return Math.round(Math.min(Math.max(natural + CELL_INSET, NARROWEST_COLUMN), WIDEST_COLUMN));
  });
}

/** In one line, by the usual widths of characters. */
export function estimateTextWidth(text: string, fontSize = TABLE_FONT_SIZE): number {
  // Array.from walks code points, so a character stored as a surrogate pair counts once.
  return fontSize * sumOf(Array.from(text, (character) => (WIDE_CHARACTER.test(character) ? 1 : 0.55)));
}

/** Columns that leave room in the frame grow to fill it. */
export function fitColumnWidths(widths: readonly number[], frameWidth: number): readonly number[] {
  const inside = frameWidth - FRAME_BORDERS;
  const total = sumOf(widths);
  // A table too wide for the frame keeps its widths, and a total of 0 never becomes a divisor.
  if (total <= 0 || total >= inside) return widths;
  // Flooring keeps the sum within the frame: 90 and 88 in 300 become 150 and 147, which is 297 of
  // 298.
  return widths.map((width) => Math.floor((width * inside) / total));
}

export const sumOf = (widths: readonly number[]): number => widths.reduce((sum, width) => sum + width, 0);

export function cellText({ content }: BlogTableRow, column: number): string {
  // A row shorter than the longest has no cell here and counts as empty text.
  const paragraphs = content[column]?.content ?? [];
  return paragraphs.map((paragraph) => getBlogInlineText(paragraph.content)).join(' ');
}
