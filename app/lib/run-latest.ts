/**
 * Runs the work one time after the other. Calls that come before a run has begun share it, so that the last
 * run always sees the newest state. Each call resolves with its run, and never rejects.
 */
export function runLatest(work: () => Promise<void>): () => Promise<void> {
  let last: Promise<void> = Promise.resolve();
  let waiting: Promise<void> | null = null;
  return () => {
    if (waiting) return waiting;
    last = last
      .then(() => {
        waiting = null;
        return work();
      })
      .catch(() => {});
    waiting = last;
    return last;
  };
}
