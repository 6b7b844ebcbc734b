import { easeInOutCubic, easeOutBack, easeOutCubic, type MotionWindow, segment } from './motion-timing';

export interface PageWindow extends MotionWindow {
  /** How high the page rises in mid-turn, in logo units. */
  readonly lift: number;
}

export type WriteDirection = 'up' | 'down' | 'right' | 'out';

export interface StrokeWindow extends MotionWindow {
  readonly direction: WriteDirection;
}

export const BREATH = { to: 0.87, amount: 0.025 };

/** The first cycle and every later one. */
export const PAGE_TURN_TIMES = { introMs: 1150, loopMs: 900 };

/** When in a cycle the two pages of the book turn over. */
export const PAGE_TURN = {
  pageLow: { from: 0.243, to: 0.783, lift: 4 },
  pageTop: { from: 0.043, to: 0.565, lift: 7 },
} satisfies Record<string, PageWindow>;

const PRESS_DEPTH = 0.06;
const PRESS_END = 0.145;
const SETTLE_END = 0.545;
const RING_GROWTH = 7 / 6;
const RING_OPACITY = 0.45;
const DIM_END = 0.115;
const TRACE_OPACITY = 0.28;

/** A page on edge keeps this share of its width: some renderers drop a layer of no width. */
const EDGE_WIDTH = 0.02;

export function breathScale(progress: number): number {
  'worklet';
  return 1 + BREATH.amount * Math.sin(Math.PI * segment(progress, 0, BREATH.to));
}

/** A page turns over about the centre line and ends mirrored. The lift is in logo units. */
export function turnedPage(progress: number, { from, to, lift }: PageWindow) {
  'worklet';
  const angle = Math.PI * easeInOutCubic(segment(progress, from, to));
  const width = Math.cos(angle);
  return {
    scaleX: width >= 0 ? Math.max(width, EDGE_WIDTH) : Math.min(width, -EDGE_WIDTH),
    lift: lift * Math.sin(angle),
  };
}

/** The cover thins out fast while the app beneath appears. */
export function coverOpacity(exit: number): number {
  'worklet';
  return (1 - exit) ** 3;
}

/** The leaving logo grows, mostly towards the end. */
export function swollenScale(exit: number): number {
  'worklet';
  return 1 + 0.08 * exit ** 3;
}

/** The logo sinks like a seal on paper and springs back. */
export function pressedScale(progress: number): number {
  'worklet';
  const depth =
    progress < PRESS_END
      ? easeOutCubic(segment(progress, 0, PRESS_END))
      : 1 - easeOutBack(segment(progress, PRESS_END, SETTLE_END));
  return 1 - PRESS_DEPTH * depth;
}

export function spreadRing(progress: number, { from, to }: MotionWindow) {
  'worklet';
  const spread = segment(progress, from, to);
  return {
    opacity: spread > 0 && spread < 1 ? RING_OPACITY * (1 - spread) : 0,
    scale: 1 + RING_GROWTH * easeOutCubic(spread),
  };
}

/** The faint guide under a mark that is still to be written. */
export function traceOpacity(progress: number, { from, to }: MotionWindow): number {
  'worklet';
  const written = easeInOutCubic(segment(progress, from, to));
  return TRACE_OPACITY * easeOutCubic(segment(progress, 0, DIM_END)) * (1 - written);
}

/** The part of the square that is written, in logo units. Stands before its caller, as worklets must. */
export function writtenBox(direction: WriteDirection, written: number) {
  'worklet';
  if (direction === 'up') return { x: 0, y: 105 - 80 * written, width: 130, height: 25 + 80 * written };
  if (direction === 'down') return { x: 0, y: 0, width: 130, height: 45 + 55 * written };
  if (direction === 'right') return { x: 0, y: 0, width: 60 + 40 * written, height: 130 };
  return { x: 65 - 40 * written, y: 0, width: 80 * written, height: 130 };
}

/** The window through which a mark is seen, in logo units; before its turn the last cycle's mark fades in it. */
export function strokeWindow(progress: number, { from, to, direction }: StrokeWindow) {
  'worklet';
  if (progress < from) {
    const dimmed = easeOutCubic(segment(progress, 0, DIM_END));
    return { x: 0, y: 0, width: 130, height: 130, opacity: 1 - dimmed };
  }
  return { ...writtenBox(direction, easeInOutCubic(segment(progress, from, to))), opacity: 1 };
}
