import { useRootNavigationState } from 'expo-router';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { useNotificationTaps } from './use-notification-taps';
import { usePushSync } from './use-push-sync';
import { useReminders } from './use-reminders';

/** Keeps reminders and pushes in step with the user, their day and their switches, and opens what is tapped. */
export function NotificationsBridge() {
  useNotificationTaps(useRootNavigationState()?.key !== undefined);
  return useLaunchDeferred(false) && <NotificationSync />;
}

/** The app starts without: nothing falls due in its first seconds. */
function NotificationSync() {
  useReminders();
  usePushSync();
  return null;
}
