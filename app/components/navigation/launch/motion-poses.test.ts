/*
 * Checks the pose functions at the moments where a mistake would show: both ends of a cycle, where
 * one cycle meets the next, and the turning points between.
 */
import { expect, it } from 'vitest';
import {
  breathScale,
  pressedScale,
  spreadRing,
  strokeWindow,
  traceOpacity,
  turnedPage,
  writtenBox,
} from './motion-poses';
import { easeInOutCubic, easeOutBack } from './motion-timing';

const page = { from: 0.243, to: 0.783, lift: 4 };
const ring = { from: 0.31, to: 1 };
const stroke = { from: 0.731, to: 0.938, direction: 'out' } as const;

it.each([0, 1])('shows the whole logo at rest at %i', (end) => {
  expect(breathScale(end)).toBeCloseTo(1);
  expect(pressedScale(end)).toBeCloseTo(1);
  const { scaleX, lift } = turnedPage(end, page);
  // A turned page ends mirrored, with a scale of -1, so only the size of the scale is compared.
  expect([Math.abs(scaleX), lift]).toEqual([1, expect.closeTo(0)]);
  expect(spreadRing(end, ring).opacity).toBe(0);
  expect(traceOpacity(end, stroke)).toBe(0);
  expect(strokeWindow(end, stroke).opacity).toBe(1);
});

it('keeps a sliver of a page that stands on edge, at its highest', () => {
  expect(turnedPage((page.from + page.to) / 2, page)).toEqual({ scaleX: 0.02, lift: 4 });
});

it('leaves only the guide of a mark between the fading of the old one and its turn', () => {
  // At 0.4 the old mark has been gone since 0.115 and the new one waits until 0.731, so the guide
  // has its full strength.
  expect(strokeWindow(0.4, stroke).opacity).toBe(0);
  expect(traceOpacity(0.4, stroke)).toBeCloseTo(0.28);
});

it('springs past its goal and back', () => {
  expect([easeInOutCubic(0.5), easeOutBack(0), easeOutBack(1)]).toEqual([0.5, expect.closeTo(0), 1]);
  // With x - 1 = -0.41 the curve gives 1 - 0.179 + 0.269, about 1.09.
  expect(easeOutBack(0.59)).toBeCloseTo(1.09, 2);
});

it.each([
  ['up', { x: 0, y: 25, width: 130, height: 105 }],
  ['down', { x: 0, y: 0, width: 130, height: 100 }],
  ['right', { x: 0, y: 0, width: 100, height: 130 }],
  ['out', { x: 25, y: 0, width: 80, height: 130 }],
] as const)('writes %s until the whole mark is open', (direction, expected) => {
  expect(writtenBox(direction, 1)).toEqual(expected);
});
