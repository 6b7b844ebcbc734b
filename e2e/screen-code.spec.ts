import { expect, test } from './support/test';

test('a screen whose code does not come says so, and opens once it does', async ({ page }) => {
  const code = /later-screens/;
  await page.route(code, (route) => route.abort());
  await page.goto('/');
  await page.getByRole('button', { name: /^Start reading: / }).click();
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();

  await page.unroute(code);
  await retry.click();
  await expect(page.getByText('Tap a word for its meaning')).toBeVisible();
});
