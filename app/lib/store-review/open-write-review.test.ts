import { expect, it, vi } from 'vitest';
import { APP_STORE_APP_ID, appStoreId, openWriteReview, writeReviewUrls } from './open-write-review';

it.each([
  ['https://store.example/jp/app/wendle/id123456789', '123456789'],
  ['https://store.example/app/id123456?l=en', '123456'],
  ['https://store.example/app/id12345', APP_STORE_APP_ID],
  ['https://store.example/app/id1234567890123', APP_STORE_APP_ID],
  ['https://store.example/app/id123456x', APP_STORE_APP_ID],
  ['https://wendle.example/app', APP_STORE_APP_ID],
])('finds the app in the store by %s', (url, id) => {
  expect(appStoreId(url)).toBe(id);
});

it("tries the store's app, then its page, and tells when neither opens", async () => {
  const [inApp, onWeb] = writeReviewUrls();
  const onlyWeb = vi.fn(async (url: string) => {
    if (url !== onWeb) throw new Error('No app opens this');
  });
  expect(await openWriteReview('settings', onlyWeb)).toBe(true);
  expect(onlyWeb.mock.calls).toEqual([[inApp], [onWeb]]);
  expect(await openWriteReview('settings', () => Promise.reject(new Error('Nothing opens')))).toBe(false);
});
