import { useEffect, useState } from 'react';

const RETRY_DELAYS_MS = [4000, 8000, 16_000, 32_000, 64_000];

/** A picture that couldn't load is not asked for again until it is drawn anew, under another key. */
export function usePictureRetry() {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState(false);
  useEffect(() => {
    const delay = RETRY_DELAYS_MS[attempt];
    if (!failed || delay === undefined) return;
    const timer = setTimeout(() => {
      setFailed(false);
      setAttempt(attempt + 1);
    }, delay);
    return () => clearTimeout(timer);
  }, [attempt, failed]);
  return { attempt, noteFailure: () => setFailed(true) };
}
