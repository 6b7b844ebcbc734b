import { monotonicNow } from '@/platform/clock';

/** Quiet time after a drag, in which the lifting finger must not count as a press. */
export const PRESS_GUARD_COOLDOWN_MS = 250;

/** One drag owner's hold on the app-wide guard: from its pan's activation to its finalisation. */
export type PressGuard = {
  readonly activate: () => void;
  readonly release: () => void;
};

const activeKeys = new Set<string>();
let lastStart = Number.NEGATIVE_INFINITY;
let lastEnd = Number.NEGATIVE_INFINITY;
let keyCounter = 0;
let clock: () => number = monotonicNow;

export function createPressGuardKey(): string {
  keyCounter += 1;
  return `press-guard-${keyCounter}`;
}

export function pressGuardNow(): number {
  return clock();
}

export function markGestureActive(key: string): void {
  activeKeys.add(key);
  lastStart = clock();
}

export function markGestureEnded(key: string): void {
  if (activeKeys.delete(key)) lastEnd = clock();
}

export function isPressSuppressed(pressedInAt?: number): boolean {
  if (activeKeys.size > 0) return true;
  if (clock() - lastEnd < PRESS_GUARD_COOLDOWN_MS) return true;
  return pressedInAt !== undefined && lastStart >= pressedInAt;
}

export function resetPressGuard(withClock: () => number = monotonicNow): void {
  activeKeys.clear();
  lastStart = Number.NEGATIVE_INFINITY;
  lastEnd = Number.NEGATIVE_INFINITY;
  clock = withClock;
}
