import type { StrokePoint } from './flatten-stroke-path';

/** The smallest gap between two points of a thinned trace. */
const TRACE_GAP = 0.6;

export const distance = (a: StrokePoint, b: StrokePoint): number => Math.hypot(a.x - b.x, a.y - b.y);

export const polylineLength = (points: readonly StrokePoint[]): number =>
  points.reduce((length, point, index) => length + distance(point, points[index - 1] ?? point), 0);

/** As many points as asked for, evenly spaced from the line's first to its last. */
export function resample(points: readonly StrokePoint[], count: number): StrokePoint[] {
  const first = points[0];
  const last = points.at(-1);
  if (!first || !last) return [];
  const spacing = polylineLength(points) / (count - 1);
  if (count < 2 || spacing === 0) return Array.from({ length: Math.max(count, 1) }, () => first);

  const result = [first];
  let from = first;
  let walked = 0;
  for (const to of points) {
    const step = distance(from, to);
    while (step > 0 && result.length < count - 1 && walked + step >= result.length * spacing) {
      const part = (result.length * spacing - walked) / step;
      result.push({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
    }
    walked += step;
    from = to;
  }
  return [...result, last];
}

/** Leaves out points that lie closer to the last kept one than the gap, but never the line's end. */
export function simplifyTrace(points: readonly StrokePoint[], gap = TRACE_GAP): StrokePoint[] {
  const kept: StrokePoint[] = [];
  for (const point of points) {
    const before = kept.at(-1);
    if (!before || distance(before, point) >= gap) kept.push(point);
  }
  const end = points.at(-1);
  return end && end !== kept.at(-1) ? [...kept, end] : kept;
}

/** The line as an SVG path with two decimals. */
export const pointsToPath = (points: readonly StrokePoint[]): string =>
  points.map(({ x, y }, index) => `${index === 0 ? 'M' : 'L'} ${round(x)} ${round(y)}`).join(' ');

/** Adding 0 turns a negative zero into a plain one. */
const round = (value: number): number => Math.round(value * 100) / 100 + 0;
