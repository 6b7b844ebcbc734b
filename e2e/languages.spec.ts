import type { Page } from '@playwright/test';
import { register, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

/** The tabs' names, which stand on every main page. */
const ENGLISH = 'Articles';
const KOREAN = '글';

const languageFile = (language: string) => new RegExp(`/texts-${language}-[0-9a-f]+\\.js`);

test('who reads English loads no other language', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.goto('/');
  await expect(page.getByRole('tab').first()).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(asked.filter((url) => url.endsWith('.js')).length).toBeGreaterThan(0);
  expect(asked.filter((url) => languageFile('.+').test(url))).toEqual([]);
});
