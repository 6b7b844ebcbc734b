/*
 * Checks which failures of `askInTime` count as a server that wasn't reached. Two requests stay
 * silent: one is aborted by its parent, the other runs into the deadline.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { isNetworkError } from './query-client';
import { askInTime, STARTUP_REQUEST_TIMEOUT_MS } from './timed-request';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const neverAnswered = (signal: AbortSignal) =>
  new Promise<never>((_resolve, reject) => signal.addEventListener('abort', () => reject(signal.reason)));

it('takes a server that stays silent for one that was not reached, but no wish to stop', async () => {
  const failures: unknown[] = [];
  const visit = new AbortController();
  askInTime(neverAnswered).catch((error) => failures.push(error));
  askInTime(neverAnswered, visit.signal).catch((error) => failures.push(error));
  visit.abort();
  await vi.advanceTimersByTimeAsync(STARTUP_REQUEST_TIMEOUT_MS);
  // Failures stand in the order they happened, not that of the calls: the abort by `visit` comes
  // first and keeps its own error.
  expect(failures.map(isNetworkError)).toEqual([false, true]);
});
