import { expect, it } from 'vitest';
import { layoutBoard } from './board-layout';
import { flowLayout, insertionIndex, previewOrder, zoneAt } from './flow-layout';

const options = { gap: 8, rowGap: 8, tileHeight: 48 };

it('fills rows that just fit, and centres them', () => {
  const { boxes, rows, height } = flowLayout([50, 42, 30], 100, { ...options, originX: 12, originY: 12 });
  expect([rows, height]).toEqual([2, 104]);
  expect(boxes.map(({ x, y }) => [x, y])).toEqual([
    [12, 12],
    [70, 12],
    [47, 68],
  ]);
  expect(flowLayout([], 100, options)).toEqual({ boxes: [], rows: 0, height: 0 });
  expect(flowLayout([300, 20], 100, options).boxes.map(({ width }) => width)).toEqual([100, 20]);
  expect(flowLayout([30, 30], 0, options).rows).toBe(2);
});

it('finds the place between the tiles of the nearest row', () => {
  const { boxes } = flowLayout([40, 40, 40, 40], 100, options);
  const middleOfRow = [24, 80];
  const at = (x: number, y = middleOfRow[0] ?? 0) => insertionIndex(boxes, x, y);
  expect([at(0), at(50), at(99), at(0, 80), at(99, 80), at(50, 500)]).toEqual([0, 1, 2, 2, 4, 3]);
  // Just between two rows, the upper one.
  expect(at(0, 52)).toBe(0);
  expect(insertionIndex([], 50, 50)).toBe(0);
});

it('shows the answer as a drop would leave it', () => {
  expect(previewOrder(['a', 'b'], 'c', 1, 1)).toEqual(['a', 'c', 'b']);
  expect(previewOrder(['a', 'b', 'c'], 'a', 1, 2)).toEqual(['b', 'c', 'a']);
  expect(previewOrder(['a', 'b'], 'a', 0, -1)).toEqual(['b']);
});

it('keeps the height of the answer while tiles come and go, and takes drops a little below it', () => {
  const tiles = ['0', '1', '2'].map((id) => ({ id, text: id, target: false }));
  const widths = { 0: 60, 1: 60, 2: 60 };
  const board = (placed: string[], measured: Record<string, number> = widths) =>
    layoutBoard({
      width: 160,
      widths: measured,
      answer: tiles,
      pool: tiles,
      placed,
      finished: false,
      preview: null,
    });
  expect(board([]).answerHeight).toBe(board(['0', '1', '2']).answerHeight);
  const { answerHeight, answerBottom } = board([]);
  expect([zoneAt(answerHeight + 9, answerBottom), zoneAt(answerHeight + 10, answerBottom)]).toEqual([1, 0]);
  expect([board([], { 0: 60 }).height, board([], { 0: 60 }).boxes.size]).toEqual([140, 0]);
});
