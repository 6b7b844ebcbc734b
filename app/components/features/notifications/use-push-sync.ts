/*
 * Keeps the server's push registration in step with the device. Changes of user, preferences,
 * language or loaded state, a return to the foreground and a permission change go through a
 * permission check before syncing, while a new push token syncs directly. The outcome sets the
 * stored serverFollowup flag and is tracked. Unregistering is hooked in before a sign-out, and
 * without a confirmed user the registration is forgotten.
 */
import { useEffect } from 'react';
import { useI18n } from '@/i18n';
import { nativeMessageLocale } from '@/i18n/app-locales';
import { onBeforeSignOut } from '@/lib/before-sign-out';
import { reportPushTokenFailure } from '@/lib/notifications/notification-reports';
import { getNotificationPermission, onPermissionChange } from '@/lib/notifications/notification-service';
import {
  forgetPushRegistration,
  syncPushRegistration,
  unregisterPush,
} from '@/lib/notifications/push-registration';
import { onPushTokenChange, takePushTokenError } from '@/lib/notifications/push-token';
import { trackPushRegistration } from '@/lib/notifications/track-notifications';
import { useStableCallback } from '@/lib/use-stable-callback';
import { onForegroundChange } from '@/platform/app-state';
import {
  notificationStore,
  useNotificationState,
  useNotificationStateLoaded,
} from '@/state/notification-state';
import { useNotificationOwner } from './use-notification-owner';

/** Tells the server where to reach the signed-in user, and what they want to hear of. */
export function usePushSync(): void {
  const { userId, guest } = useNotificationOwner();
  const { preferences } = useNotificationState();
  const loaded = useNotificationStateLoaded();
  const { locale: uiLocale } = useI18n();

  const syncAndRecordPush = useStableCallback(async () => {
    // Waiting for loaded keeps preferences from being sent before the stored ones have been read.
    if (userId === null || !loaded) return;
    try {
      const locale = nativeMessageLocale(uiLocale);
      const result = await syncPushRegistration({ userId, locale, uiLocale, preferences });
      if (!result) return;
      notificationStore.setServerFollowup(result.serverFollowup);
      if (result.registered) {
        trackPushRegistration({ result: 'registered', identity: result.identity });
        return;
      }
      // An unregistered result counts as a failure only if a token error is waiting; without one
      // nothing is reported.
      const error = takePushTokenError();
      if (error === null) return;
      reportPushTokenFailure(error);
      trackPushRegistration({ result: 'failed', stage: 'token', error });
    } catch (error) {
      // A throw from the sync ends here under its own stage, so the effects and listeners that
      // don't await it get no rejection from it.
      trackPushRegistration({ result: 'failed', stage: 'register', error });
    }
  });
  const syncIfAllowed = useStableCallback(async () => {
    if (userId !== null && (await getNotificationPermission()) === 'granted') await syncAndRecordPush();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the server is told of each of these
  useEffect(() => {
    syncIfAllowed();
  }, [loaded, userId, preferences, uiLocale]);

  useEffect(() => {
    const stops = [
      onForegroundChange((foreground) => {
        if (foreground) syncIfAllowed();
      }),
      onPermissionChange(syncIfAllowed),
      onPushTokenChange(syncAndRecordPush),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [syncIfAllowed, syncAndRecordPush]);

  useEffect(() => {
    // What onBeforeSignOut returns becomes the effect's cleanup, so the hook is taken back when
    // the user changes.
    if (userId !== null) return onBeforeSignOut(unregisterPush);
    forgetPushRegistration();
    // The line above also runs while the status is unknown; the flag is reset only for a confirmed
    // guest, so a start before confirmation leaves it alone.
    if (guest) notificationStore.setServerFollowup(false);
  }, [userId, guest]);
}
