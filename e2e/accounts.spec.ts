/*
 * Plays through what becomes of a learner's work when things go wrong or change hands: unfinished
 * work in open tabs when someone else signs in, and a finished run whose saving is answered with
 * an error. Both go through the real pages and look only at what these show.
 */
import type { Page } from '@playwright/test';
import { register, saveWords, signInDrawer, startSignedIn } from './support/accounts';
import { expect, FIRST_READING, test } from './support/test';

const SAVED = ['猫', '犬', '水'];

test('what one learner has begun is gone when another one signs in', async ({ page, server, context }) => {
  const [mio, ren] = [await register(server, 'mio'), await register(server, 'ren')];
  await saveWords(mio, server, SAVED);
  // Tabs of one context share cookies and storage, which is how a sign-in in one can reach the
  // others.
  const open = async (path: string): Promise<Page> => {
    const tab = await context.newPage();
    await startSignedIn(tab, mio);
    await tab.goto(path);
    return tab;
  };
  const converter = await open('/tools/furigana');
  await converter.getByRole('textbox').fill('私の日記');
  await converter.getByRole('button', { name: 'Add furigana' }).click();
  await expect(converter.getByText('Share text')).toBeVisible(FIRST_READING);
  const typing = await open('/tools/typing?w=猫,犬');
  await typing.getByTestId('kana-tile-ね').click();
  await typing.getByTestId('kana-tile-こ').click();
  await expect(typing.getByText('2/2')).toBeVisible();
  const review = await open('/review?kind=review&source=all&count=10');
  await expect(review.getByRole('progressbar', { name: 'Word 1 of 3' })).toBeVisible();

  // The last tab to start with mio's session; ren signs in here, and the others follow.
  await page.goto('/me');
  await page.getByRole('button', { name: 'Sign out' }).click();
  await page
    .getByRole('button', { name: /^Sign in/ })
    .first()
    .click();
  await signInDrawer(page).signIn(ren);
  await expect(page.getByRole('button', { name: `Edit profile, ${ren.email}` })).toBeVisible();

  // The other tabs aren't loaded again here, so they have to notice the new learner by themselves.
  await expect(converter.getByRole('textbox')).toHaveValue('');
  await expect(converter.getByText('Share text')).toHaveCount(0);
  await expect(typing.getByText('1/2')).toBeVisible();
  // The words were saved for mio alone, so ren has none to review.
  await expect(review.getByText('All reviews done for today')).toBeVisible();
});

test('a finished typing run is kept though the server stumbles, and only once', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.route(
    '**/typing/saveSession',
    async (route) => {
      // The request does reach the server and only its answer is replaced. A client that tries
      // again thus sends a run that has already been received; the second request passes
      // untouched.
      await route.fetch();
      await route.fulfill({ status: 500, json: {} });
    },
    { times: 1 },
  );
  await page.goto('/tools/typing?w=猫');
  await page.getByTestId('kana-tile-ね').click();
  await page.getByTestId('kana-tile-こ').click();
  await expect(page.getByRole('heading', { name: 'Group complete!' })).toBeVisible();
  await page.getByTestId('typing-options-toggle').click();
  // None would mean that the run was lost, and two that the repeated request was stored as another
  // run.
  await expect(page.getByRole('button', { name: /^猫/ })).toHaveCount(1);
});
