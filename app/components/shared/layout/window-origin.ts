/*
 * Holds the latest window origin in module state and wakes subscribers only when one of its values
 * differs.
 */
import { createEmitter } from '@/platform/emitter';

/** The app window's place on the screen, in points. */
export interface WindowOrigin {
  x: number;
  y: number;
  screenHeight?: number;
}

const changes = createEmitter();
let origin: WindowOrigin = { x: 0, y: 0 };

export const getWindowOrigin = (): WindowOrigin => origin;

export const subscribeWindowOrigin = (listener: () => void): (() => void) => changes.add(listener);

export function setWindowOrigin({ x, y, screenHeight }: WindowOrigin): void {
  if (x === origin.x && y === origin.y && screenHeight === origin.screenHeight) return;
  // Replaced before the emit, so a listener that reads the origin gets the new one.
  origin = { x, y, screenHeight };
  changes.emit();
}
