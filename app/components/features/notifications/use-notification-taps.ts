/*
 * Takes notification taps, both the one that launched the app and those that arrive while it runs,
 * through one handler that queues the opening and then follows the notification's data. Queued
 * openings are flushed once a user is confirmed and cleared for a confirmed guest; while neither
 * is known they stay queued. Taps are not read until navigation is ready.
 */
import { useEffect, useRef } from 'react';
import {
  configureForegroundNotifications,
  type NotificationTap,
  onNotificationTap,
  onRemoteNotificationReceived,
  takeLaunchNotificationTap,
} from '@/lib/notifications/notification-service';
import {
  clearNotificationOpened,
  flushNotificationOpened,
  queueNotificationOpened,
} from '@/lib/notifications/opened-notifications';
import { useStableCallback } from '@/lib/use-stable-callback';
import { openNotificationData } from './notification-links';
import { useNotificationOwner } from './use-notification-owner';
import { requestWidgetRefresh } from './widget-sync';

/** Opens what a tapped notification names, also when the tap has started the app. */
export function useNotificationTaps(navigationReady: boolean): void {
  const { userId, guest } = useNotificationOwner();
  /** One tap can come as the launch's and as a running app's. */
  const seen = useRef(new Set<string>());

  useEffect(configureForegroundNotifications, []);

  useEffect(() => {
    if (userId !== null) flushNotificationOpened();
    else if (guest) clearNotificationOpened();
  }, [userId, guest]);

  const open = useStableCallback(({ id, data }: NotificationTap) => {
    if (seen.current.has(id)) return;
    seen.current.add(id);
    // Queued before the user is checked, so a tap made while userId is still null waits for the
    // effect above to flush it.
    queueNotificationOpened(data);
    if (userId !== null) flushNotificationOpened();
    openNotificationData(data);
  });

  useEffect(() => {
    if (!navigationReady) return;
    const launchTap = takeLaunchNotificationTap();
    if (launchTap) open(launchTap);
    const stopTaps = onNotificationTap(open);
    const stopReceived = onRemoteNotificationReceived(requestWidgetRefresh);
    return () => {
      stopTaps();
      stopReceived();
    };
  }, [navigationReady, open]);
}
