import { requestIdle } from '@/platform/idle';

const IDLE_TIMEOUT_MS = 2_000;

/** Runs the callback once the script thread falls idle, at the latest after the timeout. Returns the way to cancel. */
export function runWhenIdle(callback: () => void, timeoutMs = IDLE_TIMEOUT_MS): () => void {
  return requestIdle(callback, timeoutMs);
}

/** Waits the delay first, then for an idle moment. */
export function runWhenIdleAfter(delayMs: number, callback: () => void): () => void {
  let cancel = () => clearTimeout(timer);
  const timer = setTimeout(() => {
    cancel = runWhenIdle(callback);
  }, delayMs);
  return () => cancel();
}
