/*
 * Follows a search from the typed text through its results to a word, a kana or a full list, and
 * back again. The first test signs in and also watches the requests, to compare what was typed
 * with what was asked; the others work as a guest. Answers come from the server except where a
 * route makes the overview request fail.
 */
import type { Page } from '@playwright/test';
import { register, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

const searchField = (page: Page) => page.getByRole('searchbox', { name: 'Search', exact: true });
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test('a learner finds a word by its sound, reads its entry, and finds the way back to both', async ({
  page,
  server,
}) => {
  const asked: string[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    // The input travels as JSON in the `data` parameter, wrapped in `json`: from
    // `{"json":{"q":"taberu"}}` the list gets `taberu`.
    if (pathname.endsWith('/search/overview')) asked.push(JSON.parse(searchParams.get('data') ?? '').json.q);
  });
  await startSignedIn(page, await register(server));
  await page.goto('/');
  await button(page, 'Search words, readings and articles').click();
  await expect(searchField(page)).toBeFocused();
  await searchField(page).fill(' taberu ');
  await button(page, 'Open 食べる たべる').click();
  // One request for the whole text, with the outer spaces gone: a second request or an untrimmed
  // text would make the lists differ.
  expect(asked).toEqual(['taberu']);

  await expect(page.getByRole('heading', { name: '食べる' }).last()).toBeVisible();
  await expect(page.getByText('to live on (e.g. a salary)', { exact: false })).toBeVisible();
  await button(page, 'Save word').click();
  await expect(button(page, 'Remove from my words')).toBeVisible();

  await button(page, 'Back').click();
  // An empty field brings up the recent searches, where the text typed before must reappear.
  await searchField(page).fill('');
  await expect(button(page, 'taberu').first()).toBeVisible();
  await button(page, 'Clear').click();
  await expect(page.getByText('Recent searches')).toBeHidden();

  await button(page, 'Cancel').click();
  await button(page, 'Dictionary').click();
  await page.getByRole('link', { name: 'Search the dictionary' }).click();
  await expect(page.getByText('Recently looked up')).toBeVisible();
  await expect(button(page, 'Open 食べる たべる')).toBeVisible();
});

test('a kana leads through its row, and one step back to the search', async ({ page }) => {
  await page.goto('/search');
  await searchField(page).fill('ga');
  await button(page, 'Open the kana が').first().click();
  await expect(page.getByRole('heading', { name: 'が', exact: true })).toBeVisible();
  await button(page, 'Next: ぎ').click();
  await expect(page.getByRole('heading', { name: 'ぎ', exact: true })).toBeVisible();
  await expect(button(page, /^Open “/).first()).toBeVisible();
  await button(page, 'Back').click();
  await expect(searchField(page)).toBeVisible();
});

test('a search goes on to everything of one kind, page by page', async ({ page }) => {
  await page.goto('/search');
  await searchField(page).fill('か');
  await expect(button(page, 'Open the kana か').first()).toBeVisible();
  await button(page, 'See all Words').click();
  await expect(button(page, 'Words')).toHaveAttribute('aria-pressed', 'true');
  const words = button(page, /^Open /);
  await expect(words.first()).toBeVisible();
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await words.first().hover();
  // Further words load while scrolling, so each new try turns the wheel by another 3000 pixels
  // until more than 40 buttons are there.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(await words.count()).toBeGreaterThan(40);
  }).toPass();
});

test('a search that fails can be tried again, and one that finds nothing says so', async ({ page }) => {
  await page.route('**/api/rpc/app/search/overview*', (route) =>
    route.fulfill({ status: 400, json: { json: { code: 'BAD_REQUEST' } } }),
  );
  await page.goto('/search');
  await searchField(page).fill('猫');
  await expect(page.getByText("Search isn't available right now")).toBeVisible();
  // The failure must be lifted before the retry, which then reaches the server with the same text.
  await page.unroute('**/api/rpc/app/search/overview*');
  await button(page, 'Try again').click();
  await expect(button(page, 'Open 猫 ねこ')).toBeVisible();
  await searchField(page).fill('qqqq');
  await expect(page.getByText('No results')).toBeVisible();
});
