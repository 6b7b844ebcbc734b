import { useCallback, useEffect, useState } from 'react';
import { monotonicNow } from '@/platform/clock';

/**
 * Counts seconds down to 0. The time that the app spends in the background counts too: there the user
 * reads the mail that this waits for, and timers rest.
 */
export function useCooldown(): { secondsLeft: number; start: (seconds: number) => void } {
  const [endsAt, setEndsAt] = useState(0);
  const [secondsLeft, setSecondsLeft] = useState(0);
  const running = secondsLeft > 0;

  useEffect(() => {
    if (!running) return;
    const timer = setInterval(
      () => setSecondsLeft(Math.max(0, Math.round((endsAt - monotonicNow()) / 1000))),
      1000,
    );
    return () => clearInterval(timer);
  }, [running, endsAt]);

  const start = useCallback((seconds: number) => {
    setEndsAt(monotonicNow() + seconds * 1000);
    setSecondsLeft(seconds);
  }, []);
  return { secondsLeft, start };
}
