/*
 * Renders the notification settings: the system permission's state on top, then the daily reminder
 * with its time, the account's switches and a test. The switches read their values from the
 * notification store and write back to it, and stay disabled until the system grants permission.
 * The permission and its problems come from useSystemPermission, while the drawer that changes the
 * reminder time is opened by local state.
 */
import { type PushPreferences, STREAK_REMINDER_TIME } from '@wendle/common';
import { useState } from 'react';
import { useI18n } from '@/i18n';
import { formatReminderTime } from '@/lib/notifications/reminder-time';
import { notificationStore, useNotificationState } from '@/state/notification-state';
import { SettingsRow } from '../settings/settings-row';
import { SettingsSection } from '../settings/settings-section';
import { SettingsSwitchRow } from '../settings/settings-switch-row';
import { ReminderTimeDrawer } from './reminder-time-drawer';
import { useSystemPermission } from './use-system-permission';
import { useTestNotification } from './use-test-notification';

/** What the user is told of, and when. A guest has nothing but the day's reading to be reminded of. */
export function NotificationSettingsSection({ signedIn }: { signedIn: boolean }) {
  const { messages, localeTag } = useI18n();
  const texts = messages.notifications.settings;
  const { preferences } = useNotificationState();
  const { permission, enable, openSettings, displayProblem } = useSystemPermission();
  const test = useTestNotification();
  const [timeShown, setTimeShown] = useState(false);
  // False also while permission is still null, so the switches start out disabled.
  const granted = permission === 'granted';

  // Gives a row the props that bind it to one preference. The reminder time is excluded because it
  // is no on-off value and has its own row and drawer.
  const switchFor = (name: Exclude<keyof PushPreferences, 'reminderTime'>) => ({
    checked: preferences[name],
    disabled: !granted,
    // Passes just the switch that was flipped: turning off reviewDue sends { reviewDue: false }.
    onToggle: (on: boolean) => notificationStore.setPreferences({ [name]: on }),
  });
  // Rows shown to signed-in users alone. The const assertion keeps each name a literal type, which
  // switchFor needs to accept it; as a plain string it would not compile.
  const ofAccount = [
    {
      name: 'streakReminder',
      icon: 'flame',
      iconTone: 'warning',
      label: texts.streakReminder,
      value: texts.streakReminderDetail(formatReminderTime(STREAK_REMINDER_TIME, localeTag)),
    },
    {
      name: 'reviewDue',
      icon: 'review',
      iconTone: 'accent',
      label: texts.reviewDue,
      value: texts.reviewDueDetail,
    },
    { name: 'newArticles', icon: 'book-outline', iconTone: 'success', label: texts.newArticles },
    {
      name: 'weeklyReport',
      icon: 'calendar-outline',
      iconTone: 'info',
      label: texts.weeklyReport,
      value: texts.weeklyReportDetail,
    },
  ] as const;
  // With permission still null, neither the enabling row nor the test row shows, which avoids a
  // flash of the wrong one. Once granted, the enabling row gives way to a warning if
  // displayProblem is set. The time row can be pressed just when permission is granted and the
  // daily reminder is on; otherwise its onPress is undefined. The account rows are spread without
  // their name, which serves as the key and picks the preference.
  return (
    <>
      <SettingsSection title={texts.section}>
        {permission !== null && !granted && (
          <SettingsRow
            icon="notifications-outline"
            iconTone="danger"
            label={permission === 'denied' ? texts.systemOff : texts.enable}
            value={permission === 'denied' ? texts.openSystem : texts.enableDetail}
            onPress={enable}
          />
        )}
        {granted && displayProblem && (
          <SettingsRow
            icon="notifications-outline"
            iconTone="warning"
            label={displayProblem === 'hidden' ? texts.displayHidden : texts.displayQuiet}
            value={texts.openSystem}
            onPress={openSettings}
          />
        )}
        <SettingsSwitchRow
          icon="notifications-outline"
          label={texts.dailyReminder}
          value={texts.dailyReminderDetail}
          {...switchFor('dailyReminder')}
        />
        <SettingsRow
          icon="time-outline"
          iconTone="info"
          label={texts.reminderTime}
          value={formatReminderTime(preferences.reminderTime, localeTag)}
          onPress={granted && preferences.dailyReminder ? () => setTimeShown(true) : undefined}
        />
        {signedIn &&
          ofAccount.map(({ name, ...row }) => <SettingsSwitchRow key={name} {...row} {...switchFor(name)} />)}
        {granted && (
          <SettingsRow
            icon="megaphone-outline"
            iconTone="info"
            label={texts.test}
            value={test.sent ? texts.testSent : texts.testDetail}
            onPress={test.send}
          />
        )}
      </SettingsSection>
      <ReminderTimeDrawer visible={timeShown} onClose={() => setTimeShown(false)} />
    </>
  );
}
