import type { Page } from '@playwright/test';
import { callAs, register, startSignedIn } from './support/accounts';
import { createGate } from './support/gate';
import { expect, FIRST_READING, test } from './support/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** How often the app asked for a sound to be made. */
function countRuns(page: Page): () => number {
  let runs = 0;
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith('/audioGenerator/generate')) runs++;
  });
  return () => runs;
}

test('a converted text is read aloud once agreed, and costs one run however often it is heard', async ({
  page,
  server,
}) => {
  const runs = countRuns(page);
  await startSignedIn(page, await register(server));
  await page.goto('/tools/furigana');
  await button(page, /^A famous haiku/).click();
  await expect(page.getByText('かわず')).toBeVisible();

  await button(page, 'Read aloud').click();
  await button(page, 'Not now').click();
  await expect(page.getByText('Before you use AI')).toBeHidden();
  expect(runs()).toBe(0);

  await button(page, 'Read aloud').click();
  const sound = createGate();
  await page.route('**/audioGenerator/generate', async (route) => {
    await sound.opened;
    await route.continue();
  });
  await button(page, 'Agree and continue').click();
  await button(page, 'Preparing audio…').click();
  await expect(button(page, 'Read aloud')).toBeVisible();
  sound.open();
  await button(page, 'Read aloud').click();
  await button(page, 'Stop').click();
  await button(page, 'Read aloud').click();
  await expect(button(page, 'Stop')).toBeVisible();
  expect(runs()).toBe(1);

  await button(page, 'Romaji').click();
  await expect(page.getByText('furuike ya kawazu tobikomu mizu no oto')).toBeVisible();
});

test('a text becomes sound, which is there after a reload and can be deleted', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.goto('/tools/audio');
  await button(page, 'Try an example').click();
  await button(page, 'Generate audio').click();
  await button(page, 'Agree and continue').click();
  await button(page, 'Play Generated audio').click();
  await expect(button(page, 'Pause Generated audio')).toBeVisible();
  await expect(page.getByText('9 of 10 left today')).toBeVisible();

  await page.reload();
  await button(page, 'History').click();
  await button(page, /^Open record: こんにちは/).click();
  await expect(page.getByRole('textbox', { name: 'Japanese to read aloud' })).toHaveValue(/^こんにちは/);
  await expect(button(page, 'Play Generated audio')).toBeVisible();

  await button(page, 'History').click();
  await button(page, /^Delete record: こんにちは/).click();
  await button(page, 'Delete').click();
  await expect(page.getByText('No records yet')).toBeVisible();
  await expect(button(page, 'Play Generated audio')).toBeHidden();
});

/** The server reads its dictionary and patterns before it builds the first one. */
const FIRST_SENTENCE_MS = 45_000;

test('picked words become a sentence to read, hear and look up, and another one follows', async ({
  page,
  server,
}) => {
  test.setTimeout(3 * FIRST_SENTENCE_MS);
  await startSignedIn(page, await register(server));
  await page.goto('/tools/sentence?w=駅、友だち&from=topic-page');
  await expect(button(page, 'Remove 駅')).toContainText('えき');
  await button(page, 'Add words').click();
  await button(page, 'Search').click();
  await page.getByRole('searchbox').fill('本');
  await page.getByRole('checkbox', { name: 'Use 本', exact: true }).first().click();
  await button(page, 'Done · 3').click();

  await button(page, 'Build a sentence').click();
  await button(page, 'Agree and continue').click();
  const sentence = page.getByRole('group', { name: 'Generated sentence' }).locator('[aria-label]').first();
  await expect(sentence).toHaveAttribute('aria-label', /(?=.*本)(?=.*駅)(?=.*友だち)/, {
    timeout: FIRST_SENTENCE_MS,
  });
  await expect(page.getByText('9 of 10 left today')).toBeVisible();
  await button(page, 'Read aloud').click();
  await expect(button(page, 'Stop reading')).toBeVisible(FIRST_READING);

  const first = await sentence.getAttribute('aria-label');
  await button(page, "Another one, Uses 1 of today's builds").click();
  await expect(page.getByText('8 of 10 left today')).toBeVisible();
  await expect(sentence).not.toHaveAttribute('aria-label', first ?? '');
  await button(page, /^駅, /).click();
  await expect(page.getByRole('dialog').getByText('station').first()).toBeVisible();
  await page.keyboard.press('Escape');

  const built = await sentence.getAttribute('aria-label');
  await button(page, 'Compare word by word').click();
  await expect(page.getByRole('textbox', { name: 'Japanese to compare' })).toHaveValue(built ?? '');
  await button(page, 'Compare').click();
  await button(page, 'Agree and continue').click();
  await expect(page.getByRole('group', { name: 'Translation comparison' })).toBeVisible({
    timeout: FIRST_SENTENCE_MS,
  });
});

test('a sentence is laid beside its translation, heard, and found again in another language', async ({
  page,
  server,
}) => {
  const person = await register(server);
  await startSignedIn(page, person);
  await page.goto('/tools/translation');
  const input = page.getByRole('textbox', { name: 'Japanese to compare' });
  await input.fill('毎朝コーヒーを一杯飲みます。');
  await button(page, 'Compare').click();
  await button(page, 'Agree and continue').click();
  const board = page.getByRole('group', { name: 'Translation comparison' });
  await expect(board.getByText('every morning').first()).toBeVisible({ timeout: FIRST_SENTENCE_MS });
  await expect(page.getByText('9 of 10 left today')).toBeVisible();
  await button(page, 'Play Comparison audio').click();
  await expect(button(page, 'Pause Comparison audio')).toBeVisible();

  await callAs(person, server, 'user/updateProfile', { primaryLanguage: 'fr' });
  await page.evaluate(() => {
    const record = JSON.stringify({ version: 2, ui: 'en', guest: 'en' });
    localStorage.setItem('wendle-secure:wendle.mobile.language.v2', record);
  });
  await page.reload();
  await expect(page.getByText(/Japanese ↔ Français/)).toBeVisible();
  await expect(board).toBeHidden();
  await button(page, 'History').click();
  await button(page, /^Open record: 毎朝/).click();
  await expect(board.getByText('every morning').first()).toBeVisible();
  await expect(page.getByText(/^English · /)).toBeVisible();

  await button(page, 'Compare').click();
  await expect(board.getByText('tous les matins').first()).toBeVisible({ timeout: FIRST_SENTENCE_MS });
  await expect(page.getByText('8 of 10 left today')).toBeVisible();
});
