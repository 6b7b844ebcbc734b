/*
 * Turns the data of a notification into a deep link and opens it. Unknown data is parsed first,
 * the parsed target is mapped to a place in the app, and the link built from it goes to
 * openDeepLink.
 */
import { type PushNotificationData, parsePushNotificationData, TODAY_REVIEW_DAILY_CAP } from '@wendle/common';
import { openDeepLink } from '@/lib/places/deep-link-open';
import { buildDeepLink, type DeepLink, type DeepLinkTarget, TODAY_TARGET } from '@/lib/places/deep-links';

/** Opens what a notification names. False when it names nothing that the app can open. */
export function openNotificationData(data: unknown): boolean {
  const url = notificationUrl(data);
  return url !== null && openDeepLink(url);
}

export function notificationUrl(data: unknown): string | null {
  // A null from the parser passes straight through, so callers get null in place of a URL.
  const parsed = parsePushNotificationData(data);
  return parsed && buildDeepLink(notificationDeepLink(parsed));
}

/**
 * The kind of notification matters just for reviews, where it adds a task to the link.
 */
export function notificationDeepLink({ kind, target }: PushNotificationData): DeepLink {
  const link: DeepLink = { target: linkTarget(target), source: 'notification' };
  return kind === 'review_due' ? { ...link, task: 'review_due' } : link;
}

function linkTarget(target: PushNotificationData['target']): DeepLinkTarget {
  // There is no default: a new target type needs its own case, or the link would have no target.
  switch (target.type) {
    case 'today':
      return TODAY_TARGET;
    case 'review':
      return { kind: 'review', session: { kind: 'review', source: 'all', count: TODAY_REVIEW_DAILY_CAP } };
    case 'progress':
      return { kind: 'tab', tab: 'me' };
    case 'article':
      return { kind: 'article', slug: target.slug };
    case 'word':
      return { kind: 'vocabulary', text: target.text };
  }
}
