import { useEffect, useState } from 'react';
import { createPressGuardKey, markGestureActive, markGestureEnded, type PressGuard } from './press-guard';

/**
 * For every pan that can run under tappable content: call `activate` when the pan becomes active and
 * `release` when it finalises. The pair stays the same for the component's whole life.
 */
export function usePressGuard(): PressGuard {
  const [{ guard, mount }] = useState(createPressGuard);
  useEffect(mount, [mount]);
  return guard;
}

function createPressGuard() {
  const key = createPressGuardKey();
  let mounted = false;
  const guard: PressGuard = {
    activate: () => {
      // The UI thread may tell of a drag after its owner has gone, and then never of its end.
      if (mounted) markGestureActive(key);
    },
    release: () => markGestureEnded(key),
  };
  const mount = () => {
    mounted = true;
    return () => {
      mounted = false;
      guard.release();
    };
  };
  return { guard, mount };
}
