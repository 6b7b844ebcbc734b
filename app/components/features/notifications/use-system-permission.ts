/*
 * Reads the notification permission and the display settings when mounted and again on each return
 * to the foreground, since the user can change them outside the app. Enabling either asks the
 * system or, after a denial, opens its settings; an answer to the question goes into the
 * notification store and is tracked.
 */
import { useEffect, useState } from 'react';
import {
  getIosDisplaySettings,
  type IosDisplayProblem,
  iosDisplayProblem,
} from '@/lib/notifications/ios-display';
import {
  getNotificationPermission,
  type NotificationPermission,
  notifyPermissionChanged,
  openSystemNotificationSettings,
  requestNotificationPermission,
} from '@/lib/notifications/notification-service';
import { trackReminderPrompt } from '@/lib/notifications/track-notifications';
import { onForegroundChange } from '@/platform/app-state';
import { notificationStore } from '@/state/notification-state';

/** What the system allows, read anew whenever the user may have come back from its settings. */
export function useSystemPermission() {
  const [permission, setPermission] = useState<NotificationPermission | null>(null);
  const [displayProblem, setDisplayProblem] = useState<IosDisplayProblem | null>(null);

  useEffect(() => {
    let wanted = true;
    const read = async () => {
      const [allowed, display] = await Promise.all([getNotificationPermission(), getIosDisplaySettings()]);
      // The reads may finish after the component is gone; their results are then dropped.
      if (!wanted) return;
      setPermission(allowed);
      setDisplayProblem(iosDisplayProblem(display));
    };
    read();
    const stop = onForegroundChange((foreground) => {
      if (foreground) read();
    });
    return () => {
      wanted = false;
      stop();
    };
  }, []);

  const enable = async () => {
    if (permission === 'denied') {
      // Nothing is stored or tracked on this path; a changed permission is picked up by the
      // foreground read when the user returns.
      await openSystemNotificationSettings();
      return;
    }
    const answer = await requestNotificationPermission();
    setPermission(answer);
    if (answer === 'granted') {
      notificationStore.setPrompt('accepted');
      notifyPermissionChanged();
    } else {
      notificationStore.declinePrompt();
    }
    trackReminderPrompt('settings', 'accepted', { permission: answer });
  };
  return { permission, displayProblem, enable, openSettings: openSystemNotificationSettings };
}
