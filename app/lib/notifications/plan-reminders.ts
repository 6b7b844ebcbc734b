import {
  type LocalReminderKind,
  type PushNotificationData,
  type PushPreferences,
  STREAK_REMINDER_TIME,
} from '@wendle/common';
import type { TodayPlan } from '@wendle/common/contract';
import type { Messages } from '@/i18n';
import { addDays, dayNumber, deviceLocalDate, momentAt } from '../local-date';

/** The day's learning as far as it decides on reminders. */
export interface ReminderStatus {
  localDate: string;
  goalMet: boolean;
  checkedInToday: boolean;
  streak: number;
}

export type ReminderCopy = Pick<Messages['notifications'], 'daily' | 'streakTitle' | 'streakBody'>;

/** What the user chooses about them. */
export const REMINDER_PREFERENCES = ['dailyReminder', 'reminderTime', 'streakReminder'] as const;

export type ReminderPreferences = Pick<PushPreferences, (typeof REMINDER_PREFERENCES)[number]>;

export interface PlannedReminder {
  identifier: string;
  date: Date;
  title: string;
  body: string;
  data: PushNotificationData;
}

interface ReminderInput {
  now: Date;
  preferences: ReminderPreferences;
  /** Left out when nothing is known of today. */
  status?: ReminderStatus;
  copy: ReminderCopy;
}

/** Today and the days after it. */
export const REMINDER_DAYS = 7;

/** Every reminder that the device plans by itself is known by it. */
export const REMINDER_ID_PREFIX = 'wendle-reminder-';

export const isStreakReminder = (identifier: string): boolean =>
  identifier.startsWith(`${REMINDER_ID_PREFIX}streak`);

/** A daily reminder this close to the streak's gives way to it. */
const LEAST_GAP_MINUTES = 45;

/** What should remind the learner within the next week, in the order of time. */
export function planReminders({ now, preferences, status, copy }: ReminderInput): PlannedReminder[] {
  const today = deviceLocalDate(now);
  const known = status?.localDate === today ? status : undefined;
  const streakDay =
    preferences.streakReminder && known && known.streak > 0 ? streakDayOf(today, known) : null;
  const reminders: PlannedReminder[] = [];

  if (known && streakDay)
    reminders.push(
      createReminder('streak', streakDay, STREAK_REMINDER_TIME, {
        title: copy.streakTitle(known.streak),
        body: copy.streakBody,
      }),
    );

  if (preferences.dailyReminder && copy.daily.length > 0) {
    const yields = minutesBetween(preferences.reminderTime, STREAK_REMINDER_TIME) < LEAST_GAP_MINUTES;
    for (let offset = 0; offset < REMINDER_DAYS; offset++) {
      const day = addDays(today, offset);
      const text = copy.daily[dayNumber(day) % copy.daily.length];
      if (!text || (day === today && known?.goalMet) || (yields && day === streakDay)) continue;
      reminders.push(createReminder('daily', day, preferences.reminderTime, text));
    }
  }
  return reminders.filter(({ date }) => date > now).sort((a, b) => a.date.getTime() - b.date.getTime());
}

/** The server reminds of both by itself once it says so. */
export const localReminderPreferences = <Preferences extends ReminderPreferences>(
  preferences: Preferences,
  serverFollowup: boolean,
): Preferences =>
  serverFollowup ? { ...preferences, dailyReminder: false, streakReminder: false } : preferences;

/** A guest has no streak, and no plan but their own reading. */
export function guestReminderInput(
  { dailyReminder, reminderTime }: ReminderPreferences,
  guestReadDate: string | null,
  now: Date,
): { preferences: ReminderPreferences; status: ReminderStatus } {
  const localDate = deviceLocalDate(now);
  return {
    preferences: { dailyReminder, reminderTime, streakReminder: false },
    status: { localDate, goalMet: guestReadDate === localDate, checkedInToday: false, streak: 0 },
  };
}

export const reminderStatusOf = ({ localDate, progress, streak }: TodayPlan): ReminderStatus => ({
  localDate,
  goalMet: progress.met,
  checkedInToday: streak.checkedInToday,
  streak: streak.current,
});

export const missingReminders = (planned: readonly string[], scheduled: readonly string[]): string[] =>
  planned.filter((identifier) => !scheduled.includes(identifier));

/** Who has read today keeps the streak until tomorrow night. */
const streakDayOf = (today: string, { checkedInToday }: ReminderStatus): string =>
  checkedInToday ? addDays(today, 1) : today;

/** Its part of an identifier: "daily" of "daily_reminder". */
type ShortKind = LocalReminderKind extends `${infer Kind}_reminder` ? Kind : never;

function createReminder(
  kind: ShortKind,
  day: string,
  time: string,
  text: { title: string; body: string },
): PlannedReminder {
  return {
    identifier: `${REMINDER_ID_PREFIX}${kind}-${day}`,
    date: momentAt(day, time),
    title: text.title,
    body: text.body,
    data: { kind: `${kind}_reminder` satisfies LocalReminderKind, target: { type: 'today' } },
  };
}

const minutesBetween = (one: string, other: string): number => Math.abs(minutesOf(one) - minutesOf(other));

function minutesOf(time: string): number {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
}
