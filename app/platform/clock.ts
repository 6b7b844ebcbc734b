/** Milliseconds that only grow, whatever happens to the device's wall clock. */
export const monotonicNow = (): number => performance.now();
