import { useDeferredValue, useRef, useSyncExternalStore } from 'react';
import { isLaunchSettled, subscribeLaunchSettled } from './launch-settled';

/** Holds work back until launch has settled, or until the caller was active once. */
export function useLaunchDeferred(active: boolean): boolean {
  // Much waits for this moment: React draws it a little at a time, and lets every touch go first.
  const settled = useDeferredValue(
    useSyncExternalStore(subscribeLaunchSettled, isLaunchSettled, isLaunchSettled),
  );
  const wasActive = useRef(false);
  wasActive.current ||= active;
  return wasActive.current || settled;
}
