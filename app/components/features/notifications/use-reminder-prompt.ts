import { useEffect, useState } from 'react';
import {
  getNotificationPermission,
  type NotificationPermission,
} from '@/lib/notifications/notification-service';
import { notificationStore, useNotificationState } from '@/state/notification-state';
import { reminderPromptAllowed } from '@/state/reminder-prompt';

/** Null until the stored state and the permission have been read. */
export function useReminderPromptPending(): boolean | null {
  const state = useNotificationState();
  const permission = useFirstPermission();
  const [openedAt] = useState(Date.now);
  return permission === null ? null : reminderPromptAllowed(state, permission, openedAt);
}

/** The permission as it is when the component first shows, behind the stored state. */
export function useFirstPermission(): NotificationPermission | null {
  const [permission, setPermission] = useState<NotificationPermission | null>(null);
  useEffect(() => {
    let wanted = true;
    notificationStore
      .load()
      .then(getNotificationPermission)
      .then((read) => wanted && setPermission(read));
    return () => {
      wanted = false;
    };
  }, []);
  return permission;
}
