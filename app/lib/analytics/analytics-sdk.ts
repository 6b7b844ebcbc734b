/*
 * Creates the PostHog client behind a small interface, so the rest of analytics depends on a few
 * methods and not on the SDK. The SDK module is imported when `createAnalyticsSdk` is called,
 * after the later code has been brought in. The client keeps its state in the storage it is given,
 * passes its events through `scrubSdkEvent`, and has replay, surveys, remote settings and error
 * capture turned off.
 */
import { ANALYTICS_KEY, ANALYTICS_ORIGIN } from '@/lib/build-settings';
import { bringLaterCode } from '@/platform/later-code';
import { scrubSdkEvent } from './scrub-sdk-event';

/** What the app uses of the analytics service's SDK. */
export interface AnalyticsSdk {
  capture(event: string, properties: Record<string, string | number | boolean>): void;
  screen(name: string, properties: Record<string, string | number | boolean>): Promise<void>;
  identify(userId: string): void;
  reset(): void;
  optIn(): Promise<void>;
  optOut(): Promise<void>;
}

/**
 * Synchronous, unlike many device stores; a missing key gives undefined.
 */
export interface AnalyticsStorage {
  getString(key: string): string | undefined;
  set(key: string, value: string): void;
  remove(key: string): void;
}

export async function createAnalyticsSdk(storage: AnalyticsStorage): Promise<AnalyticsSdk> {
  await bringLaterCode();
  const { PostHog } = await import('posthog-react-native');
  return new PostHog(ANALYTICS_KEY ?? '', {
    host: ANALYTICS_ORIGIN,
    customStorage: {
      // Turns undefined into the null that the SDK's storage expects for a missing key.
      getItem: (key) => storage.getString(key) ?? null,
      setItem: (key, value) => storage.set(key, value),
    },
    personProfiles: 'identified_only',
    captureAppLifecycleEvents: true,
    before_send: scrubSdkEvent,
    enableSessionReplay: false,
    preloadFeatureFlags: false,
    disableRemoteConfig: true,
    disableRemoteFeatureFlags: true,
    disableSurveys: true,
    capturePushNotificationSubscriptions: false,
    capturePushNotificationOpened: false,
    errorTracking: {
      autocapture: { uncaughtExceptions: false, unhandledRejections: false, console: false },
    },
    flushAt: 20,
    flushInterval: 30_000,
  });
}
