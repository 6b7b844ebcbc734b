import { type ReactNode, startTransition, useEffect, useRef, useState } from 'react';
import { runWhenIdle } from '@/lib/run-when-idle';

/** Leaves what nobody sees yet out of the first draw. It is drawn once there is time, or when it is wanted. */
export function DrawWhenIdle({ wanted, children }: { wanted: boolean; children: ReactNode }) {
  const [hadTime, setHadTime] = useState(false);
  const wasWanted = useRef(false);
  wasWanted.current ||= wanted;
  useEffect(() => runWhenIdle(() => startTransition(() => setHadTime(true))), []);
  return wasWanted.current || hadTime ? children : null;
}
