import { useEffect, useState } from 'react';

const TICK_MS = 1000;

/** The time, refreshed every second while a run goes on. */
export function useRunClock(running: boolean): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!running) return;
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, [running]);
  return now;
}
