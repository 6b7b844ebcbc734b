import type { Page } from '@playwright/test';
import { expect, test } from './support/test';

const pickOf = (page: Page) => page.getByRole('button', { name: /^Start reading: / });

test('a new guest finds an article to read, and another one at a level of choice', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: "Today's pick" })).toBeVisible();
  const firstPick = await pickOf(page).getAttribute('aria-label');

  await page.getByRole('button', { name: 'Your level: N5, Change level' }).click();
  await page.getByRole('radio', { name: 'JLPT N3' }).click();
  await expect(page.getByText('Your level: N3')).toBeVisible();
  await expect(pickOf(page)).not.toHaveAttribute('aria-label', firstPick ?? '');

  await pickOf(page).click();
  await expect(page).toHaveURL(/\/article\/.+-n3$/);
  await page.goBack();
  await expect(page.getByText('Your level: N3')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Your level: N3')).toBeVisible();
});

test('without a server the first page says so, and loads once there is one', async ({ page }) => {
  await page.route('**/api/rpc/**', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText("Articles couldn't load").first()).toBeVisible({ timeout: 20_000 });
  await page.unroute('**/api/rpc/**');
  await page.getByRole('button', { name: 'Try again' }).first().click();
  await expect(pickOf(page)).toBeVisible();
});
