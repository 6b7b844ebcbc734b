import { expect, test } from 'vitest';
import { resolveToolLayout, visibleToolKeys } from './tool-layout';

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
  const layout = resolveToolLayout({ order: 'none', hidden: ['typing', 'word-book', 'typing', 3] });
  expect(layout.hidden).toEqual(['typing']);
  expect(visibleToolKeys(layout)).toHaveLength(7);
});
