/*
 * Checks the list of articles: loading by scrolling, turning pages with a finger, filters, search
 * and failures. Many tests compare what the app asked of the server with what it shows, so
 * `watchLists` or a route is set before the action that it has to see. Where nothing should
 * happen, a test waits a while first, since such a check would pass at once. Signed-in tests
 * prepare the person through `callAs` before the page opens.
 */
import type { Page } from '@playwright/test';
import { DESKTOP, TABLET } from './playwright.config';
import { callAs, register, startSignedIn } from './support/accounts';
import { afterDrag, atRest, drag } from './support/finger';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

const LIST = '**/api/rpc/app/article/list?*';

/**
 * Cards are told from other buttons by an accessible name that ends in minutes, such as “…, 3
 * min”.
 */
const card = (page: Page) => page.getByRole('button', { name: /, \d+ min$/ });
const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

/** The lists that the app asks for, as the server reads them. */
function watchLists(page: Page): { page: number; [filter: string]: unknown }[] {
  // The same array is returned at once and goes on filling, so callers can read it again after
  // each step.
  const asked: { page: number }[] = [];
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url());
    // The input travels as JSON inside `data`: `{"json":{"page":1,"limit":20}}` is kept as `{
    // page: 1, limit: 20 }`. A list request without it makes `JSON.parse` throw instead of being
    // left out.
    if (pathname.endsWith('/article/list')) asked.push(JSON.parse(searchParams.get('data') ?? '').json);
  });
  return asked;
}

test('a guest finds the first page with one request, and the rest by scrolling', async ({ page }) => {
  const asked = watchLists(page);
  // The day's articles are a list of their own, at the guest's level.
  const askedOfLibrary = () => asked.filter(({ jlptLevel }) => jlptLevel === undefined);
  await page.goto('/');
  await openTab(page, 'Articles');
  await expect(card(page).first()).toBeInViewport();
  // A second request that comes too early needs time to show itself; without the pause the check
  // could run ahead of it.
  await page.waitForTimeout(1000);
  expect(askedOfLibrary()).toEqual([{ page: 1, limit: 20, language: 'en' }]);

  const end = page.getByText("You've reached the end").first();
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await card(page).first().hover();
  // One turn of the wheel isn't enough: the list grows when the second page arrives, and its end
  // moves further down.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(end).toBeInViewport({ timeout: 100 });
  }).toPass();
  expect(askedOfLibrary().map(({ page: number }) => number)).toEqual([1, 2]);
});

test("a page that can't load is asked for once each time the reader nears the end", async ({ page }) => {
  const failed: number[] = [];
  await page.route(LIST, (route) => {
    const { searchParams } = new URL(route.request().url());
    // The first page has to load, or there would be no list to scroll. Each later one fails and is
    // counted.
    if (JSON.parse(searchParams.get('data') ?? '').json.page === 1) return route.continue();
    failed.push(Date.now());
    return route.fulfill({ status: 404, json: { json: { code: 'NOT_FOUND', status: 404, message: '' } } });
  });
  await page.goto('/');
  await openTab(page, 'Articles');
  await card(page).first().hover();
  // The count has to match exactly. As `failed` never shrinks, one request too many can't be made
  // good by trying again.
  const scrollUntilAsked = (times: number) =>
    expect(async () => {
      await page.mouse.wheel(0, 1000);
      expect(failed).toHaveLength(times);
    }).toPass();
  await scrollUntilAsked(1);
  // Scrolling on at the end and three quiet seconds give a repeated request its chance, and none
  // may come.
  await page.mouse.wheel(0, 4000);
  await page.waitForTimeout(3000);
  expect(failed).toHaveLength(1);
  // Back at the top the reader has left the end, so coming near it once more counts as a new time.
  await expect(async () => {
    await page.mouse.wheel(0, -5000);
    await expect(card(page).first()).toBeInViewport({ timeout: 500 });
  }).toPass();
  await scrollUntilAsked(2);
});

test.describe('under a finger', () => {
  test.use({ viewport: { width: 360, height: 740 } });

  const placeOnCard = async (page: Page) => {
    // The point lies 250 to the right of the card's left edge, which leaves room for the 120
    // points that the longest drag here goes to the left. It is measured anew at each call, as the
    // card moves with its page.
    const box = await card(page).first().boundingBox();
    return { x: (box?.x ?? 0) + 250, y: (box?.y ?? 0) + 120 };
  };

  /** Pages follow a finger that has moved more than 24 points; the way counts from there. */
  async function pullLeft(page: Page, way: number) {
    const letGo = await drag(page, await placeOnCard(page), { axis: 'x', start: -25, way: -way, speed: 300 });
    await letGo();
  }

  const isShown = (page: Page, name: string) =>
    expect(page.getByRole('tab', { name, exact: true })).toHaveAttribute('aria-selected', 'true');

  async function expectLibrary(page: Page) {
    // Right after a drag the old tab may still be selected and the card in sight. The pause lets a
    // wrong turn of the page show itself.
    await page.waitForTimeout(300);
    await isShown(page, 'Articles');
    await expect(card(page).first()).toBeInViewport({ ratio: 0.9 });
  }

  test('a drag turns the page from 72 points on, and never opens the card beneath', async ({ page }) => {
    await page.goto('/');
    await openTab(page, 'Articles');
    await expect(card(page).first()).toBeInViewport({ ratio: 0.9 });
    await atRest(card(page).first());
    // 71 and the 72 further down lie on either side of the limit, so a shift by a single point
    // fails one of them.
    await pullLeft(page, 71);
    await expectLibrary(page);

    const { x, y } = await placeOnCard(page);
    await page.mouse.move(x, y);
    await page.mouse.down();
    // Of 120 points to the left, 96 remain after the first 24, which would be enough to turn the
    // page. But the finger also goes 110 down, and the library has to stay.
    await page.mouse.move(x - 120, y + 110, { steps: 8 });
    await page.mouse.up();
    await expectLibrary(page);

    await pullLeft(page, 72);
    await isShown(page, 'Blog');
    await expect(card(page).first()).not.toBeInViewport();
    // The address would have changed if letting go had counted as a tap on the card.
    await expect(page).toHaveURL(/\/$/);

    await afterDrag(page);
    await openTab(page, 'Articles');
    await expect(card(page).first()).toBeInViewport({ ratio: 0.9 });
    // A plain click still opens the card. Without this, a card that never reacts would pass the
    // checks above.
    await card(page).first().click();
    await expect(page).toHaveURL(/\/article\/[a-z-]+-n\d$/);
  });

  test.describe('on a touch screen', () => {
    // `touchscreen.tap` throws in a context without touch.
    test.use({ hasTouch: true });

    test('a drag that the system takes away leaves the cards alive', async ({ page }) => {
      await page.goto('/');
      await openTab(page, 'Articles');
      await expect(card(page).first()).toBeInViewport({ ratio: 0.9 });
      await atRest(card(page).first());
      const { x, y } = await placeOnCard(page);
      // Playwright's own touchscreen can tap but not drag or cancel, so the touches go through the
      // browser's debugging protocol.
      const session = await page.context().newCDPSession(page);
      // Without `at` the list of points is empty, which the protocol requires for a cancel.
      const touch = (type: 'touchStart' | 'touchMove' | 'touchCancel', at?: number) =>
        session.send('Input.dispatchTouchEvent', {
          type,
          touchPoints: at === undefined ? [] : [{ x: at, y }],
        });
      await touch('touchStart', x);
      for (const way of [10, 30, 60, 90, 120]) {
        await touch('touchMove', x - way);
        await page.waitForTimeout(30);
      }
      // The card has to have followed the finger before the cancel, or there would be no drag to
      // take away.
      await expect.poll(async () => (await placeOnCard(page)).x).toBeLessThan(x);
      await touch('touchCancel');
      await expectLibrary(page);
      // The card must be back at the very place where it began, as the tap that follows goes to
      // the old point.
      await expect.poll(async () => (await placeOnCard(page)).x).toBe(x);
      await page.touchscreen.tap(x, y);
      await expect(page).toHaveURL(/\/article\//);
    });
  });

  test('a swipe past the blog leads to the dictionary', async ({ page }) => {
    await page.goto('/');
    await openTab(page, 'Blog');
    await atRest(page.getByRole('button', { name: /^Read before you are ready, / }));
    await page.mouse.move(300, 300);
    await page.mouse.down();
    await page.mouse.move(100, 300, { steps: 6 });
    await page.mouse.up();
    // The dictionary is marked by a pressed button and not by a selected tab, so `isShown` doesn't
    // fit here.
    await expect(page.getByRole('button', { name: 'Dictionary', exact: true })).toHaveAttribute(
      'aria-pressed',
      'true',
    );
  });
});

test('filters narrow the list at once, and personal ones ask a guest to sign in', async ({ page }) => {
  const asked = watchLists(page);
  await page.goto('/');
  await openTab(page, 'Articles');
  await page.getByRole('button', { name: 'Filter articles' }).click();
  const drawer = page.getByRole('dialog', { name: 'Filter articles' });
  // The level and the band add up at first: N4 and then Beginner ask for both. Expert doesn't
  // contain N4, so the last request must have the band alone, without `jlptLevel`.
  await drawer.getByRole('button', { name: 'JLPT level: N4' }).click();
  await drawer.getByRole('radio', { name: 'Beginner, N5–N4' }).click();
  await drawer.getByRole('radio', { name: 'Expert, N1' }).click();
  await expect
    .poll(() => asked.at(-1))
    .toEqual({ page: 1, limit: 20, language: 'en', abilityBand: 'expert' });
  // The step in between is looked up anywhere in the list, because the last request has already
  // replaced it.
  expect(asked).toContainEqual(expect.objectContaining({ abilityBand: 'beginner', jlptLevel: 'N4' }));

  await drawer.getByRole('switch', { name: 'Unread only' }).click();
  await expect(page.getByRole('dialog', { name: 'Welcome back' })).toBeVisible();
  await expect(page.getByText('Sign in for personal filters')).toBeVisible();
  // Other buttons may have “Close” in their names as well; the last in the order of the document
  // is taken.
  await page.getByRole('button', { name: 'Close', exact: false }).last().click();
  // Only Expert counts. The switch that asked the guest to sign in must not have been kept as a
  // second filter.
  await expect(page.getByRole('button', { name: 'Filter articles, 1 filter on' })).toBeVisible();
  await expect(card(page).first()).toHaveAccessibleName(/N1/);
});

test('a preference switched on before the profile is known leaves the others alone', async ({
  page,
  server,
}) => {
  const person = await register(server);
  await callAs(person, server, 'user/updateProfile', { articleRecommendLevel: true });
  const profile = createGate();
  // The route reads this at each request, so the first visit gets its profile and only the visit
  // after the reload has to wait.
  let holds = false;
  await page.route('**/api/rpc/app/user/getProfile*', async (route) => {
    if (holds) await profile.opened;
    await route.continue();
  });
  await startSignedIn(page, person);
  // The first visit keeps the learning language, without which a slow profile would hold back the whole app.
  await page.goto('/');
  await openTab(page, 'Articles');
  await expect(page.getByRole('button', { name: 'Filter articles, 1 filter on' })).toBeVisible();

  holds = true;
  await page.reload();
  await openTab(page, 'Articles');
  // The exact name, without “1 filter on”, shows that the saved preference isn't known yet. A
  // loose match would take either name.
  await page.getByRole('button', { name: 'Filter articles', exact: true }).click();
  await page.getByRole('switch', { name: 'Unread only' }).click();
  await expect(page.getByRole('switch', { name: 'Unread only' })).toBeChecked();
  // The answer comes after the tap. It has to bring in the saved preference without undoing the
  // switch just set.
  profile.open();
  await expect(page.getByRole('switch', { name: 'Recommended for me' })).toBeChecked();
  // The server is asked too, since the page could show both switches on while one had been
  // overwritten there.
  await expect
    .poll(() => callAs(person, server, 'user/getProfile'))
    .toMatchObject({ articleRecommendLevel: true, articleUnreadOnly: true });
});

test('an article that was read leaves the unread ones without a restart', async ({ page, server }) => {
  const person = await register(server);
  await callAs(person, server, 'user/updateProfile', { articleUnreadOnly: true });
  await startSignedIn(page, person);
  await page.goto('/');
  await openTab(page, 'Articles');
  // A locator looks anew each time it is used, so this one serves both for the tap and for the
  // check that the article has gone.
  const article = page.getByRole('button', { name: /^パン屋の白い猫, / });
  await article.click();
  await expect(page.getByRole('button', { name: 'Save article' })).toBeVisible();
  // All but the last of the time that it takes; the app itself tells the rest.
  const articleVersionId = new URL(page.url()).pathname.split('/').at(-1);
  const beat = { articleId: 'bakery-cat', articleVersionId, localDate: '2026-01-01', seconds: 15 };
  // Four beats of 15 seconds make 60. They go to the server directly, so the wait below ends with
  // a beat that the page itself sent.
  for (let count = 0; count < 4; count += 1) await callAs(person, server, 'learning/recordReading', beat);
  await page.waitForResponse('**/learning/recordReading');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // A list that is still loading has no such article either, so a card has to be there before its
  // absence means anything.
  await expect(card(page).first()).toBeVisible();
  await expect(article).toHaveCount(0);
});

for (const [window, viewport] of Object.entries({ tablet: TABLET, desktop: DESKTOP })) {
  test.describe(`on a ${window}`, () => {
    test.use({ viewport });

    test('a search waits for the last letter, finds, and says when it finds nothing', async ({ page }) => {
      await page.goto('/');
      await openTab(page, 'Articles');
      await expect(card(page).first()).toBeVisible();
      // Watching starts after the first list has come, so that only requests of the search are
      // counted.
      const asked = watchLists(page);
      const search = page.getByRole('searchbox', { name: 'Search articles' });
      // Four characters, three of them spaces, must lead to a single request for the bare “猫”.
      await search.pressSequentially('  猫 ', { delay: 30 });
      await expect(card(page)).toHaveCount(1);
      expect(asked).toEqual([{ page: 1, limit: 20, language: 'en', search: '猫' }]);

      await search.fill('x'.repeat(120));
      await expect(page.getByText('No articles yet')).toBeVisible();
      await search.fill('');
      // The search left one card, so a second one shows that the whole list is back.
      await expect(card(page).nth(1)).toBeVisible();
    });
  });
}

test.describe('with a server that fails', () => {
  test.use({ viewport: DESKTOP });

  test('the library says so, and comes back when asked again', async ({ page }) => {
    await page.route(LIST, (route) =>
      route.fulfill({ status: 400, json: { json: { code: 'BAD_REQUEST' } } }),
    );
    await page.goto('/');
    await openTab(page, 'Articles');
    // `LIST` also catches the day's articles, which are asked for at the same address, so the
    // message and the button are looked for within this page only.
    const library = page.getByTestId('path-page');
    await expect(library.getByText("Articles couldn't load")).toBeVisible();
    await page.unroute(LIST);
    await library.getByRole('button', { name: 'Try again' }).click();
    await expect(library.getByRole('button', { name: /, \d+ min$/ }).first()).toBeVisible();
  });
});
