import { expect, test } from 'vitest';
import { HUB_TOOL_KEYS } from '../tool-layout';
import { dragTargetIndex, moveToolPosition, orderFromPositions, toolPositions } from './tool-positions';

test.each([
  [101, 1],
  [102, 2],
  [-30, 0],
  [1000, 7],
])('a row that is %d points down has reached slot %d', (offset, slot) => {
  expect(dragTargetIndex(0, offset, 68, 8)).toBe(slot);
});

test.each([
  [1, 4, 'kana-chart furigana-converter sentence translation strokes text-audio level-test typing'],
  [7, 5, 'kana-chart strokes furigana-converter sentence translation typing text-audio level-test'],
])('the rows between slots %d and %d make room', (from, to, order) => {
  const moved = moveToolPosition(toolPositions(HUB_TOOL_KEYS), from, to);
  expect(orderFromPositions(moved).join(' ')).toBe(order);
});
