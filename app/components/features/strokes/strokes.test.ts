import { parseStrokeText } from '@wendle/common';
import { describe, expect, it } from 'vitest';
import { flattenStrokePath } from './flatten-stroke-path';
import { prepareStrokes } from './prepare-strokes';
import { wordStrokeCharacters } from './stroke-characters';
import { strokeGridGeometry } from './stroke-grid-geometry';
import { buildTimeline } from './stroke-timeline';

describe('a path becomes points', () => {
  it.each([
    ['M 10 10 20 20 30 30', 3, { x: 30, y: 30 }],
    ['m 10 10 5 0', 2, { x: 15, y: 10 }],
    ['M 0 0 C 0 10 10 10 10 0', 13, { x: 10, y: 0 }],
    ['M 0 0 Q 5 10 10 0 T 20 0', 25, { x: 20, y: 0 }],
    ['M 10 10 L 20 20 Z', 3, { x: 10, y: 10 }],
    ['M1e1,2L3-4', 2, { x: 3, y: -4 }],
  ])('%s', (path, count, last) => {
    const points = flattenStrokePath(path);
    expect(points).toHaveLength(count);
    expect(points.at(-1)).toEqual(last);
  });

  it('mirrors the control point of the curve before', () => {
    const lowest = Math.min(...flattenStrokePath('M 0 0 Q 5 10 10 0 T 20 0').map(({ y }) => y));
    expect(lowest).toBe(-5);
  });

  it.each(['M 0 0 A 5 5 0 0 1 9 9', 'M 10 L 20 20', '10 10 L 20 20', 'M 10 10 Z 5', 'M 10 10 20'])(
    'unless it is broken: %s',
    (path) => expect(flattenStrokePath(path)).toEqual([]),
  );
});

it('gives each stroke its own number’s place when one before it is broken', () => {
  const data = {
    v: 1 as const,
    c: '二',
    s: ['A', 'M0 0H9'],
    n: [
      [1, 1],
      [2, 2],
    ] as [number, number][],
  };
  expect(prepareStrokes(data).map(({ label, length }) => [label.x, length])).toEqual([[2, 9]]);
});

it.each([
  ['{"v":1,"c":"一","s":["M0 0H9"],"n":[null]}', true],
  ['{"v":2,"c":"一","s":["M0 0H9"],"n":[null]}', false],
  ['{"v":1,"c":"二","s":["M0 0H9"],"n":[null]}', false],
  ['{"v":1,"c":"一","s":["M0 0H9"],"n":[]}', false],
  ['<html>', false],
])('takes %s as strokes of 一: %s', (text, valid) => {
  expect(parseStrokeText(text, '一') !== null).toBe(valid);
});

it.each([
  [240, { inset: 0.425, extent: 108.15, radius: 8.658, strokeWidth: 0.85 }],
  [20, { inset: 0.425, extent: 108.15, radius: 54.075, strokeWidth: 0.85 }],
])('frames a canvas of %i points along the corners of its card', (size, frame) => {
  const geometry = Object.entries(strokeGridGeometry(size));
  expect(Object.fromEntries(geometry.map(([name, value]) => [name, +value.toFixed(3)]))).toEqual(frame);
});

it('draws long strokes longer, with a rest between them and after the last', () => {
  expect(buildTimeline([{ length: 20 }, { length: 50 }, { length: 80 }])).toEqual({
    starts: [0, 520, 1230],
    durations: [260, 450, 720],
    drawEnd: 1950,
    total: 3350,
  });
  expect(buildTimeline([{ length: 40 }, { length: 80 }], { delayBetween: 100, hold: 0, speed: 0.5 })).toEqual(
    {
      starts: [0, 820],
      durations: [720, 1440],
      drawEnd: 2260,
      total: 2260,
    },
  );
});

it.each([
  ['食べる', '食'],
  ['お土産', '土産'],
  ['きゃ', 'きゃ'],
  ['N5', ''],
])('of %s it shows how to write %s', (word, characters) => {
  expect(
    wordStrokeCharacters(word)
      .map(({ character }) => character)
      .join(''),
  ).toBe(characters);
});
