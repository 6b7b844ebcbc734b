const FALLBACK_DELAY_MS = 500;

/** Runs once when the script thread falls idle, at the latest after the timeout. Returns the way to cancel. */
export function requestIdle(callback: () => void, timeoutMs: number): () => void {
  if (typeof requestIdleCallback === 'function') {
    const id = requestIdleCallback(callback, { timeout: timeoutMs });
    return () => cancelIdleCallback(id);
  }
  const id = setTimeout(callback, Math.min(timeoutMs, FALLBACK_DELAY_MS));
  return () => clearTimeout(id);
}
