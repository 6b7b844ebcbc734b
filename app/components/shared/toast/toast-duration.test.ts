/*
 * Checks the time worked out from title, description and severity: short texts fall back to the
 * shortest time of their severity, and a very long one stops at the upper limit.
 */
import { expect, it } from 'vitest';
import { toastDuration } from './toast-duration';

it.each([
  ['Saved', undefined, 'neutral', 3000],
  ['Saved', undefined, 'warning', 3500],
  ['Saved', undefined, 'error', 4000],
  ['字'.repeat(20), 'x'.repeat(30), 'neutral', 7500],
  ['かな'.repeat(20), undefined, 'neutral', 3400],
  ['𠮟'.repeat(50), undefined, 'neutral', 4000],
  ['x'.repeat(50), '  ', 'neutral', 5500],
  ['x'.repeat(500), undefined, 'error', 9000],
] as const)('shows %s with the description %s (%s) for %i ms', (title, description, severity, duration) => {
  expect(toastDuration(title, description, severity)).toBe(duration);
});
