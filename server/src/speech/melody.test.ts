import { expect, test } from 'vitest';
import { sing } from './melody';

const PERIOD = 100;

/** A buzz of one pitch, as of a held vowel. */
const buzz = Int16Array.from({ length: 20_000 }, (_, sample) => 9000 * Math.exp(-(sample % PERIOD) / 12));

/** How many samples lie between the swings in the middle of a sound. */
function periodOf(samples: Int16Array): number {
  const middle = samples.length >> 1;
  const likeness = (lag: number) => {
    let sum = 0;
    for (let index = middle; index < middle + 1000; index++) {
      sum += (samples[index] ?? 0) * (samples[index + lag] ?? 0);
    }
    return sum;
  };
  const lags = Array.from({ length: 120 }, (_, index) => index + 50);
  return lags.reduce((best, lag) => (likeness(lag) > likeness(best) ? lag : best));
}

test.each([
  { pitch: 1, length: 1 },
  { pitch: 1.25, length: 1 },
  { pitch: 0.8, length: 1.3 },
  { pitch: 1.25, length: 0.75 },
])('a voice goes $pitch times as high and $length times as long', ({ pitch, length }) => {
  const sung = sing(buzz, PERIOD * 1.05, { pitch: () => pitch, length: () => length });
  expect(periodOf(sung.samples)).toBeCloseTo(PERIOD / pitch, -0.5);
  expect(sung.samples.length / buzz.length).toBeCloseTo(length, 1);
  expect(sung.placeOf(10_000) / 10_000).toBeCloseTo(length, 1);
});
