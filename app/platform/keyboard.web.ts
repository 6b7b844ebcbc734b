import type { KeyboardFrame } from './keyboard';
import { simulatedDevice } from './simulated-device.web';

export type { KeyboardFrame } from './keyboard';

/** A part of the window this small is a browser's bar, not a keyboard. */
const SMALLEST_KEYBOARD = 120;

export function onKeyboardChange(listener: (frame: KeyboardFrame | null) => void): () => void {
  let last = keyboardHeight();
  const check = () => {
    const height = keyboardHeight();
    if (height === last) return;
    last = height;
    listener(getKeyboardFrame());
  };
  const stop = simulatedDevice.subscribe(check);
  window.visualViewport?.addEventListener('resize', check);
  return () => {
    stop();
    window.visualViewport?.removeEventListener('resize', check);
  };
}

export function getKeyboardFrame(): KeyboardFrame | null {
  const height = keyboardHeight();
  return height === 0 ? null : { screenY: window.innerHeight - height, height, durationMs: 0 };
}

export function dismissKeyboard(): void {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

function keyboardHeight(): number {
  const simulated = simulatedDevice.get().keyboardHeight;
  if (simulated > 0) return simulated;
  const { height, scale } = window.visualViewport ?? { height: window.innerHeight, scale: 1 };
  // A page pinched larger shows less of itself, and no keyboard covers the rest.
  const covered = window.innerHeight - height * scale;
  return covered >= SMALLEST_KEYBOARD ? covered : 0;
}
