import type { Page } from '@playwright/test';
import { DESKTOP, PHONE } from './playwright.config';
import { register, signInDrawer, startSignedIn } from './support/accounts';
import { atRest, strokePage } from './support/finger';
import { expect, test } from './support/test';

const CODE = /\/later-code-/;

for (const [device, viewport] of Object.entries({ phone: PHONE, desktop: DESKTOP })) {
  test.describe(`on a ${device}`, () => {
    test.use({ viewport });

    for (const who of ['a guest', 'a learner'] as const) {
      test(`the first page of ${who} stands without the later code`, async ({ page, server }) => {
        if (who === 'a learner') await startSignedIn(page, await register(server));
        const { asked, askedAtOnce } = await holdLaterCode(page);
        await page.goto('/');
        await asked;
        await atRest(page.getByText('Me', { exact: true }));
        await strokePage(page);
        await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 2_000 })));
        expect(
          askedAtOnce,
          'The start needs a module that comes later: `npm run later-packages` lists anew what may',
        ).toEqual([]);
      });
    }
  });
}

test('a tap that is quicker than its code still works', async ({ page }) => {
  const { askedAtOnce } = await holdLaterCode(page);
  await page.goto('/');
  await signInButton(page).click();
  await expect(signInDrawer(page).panel).toBeVisible();
  expect(askedAtOnce).toHaveLength(1);
});

test('a tap whose code can’t be had says so, and the page opens anew once it can', async ({ page }) => {
  await page.route(CODE, (route) => route.abort());
  await page.goto('/');
  await signInButton(page).click();
  const alert = page.getByRole('alertdialog', { name: "Can't reach Wendle" });
  const retry = alert.getByRole('button', { name: 'Try again' });
  await retry.click();
  await expect(alert).toBeVisible();

  await page.unroute(CODE);
  const opened = page.waitForEvent('load');
  await retry.click();
  await opened;
  await signInButton(page).click();
  await expect(signInDrawer(page).panel).toBeVisible();
});

test('a page whose build has been replaced before all of its code came opens anew', async ({ page }) => {
  await page.route(CODE, (route) => route.fulfill({ status: 404 }));
  await page.route('/', async (route) => {
    if (route.request().resourceType() === 'document') return route.continue();
    await route.fulfill({ contentType: 'text/html', body: '<script src="/newer.js"></script>' });
  });
  await page.goto('/');
  await page.waitForEvent('load');
});

const signInButton = (page: Page) => page.getByRole('button', { name: /^Sign in/ }).first();

/** The file doesn't come, as on a slow connection. Only what can't wait for it gets it. */
async function holdLaterCode(page: Page) {
  const askedAtOnce: string[] = [];
  const asked = page.waitForRequest((request) => CODE.test(request.url()));
  await page.route(CODE, async (route) => {
    if (route.request().resourceType() !== 'xhr') return;
    askedAtOnce.push(route.request().url());
    await route.continue();
  });
  return { asked, askedAtOnce };
}
