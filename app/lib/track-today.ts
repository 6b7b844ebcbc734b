import type { TodayTrackEvent } from '@wendle/common';
import { analytics } from './analytics/analytics';
import { analyticsFromToday } from './analytics/today-events';
import { currentUserId } from './current-user';
import { mobileRpc } from './mobile-rpc';

const sentKeys = new Set<string>();

/**
 * Tells the server, and analytics unless told otherwise, what happened around the day's plan. Once for each key and
 * user. Resolves when the server has answered or can't be reached.
 */
export function trackToday(
  event: TodayTrackEvent,
  onceKey?: string,
  { mirror = true } = {},
): Promise<unknown> | undefined {
  if (onceKey !== undefined) {
    const ownKey = `${currentUserId()}:${onceKey}`;
    if (sentKeys.has(ownKey)) return undefined;
    sentKeys.add(ownKey);
  }
  const told = mobileRpc.app.today.track(event).catch(() => {});
  const mirrored = mirror ? analyticsFromToday(event) : undefined;
  if (mirrored) analytics.capture(mirrored.event, mirrored.properties);
  return told;
}
