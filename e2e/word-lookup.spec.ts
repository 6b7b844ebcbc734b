import { register, signInDrawer, startSignedIn } from './support/accounts';
import { atRest } from './support/finger';
import { createGate } from './support/gate';
import { expect, test } from './support/test';

test('a learner taps a word, and learns what it means, how it sounds and how it is written', async ({
  page,
  server,
}) => {
  await startSignedIn(page, await register(server));
  // The whole entry comes last, and must not move what is being read.
  const entry = createGate();
  await page.route('**/vocabulary/detail', async (route) => {
    await entry.opened;
    await route.continue();
  });
  await page.goto('/article/two-lunches-n4');
  await page.getByRole('button', { name: 'Look up 開けた' }).click();

  const word = page.getByRole('dialog', { name: '開ける' });
  const button = (name: string) => word.getByRole('button', { name, exact: true });
  await expect(word.getByText('開けた ← 開ける（past）')).toBeVisible();
  const meaning = word.getByText(/^to open \(a door/);
  await expect(meaning).toBeVisible();
  await atRest(meaning);
  const place = await meaning.boundingBox();
  entry.open();
  await expect(word.getByText('N5', { exact: true })).toBeVisible();
  expect(await meaning.boundingBox()).toEqual(place);

  const sound = page.waitForResponse((response) => response.headers()['content-type'] === 'audio/mpeg');
  await button('Pronounce').click();
  expect((await sound).ok()).toBe(true);

  await button('Expand word details').click();
  await expect(word.getByLabel('口を大きく開けてください。')).toContainText('くち');
  await button('Kanji').click();
  await expect(word.getByText('open, unfold, unseal')).toBeVisible();
  await expect(word.getByText('Stroke 2 of 12')).toBeVisible();

  await button('Save').click();
  await expect(button('Saved')).toBeVisible();

  await page.goto('/article/last-bus-n4');
  await page.getByRole('button', { name: 'Look up 乗れませんでした' }).click();
  const verb = page.getByRole('dialog', { name: '乗る' });
  await expect(verb.getByText(/^乗れませんでした ← 乗る（potential \(can\) · /)).toBeVisible();
});

test('a word of a pasted text is told by its own sentence, and saved from there', async ({
  page,
  server,
}) => {
  await startSignedIn(page, await register(server));
  await page.goto('/tools/furigana');
  await page.getByRole('textbox').fill('はじめまして。マイクです。このマイクは新しいです。');
  await page.getByRole('button', { name: 'Add furigana' }).click();
  const word = page.getByRole('dialog', { name: 'マイク' });
  for (const [place, meaning] of ['a person’s name', 'microphone'].entries()) {
    await page.getByRole('button', { name: 'Look up マイク' }).nth(place).click();
    await expect(word.getByText(meaning, { exact: true })).toBeVisible();
    if (place === 1) break;
    await page.keyboard.press('Escape');
    await expect(word).toBeHidden();
  }
  await word.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(word.getByRole('button', { name: 'Saved', exact: true })).toBeVisible();
});

test('a guest is asked to sign in for a word, in an article and on its page, and then sees it', async ({
  page,
  server,
}) => {
  const person = await register(server);
  const asked: string[] = [];
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (/\/(vocabulary\/(detail|lemmas)|article\/lookup)/.test(pathname)) asked.push(pathname);
  });
  await page.goto('/article/two-lunches-n4');
  await page.getByRole('button', { name: 'Look up 開けた' }).click();
  const word = page.getByRole('dialog', { name: '開ける' });
  await expect(word.getByText('Sign in to see this word')).toBeVisible();
  await word.getByRole('button', { name: 'Sign in' }).click();
  await expect(word).toBeHidden();
  await expect(signInDrawer(page).panel).toBeVisible();

  await page.goto('/vocabulary/開ける');
  await page.getByRole('button', { name: 'Sign in' }).click();
  expect(asked).toEqual([]);
  await signInDrawer(page).signIn(person);
  await expect(page.getByText('to open (a door, a window)').first()).toBeVisible();
  await expect(page.getByText('Sign in to see this word')).toBeHidden();
});

test('the article is as it was after a visit to the page of a word', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.goto('/article/two-lunches-n4');
  const article = page.locator('[lang=ja]').filter({ has: page.getByRole('button') });
  const word = page.getByRole('button', { name: 'Look up 急いでいた' });
  await word.click();
  const before = await article.allTextContents();
  await page.getByRole('button', { name: 'Open the full entry' }).click();
  await expect(word).toBeHidden();
  await page.waitForTimeout(1000);
  await page.goBack();
  await expect(word).toBeVisible();
  expect(await article.allTextContents()).toEqual(before);
});
