import type { Locator, Page } from '@playwright/test';
import { DESKTOP, PHONE, TABLET } from './playwright.config';
import { register, signInDrawer, startSignedIn } from './support/accounts';
import { atRest, nextFrame } from './support/finger';
import { createGate } from './support/gate';
import type { LocalServer } from './support/local-server';
import { countRedraws, watchRedraws } from './support/redraws';
import { expect, FIRST_READING, test } from './support/test';

const DETAIL = '**/api/rpc/app/article/detail?*';

const word = (page: Page, text: string) => page.getByRole('button', { name: `Look up ${text}`, exact: true });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const level = (page: Page, name: string) => button(page, `Switch to the ${name} version`);
const title = (page: Page, text: string) => page.getByRole('heading', { name: text, exact: true });

async function topOf(element: Locator): Promise<number> {
  const box = await element.first().boundingBox();
  return box?.y ?? Number.POSITIVE_INFINITY;
}

async function signIn(page: Page, server: LocalServer): Promise<void> {
  await startSignedIn(page, await register(server));
}

/** From the library, as learners do: with something to go back to. */
async function openFromLibrary(page: Page, story: string): Promise<void> {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Articles', exact: true }).click();
  await page.getByRole('button', { name: new RegExp(`^${story}, `) }).click();
  await expect(button(page, 'Save article')).toBeVisible();
}

/** Moves the text to an offset, and gives the offset where it stands. */
function scrollText(page: Page, offset?: number): Promise<number> {
  return page
    .getByRole('button', { name: /^Look up / })
    .first()
    .evaluate((element, top) => {
      let list = element.parentElement;
      while (list && !/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
      if (!list) throw new Error('The text does not scroll');
      if (top !== undefined) list.scrollTop = top;
      return list.scrollTop;
    }, offset);
}

/** The offset at which the text comes to stand. */
async function textAtRest(page: Page): Promise<number> {
  let offset = Number.NaN;
  for (let still = 0; still < 10; ) {
    const next = await scrollText(page);
    still = next === offset ? still + 1 : 0;
    offset = next;
    await nextFrame(page);
  }
  return offset;
}

/** Opens a long article and scrolls to a paragraph in its middle, which then stands at the top. */
async function readOnToParagraph(page: Page): Promise<Locator> {
  await page.goto('/article/the-slope-on-the-map-n1');
  await expect(word(page, '地図').first()).toBeVisible();
  const paragraph = word(page, '編集');
  for (let offset = 400; (await paragraph.count()) === 0; offset += 400) await scrollText(page, offset);
  // The page ends early until what follows is drawn.
  await expect
    .poll(async () => {
      await scrollText(page, (await scrollText(page)) + (await topOf(paragraph)) - 90);
      return topOf(paragraph);
    })
    .toBeCloseTo(90, -1);
  // What passes by is not in view yet, by the page's own clock.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 800)));
  return paragraph;
}

test('another level starts afresh, and one step leads out of the reader', async ({ page, server }) => {
  await signIn(page, server);
  await openFromLibrary(page, '駅の赤い傘');
  await scrollText(page, 400);
  await button(page, 'Play the article').click();
  await expect(button(page, 'Pause')).toBeVisible(FIRST_READING);

  await level(page, 'N4').click();
  await expect(title(page, '駅員さんと忘れ物の傘')).toBeInViewport();
  await expect(button(page, 'Play the article')).toBeVisible();
  await expect(page.getByText(/^0:00 \//)).toBeVisible();
  await scrollText(page, 300);

  // This level comes from the cache, and the reader stays where it is.
  await level(page, 'N5').click();
  await expect(title(page, '駅の赤い傘')).toBeInViewport();
  await expect.poll(() => scrollText(page)).toBe(0);
  await expect(page).toHaveURL(/red-umbrella-n5$/);
  await button(page, 'Back').click();
  await expect(page.getByRole('tab', { name: 'Articles', exact: true })).toBeVisible();
});

test('the bar fills as the text arrives below it, and then takes the title', async ({ page }) => {
  await page.goto('/article/red-umbrella-n5');
  await expect(word(page, '夕方')).toBeVisible();
  const opacity = (part: string) =>
    page.getByTestId(`reader-bar-${part}`).evaluate((element) => Number(getComputedStyle(element).opacity));

  // A cover of 254 points, the sheet's 28 over it, a bar of 52.
  const solidAt = 174;
  for (const [offset, background] of [
    [solidAt - 2, 0],
    [solidAt - 1, 0.5],
    [solidAt, 1],
  ] as const) {
    await scrollText(page, offset);
    await expect.poll(() => opacity('background')).toBeCloseTo(background);
  }
  await scrollText(page, solidAt + 23);
  await page.waitForTimeout(400);
  expect(await opacity('title')).toBe(0);
  await scrollText(page, solidAt + 24);
  await expect.poll(() => opacity('title')).toBe(1);
});

test('each interruption reports the visit once', async ({ page, server }) => {
  const reports: { articleVersionId: string; activeSeconds: number }[] = [];
  // To wind the page's clock on before the answer is there would make the app report once more.
  page.on('response', (response) => {
    const request = response.request();
    if (request.url().endsWith('/recordReadingSummary')) reports.push(request.postDataJSON().json);
  });
  const readFor = async (seconds: number) => {
    await page.clock.fastForward(seconds * 1_000);
  };
  const expectReports = async (...versions: string[]) => {
    await expect.poll(() => reports.map((report) => report.articleVersionId)).toEqual(versions);
  };
  await page.clock.install();
  await signIn(page, server);
  await openFromLibrary(page, '駅の赤い傘');

  await readFor(6);
  await level(page, 'N4').click();
  await expect(title(page, '駅員さんと忘れ物の傘')).toBeVisible();
  await expectReports('red-umbrella-n5');

  await readFor(6);
  await setPageShown(page, false);
  await expectReports('red-umbrella-n5', 'red-umbrella-n4');
  await readFor(600);
  await setPageShown(page, true);

  await readFor(6);
  await word(page, '駅').first().click();
  await button(page, 'Open the full entry').click();
  await expect(page).toHaveURL(/\/vocabulary\//);
  await expectReports('red-umbrella-n5', 'red-umbrella-n4', 'red-umbrella-n4');
  await page.goBack();

  await readFor(6);
  await button(page, 'Back').last().click();
  await expectReports('red-umbrella-n5', 'red-umbrella-n4', 'red-umbrella-n4', 'red-umbrella-n4');
  expect(Math.max(...reports.map(({ activeSeconds }) => activeSeconds))).toBeLessThan(60);
});

test('the text follows the narration, and leaves whoever scrolls alone for a while', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await signIn(page, server);
  await page.goto('/article/the-slope-on-the-map-n1');
  await expect(word(page, '地図').first()).toBeVisible();
  const goOn = () => button(page, 'Next paragraph').click();

  await goOn();
  await expect(button(page, 'Pause')).toBeVisible(FIRST_READING);
  await expect
    .poll(async () => (await topOf(word(page, '勤める'))) / PHONE.height, 'where the paragraph begins')
    .toBeCloseTo(0.33, 1);
  const followed = await textAtRest(page);

  // The clock stands, so that the pause lasts as long as the journey needs.
  const now = await page.evaluate(() => Date.now());
  await page.clock.setFixedTime(now);
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, -150);
  await expect.poll(() => scrollText(page)).toBeLessThan(followed);
  const left = await textAtRest(page);
  await goOn();
  await expect(button(page, 'Pause')).toBeVisible(FIRST_READING);
  await page.waitForTimeout(800);
  expect(Math.abs((await scrollText(page)) - left)).toBeLessThan(5);

  await page.clock.setFixedTime(now + 4_000);
  await goOn();
  await expect.poll(() => scrollText(page), FIRST_READING).toBeGreaterThan(followed);
});

test('the narration is followed to where its paragraph stands below a translation', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.goto('/article/the-slope-on-the-map-n1');
  await word(page, '地図').first().click({ delay: 900 });
  await button(page, 'Translation').click();
  await button(page, 'Next paragraph').click();
  await expect(button(page, 'Pause')).toBeVisible(FIRST_READING);
  await expect
    .poll(async () => (await topOf(word(page, '勤める'))) / PHONE.height, { timeout: 20_000 })
    .toBeCloseTo(0.33, 1);
});

test('whoever has read to the end is taken to what he then wants to hear, and left there otherwise', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.goto('/article/bakery-cat-n5');
  await expect(word(page, '猫').first()).toBeVisible();
  const goToEnd = async () => {
    // The page ends early until what follows is drawn.
    await expect(async () => {
      await scrollText(page, 9_999);
      await expect(page.getByText('Related articles')).toBeInViewport({ timeout: 500 });
    }).toPass();
    return textAtRest(page);
  };
  const end = await goToEnd();
  await button(page, 'Play the article').click();
  await expect.poll(() => scrollText(page), FIRST_READING).toBeLessThan(end - 500);

  // Nobody scrolls on before the text has come to rest.
  await textAtRest(page);
  await goToEnd();
  // The second paragraph begins after six seconds.
  await expect(page.getByText(/^0:0[89] \//)).toBeVisible();
  expect(await scrollText(page)).toBeGreaterThan(end - 100);
  await button(page, 'Previous paragraph').click();
  await expect.poll(() => scrollText(page)).toBeLessThan(end - 500);
});

test('what can be done with a held paragraph shows above the player', async ({ page }) => {
  await page.goto('/article/bakery-cat-n5');
  const held = word(page, 'おじさん').first();
  const player = await topOf(button(page, 'Open study tools'));
  await expect(held).toBeVisible();
  await scrollText(page, (await scrollText(page)) + (await topOf(held)) - (player - 60));
  await held.hover();
  await page.mouse.down();
  const last = button(page, 'Close paragraph actions');
  await expect(last).toBeVisible();
  await page.mouse.up();
  await expect.poll(() => topOf(last)).toBeLessThan(player - 36);
  await button(page, 'Translation').click();
  await expect(button(page, 'Hide translation')).toBeVisible();
  await expect.poll(() => topOf(last)).toBeLessThan(player - 36);

  // Out of view, it leaves the text where it is.
  await scrollText(page, 0);
  await button(page, 'Open study tools').click();
  await page.getByRole('switch', { name: 'Show translation' }).click();
  await page.keyboard.press('Escape');
  await page.waitForTimeout(1_000);
  // Rounding may cost a pixel.
  expect(await scrollText(page)).toBeLessThanOrEqual(1);
});

test('a turned phone and another window go on at the paragraph that was in view', async ({ page }) => {
  const paragraph = await readOnToParagraph(page);
  for (const viewport of [{ width: PHONE.height, height: PHONE.width }, DESKTOP, PHONE]) {
    await page.setViewportSize(viewport);
    await expect.poll(() => topOf(paragraph), `${viewport.width} points wide`).toBeLessThan(140);
    await expect(paragraph).toBeInViewport();
    await page.waitForTimeout(1_500);
  }
});

test('larger letters leave the reader at the paragraph that was in view', async ({ page }) => {
  const paragraph = await readOnToParagraph(page);
  await button(page, 'Open study tools').click();
  await page.getByRole('button', { name: /^Reading settings/ }).click();
  for (let step = 0; step < 2; step += 1) await button(page, 'Larger text').click();
  const expectPlace = () => expect.poll(() => topOf(paragraph)).toBeCloseTo(64, -1);
  await expectPlace();
  await page.waitForTimeout(1_500);
  await expectPlace();
});

test('who signs in while reading keeps the place and the answers', async ({ page, server }) => {
  const mio = await register(server);
  await page.goto('/article/red-umbrella-n5');
  await expect(word(page, '夕方')).toBeVisible();
  await scrollText(page, 500);
  const place = await topOf(word(page, '紙'));
  await button(page, 'Open study tools').click();
  await page.getByRole('button', { name: /^Reading quiz/ }).click();
  const questions = page.getByRole('dialog').getByRole('radiogroup');
  await expect(questions.first()).toBeVisible();
  for (const question of await questions.all()) await question.getByRole('radio').nth(1).click();
  await button(page, 'Sign in to submit').click();
  await signInDrawer(page).signIn(mio);

  await expect(button(page, 'Submit answers')).toBeEnabled();
  await expect(questions.getByRole('radio', { checked: true })).toHaveCount(await questions.count());
  await button(page, 'Submit answers').click();
  await expect(page.getByRole('dialog').getByText(/^All done/)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await topOf(word(page, '紙'))).toBeCloseTo(place, -1);
});

test('the comparison that a guest turns on is there once he has signed in', async ({ page, server }) => {
  const mio = await register(server);
  await page.goto('/article/red-umbrella-n5');
  await button(page, 'Open study tools').click();
  const comparison = page.getByRole('switch', { name: 'Word-by-word comparison' });
  await comparison.click();
  await signInDrawer(page).signIn(mio);
  await expect(comparison).toBeChecked();
});

test('a tapped, a saved and a spoken word draw themselves again, and nothing else', async ({
  page,
  server,
}) => {
  await watchRedraws(page);
  await signIn(page, server);
  await page.goto('/article/the-slope-on-the-map-n1');
  await expect(word(page, '路地')).toBeVisible();
  // What the reader asks for later draws words, too.
  await page.waitForLoadState('networkidle');
  await expect
    .poll(() => countRedraws(page, () => page.waitForTimeout(1_000)), { timeout: 30_000 })
    .toEqual({ paragraphs: 0, words: 0 });

  const tapped = await countRedraws(page, async () => {
    await word(page, '路地').click();
    await expect(button(page, 'Save')).toBeEnabled();
  });
  expect(tapped).toEqual({ paragraphs: 1, words: 1 });
  const saved = await countRedraws(page, async () => {
    await button(page, 'Save').click();
    await expect(page.getByText('“路地” added to your words')).toBeVisible();
  });
  expect(saved).toEqual({ paragraphs: 1, words: 1 });
  await page.mouse.click(195, 100);
  await expect(page.getByRole('dialog')).toHaveCount(0);

  const spoken = await countRedraws(page, async () => {
    await button(page, 'Play the article').click();
    await expect(page.getByText(/^0:0[3-9] \//)).toBeVisible(FIRST_READING);
  });
  expect(spoken.paragraphs).toBeLessThanOrEqual(1);
  expect(spoken.words).toBeGreaterThan(1);
  expect(spoken.words).toBeLessThan(30);
});

test('a slow server shows the article’s shape, a missing one a way to try again', async ({ page }) => {
  const answer = createGate();
  await page.route(DETAIL, async (route) => {
    await answer.opened;
    // Without an answer the reader would soon try again by itself.
    await route.fulfill({ status: 404, json: { json: { code: 'NOT_FOUND', status: 404, message: '' } } });
  });
  await page.goto('/article/bakery-cat-n5');
  await expect(page.getByRole('progressbar', { name: 'Opening the article' })).toBeVisible();
  answer.open();
  await expect(page.getByText("This article can't be opened right now")).toBeVisible();
  await page.unroute(DETAIL);
  await button(page, 'Try again').click();
  await expect(word(page, '駅')).toBeVisible();
});

test.describe('in a wide window', () => {
  test.use({ viewport: DESKTOP });

  test('words, progress and tools stand beside the text', async ({ page, server }) => {
    await signIn(page, server);
    await page.goto('/article/red-umbrella-n5');
    await button(page, 'Open 出口').click();
    await expect(button(page, 'Close the word')).toBeVisible();
    await word(page, '小さい').click();
    await expect(page.getByText(/^small[,;] little/).first()).toBeVisible();
    await level(page, 'N4').click();
    await expect(title(page, '駅員さんと忘れ物の傘').first()).toBeVisible();
    await expect(button(page, 'Close the word')).toHaveCount(0);
    await level(page, 'N5').click();

    await page.getByRole('switch', { name: /^Furigana/ }).click();
    await expect(page.getByText('でぐち')).toHaveCount(1);
    await page.getByRole('switch', { name: /^Furigana/ }).click();
    await expect(page.getByText('でぐち')).not.toHaveCount(1);
  });
});

/** As when the browser's window is covered or shown again. */
const setPageShown = (page: Page, shown: boolean) =>
  page.evaluate((visible) => {
    Object.defineProperty(document, 'visibilityState', {
      value: visible ? 'visible' : 'hidden',
      configurable: true,
    });
    document.dispatchEvent(new Event('visibilitychange'));
  }, shown);

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test(`Escape and Back close tools and word card, with ${reducedMotion} for motion`, async ({ page }) => {
    await page.emulateMedia({ reducedMotion });
    await page.setViewportSize(TABLET);
    await page.goto('/article/bakery-cat-n5');
    const tools = page.getByRole('button', { name: 'Open study tools' });
    await tools.focus();
    await page.keyboard.press('Enter');
    await atRest(page.getByRole('button', { name: 'Close study tools' }).last());
    await page.keyboard.press('Tab');
    await expect(page.getByRole('switch', { name: /^Furigana/ }).and(page.locator(':focus'))).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(tools).toBeFocused();

    await page.getByRole('button', { name: 'Look up 駅' }).first().click();
    const closeWord = page.getByRole('button', { name: 'Close the word' });
    await expect(closeWord).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(closeWord).toBeHidden();

    await tools.click();
    await page.goBack();
    await expect(tools).toBeVisible();
    await page.getByRole('button', { name: 'Look up 駅' }).first().click();
    await expect(closeWord).toBeVisible();
    await page.goBack();
    await expect(closeWord).toBeHidden();
    await expect(page.getByRole('button', { name: 'Look up 駅' }).first()).toBeVisible();
  });
}

test('a paragraph lies beside its translation, with lines that keep to their words', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.setViewportSize(DESKTOP);
  await page.goto('/article/red-umbrella-n5');
  await page.getByRole('switch', { name: 'Word-by-word comparison' }).click();
  await button(page, 'Compare').first().click();
  const board = page.getByRole('group', { name: 'Translation comparison' });
  const piece = board.getByRole('button', { name: 'it rained', exact: true });
  await expect(piece).toBeVisible();

  /** How far the line of 雨が降りました ends from the piece that it leads to. */
  const distance = () =>
    piece.evaluate((element) => {
      const path = element.closest('[role="group"]')?.querySelectorAll('path')[1];
      const canvas = path?.ownerSVGElement?.getBoundingClientRect();
      const [x = 0, y = 0] = path?.getAttribute('d')?.split(' ').slice(-2).map(Number) ?? [];
      const { left, width, top } = element.getBoundingClientRect();
      return canvas ? Math.hypot(canvas.left + x - left - width / 2, canvas.top + y - top) : null;
    });
  await expect.poll(distance).toBeLessThan(1);
  await page.setViewportSize(PHONE);
  await expect.poll(distance).toBeLessThan(1);

  await piece.click();
  await expect(board.getByRole('button', { name: '雨 あめ', exact: true })).toHaveAttribute(
    'aria-pressed',
    'true',
  );
  await expect(board.getByRole('button', { name: '夕方 ゆうがた', exact: true })).toHaveAttribute(
    'aria-pressed',
    'false',
  );
  await board.getByRole('button', { name: '雨 あめ', exact: true }).click();
  await expect(button(page, 'Pronounce')).toBeVisible();
});

test('what is read without a network counts once there is one, though the app was stopped', async ({
  page,
  context,
  server,
}) => {
  const person = await register(server);
  await startSignedIn(page, person);
  await page.clock.install();
  await page.goto('/article/bakery-cat-n5');
  await expect(word(page, '猫').first()).toBeVisible();
  await page.route('**/api/**', (route) => route.abort());
  await page.clock.runFor(70_000);
  await page.close();

  const later = await context.newPage();
  await startSignedIn(later, person);
  await later.goto('/');
  await expect(later.getByText('1-day streak').first()).toBeVisible();
});

test('a text from a while ago opens without a network, and stays', async ({ page }) => {
  await page.clock.install();
  await page.goto('/articles');
  const card = page.getByRole('button', { name: /^駅の赤い傘, / });
  await card.click();
  await expect(word(page, '夕方')).toBeVisible();
  await page.goBack();
  await page.clock.fastForward('11:00');
  let refused = 0;
  await page.route(/article\/detail.*red-umbrella/, (route) => {
    refused += 1;
    return route.abort();
  });
  await card.click();
  const waitForTry = async () => {
    await page.clock.runFor(1_000);
    return refused;
  };
  await expect.poll(waitForTry).toBe(3);
  await page.clock.runFor(1_000);
  await expect(word(page, '夕方')).toBeVisible();
});

test('narration that a silent line holds back is given up, and comes once the line is back', async ({
  page,
  server,
}) => {
  await signIn(page, server);
  await page.clock.install();
  await page.goto('/article/bakery-cat-n5');
  await page.route('**/speech/**', () => {});
  await button(page, 'Play the article').click();
  await expect(button(page, 'Play the article')).toHaveAttribute('aria-busy', 'true');
  await page.clock.runFor(31_000);
  await expect(page.getByText("The article audio can't play right now")).toBeVisible();
  await page.unroute('**/speech/**');
  await button(page, 'Play the article').click();
  await expect(button(page, 'Pause')).toBeVisible(FIRST_READING);
});
