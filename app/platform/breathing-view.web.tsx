/*
 * Runs the breaths as a browser animation on the view's DOM element, and cancels it when the count
 * changes or the view goes.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { BreathingViewProps } from './breathing-view';
import { EASE_IN_OUT } from './ease-curves';
import { BREATH } from './view-motions';

/** The browser itself keeps it going, also while the app is busy. */
export function BreathingView({ breaths, ...props }: BreathingViewProps) {
  const view = useRef<View>(null);

  useEffect(() => {
    // In a browser the ref holds a DOM element, whatever its type says.
    const { current: element }: { current: unknown } = view;
    if (breaths === 0 || !(element instanceof HTMLElement)) return;
    // Given with each pose, the curve shapes each half by itself, not the breath as a whole.
    const easing = `cubic-bezier(${EASE_IN_OUT.join()})`;
    const poses = [1, BREATH.scale, 1].map((scale) => ({ transform: `scale(${scale})`, easing }));
    const breathing = element.animate(poses, { duration: 2 * BREATH.halfMs, iterations: breaths });
    return () => breathing.cancel();
  }, [breaths]);

  return <View {...props} ref={view} />;
}
