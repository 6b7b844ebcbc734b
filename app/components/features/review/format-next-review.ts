import type { Messages } from '@/i18n';
import { momentAhead } from '@/lib/moment-ahead';

/** When words fall due again, as the review tells it; null without a time. */
export function formatNextReview(
  nextReviewAt: Date | string | number | null | undefined,
  texts: Messages['review']['nextWhen'],
  localeTag = 'en-US',
  now = new Date(),
): string | null {
  const ahead = momentAhead(nextReviewAt, now);
  if (!ahead) return null;
  const { minutes, days, time } = ahead;
  if (minutes <= 1) return texts.soon;
  if (minutes < 60) return texts.minutes(minutes);
  const wording = [texts.today, texts.tomorrow, texts.dayAfter][days];
  return wording ? wording(time) : ahead.date(localeTag);
}
