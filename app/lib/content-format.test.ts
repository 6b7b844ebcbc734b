/*
 * Checks dates and counts as en-US shows them. Shanghai is eight hours ahead of UTC, so 16:00Z on
 * March 4 is midnight on March 5 there.
 */
import { expect, it } from 'vitest';
import { formatContentDate, formatCount } from './content-format';

it.each([
  ['2026-03-05', 'Mar 5, 2026'],
  ['2026-03-04T16:00:00Z', 'Mar 5, 2026'],
  ['2026-03-04T15:59:59Z', 'Mar 4, 2026'],
  [Date.UTC(2026, 2, 4, 16), 'Mar 5, 2026'],
  ['soon', ''],
  ['', ''],
  [null, ''],
])('shows %j as %j', (value, shown) => {
  expect(formatContentDate(value, 'en-US')).toBe(shown);
});

it('groups digits as the reader does', () => {
  expect(formatCount(12345, 'en-US')).toBe('12,345');
  expect(formatCount(Number.NaN, 'en-US')).toBe('0');
});
