import { useEffect, useState } from 'react';
import { runWhenIdle } from '@/lib/run-when-idle';

const IDLE_TIMEOUT_MS = 500;

/** How many items to draw: the first ones at once, the others step by step in quiet moments. */
export function useProgressiveCount(total: number, first: number, step: number): number {
  const [reached, setReached] = useState(first);
  const shown = Math.min(total, Math.max(reached, first));

  useEffect(() => {
    if (shown >= total) return;
    let cancelStep = () => {};
    const frame = requestAnimationFrame(() => {
      cancelStep = runWhenIdle(() => setReached(shown + step), IDLE_TIMEOUT_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      cancelStep();
    };
  }, [shown, total, step]);

  return shown;
}
