import type { CDPSession, Page } from '@playwright/test';
import { register, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page) => page.getByRole('textbox', { name: 'Type in Japanese or romaji…' });
const summary = (page: Page) => page.getByRole('heading', { name: 'Group complete!' });

async function tapKana(page: Page, reading: string): Promise<void> {
  for (const kana of reading) await page.getByTestId(`kana-tile-${kana}`).first().click();
}

/** Types as a Japanese keyboard does: each text takes the place of the last until one is settled on. */
async function convert(keyboard: CDPSession, texts: readonly string[]): Promise<void> {
  for (const text of texts)
    await keyboard.send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  await keyboard.send('Input.insertText', { text: texts.at(-1) ?? '' });
}

test('a guest taps the words of a page, and practises again what went wrong', async ({ page }) => {
  const saved: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/typing/saveSession')) saved.push(request.url());
  });
  await page.goto('/tools/typing?w=猫,犬&from=word-page');
  await tapKana(page, 'ね');
  // The second tap falls on a wrong tile of the next word.
  await page.getByTestId('kana-tile-こ').dblclick();
  await tapKana(page, 'いめぬ');
  await expect(summary(page)).toBeVisible();
  await expect(page.getByText('×1', { exact: true })).toBeVisible();
  await button(page, 'Practise these again').click();
  await tapKana(page, 'いぬ');
  await expect(page.getByText('No mistakes. Nice work!')).toBeVisible();
  expect(saved).toEqual([]);
});

test('a Japanese keyboard may offer other characters on the way to the right ones', async ({ page }) => {
  await page.goto('/tools/typing?w=雨,食べ物');
  await page.getByTestId('typing-options-toggle').click();
  await page.getByRole('radio', { name: /^Writing/ }).click();
  await button(page, 'Japanese keyboard').first().click();
  await page.getByTestId('typing-options-toggle').click();
  await expect(field(page)).toBeFocused();
  const keyboard = await page.context().newCDPSession(page);
  await convert(keyboard, ['あ', 'あｍ', 'あめ', '飴', '雨']);
  await expect(page.getByText('2/2')).toBeVisible();
  await convert(keyboard, ['た', 'たべ', '食べ']);
  await expect(field(page)).toHaveValue('食べ');
  await convert(keyboard, ['も', 'もｎ', 'もの', '物']);
  await expect(summary(page)).toBeVisible();
  await expect(page.getByText('No mistakes. Nice work!')).toBeVisible();
});

test('mistakes are kept for an account, and practice goes on where it was left', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.goto('/tools/typing?w=猫,犬');
  await button(page, 'Japanese keyboard').click();
  await button(page, 'Next').click();
  await button(page, 'Previous').click();
  await page.keyboard.type('nu');
  await expect(page.getByText('Adjust the highlighted part', { exact: false })).toBeVisible();
  await page.keyboard.press('Enter');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('nekoinu');
  await expect(summary(page)).toBeVisible();
  await expect(page.getByText('×2')).toBeVisible();

  await page.getByTestId('typing-options-toggle').click();
  await expect(button(page, /^猫、犬/)).toBeVisible();
  await button(page, 'Mistakes').click();
  await expect(page.getByText('1/1')).toBeVisible();
  await expect(page.getByRole('img', { name: '猫' })).toBeVisible();

  await button(page, 'JLPT words').click();
  await button(page, 'JLPT N4').click();
  await button(page, 'Next group').click();
  await expect(page.getByText('JLPT N4 · Group 2').first()).toBeVisible();
  await page.goto('/tools/typing');
  await expect(page.getByText('JLPT N4 · Group 2').first()).toBeVisible();
});

test('a guest is asked to sign in for the word book, and can try again what didn’t load', async ({
  page,
}) => {
  await page.route(
    '**/api/rpc/app/typing/deck*',
    (route) => route.fulfill({ status: 404, json: { json: {} } }),
    {
      times: 1,
    },
  );
  await page.goto('/tools/typing');
  await button(page, 'Try again').click();
  await expect(page.getByText('1/20')).toBeVisible();
  await page.getByTestId('typing-options-toggle').click();
  await button(page, 'Word book').click();
  await expect(page.getByText('Sign in to practise your word book', { exact: false })).toHaveCount(2);
});
