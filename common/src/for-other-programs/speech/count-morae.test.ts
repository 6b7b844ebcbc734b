/*
 * Small ょ adds no beat, while っ and ー do.
 */
import { expect, test } from 'vitest';
import { countMorae } from './count-morae';

test.each([
  ['きょう', 2],
  ['がっこう', 4],
  ['コーヒー、', 4],
  ['猫と', 2],
])('%s is spoken in %i beats', (text, beats) => {
  expect(countMorae(text)).toBe(beats);
});
