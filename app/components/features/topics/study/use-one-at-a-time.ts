import { useRef, useState } from 'react';
import { useStableCallback } from '@/lib/use-stable-callback';

/** Runs a task, and does nothing when it is asked to again before the task has ended. */
export function useOneAtATime<Input extends unknown[]>(
  task: (...input: Input) => Promise<void>,
): [run: (...input: Input) => Promise<void>, running: boolean] {
  const busy = useRef(false);
  const [running, setRunning] = useState(false);
  const run = useStableCallback(async (...input: Input) => {
    if (busy.current) return;
    busy.current = true;
    setRunning(true);
    try {
      await task(...input);
    } finally {
      busy.current = false;
      setRunning(false);
    }
  });
  return [run, running];
}
