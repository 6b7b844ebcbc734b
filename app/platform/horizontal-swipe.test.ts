/*
 * Checks the limits at which a drag counts as a swipe, and which page or boundary the swipe leads
 * to.
 */
import { expect, it } from 'vitest';
import { resolveHorizontalSwipe, swipeDirection } from './horizontal-swipe';

// A fifth of 360 is 72, so 71 fails; a fifth of 250 is 50, so the minimum of 56 holds. 120 is
// exactly 1.2 times 100, and it must be more.
it.each([
  ['as long as a fifth of the page', -72, 0, 360, 'left'],
  ['a point shorter', 71, 0, 360, null],
  ['on a narrow page', 56, 0, 250, 'right'],
  ['too steep', 100, 90, 360, null],
  ['exactly as steep as it may not be', 120, 100, 360, null],
])('takes a drag %s for a swipe or not', (_name, x, y, pageWidth, expected) => {
  expect(swipeDirection(x, y, pageWidth)).toBe(expected);
});

it.each([
  ['left', 1, { type: 'select', index: 2 }],
  ['right', 1, { type: 'select', index: 0 }],
  ['left', 2, { type: 'boundary', direction: 'left' }],
  ['right', 0, { type: 'boundary', direction: 'right' }],
] as const)('leads a swipe to the %s from page %i of three', (direction, index, expected) => {
  expect(resolveHorizontalSwipe({ direction, index, pageCount: 3 })).toEqual(expected);
});
