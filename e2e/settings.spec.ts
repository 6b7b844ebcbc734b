/*
 * Changes settings as a guest and as a signed-in person and checks where the choices end up. A
 * guest's choices must outlive a reload in the same browser; a signed-in person's are read back
 * from the server. The account tests change the password or delete the account, then use direct
 * server calls to prove that the old session or the old login is refused. Options are picked
 * through `choose`, which works on the drawer that a row has opened.
 */
import type { Page } from '@playwright/test';
import { callAs, callAuth, register, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

const row = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * The drawer's title is part of the search and follows the app's language, so callers pass the
 * wording shown at that moment.
 */
const choose = (page: Page, drawer: string, option: string) =>
  page.getByRole('dialog', { name: drawer }).getByRole('radio', { name: option, exact: true }).click();
const confirm = (page: Page, answer: string) =>
  page.getByRole('alertdialog').getByRole('button', { name: answer, exact: true }).click();

test('a guest chooses the language, the colours and the feedback, and finds them again', async ({ page }) => {
  await page.goto('/settings');
  await expect(page.getByRole('heading', { name: 'Account', exact: true })).toHaveCount(0);

  await row(page, 'Appearance').click();
  await choose(page, 'Appearance', 'Dark');
  // The drawer must close by itself after a choice; nothing here presses a close button.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.locator('html')).toHaveClass(/dark/);
  await page.getByRole('switch', { name: 'Answer sounds' }).click();

  await row(page, 'Explanation language').click();
  await choose(page, 'Explanation language', 'Français');
  // The app's language follows the explanation language until it is chosen by itself, hence the
  // French label here. After English is chosen, the reload must bring back both choices
  // separately.
  await expect(row(page, "Langue de l'app")).toContainText('(Français)');
  await expect(page.locator('html')).toHaveAttribute('lang', /^fr/);
  await row(page, "Langue de l'app").click();
  await choose(page, "Langue de l'app", 'English');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.reload();
  await expect(row(page, 'Explanation language')).toContainText('Français');
  await expect(row(page, 'App language')).toContainText('English');
  await expect(page.locator('html')).toHaveClass(/dark/);
  await expect(page.getByRole('switch', { name: 'Answer sounds' })).not.toBeChecked();

  // Already while the app's code is on its way.
  await page.route('**/*.js', (route) => route.abort());
  await page.reload();
  // With the script files blocked, the dark background has to come from the page itself and its
  // styles.
  await expect(page.locator('html')).toHaveCSS('background-color', 'rgb(33, 30, 28)');
});

test.describe('signed in', () => {
  test('what the server keeps holds there, and a switch that it refuses goes back', async ({
    page,
    server,
  }) => {
    const mio = await register(server);
    await startSignedIn(page, mio);
    await page.goto('/settings');
    const unread = page.getByRole('switch', { name: 'Unread only' });
    // The aborted request makes saving fail: the switch must fall back to off, and the same press
    // must hold once the route is gone.
    await page.route('**/api/rpc/app/user/updateProfile', (route) => route.abort());
    await unread.click();
    await expect(page.getByText("Couldn't save the setting")).toBeVisible();
    await expect(unread).not.toBeChecked();
    await page.unroute('**/api/rpc/app/user/updateProfile');
    await unread.click();
    await expect(unread).toBeChecked();

    await row(page, 'Voice').click();
    const voices = page.getByRole('dialog', { name: 'Voice' });
    await voices.getByRole('radio').nth(1).click();
    await expect(voices).toHaveCount(0);
    await expect(row(page, 'Voice')).toContainText('Reading voice chosen');
    await row(page, 'Explanation language').click();
    await choose(page, 'Explanation language', '한국어');
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // The page may show a choice before the server has stored it, so the profile is polled.
    // `toMatchObject` leaves the remaining fields out of the comparison.
    await expect
      .poll(() => callAs(mio, server, 'user/getProfile'))
      .toMatchObject({
        primaryLanguage: 'ko',
        articleUnreadOnly: true,
        articleAudioSpeakerId: expect.any(String),
      });
  });

  test('a new password signs the other devices out and this one stays', async ({ page, server }) => {
    const mio = await register(server);
    // A second session for the same person: the page uses this token, while `mio` keeps the one
    // from registering. So the call as `mio` further down can fail although the page stays signed
    // in.
    const { token } = await callAuth(server, 'sign-in/email', mio);
    await startSignedIn(page, { token });
    await page.goto('/settings');
    await row(page, 'Change password').click();
    const drawer = page.getByRole('dialog', { name: 'Change password' });
    await drawer.getByLabel('Current password').fill(mio.password);
    await drawer.getByLabel('New password', { exact: true }).fill('another way in');
    await drawer.getByLabel('Confirm new password').fill('another way in');
    await drawer.getByRole('button', { name: 'Save password' }).click();
    await expect(drawer).toHaveCount(0);
    await expect(callAs(mio, server, 'user/getProfile')).rejects.toThrow('401');

    await row(page, 'Security').click();
    await page.getByRole('button', { name: 'Signed-in devices' }).click();
    await expect(page.getByText('This device')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Sign out this device' })).toHaveCount(0);
  });

  test('an account is deleted only after two questions and with its password', async ({ page, server }) => {
    const mio = await register(server);
    await startSignedIn(page, mio);
    await page.goto('/settings');
    await expect(row(page, 'Change password')).toBeVisible();
    await row(page, 'Delete account').click();
    // Back must close the question and stay on the settings.
    await page.goBack();
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
    await expect(page).toHaveURL('/settings');
    // Passes both questions before the password is asked for. It starts from the row each time, so
    // it can run again after a refused password.
    const askToDelete = async (password: string) => {
      await row(page, 'Delete account').click();
      await confirm(page, 'Continue');
      await confirm(page, 'Delete forever');
      await page.getByLabel('Current password').fill(password);
      await page.getByRole('dialog').getByRole('button', { name: 'Delete forever' }).click();
    };
    await askToDelete('not it');
    await expect(page.getByRole('alert')).toBeVisible();
    await askToDelete(mio.password);
    await expect(page).toHaveURL('/');
    await expect(callAuth(server, 'sign-in/email', mio)).rejects.toThrow('401');
    await page.goto('/settings');
    await expect(row(page, 'Delete account')).toHaveCount(0);
  });
});
