/*
 * Draws randomness from the browser's crypto object, leaving randomUUID undefined where the
 * browser lacks it.
 */
import type { RandomSource } from './random-source';

export type { RandomSource } from './random-source';

export const randomSource: RandomSource = {
  randomUUID: 'randomUUID' in crypto ? () => crypto.randomUUID() : undefined,
  getRandomValues: (bytes) => void crypto.getRandomValues(bytes),
};
