import { runWhenIdle } from '@/lib/run-when-idle';
import { launchGate } from '@/state/launch-gate';
import { loadLaterScreens } from './later-screen';

/** Brings the code of further screens once the first one has its content, so that they open without a wait. */
export function bringNextScreens(): () => void {
  let cancel = () => {};
  const bringOnceShown = () => {
    const { content, finished } = launchGate.getSnapshot();
    if (!content && !finished) return;
    stopWatching();
    cancel = runWhenIdle(() => {
      // What doesn't come now is asked for again when a screen opens.
      loadLaterScreens().catch(() => {});
    });
  };
  const stopWatching = launchGate.subscribe(bringOnceShown);
  // Also when the shell is built anew, as Android does when the text size changes.
  bringOnceShown();
  return () => {
    stopWatching();
    cancel();
  };
}
