import { analytics } from '@/lib/analytics/analytics';
import { deviceLocalDate } from '@/lib/local-date';
import { guestReadingStore } from '@/state/guest-reading';

/** Notes on the device that a guest has read an article to its end. */
export function guestReachedEnd(articleId: string, date = deviceLocalDate()): void {
  if (guestReadingStore.noteRead(articleId, date))
    analytics.capture('article_read', { article_id: articleId, step: 'complete' });
}
