/*
 * Creates the app's shared analytics object, which is available when a project key is set, and
 * offers its installation and a hook that renders again when measuring is switched.
 */
import { useSyncExternalStore } from 'react';
import { ANALYTICS_KEY } from '@/lib/build-settings';
import { createAnalytics } from './analytics-client';
import { type AnalyticsStorage, createAnalyticsSdk } from './analytics-sdk';

export const analytics = createAnalytics({ available: ANALYTICS_KEY !== null, loadSdk: createAnalyticsSdk });

export const installAnalytics = (storage: AnalyticsStorage): void => analytics.install(storage);

export const useAnalyticsEnabled = (): boolean =>
  useSyncExternalStore(analytics.subscribe, analytics.countsAsEnabled);
