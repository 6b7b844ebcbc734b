import type { LaunchGateSnapshot } from '@/state/launch-gate';

/** From here on the overlay may leave without content on screen. */
export const LAUNCH_DATA_WAIT_MS = 2500;

/** From here on it may leave whatever is missing. */
export const LAUNCH_HARD_CAP_MS = 12000;

/** Whether the overlay may leave, so long after its first draw. */
export function launchOverlayCanExit({
  gate,
  elapsedMs,
  cycleDone,
}: {
  gate: LaunchGateSnapshot;
  elapsedMs: number;
  cycleDone: boolean;
}): boolean {
  if (elapsedMs >= LAUNCH_HARD_CAP_MS) return true;
  return cycleDone && gate.shell && gate.fonts && (gate.content || elapsedMs >= LAUNCH_DATA_WAIT_MS);
}

/** The time until the next deadline; null after the last. */
export function nextLaunchDeadline(elapsedMs: number): number | null {
  if (elapsedMs < LAUNCH_DATA_WAIT_MS) return LAUNCH_DATA_WAIT_MS - elapsedMs;
  return elapsedMs < LAUNCH_HARD_CAP_MS ? LAUNCH_HARD_CAP_MS - elapsedMs : null;
}
