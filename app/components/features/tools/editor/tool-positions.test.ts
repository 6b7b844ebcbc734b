/*
 * Checks the arithmetic behind dragging without any gesture: the slot reached, the order after a
 * move and the scroll speed.
 */
import { expect, test } from 'vitest';
import { HUB_TOOL_KEYS } from '../tool-layout';
import {
  dragTargetIndex,
  edgeScrollSpeed,
  moveToolPosition,
  orderFromPositions,
  toolPositions,
} from './tool-positions';

// Rows are 68 high: 101 / 68 is 1.49 and rounds to 1, 102 / 68 is 1.5 and rounds to 2. The other
// two are held within 0 and 7.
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

// A finger at 140 is 24 points inside the 64 point zone that starts at 100, as seen from its inner
// end, so the speed is 24 / 64 * 640 = 240 upwards.
test('a page scrolls faster the closer the finger is to its edge, and not away from it', () => {
  const edges = { top: 100, bottom: 700 };
  const speeds = [0, 100, 140, 400, 660, 700, 900].map((finger) => edgeScrollSpeed(finger, edges));
  expect(speeds).toEqual([-640, -640, -240, 0, 240, 640, 640]);
});
