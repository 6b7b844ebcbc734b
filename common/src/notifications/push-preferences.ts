/** What a user wants to be told of. The server learns it with the device's push token. */
export interface PushPreferences {
  dailyReminder: boolean;
  /** The device's local time, as "HH:MM". */
  reminderTime: string;
  streakReminder: boolean;
  reviewDue: boolean;
  newArticles: boolean;
  weeklyReport: boolean;
}

export const DEFAULT_REMINDER_TIME = '18:30';

/** What the time was by default once; a device that never chose still holds it. */
export const LEGACY_DEFAULT_REMINDER_TIME = '20:00';

/** Of the streak reminder; no setting. */
export const STREAK_REMINDER_TIME = '21:30';

export const REMINDER_TIME_PATTERN = /^([01]\d|2[0-3]):[0-5]\d$/;

export const DEFAULT_PUSH_PREFERENCES: Readonly<PushPreferences> = {
  dailyReminder: true,
  reminderTime: DEFAULT_REMINDER_TIME,
  streakReminder: true,
  reviewDue: true,
  newArticles: true,
  weeklyReport: true,
};
