/*
 * Opens the page for writing a review, and tells the user when that is not possible.
 */
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { openWriteReview, type WriteReviewSource } from '@/lib/store-review/open-write-review';

/** Leads to where a review is written. */
export async function openStoreReview(
  source: WriteReviewSource,
  sayUnavailable = sayNotInStore,
): Promise<void> {
  // The fallback runs on a false answer; an error from openWriteReview goes to the caller instead.
  if (!(await openWriteReview(source))) sayUnavailable();
}

function sayNotInStore(): void {
  const { ratingUnavailable, ratingThanks } = getMessages().settings.about;
  appToast.info(ratingUnavailable, { description: ratingThanks });
}
