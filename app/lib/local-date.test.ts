import { afterEach, expect, it, vi } from 'vitest';
import { getTimeZone } from '@/platform/localization';
import {
  deviceLocalDate,
  deviceLocalTime,
  formatCalendarDate,
  formatWeekday,
  localDateOf,
  momentAt,
} from './local-date';

vi.mock('@/platform/localization', () => ({ DATES_FOLLOW_DEVICE: false, getTimeZone: vi.fn(() => null) }));

afterEach(() => {
  vi.mocked(getTimeZone).mockReturnValue(null);
});

it('writes the calendar day of the device with two digits', () => {
  expect(deviceLocalDate(new Date(2026, 2, 8, 0, 30))).toBe('2026-03-08');
  expect(deviceLocalDate(new Date(2026, 11, 31, 23, 59))).toBe('2026-12-31');
  expect(localDateOf('no date')).toBeNull();
});

it('follows the device into another time zone while the engine stays in the old one', () => {
  const moment = new Date('2026-12-31T15:30:00Z');
  vi.mocked(getTimeZone).mockReturnValue('Asia/Tokyo');
  expect(deviceLocalDate(moment)).toBe('2027-01-01');
  expect(deviceLocalTime(moment)).toMatchObject({ hour: 0, minute: 30 });
  vi.mocked(getTimeZone).mockReturnValue('Pacific/Honolulu');
  expect(deviceLocalDate(moment)).toBe('2026-12-31');
  expect(deviceLocalTime(moment)).toMatchObject({ hour: 5, minute: 30 });
});

it.each<[string, string, string, string, string?]>([
  ['an ordinary evening', '2026-03-07', '18:30', '2026-03-07T23:30Z'],
  ['the evening after the clocks went forward', '2026-03-08', '18:30', '2026-03-08T22:30Z'],
  ['a time that the clocks skip', '2026-03-08', '02:30', '2026-03-08T07:30Z'],
  ['the same in the east', '2026-03-29', '02:30', '2026-03-29T01:30Z', 'Europe/Paris'],
  ['the evening after they went back', '2026-11-01', '18:30', '2026-11-01T23:30Z'],
])('finds the moment of %s', (_name, day, time, moment, timeZone = 'America/New_York') => {
  vi.mocked(getTimeZone).mockReturnValue(timeZone);
  expect(momentAt(day, time)).toEqual(new Date(moment));
});

it('shows the day that is written, with the year only when it differs', () => {
  expect(formatWeekday('2026-03-08', 'en', 'long')).toBe('Sunday');
  expect(formatCalendarDate('2026-03-08', 'en', '2026-12-31')).toBe('Mar 8');
  expect(formatCalendarDate('2025-03-08', 'en', '2026-01-01')).toBe('Mar 8, 2025');
  expect(formatWeekday('2026-03-08', 'not a locale')).toBe('03-08');
});
