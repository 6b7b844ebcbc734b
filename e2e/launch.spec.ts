/*
 * Checks that the app fills `#root`, and that a start without one of its files shows a note and
 * recovers. `startFiles` reads the names from the served HTML, and the tests go through them one
 * at a time, so each file is shown to matter by itself.
 */
import type { Page } from '@playwright/test';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

/** How long the start may take before it says something. */
const LIMIT_MS = 12_000;

test('a first start shows the app', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('#root')).not.toBeEmpty();
});

test('a start that lacks one of its files says so, and opens once it can be had', async ({ page }) => {
  for (const file of await startFiles(page)) {
    await page.route(file, (route) => route.abort());
    await page.goto('/');
    const note = page.getByRole('alert').filter({ hasText: "Can't reach Wendle" });
    const retry = note.getByRole('button', { name: 'Try again' });
    await expect(retry, file).toBeVisible();
    await expect(page.locator('#root'), file).toBeEmpty();

    // The block has to go before the tap, or the retry would fail like the start. The file's name
    // goes along with the checks to tell which round failed.
    await page.unroute(file);
    await retry.click();
    await expect(page.locator('#root'), file).not.toBeEmpty();
    await expect(note).toHaveCount(0);
  }
});

test.describe('in French', () => {
  test.use({ locale: 'fr-FR' });

  test('a start whose files are late says so, and opens when they come after all', async ({ page }) => {
    // The clock has to be in place before the page opens, so that the page's timers are set on it
    // and `runFor` can fire them without a real wait.
    await page.clock.install();
    for (const file of await startFiles(page)) {
      const files = createGate();
      const asked = page.waitForRequest((request) => request.url().endsWith(file));
      await page.route(file, async (route) => {
        await files.opened;
        await route.continue();
      });
      // The default waits for the load event, which a held script or stylesheet would keep back
      // for good.
      await page.goto('/', { waitUntil: 'commit' });
      await asked;
      const note = page.getByRole('alert').filter({ hasText: 'Impossible de joindre Wendle' });
      await expect(note, file).toHaveCount(0);
      await page.clock.runFor(LIMIT_MS);
      await expect(note, file).toBeVisible();

      files.open();
      await expect(page.locator('#root'), file).not.toBeEmpty();
      await expect(note).toHaveCount(0);
    }
  });
});

/** Styles and scripts that the page names. */
async function startFiles(page: Page): Promise<string[]> {
  const html = await (await page.request.get('/')).text();
  const files = [
    ...html.matchAll(/<(?:script|link rel="stylesheet")[^>]* ?(?:src|href)="(\/_expo\/[^"]+)"/g),
  ];
  // If the pattern stopped matching, the loops over the files would run zero times and their tests
  // would pass.
  expect(files.length).toBeGreaterThan(1);
  return files.map(([, file = '']) => file);
}
