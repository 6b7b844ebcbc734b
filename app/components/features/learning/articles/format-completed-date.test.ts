/*
 * Checks that the written day is kept, that another year is spelled out, and that unreadable or
 * missing dates give the plain text.
 */
import { expect, it } from 'vitest';
import { MESSAGES } from '@/i18n';
import { formatCompletedDate } from './format-completed-date';

it.each([
  ['2026-03-05T23:30:00Z', 'Finished Mar 5'],
  ['2025-03-05', 'Finished Mar 5, 2025'],
  ['yesterday', 'Finished'],
  [undefined, 'Finished'],
])('%s reads as "%s"', (value, text) => {
  expect(formatCompletedDate(value, 'en', MESSAGES.en.learningHistory, '2026-12-31')).toBe(text);
});
