import type { Locator, Page, Route } from '@playwright/test';
import { DESKTOP, PHONE } from './playwright.config';
import { callAs, register, saveWords, startSignedIn } from './support/accounts';
import { afterDrag, atRest, dragFinger, middleOf, placeOf, pressAsItComes } from './support/finger';
import type { LocalServer } from './support/local-server';
import { expect, test } from './support/test';

const READINGS = { 猫: 'neko', 犬: 'inu', 雨: 'ame' };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const answer = (json: object) => (route: Route) => route.fulfill({ json: { json } });
const refuse = (status: number, code: string) => (route: Route) =>
  route.fulfill({ status, json: { json: { defined: false, code, status, message: code } } });

async function startAsLearner(page: Page, server: LocalServer, mode = 'choice') {
  const person = await register(server);
  await saveWords(person, server, Object.keys(READINGS));
  await callAs(person, server, 'learning/review/updateSettings', { batchSize: 10, mode });
  await startSignedIn(page, person);
  return person;
}

/** The word that stands at a place of a round that is typed. */
async function wordToType(page: Page, place: string): Promise<string> {
  await expect(page.getByText(place, { exact: true })).toBeVisible();
  return page
    .getByText(/^[猫犬雨]$/)
    .first()
    .innerText();
}

test.describe('by touch', () => {
  // So low that the page scrolls.
  test.use({ hasTouch: true, viewport: { width: PHONE.width, height: 640 } });

  test('a sentence is put in order by taps and drags', async ({ page, server }) => {
    await startAsLearner(page, server, 'order');
    await page.goto('/review');
    await button(page, 'Start review').click();
    // The tiles stand in the page in the order of the sentence.
    const tiles = button(page, /, (not placed|word \d+ of \d+)$/);
    await expect(tiles.nth(2)).toBeVisible();
    const count = await tiles.count();
    const tile = async (index: number) => {
      const name = await tiles.nth(index).getAttribute('aria-label');
      return { element: tiles.nth(index), text: name?.replace(/, [^,]*$/, '') ?? '' };
    };
    const [first, second, third] = [await tile(0), await tile(1), await tile(2)];
    const progress = page.getByRole('progressbar', { name: 'Word 1 of 3' });

    await first.element.tap();
    await third.element.tap();
    await expect(third.element).toHaveAccessibleName(`${third.text}, word 2 of ${count}`);
    const from = await middleOf(second.element);
    const pageTop = await progress.boundingBox();
    const [left, right] = [await placeOf(first.element), await placeOf(third.element)];
    const between = { x: (left.x + right.x) / 2, y: left.y };
    const lift = await dragFinger(page, from, between);
    // The neighbours make room before the finger is lifted.
    await expect.poll(async () => (await placeOf(first.element)).x).toBeLessThan(left.x - 8);
    const landing = (await placeOf(first.element)).x;
    await lift();
    await expect(second.element).toHaveAccessibleName(`${second.text}, word 2 of ${count}`);
    await expect(third.element).toHaveAccessibleName(`${third.text}, word 3 of ${count}`);
    expect((await placeOf(first.element)).x).toBeCloseTo(landing, 0);
    expect(await progress.boundingBox()).toEqual(pageTop);

    await afterDrag(page);
    await button(page, 'Clear').tap();
    await expect(button(page, /, not placed$/)).toHaveCount(count);
    for (let index = 0; index < count; index += 1) await tiles.nth(index).tap();
    await expect(page.getByText('Correct!')).toBeVisible();
    await button(page, 'Next').click();
    await expect(page.getByRole('progressbar', { name: 'Word 2 of 3' })).toBeVisible();
  });
});

test('a day’s review is typed to its end, though replies get lost, and its task is done', async ({
  page,
  server,
}) => {
  const person = await startAsLearner(page, server, 'typing');
  const loseOnce = async (path: string) => {
    let lost = false;
    await page.route(`**/api/rpc/app/learning/review/${path}`, async (route) => {
      if (lost) return route.continue();
      lost = true;
      await route.fetch();
      await route.abort();
    });
  };
  await loseOnce('submit');
  await loseOnce('next');

  await page.goto('/');
  await button(page, /Review 3 words/).click();
  await page.getByRole('switch', { name: 'Japanese keyboard' }).click();
  for (const place of ['1/3', '2/3', '3/3']) {
    const shown = await wordToType(page, place);
    const [, reading = ''] = Object.entries(READINGS).find(([word]) => word === shown) ?? [];
    await page.getByRole('textbox').pressSequentially(reading);
  }
  await expect(page.getByText("Couldn't submit. Please try again.")).toBeVisible();
  await button(page, 'Try again').click();
  await expect(page.getByLabel('First try: 3')).toBeVisible();
  await button(page, 'Done').click();
  await expect(button(page, /Reviewed 3 words/)).toBeVisible();
  const { items } = await callAs(person, server, 'bookmark/listVocabulary', {});
  expect(items.map(({ memoryLevel }: { memoryLevel: number }) => memoryLevel)).toEqual([1, 1, 1]);
});

test('a word that is tapped from hints alone was not known', async ({ page, server }) => {
  await startAsLearner(page, server, 'typing');
  await page.goto('/review?kind=review&source=all');
  for (const place of ['1/3', '2/3', '3/3']) {
    const shown = await wordToType(page, place);
    for (const kana of { 猫: 'ねこ', 犬: 'いぬ', 雨: 'あめ' }[shown] ?? '') {
      await button(page, 'Hint').click();
      await page.getByTestId(`kana-tile-${kana}`).click();
    }
  }
  await expect(page.getByLabel('Need practice: 3')).toBeVisible();
  await expect(page.getByLabel('Accuracy 0%')).toBeVisible();
});

test('a wide window leads from the collections into a round and back, and a round outlives a turn', async ({
  page,
  server,
}) => {
  await page.setViewportSize(DESKTOP);
  await startAsLearner(page, server);
  await page.route('**/vocabulary/overview*', refuse(400, 'BAD_REQUEST'));
  await page.goto('/');
  await button(page, 'Review: 3 due').click();
  await expect(page.getByText("Review didn't load")).toBeVisible();
  await page.unroute('**/vocabulary/overview*');
  await button(page, 'Try again').click();
  await button(page, 'Word book, 3 due').click();
  await button(page, 'Start review').click();
  const options = button(page, /^Option/);
  await options.first().click();
  const tried = button(page, /^Option A: .*, (wrong|correct answer)$/);
  await expect(tried).toBeVisible();
  await page.setViewportSize(PHONE);
  await expect(page.getByRole('heading', { name: 'Smart review' })).toBeVisible();
  await expect(tried).toBeVisible();
  await page.setViewportSize(DESKTOP);
  await page.getByRole('link', { name: 'Vocabulary' }).click();
  await expect(button(page, /^Everything due/)).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/');
});

test('a missed word’s example stays in sight on a small phone', async ({ page, server }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await startAsLearner(page, server);
  await page.goto('/review?kind=review&source=all');
  const dontKnow = button(page, "Don't know");
  await atRest(dontKnow);
  const scrolled = page.evaluate(
    () =>
      new Promise<void>((end) => addEventListener('scrollend', () => end(), { capture: true, once: true })),
  );
  await dontKnow.click();
  await scrolled;
  await expect(page.getByText('Examples', { exact: true })).toBeInViewport();
});

test('the next word waits while the settings are open', async ({ page, server }) => {
  await startAsLearner(page, server);
  await page.clock.install();
  await page.goto('/review?kind=review&source=all');
  const tooEasy = button(page, /too easy/i);
  await atRest(tooEasy);
  // From here on time passes only in these steps, and the next word can't come before the settings.
  await page.clock.pauseAt(Date.now() + 60_000);
  const pass = (shown: Locator) =>
    expect(async () => {
      await page.clock.runFor(50);
      expect(await shown.count()).toBe(1);
    }).toPass({ intervals: [50] });
  await tooEasy.click();
  await pass(page.getByText('Moving on soon', { exact: false }));
  await button(page, 'Review settings').click();
  await pass(page.getByText('Auto-advance paused'));
  await page.clock.runFor(10_000);
  await expect(page.getByText('Auto-advance paused')).toBeAttached();
});

test('a question is answered by its keys, but not behind a drawer', async ({ page, server }) => {
  await page.setViewportSize(DESKTOP);
  await startAsLearner(page, server);
  await page.goto('/review?kind=review&source=all');
  const options = button(page, /^Option/);
  const settled = button(page, /^Option .*, (wrong|correct answer)$/);
  await expect(options).toHaveCount(3);
  await page.keyboard.press('1');
  await expect(settled).not.toHaveCount(0);
  await page.keyboard.press('b');
  await expect(button(page, /^Next$/)).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('progressbar', { name: 'Word 2 of 3' })).toBeVisible();
  await button(page, 'Review settings').click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.keyboard.press('1');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(options).toHaveCount(3);
  await expect(settled).toHaveCount(0);
});

const counts = { dueCount: 0, totalCount: 5, nextReviewAt: null };

type Way = [path: string, call: string, reply: (route: Route) => Promise<void>, shown: string];

const ways: [entrance: string, ways: Way[]][] = [
  [
    'a review of one’s own choice',
    [
      ['/review', 'getSettings', refuse(400, 'BAD_REQUEST'), "Review didn't load"],
      [
        '/review',
        'getSettings',
        answer({ batchSize: 10, ...counts, totalCount: 0 }),
        'No words to review yet',
      ],
      ['/review', 'getSettings', answer({ batchSize: 10, ...counts }), 'Nothing is due.'],
    ],
  ],
  [
    'a round that was asked for',
    [
      [
        '/review?kind=learn&level=N5',
        'start',
        answer({ status: 'empty', ...counts }),
        'No new words left here',
      ],
      ['/review?kind=review&source=all', 'start', answer({ status: 'empty', ...counts }), 'All reviews done'],
      ['/review?kind=learn&level=N5', 'start', refuse(500, 'INTERNAL_SERVER_ERROR'), "Review didn't load"],
    ],
  ],
];

for (const [entrance, cases] of ways)
  test(`${entrance} tells why there is nothing to ask`, async ({ page, server }) => {
    await startAsLearner(page, server);
    for (const [path, call, reply, shown] of cases) {
      await page.route(`**/learning/review/${call}*`, reply);
      await page.goto(path);
      await expect(page.getByText(shown).first()).toBeVisible();
      await page.unroute(`**/learning/review/${call}*`);
    }
  });

test('a round that the server no longer knows is no finished one, and begins anew', async ({
  page,
  server,
}) => {
  await startAsLearner(page, server);
  await page.route('**/learning/review/submit', refuse(404, 'NOT_FOUND'));
  await page.goto('/review?kind=review&source=all');
  await button(page, /^Option/)
    .first()
    .click();
  await expect(page.getByText("Review didn't load")).toBeVisible();
  await button(page, 'Try again').click();
  await expect(button(page, /^Option/).first()).toBeVisible();
});

test('a second click on "Next" neither skips a word nor selects the next one', async ({ page, server }) => {
  await startAsLearner(page, server);
  await page.goto('/review?kind=review&source=all&count=10');
  await button(page, "Don't know").click();
  await button(page, /^Next/).dblclick({ delay: 60 });
  await expect(page.getByRole('progressbar', { name: 'Word 2 of 3' })).toBeVisible();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
});

for (const [mode, window] of [
  ['choice', PHONE],
  // Here all buttons come in the same place.
  ['order', DESKTOP],
] as const)
  test(`a press that comes a moment late does nothing to the next word, with ${mode}`, async ({
    page,
    server,
  }) => {
    await page.setViewportSize(window);
    await startAsLearner(page, server, mode);
    await page.goto(`/review?kind=review&source=all&count=10&mode=${mode}`);
    const giveUp = button(page, /^I don't know/);
    const place = await middleOf(giveUp);

    await Promise.all([pressAsItComes(page, place, 'Next'), giveUp.click()]);
    await expect(page.getByRole('progressbar', { name: 'Word 1 of 3' })).toBeVisible();
    await Promise.all([pressAsItComes(page, place, 'Word 2 of 3'), button(page, 'Next').click()]);
    await giveUp.click();
    await expect(button(page, 'Next')).toBeVisible();
  });
