import { site } from '@wendle/common';
import { openLink } from '@/platform/links';
import { analytics } from '../analytics/analytics';

export type WriteReviewSource = 'settings' | 'reader_end';

/** The app's number in the App Store, for a build whose store page doesn't name it. */
export const APP_STORE_APP_ID = process.env.EXPO_PUBLIC_APP_STORE_APP_ID || '1000000000';

const APP_STORE_HOST = process.env.EXPO_PUBLIC_APP_STORE_HOST || 'store.wendle.example';

const ID_IN_PATH = /\/id(\d{6,12})(?=[/?#]|$)/;

export const appStoreId = (storeUrl: string = site.appStoreUrl): string =>
  ID_IN_PATH.exec(storeUrl)?.[1] ?? APP_STORE_APP_ID;

/** Where a review is written: in the store's own app, else on its web page. */
export const writeReviewUrls = (storeUrl?: string): string[] =>
  ['itms-apps', 'https'].map(
    (scheme) => `${scheme}://${APP_STORE_HOST}/app/id${appStoreId(storeUrl)}?action=write-review`,
  );

/** Tells whether a page opened. Never fails. */
export async function openWriteReview(
  source: WriteReviewSource,
  open: (url: string) => Promise<unknown> = openLink,
): Promise<boolean> {
  analytics.capture('rate_app_tap', { source });
  for (const url of writeReviewUrls()) {
    try {
      await open(url);
      return true;
    } catch {
      // The next one may open.
    }
  }
  return false;
}
