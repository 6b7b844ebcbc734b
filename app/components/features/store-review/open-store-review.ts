import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import type { WriteReviewSource } from '@/lib/store-review/open-write-review';

/** Leads to where a review is written. The opener's code comes with the press: few builds have a store for it. */
export async function openStoreReview(
  source: WriteReviewSource,
  sayUnavailable = sayNotInStore,
): Promise<void> {
  const { openWriteReview } = await import('@/lib/store-review/open-write-review');
  if (!(await openWriteReview(source))) sayUnavailable();
}

function sayNotInStore(): void {
  const { ratingUnavailable, ratingThanks } = getMessages().settings.about;
  appToast.info(ratingUnavailable, { description: ratingThanks });
}
