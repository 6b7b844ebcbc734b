import { expect, test } from 'vitest';
import { cardGridLayout, chunkRows, contentGrid, gridColumns } from '../list/card-grid-layout';
import { columnGutter, headerLeadingPadding } from './content-column';
import { sideNavFor, webContainerInset, webLayoutFor } from './web-layout';

test.each([
  [400, true, { navWidth: 0, contentWidth: 400, gutter: 20, gap: 32, rail: 320, twoColumns: false }],
  [1024, true, { navWidth: 84, contentWidth: 940, gutter: 24, gap: 32, rail: 320, twoColumns: true }],
  [1180, true, { navWidth: 84, contentWidth: 1096, gutter: 24, gap: 40, rail: 352, twoColumns: true }],
  [1280, true, { navWidth: 248, contentWidth: 1032, gutter: 24, gap: 32, rail: 320, twoColumns: true }],
  [1280, false, { navWidth: 0, contentWidth: 1280, gutter: 24, gap: 40, rail: 352, twoColumns: true }],
])('a wide page in a window of %i points, with navigation: %s', (width, withNav, expected) => {
  expect(webLayoutFor(width, { withNav })).toEqual(expected);
});

test('a phone held sideways keeps its form, and its page the room between the insets', () => {
  expect(webLayoutFor(844, { pageWidth: 844 - 40 - 48 })).toMatchObject({ navWidth: 84, contentWidth: 672 });
});

test('measures change at their widths', () => {
  expect([700, 800, 1279, 1280].map(sideNavFor)).toEqual([null, 'rail', 'rail', 'sidebar']);
  expect([1600, 1000, 500].map(webContainerInset)).toEqual([160, 24, 20]);
  expect([0, 300, 700, 1000, 2000].map((width) => gridColumns(width))).toEqual([1, 1, 2, 3, 3]);
  expect([1000, 375].map((width) => columnGutter(width))).toEqual([140, 20]);
  expect([headerLeadingPadding(20, 0), headerLeadingPadding(20, 70), headerLeadingPadding(100, 70)]).toEqual([
    20, 78, 100,
  ]);
});

test('cards share the width that is left between gaps and gutters', () => {
  expect(contentGrid(600)).toEqual({ columns: 1, gap: 14 });
  expect(contentGrid(700)).toEqual({ columns: 2, gap: 14, itemWidth: 343 });
  expect(cardGridLayout(1024)).toEqual({ columns: 3, gap: 14, gutter: 20, itemWidth: 318 });
  expect(cardGridLayout(1400)).toEqual({ columns: 3, gap: 14, gutter: 160, itemWidth: 350 });
});

test('rows hold the items in order', () => {
  expect(chunkRows([1, 2, 3, 4, 5], 2)).toEqual([[1, 2], [3, 4], [5]]);
  expect(chunkRows([1, 2], 0)).toEqual([[1], [2]]);
  expect(chunkRows([], 3)).toEqual([]);
});
