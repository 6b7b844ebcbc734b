/*
 * Checks the pure layout functions without the stored preference or any rendering. The expected
 * orders rest on the default shelf of eight tools, which begins with kana-chart and ends with
 * typing.
 */
import { expect, test } from 'vitest';
import {
  DEFAULT_TOOL_LAYOUT,
  isDefaultToolLayout,
  moveTool,
  resolveToolLayout,
  setToolHidden,
  visibleToolKeys,
} from './tool-layout';

// In the second case typing is missing and follows level-test by default, so it lands right behind
// it at the front. In the third, kana-chart has no earlier tool and goes first.
test.each([
  [
    'typing kana-chart',
    'typing kana-chart strokes furigana-converter sentence translation text-audio level-test',
  ],
  [
    'level-test kana-chart',
    'level-test typing kana-chart strokes furigana-converter sentence translation text-audio',
  ],
  [
    'strokes strokes word-book',
    'kana-chart strokes furigana-converter sentence translation text-audio level-test typing',
  ],
])('a stored order of %s takes in the other tools', (stored, order) => {
  expect(resolveToolLayout({ order: stored.split(' ') }).order.join(' ')).toBe(order);
});

test('hides what is hidden, and nothing unknown', () => {
  // A stored order that isn't a list counts as empty, which leaves the default one.
  const layout = resolveToolLayout({ order: 'none', hidden: ['typing', 'word-book', 'typing', 3] });
  expect(layout.hidden).toEqual(['typing']);
  expect(visibleToolKeys(layout)).toHaveLength(7);
});

test('a move stops at the ends, and one that leads nowhere changes nothing', () => {
  const moved = moveTool(DEFAULT_TOOL_LAYOUT, 0, 99);
  expect(moved.order.at(-1)).toBe('kana-chart');
  expect(isDefaultToolLayout(moved)).toBe(false);
  expect(isDefaultToolLayout(moveTool(moved, 7, -1))).toBe(true);
  // Place 8 is clamped to 7, so the very same object comes back.
  expect(moveTool(moved, 7, 8)).toBe(moved);
});

test('a tool that is hidden and shown again leaves the layout as it was', () => {
  const hidden = setToolHidden(setToolHidden(DEFAULT_TOOL_LAYOUT, 'typing', true), 'strokes', true);
  expect(hidden.hidden).toEqual(['typing', 'strokes']);
  // Hiding a hidden tool again moves it to the end without doubling it.
  expect(setToolHidden(hidden, 'typing', true).hidden).toEqual(['strokes', 'typing']);
  const shown = setToolHidden(setToolHidden(hidden, 'typing', false), 'strokes', false);
  expect(isDefaultToolLayout(shown)).toBe(true);
});
