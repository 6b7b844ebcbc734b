/*
 * Plays the part of the system's notifications in a browser, with a schedule in localStorage and
 * one timer for its earliest entry. Scheduling and cancelling rewrite the list, and each rewrite
 * sets the timer anew; when it fires, deliverDue takes out what is due and passes it to deliver. A
 * hidden page then shows a browser notification and a visible one a banner, and a press on either
 * stores the response and emits it. Push tokens come from the simulated device.
 */
import { showBrowserDialog } from './browser-dialog.web';
import { createEmitter } from './emitter';
import { showNotificationBanner } from './notification-banner.web';
import type {
  NotificationResponse,
  PermissionAnswer,
  ReceivedNotification,
  ScheduledNotification,
} from './notifications';
import { simulatedDevice } from './simulated-device.web';
import { systemDialogTexts } from './system-dialog-texts';

export type {
  NotificationResponse,
  PermissionAnswer,
  ReceivedNotification,
  ScheduledNotification,
} from './notifications';

/** As it stands in the browser's storage, for a person to read. */
interface WaitingNotification {
  identifier: string;
  title: string;
  body: string;
  data: object;
  due: string;
}

const SCHEDULE_KEY = 'wendle-notifications';
/** A tap can be laid here before the page loads: then it is the one that opened the app. */
const RESPONSE_KEY = 'wendle-notification-response';
/**
 * Browsers keep a timer's delay in 32 signed bits: this is about 24.8 days, and a longer delay
 * would fire at once.
 */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

const received = createEmitter<ReceivedNotification>();
const responses = createEmitter<NotificationResponse>();
/**
 * Until a rule is set, everything shows.
 */
let showsInFront: (data: unknown) => boolean = () => true;
let timer: ReturnType<typeof setTimeout> | undefined;
let made = 0;

/** A schedule of the page's own. It is kept while the page is closed, but delivers only while it lives. */
export const deviceNotifications = {
  createChannel: async (): Promise<void> => {},
  getPermission: async (): Promise<PermissionAnswer> => describePermission(readPermission()),
  requestPermission: async (): Promise<PermissionAnswer> =>
    describePermission('Notification' in window ? await Notification.requestPermission() : 'denied'),
  async openSettings(): Promise<void> {
    const { notificationSettings, notificationSettingsDetail, close } = systemDialogTexts.get();
    showBrowserDialog({
      role: 'dialog',
      title: notificationSettings,
      message: notificationSettingsDetail,
      buttons: [{ text: close }],
    });
  },

  listScheduled: async (): Promise<string[]> => readSchedule().map(({ identifier }) => identifier),
  async cancel(identifier: string): Promise<void> {
    writeSchedule(readSchedule().filter((waiting) => waiting.identifier !== identifier));
  },
  async schedule({ identifier, title, body, data = {}, at }: ScheduledNotification): Promise<void> {
    const due = at instanceof Date ? at : new Date(Date.now() + at.secondsFromNow * 1000);
    // As on a phone: what lies in the past is dropped without a word.
    if (due.getTime() <= Date.now()) return;
    const waiting = { identifier: identifier ?? newIdentifier(), title, body, data, due: due.toISOString() };
    // An entry with the same identifier is replaced, so scheduling twice delivers once.
    writeSchedule([...readSchedule().filter((other) => other.identifier !== waiting.identifier), waiting]);
  },

  setForegroundRule(shows: (data: unknown) => boolean): void {
    // The write below also starts the timer for entries kept from an earlier visit. If schedule or
    // cancel came first after a page load, entries long past due would get a timer of 0 ms and be
    // delivered instead of dropped.
    showsInFront = shows;
    // What fell due while the page was closed counts as delivered.
    writeSchedule(readSchedule().filter(({ due }) => Date.parse(due) > Date.now()));
  },
  onReceived: received.add,

  getLastResponse(): NotificationResponse | null {
    const stored: Partial<NotificationResponse> | null = readJson(RESPONSE_KEY);
    if (typeof stored !== 'object' || stored === null) return null;
    // A response laid here by hand may lack fields; without the flag it counts as a press on the
    // notification itself.
    const { identifier = '', deliveredAt = 0, data, onNotificationItself = true } = stored;
    return { identifier, deliveredAt, data, onNotificationItself };
  },
  clearLastResponse: (): void => localStorage.removeItem(RESPONSE_KEY),
  onResponse: responses.add,

  /** The simulated token stands for the project as well. */
  readProjectIds: (): unknown[] => [simulatedDevice.get().pushToken],
  getDeviceToken: async (): Promise<unknown> => simulatedDevice.get().pushToken,
  getServiceToken: async (_projectId: string, deviceToken: string): Promise<unknown> => deviceToken,
  onDeviceToken(listener: (token: unknown) => void): () => void {
    // The device tells of its other changes too; comparing with the last token lets only a new one
    // through.
    let last = simulatedDevice.get().pushToken;
    return simulatedDevice.subscribe(() => {
      const { pushToken } = simulatedDevice.get();
      if (pushToken === last) return;
      last = pushToken;
      listener(pushToken);
    });
  },
};

const readPermission = (): NotificationPermission =>
  'Notification' in window ? Notification.permission : 'denied';

/**
 * Only "default" leaves the question open: after "denied" the browser doesn't ask again.
 */
const describePermission = (permission: NotificationPermission): PermissionAnswer => ({
  granted: permission === 'granted',
  canAskAgain: permission === 'default',
});

/**
 * The counter keeps apart identifiers made within the same millisecond.
 */
const newIdentifier = (): string => `notification-${Date.now()}-${made++}`;

function readSchedule(): WaitingNotification[] {
  const stored = readJson(SCHEDULE_KEY);
  return Array.isArray(stored) ? stored : [];
}

function writeSchedule(schedule: WaitingNotification[]): void {
  localStorage.setItem(SCHEDULE_KEY, JSON.stringify(schedule));
  clearTimeout(timer);
  // An empty schedule gives Infinity here, and no timer is set.
  const next = Math.min(...schedule.map(({ due }) => Date.parse(due)));
  if (Number.isFinite(next))
    timer = setTimeout(deliverDue, Math.min(Math.max(0, next - Date.now()), LONGEST_TIMER_MS));
}

/**
 * Finding nothing due is normal. For an entry 30 days away the capped timer fires after about 24.8
 * days, nothing is delivered, and the rewrite sets a timer for the remaining 5.2.
 */
function deliverDue(): void {
  const isDue = ({ due }: WaitingNotification) => Date.parse(due) <= Date.now();
  const schedule = readSchedule();
  // Taken out before any is delivered: a listener may schedule or cancel, and a write after the
  // loop would undo its change.
  writeSchedule(schedule.filter((waiting) => !isDue(waiting)));
  for (const notification of schedule.filter(isDue)) deliver(notification);
}

function deliver({ identifier, title, body, data }: WaitingNotification): void {
  const delivered = { identifier, deliveredAt: Date.now(), data };
  const press = () => {
    const response = { ...delivered, onNotificationItself: true };
    // Stored before it is emitted, so getLastResponse already finds it when the listeners run. It
    // stays until clearLastResponse.
    localStorage.setItem(RESPONSE_KEY, JSON.stringify(response));
    window.focus();
    responses.emit(response);
  };
  if (document.visibilityState === 'hidden') {
    try {
      // With the identifier as its tag, a notification replaces an earlier one of the same
      // identifier.
      new Notification(title, { body, tag: identifier }).onclick = press;
    } catch {
      // Browsers on phones let only installed pages notify.
    }
    return;
  }
  // Listeners hear of it even when the rule keeps the banner away, but not while the page is
  // hidden.
  received.emit(delivered);
  if (showsInFront(data)) showNotificationBanner({ title, body, onPress: press });
}

/**
 * A missing key, unreadable JSON and blocked storage all come out as null.
 */
function readJson(key: string) {
  try {
    return JSON.parse(localStorage.getItem(key) ?? 'null');
  } catch {
    return null;
  }
}
