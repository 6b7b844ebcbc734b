import { useRootNavigationState } from 'expo-router';
import { useNotificationTaps } from './use-notification-taps';
import { usePushSync } from './use-push-sync';
import { useReminders } from './use-reminders';

/** Keeps reminders and pushes in step with the user, their day and their switches, and opens what is tapped. */
export function NotificationsBridge() {
  useNotificationTaps(useRootNavigationState()?.key !== undefined);
  useReminders();
  usePushSync();
  return null;
}
