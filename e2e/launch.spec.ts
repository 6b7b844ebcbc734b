import { expect, test } from './support/test';

test('a first start shows the app', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('#root')).not.toBeEmpty();
});
