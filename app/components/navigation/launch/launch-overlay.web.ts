import { useEffect } from 'react';
import { getMessages } from '@/i18n';
import { isMotionReduced } from '@/platform/reduced-motion';
import { findLaunchPicture, hideSplash } from '@/platform/splash.web';
import { launchGate } from '@/state/launch-gate';
import { createLaunchSequence, type LaunchStage } from './launch-sequence';
import { coverOpacity, PAGE_TURN_TIMES, swollenScale } from './motion-poses';

/** The browser draws straight lines between the moments at which the exit is computed. */
const EXIT_MOMENTS = 20;

/** The page has long shown the launch picture when the app's code comes. That decides when it leaves. */
export function LaunchOverlay(): null {
  useEffect(() => {
    const picture = findLaunchPicture();
    if (!picture) return launchGate.finish();
    picture.ariaLabel = getMessages().common.loading;
    const cycle = picture.getAnimations({ subtree: true });
    const sequence = createLaunchSequence(PAGE_TURN_TIMES, createStage(picture, cycle), hideSplash);
    if (isMotionReduced()) sequence.rest();
    sequence.begin(cycle.some((animation) => timingOf(animation).currentIteration));
    return sequence.stop;
  }, []);
  return null;
}

/** The browser itself moves the layers, also while the app is busy with its start. */
function createStage(picture: HTMLElement, cycle: readonly Animation[]): LaunchStage {
  const cyclePosition = () => (cycle[0] && timingOf(cycle[0]).progress) ?? 1;
  const endWith = (onEnd: () => void) => {
    if (cycle[0]) cycle[0].onfinish = onEnd;
  };
  return {
    cyclePosition,
    /** The page's own cycle plays on to its end, and later ones follow it. */
    playCycle(duration, onEnd) {
      endWith(onEnd);
      for (const animation of cycle) {
        const iterations = (timingOf(animation).currentIteration ?? 0) + 1;
        const runs = animation.playState === 'running';
        animation.effect?.updateTiming(runs ? { iterations } : { iterations: 1, duration });
        animation.play();
      }
    },
    hurryCycle(durationMs, onEnd) {
      endWith(onEnd);
      const rest = 1 - cyclePosition();
      // A busy page hears late that the cycle has ended, and never if it gave that no speed.
      if (rest === 0) return;
      for (const animation of cycle)
        animation.updatePlaybackRate((rest * Number(timingOf(animation).duration)) / Math.max(1, durationMs));
    },
    fadeOut(duration, onEnd) {
      picture.style.pointerEvents = 'none';
      const exit = { duration, fill: 'forwards' } as const;
      picture.firstElementChild?.animate({ scale: exitMoments(swollenScale) }, exit);
      picture.animate({ opacity: exitMoments(coverOpacity) }, exit).onfinish = onEnd;
    },
  };
}

const timingOf = (animation: Animation): ComputedEffectTiming => animation.effect?.getComputedTiming() ?? {};

const exitMoments = (pose: (exit: number) => number): number[] =>
  Array.from({ length: EXIT_MOMENTS + 1 }, (_, moment) => pose(moment / EXIT_MOMENTS));
