import { type ReactNode, useDeferredValue } from 'react';

/** Leaves its content out of the first draw. React adds it right after, a little at a time. */
export function AfterFirstDraw({ children }: { children: ReactNode }) {
  return useDeferredValue(true, false) ? children : null;
}
