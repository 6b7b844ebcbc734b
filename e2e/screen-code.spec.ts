/*
 * Checks what a reader sees when the separately loaded code of the screens is missing or late.
 * Routes on the script names abort or hold the requests, and the tests then look for the failure
 * notice, which the screens lacking their code show one apiece.
 */
import type { Page } from '@playwright/test';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

const CODE = /later-screens/;

test('screens whose code does not come say so, and open once it does', async ({ page }) => {
  await page.route(CODE, (route) => route.abort());
  await page.goto('/');
  // The main pages beside the first one lack theirs as well.
  await expect(page.getByText("Can't reach Wendle")).toHaveCount(2);
  await page.getByRole('button', { name: /^Start reading: / }).click();
  await expect(page.getByText("Can't reach Wendle")).toHaveCount(3);
  await expect(page.getByText('reported')).toHaveCount(0);

  // The route has to go first, or the retry would fail again. The last button belongs to the
  // article, which lies above the main pages.
  await page.unroute(CODE);
  await page.getByRole('button', { name: 'Try again' }).last().click();
  await expectArticle(page);
  await page.goBack();
  await page.getByText('Me', { exact: true }).click();
  await expect(page.getByText("Can't reach Wendle")).toHaveCount(0);
});

test('a screen whose code is late says so, and opens when it comes after all', async ({ page }) => {
  await page.clock.install();
  const code = createGate();
  await page.route(CODE, async (route) => {
    await code.opened;
    await route.continue();
  });
  // Waits for the commit alone, as held scripts could keep the load event from firing.
  await page.goto('/article/bakery-cat-n5', { waitUntil: 'commit' });
  await expect(page.locator('#root')).not.toBeEmpty();
  // Moves the fake clock on by twelve seconds, so the timers fire without a real wait.
  await page.clock.runFor(12_000);
  // The main pages lie below, and lack theirs as well.
  await expect(page.getByText("Can't reach Wendle").last()).toBeVisible();

  code.open();
  await expectArticle(page);
});

test('nobody is sent home while the way there has no code either', async ({ page }) => {
  await page.route(/later-(code|screens)/, (route) => route.abort());
  await page.goto('/settings');
  await expect(page.getByRole('button', { name: 'Try again' }).last()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Back to home' })).toHaveCount(0);
});

const expectArticle = (page: Page) => expect(page.getByText('Tap a word for its meaning')).toBeVisible();
