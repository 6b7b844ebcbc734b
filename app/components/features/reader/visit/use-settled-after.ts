import { useEffect, useState } from 'react';
import { runWhenIdleAfter } from '@/lib/run-when-idle';

/** Turns true, for good, once the condition has held for the delay and the app has fallen idle. */
export function useSettledAfter(condition: boolean, delayMs: number): boolean {
  const [settled, setSettled] = useState(false);
  useEffect(() => {
    if (condition && !settled) return runWhenIdleAfter(delayMs, () => setSettled(true));
  }, [condition, settled, delayMs]);
  return settled;
}
