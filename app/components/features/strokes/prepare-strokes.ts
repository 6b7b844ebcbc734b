import type { StrokeData } from '@wendle/common';
import { flattenStrokePath, type StrokePoint } from './flatten-stroke-path';
import { polylineLength } from './polyline';

/** A stroke ready to draw. */
export interface PreparedStroke {
  path: string;
  points: StrokePoint[];
  length: number;
  /** Where its number stands. */
  label: StrokePoint;
}

/** Leaves out strokes whose path can't be read. */
export const prepareStrokes = ({ s, n }: StrokeData): PreparedStroke[] =>
  s.flatMap((path, index) => {
    const points = flattenStrokePath(path);
    const [first] = points;
    if (!first || points.length < 2) return [];
    const place = n[index];
    const label = place ? { x: place[0], y: place[1] } : first;
    return [{ path, points, length: polylineLength(points), label }];
  });
