import { router } from 'expo-router';
import { deviceLocalDate } from '@/lib/local-date';
import { trackToday } from '@/lib/track-today';
import { queueDeepLinkTab } from './deep-link-tabs';
import { type DeepLink, deepLinkHref, parseDeepLink } from './deep-links';

const TRACKED_ID_LIMIT = 64;

/** The router's path for an address that the system hands over; what is none of our links stays as it is. */
export function routeIncomingUrl(url: string): string {
  const link = parseDeepLink(url);
  return link ? route(link) : url;
}

/** Opens a link from inside the app. False when it is none of ours. */
export function openDeepLink(url: string): boolean {
  const link = parseDeepLink(url);
  if (!link) return false;
  const path = route(link);
  if (link.target.kind !== 'tab') router.navigate(path);
  else if (router.canDismiss()) router.dismissTo('/');
  return true;
}

/** Notes that a task of the day was begun from outside the app. */
export function trackDeepLinkOpen({ source, task, taskTargetId }: DeepLink): void {
  if (!source || !task) return;
  // The server refuses the whole event for a longer id, and the start matters more than its target.
  const targetId = taskTargetId && taskTargetId.length <= TRACKED_ID_LIMIT ? { targetId: taskTargetId } : {};
  trackToday({
    event: 'task_started',
    localDate: deviceLocalDate(),
    surface: source,
    taskType: task,
    ...targetId,
  });
}

function route(link: DeepLink): string {
  trackDeepLinkOpen(link);
  const { target } = link;
  if (target.kind === 'tab') queueDeepLinkTab({ tab: target.tab, articlePage: target.articlePage });
  return deepLinkHref(target);
}
