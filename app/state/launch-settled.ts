import { runWhenIdle } from '@/lib/run-when-idle';
import { bringLaterCode, isLaterCodeHere } from '@/platform/later-code';
import { launchGate } from './launch-gate';

/** The longest wait, counted from the first question. */
export const LAUNCH_SETTLE_CAP_MS = 8_000;

const SETTLE_IDLE_TIMEOUT_MS = 1_500;

const waiting = new Set<() => void>();
let settled = false;
let started = false;
let stopWatching: (() => void) | null = null;

/** Whether the first screen stands and the app has been idle since. The first question starts the watch. */
export function isLaunchSettled(): boolean {
  if (!started) startWatching();
  return settled;
}

/** Calls back once launch has settled, at once when it has. Returns the way to cancel. */
export function whenLaunchSettled(callback: () => void): () => void {
  if (isLaunchSettled()) {
    callback();
    return () => {};
  }
  waiting.add(callback);
  return () => {
    waiting.delete(callback);
  };
}

export const subscribeLaunchSettled = whenLaunchSettled;

export function resetLaunchSettled(): void {
  stopWatching?.();
  stopWatching = null;
  settled = false;
  started = false;
  waiting.clear();
}

function startWatching(): void {
  started = true;
  let cancelIdle: (() => void) | null = null;
  const settleWhenIdle = () => {
    if (!cancelIdle && launchGate.isFinished()) cancelIdle = runWhenIdle(settle, SETTLE_IDLE_TIMEOUT_MS);
  };
  const unsubscribe = launchGate.subscribe(settleWhenIdle);
  const cap = setTimeout(settle, LAUNCH_SETTLE_CAP_MS);
  stopWatching = () => {
    unsubscribe();
    clearTimeout(cap);
    cancelIdle?.();
  };
  settleWhenIdle();
}

function settle(): void {
  if (settled) return;
  if (!isLaterCodeHere()) {
    // What has waited for this moment may need any of it.
    bringLaterCode().then(settle, () => setTimeout(settle, LAUNCH_SETTLE_CAP_MS));
    return;
  }
  settled = true;
  stopWatching?.();
  stopWatching = null;
  for (const callback of waiting) callback();
  waiting.clear();
}
