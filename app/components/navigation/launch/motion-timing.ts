/** A stretch of a motion's cycle, in fractions of it. */
export interface MotionWindow {
  readonly from: number;
  readonly to: number;
}

export function clamp01(value: number): number {
  'worklet';
  return Math.min(1, Math.max(0, value));
}

/** How far a window has passed: 0 before it and 1 after it. */
export function segment(progress: number, from: number, to: number): number {
  'worklet';
  return clamp01((progress - from) / (to - from));
}

export function easeOutCubic(x: number): number {
  'worklet';
  return 1 - (1 - x) ** 3;
}

export function easeInOutCubic(x: number): number {
  'worklet';
  return x < 0.5 ? 4 * x ** 3 : 1 - (2 - 2 * x) ** 3 / 2;
}

/** Passes its goal by a little and comes back. */
export function easeOutBack(x: number): number {
  'worklet';
  return 1 + 2.6 * (x - 1) ** 3 + 1.6 * (x - 1) ** 2;
}
