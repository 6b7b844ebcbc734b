/*
 * Works out plans for fixed moments and compares what comes back, mostly as short names such as
 * daily-10. The plan helper feeds the first table, and the later tests call the planner directly,
 * with other time zones, other days, or preferences that went through the server and guest
 * helpers. Nothing gets scheduled here: the moment is passed in as now, and the time zone comes
 * from a mock.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { getTimeZone } from '@/platform/localization';
import { momentAt } from '../local-date';
import {
  guestReminderInput,
  localReminderPreferences,
  planReminders,
  type ReminderCopy,
  type ReminderStatus,
} from './plan-reminders';

vi.mock('@/platform/localization', () => ({ DATES_FOLLOW_DEVICE: false, getTimeZone: vi.fn() }));

beforeEach(() => {
  vi.mocked(getTimeZone).mockReturnValue('Asia/Tokyo');
});

const copy: ReminderCopy = {
  daily: ['a', 'b', 'c', 'd'].map((title) => ({ title, body: '' })),
  streakTitle: (days) => `${days} days`,
  streakBody: '',
};
const preferences = { dailyReminder: true, reminderTime: '18:30', streakReminder: true };
const reading: ReminderStatus = {
  localDate: '2026-05-10',
  goalMet: false,
  checkedInToday: false,
  streak: 5,
};
/**
 * A null status means that nothing is known of today, while one left out falls back to the reading
 * above. The identifier wendle-reminder-daily-2026-05-10 is cut down to daily-10.
 */
const plan = (
  time: string,
  change: { reminderTime?: string; status?: ReminderStatus | null; day?: string } = {},
) =>
  planReminders({
    now: momentAt(change.day ?? '2026-05-10', time),
    preferences: { ...preferences, reminderTime: change.reminderTime ?? '18:30' },
    status: change.status === null ? undefined : (change.status ?? reading),
    copy,
  }).map(({ identifier }) => identifier.replace('wendle-reminder-', '').replace('2026-05-', ''));

const daily = (...days: number[]) => days.map((day) => `daily-${day}`);

// These rows place the streak's reminder at 21:30. A daily one at 22:14 is 44 minutes away and
// gives way; at 20:45 it is exactly 45 away and stays. At 21:40 a daily one set for 21:45 still
// gives way to a streak reminder that has passed, because past reminders are dropped only after
// that choice.
it.each([
  ['the streak today', plan('10:00'), ['daily-10', 'streak-10', ...daily(11, 12, 13, 14, 15, 16)]],
  [
    'the streak tomorrow for who has read',
    plan('10:00', { status: { ...reading, checkedInToday: true } }),
    ['daily-10', 'daily-11', 'streak-11', ...daily(12, 13, 14, 15, 16)],
  ],
  [
    'no daily one once the goal is met',
    plan('10:00', { status: { ...reading, goalMet: true, streak: 0 } }),
    daily(11, 12, 13, 14, 15, 16),
  ],
  ['nothing that lies in the past', plan('21:40'), daily(11, 12, 13, 14, 15, 16)],
  [
    'one of two that are close together',
    plan('10:00', { reminderTime: '22:14' }),
    ['streak-10', ...daily(11, 12, 13, 14, 15, 16)],
  ],
  [
    'both when they are 45 minutes apart',
    plan('10:00', { reminderTime: '20:45' }).slice(0, 2),
    ['daily-10', 'streak-10'],
  ],
  [
    'none on an evening whose streak reminder has gone by',
    plan('21:40', { reminderTime: '21:45' }),
    daily(11, 12, 13, 14, 15, 16),
  ],
  [
    "no streak by yesterday's plan",
    plan('10:00', { status: { ...reading, localDate: '2026-05-09' } }),
    daily(10, 11, 12, 13, 14, 15, 16),
  ],
])('plans %s', (_name, planned, expected) => {
  expect(planned).toEqual(expected);
});

// Paris changes its clocks on 29 March and 25 October 2026, so stepping by 24 hours instead of by
// calendar day would move 18:30 by an hour.
it.each([
  ['the end of a leap February', '2028-02-27', 'Asia/Tokyo', ['02-27', '02-28', '02-29', '03-01']],
  ['the end of a year', '2026-12-30', 'Asia/Tokyo', ['12-30', '12-31', '01-01', '01-02']],
  ['the change to summer time', '2026-03-27', 'Europe/Paris', ['03-27', '03-28', '03-29', '03-30']],
  ['the change back', '2026-10-23', 'Europe/Paris', ['10-23', '10-24', '10-25', '10-26']],
])('reminds at the same time on every day over %s', (_name, day, zone, days) => {
  vi.mocked(getTimeZone).mockReturnValue(zone);
  const reminders = planReminders({ now: momentAt(day, '10:00'), preferences, copy });
  expect(reminders).toHaveLength(7);
  expect(reminders.slice(0, 4).map(({ identifier }) => identifier.slice(-5))).toEqual(days);
  const clock = new Intl.DateTimeFormat('en-GB', { timeStyle: 'short', timeZone: zone });
  // Seven equal clock times collapse into one entry of the set.
  expect(new Set(reminders.map(({ date }) => clock.format(date)))).toEqual(new Set(['18:30']));
});

it('takes the text of the day, whenever it is planned', () => {
  const titleOn = (day: string) =>
    planReminders({ now: momentAt(day, '10:00'), preferences, copy })[0]?.title;
  // The day number modulo the four texts picks the title, so neighbouring days give indexes 2 and
  // 3.
  expect([titleOn('2026-01-01'), titleOn('2026-01-02')]).toEqual(['c', 'd']);
});

it("leaves the server's reminders to the server, and a guest without a streak", () => {
  const now = momentAt('2026-05-10', '10:00');
  const silent = localReminderPreferences(preferences, true);
  expect(planReminders({ now, preferences: silent, status: reading, copy })).toEqual([]);
  // The guest has read on this very day, which counts as the goal met: today's reminder drops out
  // and six of seven remain.
  const guest = planReminders({ now, copy, ...guestReminderInput(preferences, '2026-05-10', now) });
  expect(guest.map(({ data, date }) => [data.kind, date > momentAt('2026-05-11', '00:00')])).toEqual(
    Array(6).fill(['daily_reminder', true]),
  );
});
