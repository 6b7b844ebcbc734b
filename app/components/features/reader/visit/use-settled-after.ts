import { startTransition, useEffect, useState } from 'react';
import { runWhenIdleAfter } from '@/lib/run-when-idle';

/** Turns true, for good, once the condition has held for the delay and the app has fallen idle. */
export function useSettledAfter(condition: boolean, delayMs: number): boolean {
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    // What follows is drawn a little at a time, for somebody may be scrolling by now.
    if (condition && !settled)
      return runWhenIdleAfter(delayMs, () => startTransition(() => setSettled(true)));
  }, [condition, settled, delayMs]);
  return settled;
}
