/** How a card gives way under the finger. */
export const PRESS_IN_MS = 90;
export const PRESS_OUT_MS = 220;
export const PRESS_DIMMING = 0.12;
export const PRESS_SHRINKING = 0.03;
