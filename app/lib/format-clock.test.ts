import { expect, test } from 'vitest';
import { formatClock } from './format-clock';

test.each([
  [59.99, '0:59'],
  [60, '1:00'],
  [3605.5, '60:05'],
  [-1, '0:00'],
  [Number.NaN, '0:00'],
])('%s seconds show as %s', (seconds, clock) => {
  expect(formatClock(seconds)).toBe(clock);
});
