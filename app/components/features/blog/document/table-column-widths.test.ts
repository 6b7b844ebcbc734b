/*
 * Pins the width rules for table columns: estimate, limits, column count and growth to the frame.
 */
import type { BlogTableRow } from '@wendle/common';
import { expect, test } from 'vitest';
import { fitColumnWidths, tableColumnWidths } from './table-column-widths';

const row = (...texts: string[]): BlogTableRow => ({
  type: 'tableRow',
  content: texts.map((text) => ({
    type: 'tableCell',
    content: [{ type: 'paragraph', content: [{ type: 'text', text }] }],
  })),
});

// Hiragana: 8 letters × 14 × 0.55 = 61.6, plus 28 is 89.6, so 90. Four kana make 84, raised to 88;
// the sentence passes 220 and is cut to it.
test.each([
  ['Hiragana', 90],
  ['ひらがな', 88],
  ['日本語の勉強', 112],
  ['It is drizzling, but you need no umbrella.', 220],
])('a column of "%s" is %s wide', (text, width) => {
  expect(tableColumnWidths({ content: [row(''), row(text)] })).toEqual([width]);
});

test('the longest row tells the number of columns', () => {
  expect(tableColumnWidths({ content: [row('a'), row('a', 'b', 'c'), row()] })).toEqual([88, 88, 88]);
});

// For 300 there are 298 inside, and 90 × 298 / 178 = 150.7 is floored to 150. The frames of 170
// and 0 hold less than 178, so the widths stay.
test.each([
  [300, [150, 147]],
  [170, [90, 88]],
  [0, [90, 88]],
])('in a frame of %s points the columns are %j', (frame, widths) => {
  expect(fitColumnWidths([90, 88], frame)).toEqual(widths);
});
