import { expect, it } from 'vitest';
import { deviceLocalDate, formatCalendarDate, formatWeekday, localDateOf } from './local-date';

it('writes the calendar day of the device with two digits', () => {
  expect(deviceLocalDate(new Date(2026, 2, 8, 0, 30))).toBe('2026-03-08');
  expect(deviceLocalDate(new Date(2026, 11, 31, 23, 59))).toBe('2026-12-31');
  expect(localDateOf('no date')).toBeNull();
});

it('shows the day that is written, with the year only when it differs', () => {
  expect(formatWeekday('2026-03-08', 'en', 'long')).toBe('Sunday');
  expect(formatCalendarDate('2026-03-08', 'en', '2026-12-31')).toBe('Mar 8');
  expect(formatCalendarDate('2025-03-08', 'en', '2026-01-01')).toBe('Mar 8, 2025');
  expect(formatWeekday('2026-03-08', 'not a locale')).toBe('03-08');
});
