const FIRST_PAUSE_MS = 5_000;
const LONGEST_PAUSE_MS = 30_000;

/** Tries again after pauses that grow with each try, until there is nothing left to try for. */
export function growingPauses(tryAgain: () => void) {
  let pause = FIRST_PAUSE_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    isWaiting: () => timer !== undefined,
    /** Expects one more try; one that is already expected keeps its time. */
    wait(): void {
      timer ??= setTimeout(() => {
        timer = undefined;
        pause = Math.min(pause * 2, LONGEST_PAUSE_MS);
        tryAgain();
      }, pause);
    },
    end(): void {
      clearTimeout(timer);
      timer = undefined;
      pause = FIRST_PAUSE_MS;
    },
  };
}
