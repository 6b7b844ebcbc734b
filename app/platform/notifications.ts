/*
 * Wraps the phone's notification library in one object of functions, so that callers deal with the
 * types declared here and not with the library's. Local notifications go out through schedule;
 * what arrives or is pressed comes back through listeners, flattened by describe and
 * describeResponse. The subscribing methods return the function that ends the subscription. For
 * pushes, the device's token and a project id are exchanged for the service's token.
 */
import Constants from 'expo-constants';
import * as Notifications from 'expo-notifications';
import { Linking } from 'react-native';

/** The system's answer to whether the app may notify. */
export interface PermissionAnswer {
  granted: boolean;
  canAskAgain: boolean;
}

export interface ScheduledNotification {
  /**
   * schedule gives no identifier back, so a caller that wants to cancel by name has to set one
   * here or look it up with listScheduled.
   */
  identifier?: string;
  title: string;
  body: string;
  data?: object;
  channelId: string;
  /**
   * The second form counts from the moment of scheduling: 90 means a minute and a half later.
   */
  at: Date | { secondsFromNow: number };
}

export interface ReceivedNotification {
  identifier: string;
  /** When it was delivered, in ms. */
  deliveredAt: number;
  /**
   * Nothing has checked its shape, so a reader must do that before using it.
   */
  data: unknown;
}

/** What was pressed on a notification: itself or one of its buttons. */
export interface NotificationResponse extends ReceivedNotification {
  onNotificationItself: boolean;
}

/** The system's notifications, and the service that delivers the server's. */
export const deviceNotifications = {
  createChannel: async (id: string, name: string): Promise<void> => {
    // Android fixes a channel's importance when it is first created; a later call with the same id
    // can still change its name.
    await Notifications.setNotificationChannelAsync(id, {
      name,
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  },
  getPermission: async (): Promise<PermissionAnswer> => Notifications.getPermissionsAsync(),
  requestPermission: async (): Promise<PermissionAnswer> =>
    Notifications.requestPermissionsAsync({
      ios: { allowAlert: true, allowBadge: false, allowSound: true },
    }),
  openSettings: (): Promise<void> => Linking.openSettings(),

  listScheduled: async (): Promise<string[]> =>
    (await Notifications.getAllScheduledNotificationsAsync()).map(({ identifier }) => identifier),
  cancel: (identifier: string): Promise<void> => Notifications.cancelScheduledNotificationAsync(identifier),
  async schedule({ identifier, title, body, data, channelId, at }: ScheduledNotification): Promise<void> {
    const { DATE, TIME_INTERVAL } = Notifications.SchedulableTriggerInputTypes;
    // Spreading the data turns a missing one into an empty object. The channel goes into the
    // trigger, not the content, since that is where the library looks for it.
    await Notifications.scheduleNotificationAsync({
      identifier,
      content: { title, body, data: { ...data }, sound: 'default' },
      trigger:
        at instanceof Date
          ? { type: DATE, date: at, channelId }
          : { type: TIME_INTERVAL, seconds: at.secondsFromNow, channelId },
    });
  },

  /** Decides what shows of a notification that arrives while the app is in front. It never makes a sound. */
  setForegroundRule(shows: (data: unknown) => boolean): void {
    // The library holds a single handler, so a later call replaces the earlier rule.
    Notifications.setNotificationHandler({
      handleNotification: async ({ request }) => {
        // The rule sees the data alone, and its one answer decides both the banner and the entry
        // in the list.
        const shown = shows(request.content.data);
        return {
          shouldShowBanner: shown,
          shouldShowList: shown,
          shouldPlaySound: false,
          shouldSetBadge: false,
        };
      },
    });
  },
  onReceived(listener: (notification: ReceivedNotification) => void): () => void {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(describe(notification)),
    );
    return () => subscription.remove();
  },

  /** The response that opened the app, until it is cleared. */
  getLastResponse(): NotificationResponse | null {
    const response = Notifications.getLastNotificationResponse();
    return response ? describeResponse(response) : null;
  },
  clearLastResponse: (): void => Notifications.clearLastNotificationResponse(),
  onResponse(listener: (response: NotificationResponse) => void): () => void {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
      listener(describeResponse(response)),
    );
    return () => subscription.remove();
  },

  /** The build service's name for this project; without one the app gets no pushes. */
  readProjectIds: (): unknown[] => [
    Constants.easConfig?.projectId,
    Constants.expoConfig?.extra?.eas?.projectId,
  ],
  getDeviceToken: async (): Promise<unknown> => (await Notifications.getDevicePushTokenAsync()).data,
  // The type is fixed, so the token passed in must be an Android one. Handing it over spares the
  // library from fetching the device's token itself.
  getServiceToken: async (projectId: string, deviceToken: string): Promise<unknown> =>
    (
      await Notifications.getExpoPushTokenAsync({
        projectId,
        devicePushToken: { type: 'android', data: deviceToken },
      })
    ).data,
  onDeviceToken(listener: (token: unknown) => void): () => void {
    // Unwrapped to the bare data just as in getDeviceToken, so the two can be compared.
    const subscription = Notifications.addPushTokenListener(({ data }) => listener(data));
    return () => subscription.remove();
  },
};

const describe = ({ request, date }: Notifications.Notification): ReceivedNotification => ({
  identifier: request.identifier,
  deliveredAt: date,
  data: request.content.data,
});

/**
 * A press on the notification itself carries the library's default action identifier; a button
 * carries its own, which makes the flag false.
 */
const describeResponse = ({
  notification,
  actionIdentifier,
}: Notifications.NotificationResponse): NotificationResponse => ({
  ...describe(notification),
  onNotificationItself: actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER,
});
