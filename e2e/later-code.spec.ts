/*
 * Checks what the page may do before its later code has come, and what a tap does whose code is
 * slow, can't be had or belongs to a build that has gone. Each test sets a route on `CODE` before
 * `page.goto`, since a route only catches requests made after it. `holdLaterCode` sorts them by
 * type: an `xhr` request is noted and let through, any other waits for the gate.
 */
import type { Page } from '@playwright/test';
import { DESKTOP, PHONE } from './playwright.config';
import { register, saveWords, signInDrawer, startSignedIn } from './support/accounts';
import { atRest, strokePage } from './support/finger';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

const CODE = /\/later-code-/;

for (const [device, viewport] of Object.entries({ phone: PHONE, desktop: DESKTOP })) {
  test.describe(`on a ${device}`, () => {
    test.use({ viewport });

    for (const who of ['a guest', 'a newcomer', 'a learner with words to review'] as const) {
      test(`the first page of ${who} stands without the later code`, async ({ page, server }) => {
        // A guest needs no account, and a newcomer gets one without words, so that three different
        // first pages are drawn.
        if (who !== 'a guest') {
          const person = await register(server);
          if (who !== 'a newcomer') await saveWords(person, server, ['学校', '先生', '猫']);
          await startSignedIn(page, person);
        }
        const { asked, askedAtOnce } = await holdLaterCode(page);
        await page.goto('/');
        // Without this wait, the empty list below would also pass on a page that never asked for
        // later code. The gate stays shut throughout this test.
        await asked;
        await atRest(page.getByText('Me', { exact: true }));
        await strokePage(page);
        // Work that the page puts off until it is idle may ask for modules too, so the list is
        // read only after that, or after two seconds.
        await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 2_000 })));
        expect(
          askedAtOnce,
          'The start needs a module that comes later: see the list in app/quick-start/module-numbers.js',
        ).toEqual([]);
      });
    }
  });
}

for (const [where, viewport, name, opened] of [
  ['“Sign in”', PHONE, /^Sign in/, 'Welcome back'],
  ['an article', PHONE, /^パン屋の白い猫, /, 'Save article'],
  ['a level in a wide window', DESKTOP, 'Open N4 articles', 'Japanese reading by JLPT level'],
] as const)
  test(`a tap on ${where} that is quicker than its code waits for it`, async ({ page }) => {
    await page.setViewportSize(viewport);
    const { asked, askedAtOnce, code } = await holdLaterCode(page);
    await page.goto('/');
    // The gate is still shut here, so the tap comes before its code, whoever asked for the file
    // first.
    await page.getByRole('button', { name }).first().click();
    await asked;
    code.open();
    await expect(page.getByText(opened).or(page.getByLabel(opened)).first()).toBeVisible();
    expect(askedAtOnce).toEqual([]);
  });

test('code that is used before anybody has waited for it is there at once', async ({ page }) => {
  const { askedAtOnce } = await holdLaterCode(page);
  await page.goto('/');
  await signInButton(page).waitFor();
  // Only the type is sent back, as a module's exports may not survive the copy out of the page.
  expect(await page.evaluate(() => typeof globalThis.__r(-1))).toBe('object');
  expect(askedAtOnce).toHaveLength(1);
});

test('a tap whose code can’t be had says so, and leaves the page as it is', async ({ page }) => {
  await page.route(CODE, (route) => route.abort());
  await page.goto('/');
  const alert = page.getByRole('alertdialog', { name: "Can't reach Wendle" });
  await signInButton(page).click();
  // The route still aborts, so this second try has to end in the alert again.
  await alert.getByRole('button', { name: 'Try again' }).click();
  await expect(alert).toBeVisible();
  await alert.getByRole('button', { name: 'Close' }).click();
  await expect(alert).toHaveCount(0);

  await signInButton(page).click();
  await expect(alert).toBeVisible();
  // The alert is still open here, so its own button makes the try that succeeds.
  await page.unroute(CODE);
  await alert.getByRole('button', { name: 'Try again' }).click();
  await expect(signInDrawer(page).panel).toBeVisible();
});

test('a page whose build has been replaced before all of its code came opens anew', async ({ page }) => {
  await page.route(CODE, (route) => route.fulfill({ status: 404 }));
  await page.route('/', async (route) => {
    // The document itself passes. Any other request for `/` gets a page that names another script,
    // as a newer build would.
    if (route.request().resourceType() === 'document') return route.continue();
    await route.fulfill({ contentType: 'text/html', body: '<script src="/newer.js"></script>' });
  });
  await page.goto('/');
  // `goto` has already waited for the first load, so this one can only come from the page opening
  // again.
  await page.waitForEvent('load');
});

const signInButton = (page: Page) => page.getByRole('button', { name: /^Sign in/ }).first();

/** The file doesn't come, as on a slow connection. Only what can't wait for it gets it. */
async function holdLaterCode(page: Page) {
  const askedAtOnce: string[] = [];
  const code = createGate();
  const asked = page.waitForRequest((request) => CODE.test(request.url()));
  await page.route(CODE, async (route) => {
    if (route.request().resourceType() === 'xhr') askedAtOnce.push(route.request().url());
    else await code.opened;
    await route.continue();
  });
  // The promise is wrapped in an object because an async function that returned it bare would wait
  // for the request, before the caller could open the page.
  return { asked, askedAtOnce, code };
}

declare global {
  /** The bundler's own: runs a module by its number. Below zero are those that come later. */
  var __r: (module: number) => unknown;
}
