/*
 * Lets the user pick the reminder time in a drawer. The stored time seeds a form that holds the
 * pick as its own state, and pressing the button writes it to the store and closes the drawer.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useT } from '@/i18n';
import { notificationStore, useNotificationState } from '@/state/notification-state';
import { SettingsDrawer } from '../settings/settings-drawer';
import { ReminderTimePicker } from './reminder-time-picker';

const REMINDER_TIME_DRAWER_HEIGHT = 620;

export function ReminderTimeDrawer({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { timeTitle, timeSubtitle } = useT().notifications.settings;
  const { reminderTime } = useNotificationState().preferences;
  // Keyed by the stored time: if that changes while the form is open, the form starts afresh from
  // the new value.
  return (
    <SettingsDrawer
      title={timeTitle}
      subtitle={timeSubtitle}
      visible={visible}
      onClose={onClose}
      height={REMINDER_TIME_DRAWER_HEIGHT}
    >
      {({ close }) => <TimeForm key={reminderTime} stored={reminderTime} onDone={close} />}
    </SettingsDrawer>
  );
}

/** Exists while the drawer is open: what was picked and not confirmed goes with it. */
function TimeForm({ stored, onDone }: { stored: string; onDone: () => void }) {
  const { common } = useT();
  // Scrolling through times changes just this state; the stored time isn't touched until the
  // button is pressed.
  const [time, setTime] = useState(stored);
  return (
    <View className="gap-4">
      <ReminderTimePicker value={time} onChange={setTime} />
      <ChunkyButton
        size="lg"
        label={common.done}
        onPress={() => {
          notificationStore.setReminderTime(time);
          onDone();
        }}
      />
    </View>
  );
}
