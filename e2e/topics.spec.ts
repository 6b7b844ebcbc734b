import type { Locator, Page } from '@playwright/test';
import { callAs, register, startSignedIn } from './support/accounts';
import { atRest } from './support/finger';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test.use({ viewport: { width: 390, height: 844 } });

test('a topic is saved at once, and its count follows each single word', async ({ page, server }) => {
  const person = await register(server);
  await callAs(person, server, 'bookmark/toggleVocabulary', {
    text: '雨',
    reading: 'あめ',
    definitionEn: 'rain',
    contextDefinitionEn: '',
  });
  const savedWords = async () =>
    (await callAs(person, server, 'bookmark/listVocabulary', { page: 1, limit: 50 })).total;
  await startSignedIn(page, person);
  await page.goto('/topics/weather');

  await button(page, 'Save all, 1/76 saved').click();
  await button(page, 'Undo').click();
  await expect(page.getByText('Removed 75 words')).toBeVisible();
  await expect.poll(savedWords).toBe(1);

  await button(page, 'Save all, 1/76 saved').click();
  await expect(button(page, 'All saved')).toBeVisible();
  await button(page, 'Remove 天気 from my words').click();
  await button(page, 'Save all, 75/76 saved').click();
  await expect(button(page, 'All saved')).toBeVisible();
  await expect.poll(savedWords).toBe(76);

  await button(page, 'Remove 天気 from my words').click();
  await expect(button(page, 'Save all, 75/76 saved')).toBeVisible();
  await page.route('**/vocabulary/topics/**', (route) =>
    route.fulfill({ status: 400, json: { json: { code: 'BAD_REQUEST' } } }),
  );
  const counted = page.waitForResponse('**/vocabulary/topics/savedWords*');
  await button(page, 'Save all, 75/76 saved').click();
  await counted;
  await page.waitForTimeout(500);
  await expect(button(page, 'Save all, 75/76 saved')).toBeVisible();
});

test('typing practice takes over the words of a large topic', async ({ page }) => {
  await page.goto('/topics/food');
  await button(page, 'Typing practice').click();
  await expect(page).toHaveURL(/\/tools\/typing\?/);
  const words = new URL(page.url()).searchParams.get('w') ?? '';
  expect(words.length).toBeGreaterThan(150);
  expect(words.length).toBeLessThanOrEqual(200);
  await expect(page.getByText('ご飯').last()).toBeVisible();
});

test('a topic opens at the word that led there, and its control stays in sight', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.goto(`/vocabulary/${encodeURIComponent('湿度')}`);
  await page.getByRole('link', { name: 'Open the topic 天気 The weather' }).click();
  const row = button(page, 'Open 湿度 しつど');
  await expect(row).toBeInViewport();
  const place = async () => Math.round((await row.boundingBox())?.y ?? 0);
  await expect.poll(place).toBeGreaterThan(150);
  await expect.poll(place).toBeLessThan(500);

  const control = button(page, 'Notes');
  await atRest(control);
  const top = (await control.boundingBox())?.y;
  expect(top).toBeLessThan(110);
  await control.click();
  await expect(page.getByText('About this topic')).toBeInViewport();
  expect((await control.boundingBox())?.y).toBe(top);
});

for (const width of [320, 360]) {
  test(`a picture quiz shows its options and the correction on a phone of ${width} by 640`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 640 });
    await page.goto('/topics/food');
    await button(page, /^Picture quiz/).click();
    const quiz = page.getByRole('dialog');
    const options = quiz.getByRole('button').filter({ has: page.locator('[lang=ja]') });
    await expect(options).toHaveCount(4);
    await atRest(options.last());
    const next = quiz.getByRole('button', { name: 'Next' });
    const isAboveNext = async (shown: Locator) => {
      const [box, end] = await Promise.all([shown.boundingBox(), next.boundingBox()]);
      return box !== null && end !== null && box.y > 0 && box.y + box.height < end.y;
    };
    for (const option of await options.all()) expect(await isAboveNext(option)).toBe(true);
    await options.first().click();
    const correction = quiz.getByRole('status').filter({ hasText: /Correct!|Not quite/ });
    await expect(correction).toBeVisible();
    expect(await isAboveNext(correction)).toBe(true);
    expect(await isAboveNext(options.last())).toBe(true);
  });
}

test('an address without a topic leads on to all of them', async ({ page }) => {
  await page.goto('/topics/nothing-here');
  await button(page, 'Show all topics').click();
  await expect(page).toHaveURL(/\/topics$/);
  await expect(button(page, 'Open 天気 The weather')).toBeVisible();
});

for (const [outcome, status, code] of [
  ['stays when it can’t', 500, 'INTERNAL_SERVER_ERROR'],
  ['goes when there is none any more', 404, 'NOT_FOUND'],
] as const)
  test(`a kept topic shows until the server has answered, and ${outcome}`, async ({ page }) => {
    await page.goto('/topics/weather');
    const topic = page.getByText('Start with these 16 words');
    await expect(topic).toBeVisible();

    const answer = createGate();
    let answers = 0;
    await page.route('**/vocabulary/topics/detail**', async (route) => {
      await answer.opened;
      await route.fulfill({ status, json: { json: { defined: false, status, code, message: code } } });
      answers += 1;
    });
    await page.reload();
    await expect(page.getByText('Cached').last()).toBeVisible();
    await expect(topic).toBeVisible();
    answer.open();
    if (status === 404) return expect(page.getByText("Couldn't load this topic")).toBeVisible();
    await expect.poll(() => answers).toBe(2);
    await expect(page.getByText('Cached').last()).toBeVisible();
    await expect(topic).toBeVisible();
  });
