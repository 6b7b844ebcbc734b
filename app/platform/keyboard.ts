import { Keyboard } from 'react-native';

export interface KeyboardFrame {
  /** The keyboard's upper edge in the window, in points. */
  screenY: number;
  height: number;
  /** How long the keyboard moves; 0 where it jumps. */
  durationMs: number;
}

/** Tells the keyboard's frame when it appears, null when it goes. */
export function onKeyboardChange(listener: (frame: KeyboardFrame | null) => void): () => void {
  const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates, duration }) =>
    listener({ screenY: endCoordinates.screenY, height: endCoordinates.height, durationMs: duration ?? 0 }),
  );
  const hidden = Keyboard.addListener('keyboardDidHide', () => listener(null));
  return () => {
    shown.remove();
    hidden.remove();
  };
}

export function getKeyboardFrame(): KeyboardFrame | null {
  const metrics = Keyboard.metrics();
  return metrics ? { screenY: metrics.screenY, height: metrics.height, durationMs: 0 } : null;
}

export const dismissKeyboard = (): void => Keyboard.dismiss();
