import { useEffect, useState } from 'react';
import { createPressGuardKey, markGestureActive, markGestureEnded, type PressGuard } from './press-guard';

/**
 * For every pan that can run under tappable content: call `activate` when the pan becomes active and
 * `release` when it finalises. The pair stays the same for the component's whole life.
 */
export function usePressGuard(): PressGuard {
  const [guard] = useState(createPressGuard);
  useEffect(() => guard.release, [guard]);
  return guard;
}

function createPressGuard(): PressGuard {
  const key = createPressGuardKey();
  return { activate: () => markGestureActive(key), release: () => markGestureEnded(key) };
}
