import { LOCAL_REMINDER_KINDS } from '@wendle/common';
import { getMessages } from '@/i18n/active-locale';
import { createEmitter } from '@/platform/emitter';
import {
  deviceNotifications,
  type NotificationResponse,
  type PermissionAnswer,
} from '@/platform/notifications';
import { missingReminders, type PlannedReminder, REMINDER_ID_PREFIX } from './plan-reminders';

/** "undetermined" means that the app may still ask. */
export type NotificationPermission = 'granted' | 'denied' | 'undetermined';

export interface ReminderScheduleResult {
  planned: number;
  /** Identifiers of planned reminders that the system doesn't hold. */
  missing: string[];
  /** The first one. */
  error: unknown;
}

export interface NotificationTap {
  /** The same for one notification, however its tap arrives. */
  id: string;
  /** As delivered. */
  data: unknown;
}

export const ANDROID_NOTIFICATION_CHANNEL = 'default';
export const TEST_NOTIFICATION_DELAY_SECONDS = 5;

const permissionChanges = createEmitter();
let channel: Promise<void> | null = null;

/** Named in the language of the first call; a failed creation is tried again by the next. */
export function ensureNotificationChannel(): Promise<void> {
  channel ??= deviceNotifications
    .createChannel(ANDROID_NOTIFICATION_CHANNEL, getMessages().notifications.androidChannel)
    .catch(() => {
      channel = null;
    });
  return channel;
}

export const toPermission = ({ granted, canAskAgain }: PermissionAnswer): NotificationPermission => {
  if (granted) return 'granted';
  return canAskAgain ? 'undetermined' : 'denied';
};

export async function getNotificationPermission(): Promise<NotificationPermission> {
  try {
    return toPermission(await deviceNotifications.getPermission());
  } catch {
    return 'denied';
  }
}

export async function requestNotificationPermission(): Promise<NotificationPermission> {
  try {
    await ensureNotificationChannel();
    return toPermission(await deviceNotifications.requestPermission());
  } catch {
    return 'denied';
  }
}

/** Tells that the app itself has asked, so that reminders and pushes follow at once. */
export const notifyPermissionChanged = (): void => permissionChanges.emit();

export const onPermissionChange = (listener: () => void): (() => void) => permissionChanges.add(listener);

export async function openSystemNotificationSettings(): Promise<void> {
  await deviceNotifications.openSettings().catch(() => {});
}

/** Puts these reminders in the place of all that are scheduled, but for those that stay. Other notifications stay. */
export async function applyReminders(
  plan: readonly PlannedReminder[],
  stays: (identifier: string) => boolean = () => false,
): Promise<ReminderScheduleResult> {
  await ensureNotificationChannel();
  const scheduled = await listReminders();
  const replaced = scheduled.filter((identifier) => !stays(identifier));
  await Promise.all(replaced.map(deviceNotifications.cancel));
  return schedule(plan);
}

/** Leaves the scheduled reminders as they are, and adds those of the days after them. */
export async function extendReminders(plan: readonly PlannedReminder[]): Promise<ReminderScheduleResult> {
  await ensureNotificationChannel();
  const lastDay = (await listReminders()).map(dayOf).sort().at(-1) ?? '';
  return schedule(plan.filter(({ identifier }) => dayOf(identifier) > lastDay));
}

export async function cancelReminders(): Promise<void> {
  await applyReminders([]);
}

export async function sendTestNotification(texts: { title: string; body: string }): Promise<void> {
  await ensureNotificationChannel();
  await deviceNotifications.schedule({
    ...texts,
    channelId: ANDROID_NOTIFICATION_CHANNEL,
    at: { secondsFromNow: TEST_NOTIFICATION_DELAY_SECONDS },
  });
}

/** Whoever has the app open needs no reminder to open it. */
export const configureForegroundNotifications = (): void =>
  deviceNotifications.setForegroundRule((data) => !isLocalReminder(data));

/** Tells the data of what arrives while the app is in front, but for its own reminders. */
export const onRemoteNotificationReceived = (listener: (data: unknown) => void): (() => void) =>
  deviceNotifications.onReceived(({ data }) => {
    if (!isLocalReminder(data)) listener(data);
  });

/** The tap that opened the app, once. */
export function takeLaunchNotificationTap(): NotificationTap | null {
  const response = deviceNotifications.getLastResponse();
  if (!response) return null;
  deviceNotifications.clearLastResponse();
  return response.onNotificationItself ? toTap(response) : null;
}

export const onNotificationTap = (listener: (tap: NotificationTap) => void): (() => void) =>
  deviceNotifications.onResponse((response) => {
    if (!response.onNotificationItself) return;
    deviceNotifications.clearLastResponse();
    listener(toTap(response));
  });

async function schedule(plan: readonly PlannedReminder[]): Promise<ReminderScheduleResult> {
  let error: unknown = null;
  for (const { identifier, date, title, body, data } of plan) {
    try {
      await deviceNotifications.schedule({
        identifier,
        title,
        body,
        data,
        channelId: ANDROID_NOTIFICATION_CHANNEL,
        at: date,
      });
    } catch (failure) {
      error ??= failure;
    }
  }
  const planned = plan.map(({ identifier }) => identifier);
  const missing = plan.length > 0 ? missingReminders(planned, await listReminders()) : [];
  return { planned: plan.length, missing, error };
}

const listReminders = async (): Promise<string[]> =>
  (await deviceNotifications.listScheduled()).filter((identifier) =>
    identifier.startsWith(REMINDER_ID_PREFIX),
  );

/** An identifier ends with its reminder's day. */
const dayOf = (identifier: string): string => identifier.slice(-'YYYY-MM-DD'.length);

const isLocalReminder = (data: unknown): boolean =>
  typeof data === 'object' &&
  data !== null &&
  'kind' in data &&
  LOCAL_REMINDER_KINDS.some((kind) => kind === data.kind);

const toTap = ({ identifier, deliveredAt, data }: NotificationResponse): NotificationTap => ({
  id: `${identifier}:${deliveredAt}`,
  data,
});
