import { analytics } from '@/lib/analytics/analytics';
import { deviceLocalDate } from '@/lib/local-date';
import { guestReadingStore } from '@/state/guest-reading';
import { notificationStore } from '@/state/notification-state';
import { noteArticleCompleted } from '@/state/store-review';

/** Notes on the device that a guest has read an article to its end. */
export function guestReachedEnd(articleId: string, date = deviceLocalDate()): void {
  notificationStore.setGuestReadDate(date);
  if (!guestReadingStore.noteRead(articleId, date)) return;
  noteArticleCompleted();
  analytics.capture('article_read', { article_id: articleId, step: 'complete' });
}
