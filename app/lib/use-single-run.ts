import { useEffect, useRef, useState } from 'react';

/** Slow work of a view: one run at a time, aborted when the view goes. Only a run that wasn't can fail. */
export function useSingleRun() {
  const [running, setRunning] = useState(false);
  const [failure, setFailure] = useState<unknown>(null);
  const current = useRef<AbortController | null>(null);
  useEffect(() => () => current.current?.abort(), []);

  const run = async (work: (signal: AbortSignal) => Promise<unknown>) => {
    if (current.current) return;
    const controller = new AbortController();
    const { signal } = controller;
    current.current = controller;
    setRunning(true);
    setFailure(null);
    try {
      await work(signal);
    } catch (error) {
      if (!signal.aborted) setFailure(error);
    }
    current.current = null;
    if (!signal.aborted) setRunning(false);
  };
  return { running, failure, setFailure, run };
}
