import { type ReactNode, useEffect, useState } from 'react';
import { useStableCallback } from '@/lib/use-stable-callback';
import { isLaterCodeHere, openWithLaterCode } from '@/platform/later-code';

interface WithLaterCodeProps {
  wanted?: boolean;
  /** The learner doesn't wait for it any longer. */
  onGiveUp: () => void;
  /** A function, since to name the component is to use its code. */
  children: () => ReactNode;
}

/** Around what a tap opens over the first page: the tap can be quicker than the code for it, which may not come at all. */
export function WithLaterCode({ wanted = true, onGiveUp, children }: WithLaterCodeProps) {
  const [ready, setReady] = useState(isLaterCodeHere);
  const giveUp = useStableCallback(onGiveUp);
  useEffect(() => {
    if (wanted && !ready) return openWithLaterCode({ open: () => setReady(true), giveUp });
  }, [wanted, ready, giveUp]);
  return ready && children();
}
