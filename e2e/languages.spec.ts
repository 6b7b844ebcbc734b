/*
 * Checks how the interface loads, switches and fails to switch its language. The texts of a
 * language come in a script file of their own, so the tests hold back, refuse or lose that file by
 * its address, and watch what the learner sees. A choice that can't be carried out must leave the
 * former language in place, on the page and on the server.
 */
import type { Page } from '@playwright/test';
import { callAs, register, startSignedIn } from './support/accounts';
import { leaveAndReturn } from './support/device';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

/**
 * Without an argument the pattern fits the file of any language; with ko it fits names such as
 * /texts-ko-1a2f.js.
 */
const languageFile = (language = '[a-z-]+') => new RegExp(`/texts-${language}-[0-9a-f]+\\.js`);
const dictionaryTab = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const option = (page: Page, name: string) =>
  page.getByRole('dialog').getByRole('radio', { name, exact: true });

test('who reads English loads no other language', async ({ page }) => {
  const scripts: string[] = [];
  page.on('request', (request) => request.resourceType() === 'script' && scripts.push(request.url()));
  await page.goto('/');
  await expect(dictionaryTab(page, 'Dictionary')).toBeVisible();
  await page.waitForLoadState('networkidle');
  // Shows that scripts were noted at all, since an empty list would pass the next check too.
  expect(scripts.length).toBeGreaterThan(0);
  expect(scripts.filter((url) => languageFile().test(url))).toEqual([]);
});

test.describe('on a Korean device', () => {
  test.use({ locale: 'ko-KR' });

  test('a language that comes late is waited for, and no English is painted', async ({ page }) => {
    await page.addInitScript(noteEnglish);
    const texts = createGate();
    await page.route(languageFile('ko'), async (route) => {
      await texts.opened;
      await route.continue();
    });
    // Both waits are set up before the page opens, so neither request is missed. The list of
    // articles is asked for while the language is still held back, which shows that the data does
    // not wait for the texts.
    const asked = page.waitForRequest(languageFile('ko'));
    const home = page.waitForRequest(/app\/article\/list/);
    // Returns once the answer begins to arrive, because the file held back could delay the load
    // event.
    await page.goto('/', { waitUntil: 'commit' });
    await asked;
    await home;
    texts.open();
    await expect(dictionaryTab(page, '사전')).toBeVisible();
    expect(await page.evaluate(() => globalThis.englishPainted)).toEqual([]);
    await expect(page.locator('html')).toHaveAttribute('lang', 'ko-KR');
  });

  test('without the language English stands in until the learner comes back', async ({ page }) => {
    await page.route(languageFile('ko'), (route) => route.abort());
    await page.goto('/');
    await expect(dictionaryTab(page, 'Dictionary')).toBeVisible();
    // From now on the file can be had, but the page tries again only when the learner returns to
    // it.
    await page.unroute(languageFile('ko'));
    await leaveAndReturn(page);
    await expect(dictionaryTab(page, '사전')).toBeVisible();
  });
});

test('a language that can’t be had isn’t chosen', async ({ page }) => {
  await page.goto('/settings');
  await page.route(languageFile('fr'), (route) => route.abort());
  await row(page, 'App language').click();
  await option(page, 'Français').click();
  await expect(page.getByText("Couldn't save the setting")).toBeVisible();
  await expect(option(page, 'Follow explanation language (recommended)')).toBeChecked();

  await page.unroute(languageFile('fr'));
  await option(page, 'Français').click();
  await expect(row(page, "Langue de l'app")).toContainText('Français');
});

test('an explanation language keeps what was before when the interface can’t follow', async ({
  page,
  server,
}) => {
  const mio = await register(server);
  await startSignedIn(page, mio);
  await page.goto('/settings');
  await page.addInitScript(noteEnglish);
  await row(page, 'Explanation language').click();
  await option(page, '한국어').click();
  await expect(row(page, '설명 언어')).toContainText('한국어');

  await page.route(languageFile('es'), (route) => route.abort());
  await row(page, '설명 언어').click();
  await option(page, 'Español').click();
  await expect(page.getByText('설명 언어를 저장하지 못했어요')).toBeVisible();
  await expect(option(page, '한국어')).toBeChecked();
  // The interface could not follow, so the server must not have been told of Spanish either.
  expect(await callAs(mio, server, 'user/getProfile')).toMatchObject({ primaryLanguage: 'ko' });
});

test('a language that the server refuses is told of in the one that stays', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.goto('/settings');
  // Here the language file arrives and the saving fails, so the message has to come in English,
  // the language that stays.
  await page.route('**/api/rpc/app/user/updateProfile', (route) => route.abort());
  await row(page, 'Explanation language').click();
  await option(page, '한국어').click();
  await expect(page.getByText("Couldn't save the explanation language")).toBeVisible();
  await expect(option(page, 'English')).toBeChecked();
});

test('a page whose build has been replaced opens anew when a language is wanted', async ({ page }) => {
  await page.goto('/settings');
  await row(page, 'App language').click();
  await page.route(languageFile('fr'), (route) => route.fulfill({ status: 404 }));
  // When the page itself asks for its address, it gets a document that names another script, as
  // after a new build. A real navigation is let through, so that the page can open anew.
  await page.route('**/settings', async (route) => {
    if (route.request().resourceType() === 'document') return route.continue();
    await route.fulfill({ contentType: 'text/html', body: '<script src="/newer.js"></script>' });
  });
  const opened = page.waitForEvent('load');
  await option(page, 'Français').click();
  await opened;
});

declare global {
  // It has to be var, since let and const would not become properties of globalThis.
  var englishPainted: string[];
}

/** Looks before each frame whether a word of the English interface stands on the page. */
function noteEnglish(): void {
  // Runs inside the page before its own scripts, so it can use nothing from this module.
  globalThis.englishPainted = [];
  const look = () => {
    const found = document
      .getElementById('root')
      ?.textContent.match(/Dictionary|Articles|Sign in|Loading|Search/);
    if (found) globalThis.englishPainted.push(found[0]);
    // Asks for the next frame each time, so that English shown for a single frame is caught too.
    requestAnimationFrame(look);
  };
  requestAnimationFrame(look);
}
