import type { ComparisonBlock } from '@wendle/common';
import { expect, test } from 'vitest';
import { linkPaths, spreadCentres } from './link-paths';

const blockWith = (source: number[], target: number[]) =>
  ({ links: [{ kind: 'meaning', note: '', source, target }] }) as unknown as ComparisonBlock;

test('curves leave their words upright and meet in the middle', () => {
  const anchors = { source: [{ x: 10, y: 20 }], target: [{ x: 30, y: 60 }] };
  expect(linkPaths(blockWith([0], [0]), anchors)).toEqual([
    { link: 0, d: 'M 10 20 C 10 40, 20 40, 20 40 M 20 40 C 20 40, 30 40, 30 60' },
  ]);
});

test('a link without a drawn word on one side has no curve', () => {
  const anchors = { source: [{ x: 12.25, y: 20 }], target: [undefined] };
  expect(linkPaths(blockWith([0], [0]), anchors)).toEqual([]);
  expect(linkPaths(blockWith([0], []), anchors)).toEqual([]);
});

test.each([
  ['spread over the row', [20, 40, 20], 120, [10, 60, 110]],
  ['at the smallest gap', [20, 40], 64, [10, 44]],
  ['around one that is not drawn', [20, undefined, 40], 100, [10, undefined, 80]],
  ['alone at the start', [30], 100, [15]],
])('finds the middles of items %s', (_, widths, row, expected) =>
  expect(spreadCentres(widths, row, 4)).toEqual(expected),
);
