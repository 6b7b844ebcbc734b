/*
 * Checks that saving a word reaches the article, the word's entry and the server alike, and that a
 * session ended on the server shows in the page. The first test acts in two ways: through the
 * page's buttons, and through direct calls as the same person, the way a second device would. Both
 * tests register a person of their own, so saved words don't carry over.
 */
import type { Page } from '@playwright/test';
import { DESKTOP } from './playwright.config';
import { callAs, callAuth, register, startSignedIn, toggleWord } from './support/accounts';
import { expect, test } from './support/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.use({ viewport: DESKTOP });

test('a word is saved or not in every place at once, also when another device has changed it', async ({
  page,
  server,
}) => {
  const person = await register(server);
  const toggle = (text: string) => toggleWord(person, server, text);
  const isSavedOnServer = async (text: string) =>
    (await callAs(person, server, 'vocabulary/detail', { text })).isBookmarked;
  await toggle('試合');
  // More than the app asks for at the start.
  await Promise.all(Array.from({ length: 200 }, (_, number) => toggle(`${number}番`)));

  await startSignedIn(page, person);
  await page.goto('/article/two-lunches-n4');
  const saved = button(page, 'Remove 試合 from your words');
  const unsaved = button(page, 'Save 試合');
  await saved.click();
  await expect(unsaved).toBeVisible();
  await expect.poll(() => isSavedOnServer('試合')).toBe(false);

  await button(page, 'Open 試合').click();
  await button(page, 'Save').click();
  await expect(saved).toBeVisible();
  await button(page, 'Open the full entry').click();
  await button(page, 'Remove from my words').click();
  await expect(button(page, 'Save word')).toBeVisible();
  await expect.poll(() => isSavedOnServer('試合')).toBe(false);

  // The server now has the word saved while the page still offers to save it. The press below must
  // therefore ask for the saved state; a mere toggle would turn it back to unsaved.
  await toggle('試合');
  await button(page, 'Save word').click();
  await expect(page.getByText('Word saved')).toBeVisible();
  expect(await isSavedOnServer('試合')).toBe(true);
  await page.goBack();
  await expect(saved).toBeVisible();
});

test('whoever was signed out elsewhere is asked to sign in again', async ({ page, server }) => {
  const person = await register(server);
  await startSignedIn(page, person);
  await page.goto('/article/two-lunches-n4');
  await expect(button(page, 'Save article')).toBeVisible();
  // Ends the session on the server without the page taking part, so the next press is sent with a
  // dead session.
  await callAuth(server, 'sign-out', {}, person.token);
  await button(page, 'Save article').click();
  await expect(page.getByText('Sign in to save articles')).toBeVisible();
  await expect(button(page, 'Save article')).toBeVisible();
});
