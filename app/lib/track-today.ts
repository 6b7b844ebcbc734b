import type { TodayTrackEvent } from '@wendle/common';
import { analytics } from './analytics/analytics';
import { analyticsFromToday } from './analytics/today-events';
import { mobileRpc } from './mobile-rpc';

const sentKeys = new Set<string>();

/** Tells the server, and analytics unless told otherwise, what happened around the day's plan. Once for each key. */
export function trackToday(event: TodayTrackEvent, onceKey?: string, { mirror = true } = {}): void {
  if (onceKey !== undefined) {
    if (sentKeys.has(onceKey)) return;
    sentKeys.add(onceKey);
  }
  mobileRpc.app.today.track(event).catch(() => {});
  const mirrored = mirror ? analyticsFromToday(event) : undefined;
  if (mirrored) analytics.capture(mirrored.event, mirrored.properties);
}
