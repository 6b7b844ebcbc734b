import { useEffect, useState } from 'react';
import {
  getNotificationPermission,
  type NotificationPermission,
} from '@/lib/notifications/notification-service';
import { notificationStore } from '@/state/notification-state';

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
