import { monotonicNow } from '@/platform/clock';
import { launchGate } from '@/state/launch-gate';
import { launchOverlayCanExit, nextLaunchDeadline } from './launch-deadlines';
import type { LaunchMotion } from './launch-motion';

/** The longest rest of a cycle once the app is ready. */
export const LAUNCH_HURRY_MS = 200;

export const LAUNCH_EXIT_MS = 320;
export const LAUNCH_EXIT_REDUCED_MS = 200;

/** A moment of stillness before a still logo leaves. */
const STILL_REST_MS = 50;

/** A deadline is looked at one frame after it has passed. */
const FRAME_MS = 16;

/** What the overlay does for the sequence. An animation that another one replaces never calls its end. */
export interface LaunchStage {
  playCycle(durationMs: number, onEnd: () => void): void;
  /** From 0 to 1. */
  cyclePosition(): number;
  /** Plays the rest of the running cycle, in place of its own end. */
  hurryCycle(durationMs: number, onEnd: () => void): void;
  /** From its start on, touches reach the app beneath. */
  fadeOut(durationMs: number, onEnd: () => void): void;
}

export interface LaunchSequence {
  /** The overlay stands on the screen, and may have played a whole cycle there before. */
  begin(hasPlayed?: boolean): void;
  /** Shows the logo at rest from here on: the system asks for less motion. */
  rest(): void;
  stop(): void;
}

/**
 * When the logo moves and when it leaves: only ever from rest, at the end of a cycle. The first cycle plays
 * in full; later ones are cut short once the app is ready.
 */
export function createLaunchSequence(
  { introMs, loopMs }: Pick<LaunchMotion, 'introMs' | 'loopMs'>,
  stage: LaunchStage,
  onDone: () => void,
): LaunchSequence {
  const startedAt = monotonicNow();
  let begun = false;
  let still = false;
  let cycleDone = false;
  let hurried = false;
  let leaving = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let unsubscribe: (() => void) | null = null;

  const elapsed = () => monotonicNow() - startedAt;
  const canLeave = () =>
    launchOverlayCanExit({ gate: launchGate.getSnapshot(), elapsedMs: elapsed(), cycleDone });

  function handleCycleEnd() {
    if (still) return;
    cycleDone = true;
    if (canLeave()) return leave();
    stage.playCycle(loopMs, handleCycleEnd);
    watch();
  }

  function watch() {
    if (unsubscribe) return;
    unsubscribe = launchGate.subscribe(check);
    check();
  }

  function check() {
    clearTimeout(timer);
    if (canLeave()) {
      if (still) timer = setTimeout(leave, STILL_REST_MS);
      else if (!hurried) {
        hurried = true;
        stage.hurryCycle(Math.min((1 - stage.cyclePosition()) * loopMs, LAUNCH_HURRY_MS), handleCycleEnd);
      }
      return;
    }
    const deadline = nextLaunchDeadline(elapsed());
    if (deadline !== null) timer = setTimeout(check, deadline + FRAME_MS);
  }

  function leave() {
    if (leaving) return;
    leaving = true;
    stop();
    stage.fadeOut(still ? LAUNCH_EXIT_REDUCED_MS : LAUNCH_EXIT_MS, () => {
      launchGate.finish();
      onDone();
    });
  }

  function stop() {
    clearTimeout(timer);
    unsubscribe?.();
    unsubscribe = null;
  }

  return {
    begin(hasPlayed = false) {
      if (begun) return;
      begun = true;
      cycleDone = still || hasPlayed;
      if (!still) stage.playCycle(introMs, handleCycleEnd);
      if (cycleDone) watch();
    },
    rest() {
      if (still || leaving) return;
      still = true;
      if (!begun) return;
      cycleDone = true;
      stop();
      watch();
    },
    stop,
  };
}
