import type { Messages } from '@/i18n';
import { momentAhead } from './moment-ahead';

/** When words fall due again, as the word book tells it; null without a time. */
export function formatNextReview(
  nextReviewAt: Date | string | number | null | undefined,
  { wordBook }: Messages,
  localeTag: string,
  now = new Date(),
): string | null {
  const texts = wordBook.nextReview;
  const ahead = momentAhead(nextReviewAt, now);
  if (!ahead) return null;
  if (ahead.minutes <= 1) return texts.soon;
  if (ahead.minutes < 60) return texts.minutes(ahead.minutes);
  if (ahead.days === 0) return texts.today(ahead.time);
  return ahead.days === 1 ? texts.tomorrow(ahead.time) : ahead.date(localeTag);
}
