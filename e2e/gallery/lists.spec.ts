/*
 * Follows one long list through loading page by page, returning to the top on a new order, and
 * refreshing by a pull.
 */
import { drag, middleOf } from '../support/finger';
import { expect, test } from '../support/gallery';

test('a list loads its pages to the end, returns to its top and refreshes', async ({ page }) => {
  await page.goto('/?page=states');
  const first = page.getByText('Story 1', { exact: true });
  const last = page.getByText('Story 36', { exact: true });
  await first.hover();

  // Each turn of the wheel may bring in another page, so scrolling repeats until the closing words
  // appear.
  await expect(async () => {
    await page.mouse.wheel(0, 600);
    await expect(page.getByText('You have seen them all')).toBeInViewport({ timeout: 500 });
  }).toPass();
  await expect(last).toBeInViewport();

  await page.getByRole('button', { name: 'Oldest' }).click();
  await expect(first).toBeInViewport();

  const letGo = await drag(page, await middleOf(first), { way: 160, speed: 400 });
  await letGo();
  // The refreshed list no longer holds the later pages.
  await expect(last).toHaveCount(0);
  await expect(first).toBeInViewport();
});
