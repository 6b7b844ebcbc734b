import { expect, test } from 'vitest';
import type { StrokePoint } from './flatten-stroke-path';
import { matchStroke } from './match-stroke';
import { pointsToPath, resample, simplifyTrace } from './polyline';
import { prepareStrokes } from './prepare-strokes';
import { judgeTrace, UNTRACED } from './tracing';

const line = (x: number, y: number, toX: number, toY: number): StrokePoint[] => [
  { x, y },
  { x: toX, y: toY },
];

test.each([
  ['along the stroke', line(10, 50, 50, 50), 1, 'matched'],
  ['beside it', line(10, 62, 50, 62), 1, 'matched'],
  ['a tap', line(10, 50, 10.5, 50), 1, 'too-short'],
  ['backwards', line(50, 50, 10, 50), 1, 'start-end'],
  ['too far off', line(10, 70, 50, 70), 1, 'shape'],
  ['too far off, after two misses', line(10, 65, 50, 65), 1.2, 'matched'],
  ['three times as long', line(0, 50, 120, 50), 1.3, 'length'],
  ['far too short', line(24, 50, 36, 50), 1, 'length'],
])('%s: %s', (_, trace, leniency, result) => {
  const match = matchStroke(trace, line(10, 50, 50, 50), { leniency });
  expect(match.matched ? 'matched' : match.reason).toBe(result);
});

test('a dot may be written much longer than it is', () => {
  const dot = line(50, 50, 53, 54);
  expect(matchStroke(line(50, 50, 64, 66), dot)).toEqual({ matched: true });
  expect(matchStroke(line(50, 50, 71, 78.1), dot)).toMatchObject({ reason: 'length' });
});

test('a learner writes 三: a miss, a second that brings the hint, a tap, and three good strokes', () => {
  const strokes = prepareStrokes({
    v: 1,
    c: '三',
    s: ['M20 20H90', 'M30 50H80', 'M10 90H100'],
    n: [null, null, null],
  });
  const traces = [
    line(90, 20, 20, 20),
    line(10, 90, 100, 90),
    line(20, 20, 20.2, 20),
    line(20, 22, 88, 20),
    line(32, 50, 80, 52),
    line(10, 90, 100, 88),
    line(10, 90, 100, 88),
  ];
  let tracing = UNTRACED;
  const told = traces.map((trace) => {
    tracing = judgeTrace(tracing, trace, strokes);
    return `${tracing.feedback} ${tracing.completed} ${tracing.misses} ${tracing.hintKey}`;
  });
  expect(told).toEqual([
    'miss 0 1 0',
    'hint 0 2 1',
    'hint 0 2 1',
    'good 1 0 0',
    'good 2 0 0',
    'done 3 0 0',
    'done 3 0 0',
  ]);
});

test('lines are resampled, thinned and written', () => {
  const bent = [...line(0, 0, 5, 0), { x: 5, y: 0 }, { x: 5, y: 10 }];
  expect(resample(bent, 4)).toEqual([
    { x: 0, y: 0 },
    { x: 5, y: 0 },
    { x: 5, y: 5 },
    { x: 5, y: 10 },
  ]);
  const fine = Array.from({ length: 9 }, (__, index) => ({ x: index / 4, y: 0 }));
  expect(simplifyTrace(fine).map(({ x }) => x)).toEqual([0, 0.75, 1.5, 2]);
  expect(
    pointsToPath([
      { x: 1.005, y: -0.001 },
      { x: 2, y: 3.456 },
    ]),
  ).toBe('M 1 0 L 2 3.46');
});
