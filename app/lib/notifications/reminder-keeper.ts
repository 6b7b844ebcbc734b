import type { Messages } from '@/i18n';
import { deviceTimeZone } from '../local-date';
import { preferenceStore } from '../preference-store';
import { runLatest } from '../run-latest';
import { getIosDisplaySettings } from './ios-display';
import { reportDisplaySettings, reportReminderFailure, reportReminderSchedule } from './notification-reports';
import {
  applyReminders,
  cancelReminders,
  extendReminders,
  getNotificationPermission,
  type ReminderScheduleResult,
} from './notification-service';
import {
  guestReminderInput,
  isStreakReminder,
  localReminderPreferences,
  planReminders,
  REMINDER_PREFERENCES,
  type ReminderPreferences,
  type ReminderStatus,
} from './plan-reminders';

/** All that decides on the reminders of this device. */
export interface ReminderSetup {
  /** Null for a guest. */
  userId: string | null;
  preferences: ReminderPreferences;
  serverFollowup: boolean;
  guestReadDate: string | null;
  locale: string;
  copy: Messages['notifications'];
  /** The signed-in learner's day; undefined while nothing is known of today. */
  status: ReminderStatus | undefined;
}

/** By what the scheduled reminders were planned, also in an earlier run. */
const schedule = preferenceStore({
  key: 'wendle.mobile.reminder-schedule.v1',
  defaults: { plannedBy: '' },
  parse: ({ plannedBy }) => ({ plannedBy: typeof plannedBy === 'string' ? plannedBy : '' }),
});

const notePlannedBy = (plannedBy: string): void =>
  void schedule.update((current) => (current.plannedBy === plannedBy ? current : { plannedBy }));

/**
 * Keeps the scheduled reminders in step with the newest setup, which is null while it isn't known who uses
 * the app. One change follows the other, so that what was planned earlier never outlasts what came later.
 */
export function createReminderKeeper(readSetup: () => ReminderSetup | null) {
  let leavingUserId: string | null = null;
  let applied = '';

  const cancelAll = async () => {
    applied = '';
    notePlannedBy('');
    await cancelReminders();
  };

  const keep = async (setup: ReminderSetup): Promise<ReminderScheduleResult | null> => {
    const { userId, serverFollowup, guestReadDate, copy, locale } = setup;
    const now = new Date();
    const { preferences, status } =
      userId === null
        ? guestReminderInput(setup.preferences, guestReadDate, now)
        : { preferences: localReminderPreferences(setup.preferences, serverFollowup), status: setup.status };
    const plannedBy = JSON.stringify([
      userId,
      ...REMINDER_PREFERENCES.map((name) => preferences[name]),
      locale,
      deviceTimeZone(),
    ]);
    const plan = planReminders({ now, preferences, status, copy });

    await schedule.load();
    // Without a connection on a new day, only what was planned before knows of the evening's streak reminder.
    if (!status && schedule.get().plannedBy === plannedBy) return extendReminders(plan);
    const wanted = JSON.stringify(plan);
    if (applied === wanted) {
      notePlannedBy(plannedBy);
      return null;
    }
    applied = '';
    const keepsStreak = !status && preferences.streakReminder;
    const result = await applyReminders(plan, keepsStreak ? isStreakReminder : undefined);
    if (result.error === null && result.missing.length === 0) applied = wanted;
    notePlannedBy(plannedBy);
    return result;
  };

  const run = runLatest(async () => {
    try {
      const setup = readSetup();
      if (!setup) return;
      if (leavingUserId !== null) return await cancelAll();
      if ((await getNotificationPermission()) !== 'granted') {
        if (setup.userId === null) await cancelAll();
        return;
      }
      const result = await keep(setup);
      if (result) reportReminderSchedule(result);
      reportDisplaySettings(await getIosDisplaySettings());
    } catch (error) {
      reportReminderFailure(error);
    }
  });

  const replanReminders = (): Promise<void> => {
    const setup = readSetup();
    // Whoever left is gone, and may come back.
    if (setup && setup.userId !== leavingUserId) leavingUserId = null;
    return run();
  };

  return {
    replanReminders,
    /** Takes a user's reminders away before the sign-out, and plans none for them any more. */
    leave(userId: string): Promise<void> {
      leavingUserId = userId;
      return run();
    },
  };
}
