/*
 * Judges a finger's trace against one stroke in steps: enough points, a fitting length, near ends,
 * and last a small mean gap. Both lines are resampled to the same number of points and compared
 * pair by pair, so the speed of the finger doesn't count but the direction does. The first test
 * that fails gives the reason.
 */
import type { StrokePoint } from './flatten-stroke-path';
import { distance, polylineLength, resample } from './polyline';

export type StrokeMatch =
  { matched: true } | { matched: false; reason: 'too-short' | 'length' | 'start-end' | 'shape' };

const SHORTEST_TRACE = 1.5;
/** A dot may be written much longer than it is, but has no shortest length. */
const SHORT_STROKE = 12;
const SHORT_STROKE_ALLOWANCE = 30;
/**
 * At leniency 1 a stroke of length 50 takes traces from 20 to 110, at leniency 2 from 10 to 220.
 */
const LENGTH_RATIO = { min: 0.4, max: 2.2 };
const COMPARED_POINTS = 16;
const END_TOLERANCE = 22;
const SHAPE_TOLERANCE = 13;

/** Whether a finger's trace is the stroke, written in its direction. More leniency widens every tolerance. */
export function matchStroke(
  trace: readonly StrokePoint[],
  stroke: readonly StrokePoint[],
  { leniency = 1 } = {},
): StrokeMatch {
  const traceLength = polylineLength(trace);
  if (trace.length < 2 || traceLength < SHORTEST_TRACE) return miss('too-short');
  if (stroke.length < 2) return miss('shape');
  if (!isLengthNear(traceLength, polylineLength(stroke), leniency)) return miss('length');

  const written = resample(trace, COMPARED_POINTS);
  const gaps = resample(stroke, COMPARED_POINTS).map((point, index) =>
    distance(point, written[index] ?? point),
  );
  const [start = 0] = gaps;
  const end = gaps.at(-1) ?? 0;
  // The ends are tested apart from the mean, which could hide one bad end among 16 gaps.
  if (Math.max(start, end) > END_TOLERANCE * leniency) return miss('start-end');
  const mean = gaps.reduce((sum, gap) => sum + gap, 0) / gaps.length;
  return mean <= SHAPE_TOLERANCE * leniency ? { matched: true } : miss('shape');
}

const miss = (reason: Extract<StrokeMatch, { matched: false }>['reason']): StrokeMatch => ({
  matched: false,
  reason,
});

/**
 * A dot of length 5 takes any trace up to 35 at leniency 1.
 */
const isLengthNear = (length: number, wanted: number, leniency: number): boolean =>
  wanted < SHORT_STROKE
    ? length <= wanted + SHORT_STROKE_ALLOWANCE * leniency
    : length >= (wanted * LENGTH_RATIO.min) / leniency && length <= wanted * LENGTH_RATIO.max * leniency;
