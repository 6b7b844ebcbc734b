/** When each stroke is drawn, in milliseconds from the start of a round. */
export interface StrokeTimeline {
  starts: number[];
  durations: number[];
  /** When the last stroke is complete. */
  drawEnd: number;
  /** With the rest on the finished character. */
  total: number;
}

export const STROKE_DELAY_MS = 260;
const SHORTEST_STROKE_MS = 260;
const MS_A_UNIT = 9;
const HOLD_MS = 1400;

export const strokeDurationMs = (length: number, speed = 1): number =>
  Math.max(SHORTEST_STROKE_MS, Math.round((length * MS_A_UNIT) / speed));

export function buildTimeline(
  strokes: readonly { length: number }[],
  { delayBetween = STROKE_DELAY_MS, hold = HOLD_MS, speed = 1 } = {},
): StrokeTimeline {
  const durations = strokes.map(({ length }) => strokeDurationMs(length, speed));
  let end = -delayBetween;
  const starts = durations.map((duration) => {
    const start = end + delayBetween;
    end = start + duration;
    return start;
  });
  const drawEnd = Math.max(0, end);
  return { starts, durations, drawEnd, total: drawEnd + hold };
}

/** How many strokes have begun. */
export function strokeNumberAt(time: number, starts: readonly number[]): number {
  'worklet';
  let count = 0;
  for (const start of starts) if (start <= time) count++;
  return count;
}

/** How much of a stroke is drawn, from 0 to 1. */
export function strokePortionAt(time: number, start: number, duration: number): number {
  'worklet';
  if (time <= start) return 0;
  return time >= start + duration ? 1 : (time - start) / duration;
}
