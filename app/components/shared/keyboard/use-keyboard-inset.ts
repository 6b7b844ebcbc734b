import { useEffect, useState } from 'react';
import { type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { getKeyboardFrame, onKeyboardChange } from '@/platform/keyboard';
import { useWindowSize } from '@/platform/safe-area';
import { getWindowOrigin, subscribeWindowOrigin } from '../layout/window-origin';
import { keyboardOverlap } from './keyboard-geometry';

/** For motion that follows the keyboard. */
export const KEYBOARD_SPRING = { damping: 500, mass: 3, stiffness: 1000, overshootClamping: true };

/**
 * How far the keyboard covers the window while `active`, else 0: `inset` moves with the keyboard on the
 * UI thread, `target` is where it is heading, for layout on the script thread.
 */
export function useKeyboardInset(active: boolean): { inset: SharedValue<number>; target: number } {
  const { height: windowHeight } = useWindowSize();
  const inset = useSharedValue(0);
  const [target, setTarget] = useState(0);

  useEffect(() => {
    let frame = active ? getKeyboardFrame() : null;
    const follow = (durationMs: number) => {
      const overlap = keyboardOverlap(frame, windowHeight, { screenBottom: screenBottom() });
      setTarget(overlap);
      inset.set(durationMs === 0 ? overlap : withTiming(overlap, { duration: durationMs }));
    };
    follow(0);
    if (!active) return;

    const stopKeyboard = onKeyboardChange((next) => {
      frame = next;
      follow(next?.durationMs ?? 0);
    });
    const stopOrigin = subscribeWindowOrigin(() => {
      if (frame) follow(0);
    });
    return () => {
      stopKeyboard();
      stopOrigin();
    };
  }, [active, windowHeight, inset]);

  return { inset, target };
}

/** Whether the keyboard leaves less of the window's height than this, in points, as on a phone held sideways. */
export function useKeyboardLeavesLess(height: number, active = true): boolean {
  const window = useWindowSize();
  const covered = useKeyboardInset(active).target;
  return covered > 0 && window.height - covered < height;
}

function screenBottom(): number | undefined {
  const { y, screenHeight } = getWindowOrigin();
  return screenHeight === undefined ? undefined : screenHeight - y;
}
