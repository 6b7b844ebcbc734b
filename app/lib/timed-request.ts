export interface TimedRequest {
  signal: AbortSignal;
  timedOut(): boolean;
  /** Something has come: from here on the deadline counts anew. */
  heard(): void;
  /** Lets go of the timer and the parent; it aborts nothing. */
  done(): void;
}

/** The deadline of everything that the first screen waits for. */
export const STARTUP_REQUEST_TIMEOUT_MS = 8_000;

export function timedRequest(
  deadlineMs = STARTUP_REQUEST_TIMEOUT_MS,
  parent?: AbortSignal | null,
): TimedRequest {
  const controller = new AbortController();
  const follow = () => controller.abort(parent?.reason);
  let late = false;
  const wait = () =>
    setTimeout(() => {
      late = true;
      controller.abort();
    }, deadlineMs);
  let timer = wait();
  if (parent?.aborted) follow();
  else parent?.addEventListener('abort', follow, { once: true });
  return {
    signal: controller.signal,
    timedOut: () => late,
    heard: () => {
      clearTimeout(timer);
      timer = wait();
    },
    done: () => {
      clearTimeout(timer);
      parent?.removeEventListener('abort', follow);
    },
  };
}

/** Asks under a deadline. An answer that is late counts as none: an abort would be taken for a wish. */
export async function askInTime<Answer>(
  ask: (signal: AbortSignal, heard: () => void) => Promise<Answer>,
  parent?: AbortSignal,
  deadlineMs?: number,
): Promise<Answer> {
  const timed = timedRequest(deadlineMs, parent);
  try {
    return await ask(timed.signal, timed.heard);
  } catch (error) {
    throw timed.timedOut() ? new Error('No answer in time') : error;
  } finally {
    timed.done();
  }
}
