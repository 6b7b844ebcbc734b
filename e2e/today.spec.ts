import type { Page, Route } from '@playwright/test';
import { DESKTOP } from './playwright.config';
import { callAs, register, saveWords, signInDrawer, startSignedIn } from './support/accounts';
import { middleOf } from './support/finger';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

const readByGuest = (page: Page) =>
  page.evaluate(() => localStorage.getItem('wendle-guest-reading\\wendle.guest-reading.v1') ?? '');

const pickOf = (page: Page) => page.getByRole('button', { name: /^Start reading: / });

/** A visit to a story's easiest text, to its end and at leisure, on a day where the journeys take place. */
function visitTo(articleId: string, daysAgo = 0) {
  const day = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Asia/Tokyo' });
  const localDate = day.format(Date.now() - daysAgo * 86_400_000);
  const measured = { activeSeconds: 900, progressRatio: 1, reachedEnd: true, lookupCount: 0 };
  return { articleId, articleVersionId: `${articleId}-n5`, localDate, ...measured, distinctLookups: 0 };
}

test('a new guest finds an article to read, and another one at a level of choice', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading', { name: "Today's pick" })).toBeVisible();
  const firstPick = await pickOf(page).getAttribute('aria-label');

  await page.getByRole('button', { name: 'Your level: N5, Change level' }).click();
  await page.getByRole('radio', { name: 'JLPT N3' }).click();
  await expect(page.getByText('Your level: N3')).toBeVisible();
  await expect(pickOf(page)).not.toHaveAttribute('aria-label', firstPick ?? '');

  await pickOf(page).click();
  await expect(page).toHaveURL(/\/article\/.+-n3$/);
  await page.getByText('You reached the end').scrollIntoViewIfNeeded();
  // Noted a moment after the scrolling: nobody leaves as fast as this journey.
  await expect.poll(() => readByGuest(page)).toMatch(/"read":\{"/);
  await page.goBack();
  await expect(page.getByText('Your level: N3')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Read again: / })).toBeVisible();

  await page.reload();
  await expect(page.getByText('Your level: N3')).toBeVisible();
});

test('without a server the first page says so, and loads by itself once there is one', async ({ page }) => {
  await page.route('**/api/rpc/**', (route) => route.abort());
  await page.goto('/');
  // The library beside it has failed, too, but roles are found on the page that shows.
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible();
  await page.unroute('**/api/rpc/**');
  await expect(pickOf(page)).toBeVisible({ timeout: 40_000 });
});

test('what the server has refused is asked for again at a press', async ({ page }) => {
  const refuse = (route: Route) => route.fulfill({ status: 400, json: { json: { code: 'BAD_REQUEST' } } });
  await page.route('**/api/rpc/**', refuse);
  await page.goto('/');
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  await page.unroute('**/api/rpc/**');
  await retry.click();
  await expect(pickOf(page)).toBeVisible();
});

test('a guest who signs in keeps the chosen level and gets a plan for the day', async ({ page, server }) => {
  const person = await register(server);
  await page.goto('/');
  await page.getByRole('button', { name: 'Your level: N5, Change level' }).click();
  await page.getByRole('radio', { name: 'JLPT N3' }).click();
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await signInDrawer(page).signIn(person);

  const article = page.getByRole('button', { name: /^Today's article, .*N3/ });
  await expect(article).toBeVisible();
  await page.getByRole('button', { name: 'Adjust daily goal' }).click();
  await page.getByRole('button', { name: '2 articles' }).click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('button', { name: "Today's goal: 0 of 2 articles" })).toBeVisible();

  await article.click();
  await expect(page).toHaveURL(/\/article\/.+-n3\?from=today$/);
});

test('the first plan after signing in is in the language that the account learns in', async ({
  page,
  server,
}) => {
  const person = await register(server);
  await callAs(person, server, 'user/updateProfile', { primaryLanguage: 'fr' });
  const asked: string[] = [];
  page.on('request', (request) => {
    const url = decodeURIComponent(request.url());
    if (url.includes('/today/get')) asked.push(/"language":"(\w+)"/.exec(url)?.[1] ?? url);
  });
  await page.goto('/');
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await signInDrawer(page).signIn(person);
  await expect(page.getByRole('button', { name: /^L’article du jour|^Article du jour/ })).toBeVisible();
  expect(new Set(asked)).toEqual(new Set(['fr']));
});

test('both texts that a guest has read of a story are in the history of the account that follows', async ({
  page,
  server,
}) => {
  const readTexts = () =>
    page.evaluate(() => localStorage.getItem('wendle-guest-texts\\wendle.guest-texts.v1') ?? '');
  // A text goes on being drawn while it is scrolled, and its end moves down.
  const readToTheEnd = (level = '') =>
    expect(async () => {
      await page.getByText('You reached the end').scrollIntoViewIfNeeded();
      expect(await readTexts()).toContain(`"level":"${level}"`);
    }).toPass();
  await page.goto('/');
  await pickOf(page).click();
  await readToTheEnd('N5');
  const otherLevel = page.getByRole('button', { name: /^Switch to the N[1-4] version$/ });
  const [level] = /N\d/.exec((await otherLevel.getAttribute('aria-label')) ?? '') ?? [];
  await otherLevel.click();
  await expect(page).toHaveURL(new RegExp(`-${level?.toLowerCase()}`));
  await readToTheEnd(level);

  await page.goto('/me');
  await page.getByRole('button', { name: 'Sign in or create an account' }).click();
  await signInDrawer(page).signIn(await register(server));
  await page.getByText('2 articles read').click();
  for (const read of ['N5', level])
    await expect(page.getByRole('button', { name: new RegExp(`, JLPT ${read}, Finished `) })).toHaveCount(1);
});

test('a plan counts as seen once the learner sees it', async ({ page, server }) => {
  const seen: string[] = [];
  page.on('request', (request) => {
    if (request.postData()?.includes('plan_viewed')) seen.push(request.url());
  });
  await startSignedIn(page, await register(server));
  const planned = page.waitForResponse('**/today/get*');
  await page.goto('/settings');
  await planned;
  await expect(page.getByRole('heading', { name: 'Account', exact: true })).toBeVisible();
  expect(seen).toEqual([]);
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await page.getByRole('button', { name: 'Articles', exact: true }).click();
  await expect(page.getByRole('button', { name: /^Today's article/ })).toBeVisible();
  await expect.poll(() => seen).toHaveLength(1);
});

test('a story read again counts once its reader is back, also when the server learns of it late', async ({
  page,
  server,
}) => {
  const person = await register(server);
  const visit = visitTo('red-umbrella', 1);
  await callAs(person, server, 'learning/recordReadingSummary', visit);
  await callAs(person, server, 'learning/recordAudio', visit);
  const { exercises } = await callAs(person, server, 'article/detail', { slug: visit.articleVersionId });
  const answers = exercises.map(({ id, options }: { id: string; options: { id: string }[] }) => ({
    exerciseId: id,
    selectedOptionId: options[0]?.id,
  }));
  await callAs(person, server, 'article/submitQuiz', { ...visit, answers });

  await page.clock.install();
  await startSignedIn(page, person);
  await page.goto('/article/red-umbrella-n5');
  const end = page.getByText('Article finished');
  await middleOf(end);
  await page.clock.fastForward(25_000);
  // A text goes on being drawn while it is scrolled, and its end moves down. It counts as read once it has come to
  // rest in view: nobody leaves as fast as this journey.
  for (let look = 0; look < 3; look++) {
    const { x, y } = await middleOf(end);
    await page.mouse.move(x, y);
    await page.mouse.wheel(0, -20);
    await page.waitForTimeout(1_000);
  }
  const planned = page.waitForResponse('**/today/get*');
  await page.route('**/recordReadingSummary', async (route) => {
    await planned;
    await route.continue();
  });
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await expect(page.getByRole('button', { name: "Today's goal: 1 of 1 article" })).toBeVisible();
});

test('whoever declines the suggested level can set another, also on a full day', async ({ page, server }) => {
  const person = await register(server);
  for (const story of ['red-umbrella', 'bakery-cat', 'two-lunches'])
    await callAs(person, server, 'learning/recordReadingSummary', visitTo(story));
  await saveWords(person, server, ['猫']);
  await startSignedIn(page, person);
  await page.goto('/');
  const newWords = page.getByRole('button', { name: /^New words/ });
  await expect(newWords).toBeVisible();
  await page.getByRole('button', { name: /^Not now/ }).click();
  await expect(page.getByRole('button', { name: /Set your level/ })).toBeVisible();
  await expect(newWords).toHaveCount(0);
});

test('a plan that lacks a part keeps nobody out', async ({ page, server }) => {
  const plan = '**/today/get*';
  const article = page.getByRole('button', { name: /^Today's article/ });
  await startSignedIn(page, await register(server));
  await page.route(plan, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replace('"streak"', '"unknown"') });
  });
  await page.goto('/');
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await page.unroute(plan);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(article).toBeVisible();

  // The same in what an earlier version of the app has kept.
  const spoilt = await page.evaluate(() => {
    const plans = Object.entries(localStorage).filter(([key]) => key.includes('|today-plan|'));
    for (const [key, kept] of plans) localStorage.setItem(key, kept.replace('"streak"', '"unknown"'));
    return plans.length;
  });
  expect(spoilt).toBe(1);
  const answers = createGate();
  await page.route(plan, async (route) => {
    await answers.opened;
    await route.continue();
  });
  await page.reload();
  await expect(page.getByLabel('Loading').first()).toBeVisible();
  answers.open();
  await expect(article).toBeVisible();
});

test('only who has read all that is listed is told so', async ({ page, server }) => {
  let read = false;
  await startSignedIn(page, await register(server));
  await page.route('**/today/get*', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    const { progress, queue } = answer.json;
    progress.allTasksDone = true;
    queue.exhausted = true;
    for (const item of queue.items) item.progress.read = read;
    await route.fulfill({ response, json: answer });
  });
  const allRead = page.getByText(/^You've read everything at this level/);
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'From the blog' })).toBeVisible();
  await expect(allRead).toHaveCount(0);
  read = true;
  await page.reload();
  await expect(allRead).toBeVisible();
});

test.describe('in a wide window', () => {
  test.use({ viewport: DESKTOP });

  test('what could not be loaded is not said to be zero', async ({ page, server }) => {
    const person = await register(server);
    await saveWords(person, server, ['猫']);
    await startSignedIn(page, person);
    const refuse = (route: Route) => route.fulfill({ status: 400, json: { json: { code: 'BAD_REQUEST' } } });
    const figures = /learning\/(sidebar|review\/getSettings)/;
    await page.route(figures, refuse);
    await page.goto('/');
    await expect(page.getByText("Review didn't load")).toBeVisible();
    await expect(page.getByLabel('Words saved —')).toBeVisible();
    await expect(page.getByLabel('Streak. —')).toBeVisible();
    await page.unroute(figures, refuse);
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByText('1 word due')).toBeVisible();
  });

  test('the next article opens once, and a level leads into the library', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: /^Start reading: / }).click();
    await expect(page).toHaveURL(/\/article\//);
    await page.goBack();
    await page.getByRole('button', { name: 'Open N3 articles' }).click();
    const library = page.getByTestId('path-page');
    await expect(library.getByRole('button', { name: /, N3, 3 min$/ }).first()).toBeVisible();
    await expect(library.getByRole('button', { name: /, N5, 2 min$/ })).toHaveCount(0);
  });
});
