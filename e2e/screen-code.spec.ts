import type { Page } from '@playwright/test';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

const CODE = /later-screens/;

test('a screen whose code does not come says so, and opens once it does', async ({ page }) => {
  await page.route(CODE, (route) => route.abort());
  await page.goto('/');
  await page.getByRole('button', { name: /^Start reading: / }).click();
  await expect(page.getByText("Can't reach Wendle")).toBeVisible();
  await expect(page.getByText('reported')).toHaveCount(0);

  await page.unroute(CODE);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expectArticle(page);
});

test('a screen whose code is late says so, and opens when it comes after all', async ({ page }) => {
  await page.clock.install();
  const code = createGate();
  await page.route(CODE, async (route) => {
    await code.opened;
    await route.continue();
  });
  await page.goto('/article/bakery-cat-n5', { waitUntil: 'commit' });
  await expect(page.locator('#root')).not.toBeEmpty();
  await page.clock.runFor(12_000);
  // The main pages lie below, and lack theirs as well.
  await expect(page.getByText("Can't reach Wendle").last()).toBeVisible();

  code.open();
  await expectArticle(page);
});

const expectArticle = (page: Page) => expect(page.getByText('Tap a word for its meaning')).toBeVisible();
