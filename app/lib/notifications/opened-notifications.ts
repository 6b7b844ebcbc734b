import { parsePushNotificationData } from '@wendle/common';
import { deviceLocalDate } from '../local-date';
import { trackToday } from '../track-today';

interface OpenedNotification {
  kind: string;
  deliveryId?: string;
  localDate: string;
}

const QUEUE_LIMIT = 5;
/** The server takes no event of any other kind. */
const TRACKED_KIND = /^[a-z_]{1,32}$/;

let queue: OpenedNotification[] = [];

/** Keeps the report of a tap until it is known who is signed in. */
export function queueNotificationOpened(data: unknown): void {
  const parsed = parsePushNotificationData(data);
  if (!parsed || !TRACKED_KIND.test(parsed.kind)) return;
  const { kind, deliveryId } = parsed;
  queue = [...queue, { kind, deliveryId, localDate: deviceLocalDate() }].slice(-QUEUE_LIMIT);
}

export function flushNotificationOpened(): void {
  const opened = queue;
  queue = [];
  for (const { kind, deliveryId, localDate } of opened) {
    trackToday(
      { event: 'notification_opened', surface: 'notification', kind, deliveryId, localDate },
      deliveryId && `notification_opened:${deliveryId}`,
    );
  }
}

export function clearNotificationOpened(): void {
  queue = [];
}
