/*
 * Checks the look and touch of the basic building blocks on gallery pages: colours by theme, font
 * sizes, skeletons, columns, the pressed card and the lines between rows. The tests compare
 * computed styles, which the browser gives in resolved form, such as rgb colours and pixel sizes,
 * whatever the source wrote.
 */
import type { Locator } from '@playwright/test';
import { DESKTOP, PHONE, TABLET } from '../playwright.config';
import { expect, test } from '../support/gallery';

const style = (element: Locator, property: string) =>
  element.evaluate((node, name) => getComputedStyle(node).getPropertyValue(name), property);

test('a theme switch recolours classes and the icons of rows that did not change', async ({ page }) => {
  await page.goto('/?page=cards');
  const row = page.getByRole('button', { name: 'Reminders' });
  const [toneIcon, chevron] = [row.locator('svg').first(), row.locator('svg').last()];
  await expect(toneIcon).toHaveCSS('color', 'rgb(179, 58, 58)');
  await expect(chevron).toHaveCSS('color', 'rgb(122, 110, 100)');
  const version = page.getByRole('button', { name: 'Version' });
  await expect(version.locator('svg')).toHaveCSS('color', 'rgb(38, 70, 83)');

  await page.getByRole('button', { name: 'dark theme' }).click();
  await expect(chevron).toHaveCSS('color', 'rgb(151, 146, 139)');
  await expect(version.locator('svg')).toHaveCSS('color', 'rgb(140, 182, 181)');
  await expect(page.getByText('Reminders', { exact: true })).toHaveCSS('color', 'rgb(244, 239, 230)');
});

test('texts follow the font scale, up to their limits', async ({ page }) => {
  await page.goto('/?page=cards');
  const title = page.getByText('Reminders', { exact: true });
  const chipLabel = page.getByText('All levels', { exact: true });
  await expect(title).toHaveCSS('font-size', '15px');
  await expect(chipLabel).toHaveCSS('font-size', '13px');
  // Changes the device's font scale while the page is open, so the texts have to follow without a
  // reload.
  await page.evaluate(() => Reflect.get(window, 'wendleDevice').set({ fontScale: 2 }));
  await expect(title).toHaveCSS('font-size', '30px');
  // The title doubles from 15 to 30, but the label stops at 1.25 times its size: 13 × 1.25 =
  // 16.25.
  await expect(chipLabel).toHaveCSS('font-size', '16.25px');
});

test('skeletons pulse, and rest where motion is unwanted', async ({ page }) => {
  await page.goto('/?page=skeletons');
  const card = page.getByRole('progressbar', { name: 'Loading articles' }).first();
  const block = card.locator('[aria-hidden]').first();
  // The resting opacity is 0.55, so a value above 0.7 can come from the pulse alone.
  await expect.poll(async () => Number(await style(block, 'opacity'))).toBeGreaterThan(0.7);
  await expect(card).toMatchAriaSnapshot('- progressbar "Loading articles"');

  await page.emulateMedia({ reducedMotion: 'reduce' });
  await expect(block).toHaveCSS('opacity', '0.55');
  // A pulse could also pass through 0.55 for a moment. The second look after a pause shows that
  // the block stays there.
  await page.waitForTimeout(300);
  await expect(block).toHaveCSS('opacity', '0.55');
});

test('cards stand in as many columns as fit', async ({ page }) => {
  await page.goto('/?page=layout');
  for (const [viewport, columns] of [
    [PHONE, 1],
    [TABLET, 2],
    [DESKTOP, 3],
  ] as const) {
    await page.setViewportSize(viewport);
    await expect
      .poll(async () => {
        const cards = await page.getByRole('button', { name: /太郎|法師|姫|爺/ }).all();
        const tops = await Promise.all(cards.map(async (card) => (await card.boundingBox())?.y));
        // Cards in the first row share the top edge of the first card, so their number is the
        // number of columns: tops of 100, 100 and 340 give 2.
        return tops.filter((top) => top === tops[0]).length;
      })
      .toBe(columns);
  }
});

test('a card shrinks under the finger and comes back', async ({ page }) => {
  await page.goto('/?page=layout');
  const surface = page.getByRole('button', { name: '桃太郎' }).locator('> div');
  await surface.hover();
  // The button stays down during the next two checks, because the shrunken state lasts only as
  // long as the press.
  await page.mouse.down();
  await expect(surface).toHaveCSS('opacity', '0.88');
  await expect(surface).toHaveCSS('transform', 'matrix(0.97, 0, 0, 0.97, 0, 0)');
  await page.mouse.up();
  await expect(surface).toHaveCSS('opacity', '1');
});

test('a list rules off its rows, whatever children are missing', async ({ page }) => {
  await page.goto('/?page=cards');
  const list = page.getByRole('button', { name: 'Reminders' }).locator('../..');
  const dividers = await list
    .locator('> div')
    .evaluateAll((rows) => rows.map((row) => getComputedStyle(row).borderTopWidth));
  // The first row has no line above it and the other four have one each. A wrapper left over from
  // a missing child would show as an extra entry.
  expect(dividers).toEqual(['0px', '1px', '1px', '1px', '1px']);
});
