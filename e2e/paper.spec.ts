/*
 * Checks the PDF files that learners can make from words: the worksheet and the handout. The files
 * are made through the dialogs, then `takeShared` downloads them and hands back their name and
 * content. It also closes the share dialog, so that the test can go on in the one that it came
 * from.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { register, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

/** The file that the share dialog offers, which it then closes. */
async function takeShared(page: Page): Promise<{ name: string; pdf: string }> {
  const dialog = page.getByRole('dialog').filter({ has: page.getByRole('link') });
  // The wait has to begin before the click, or a quick download would be over before anybody
  // listens.
  const [download] = await Promise.all([page.waitForEvent('download'), dialog.getByRole('link').click()]);
  await dialog.getByRole('button', { name: 'Close' }).click();
  // `latin1` turns each byte into one character, so the plain text within a binary PDF can be
  // searched without loss.
  return { name: download.suggestedFilename(), pdf: await readFile(await download.path(), 'latin1') };
}

test('the worksheet of a word stays open when the phone is turned', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.setViewportSize({ width: 390, height: 844 });
  await page.goto(`/vocabulary/${encodeURIComponent('天気')}`);
  await page.getByRole('button', { name: 'Worksheet', exact: true }).click();
  const sheet = page.getByRole('dialog', { name: '天気 · Writing worksheet' });
  await expect(sheet.getByRole('img', { name: 'Worksheet page 1 of 1' })).toBeVisible();
  // The page isn't loaded anew, so the open sheet has to outlive the change from the tall layout
  // to the wide one.
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(page.getByText('Word info')).toBeVisible();
  await expect(sheet).toBeVisible();
});

test('words of a topic become worksheets to write on, and a handout for class', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.goto('/topics/weather');
  await page.getByRole('button', { name: 'Select', exact: true }).click();
  const words = page.getByRole('checkbox');
  // The rows lie below the tabs and the bar that stay in sight.
  for (const place of [0, 1]) await words.nth(place).dispatchEvent('click');

  await page.getByRole('button', { name: 'Worksheet', exact: true }).click();
  const sheet = page.getByRole('dialog', { name: 'Worksheet · 2 words' });
  await expect(sheet.getByRole('img', { name: 'Worksheet page 3 of 3' })).toBeVisible();
  await sheet.getByRole('button', { name: 'Export PDF' }).click();
  const worksheet = await takeShared(page);
  expect(worksheet.name).toMatch(/^wendle-.+-2-words-\d+-worksheet\.pdf$/);
  // This is the number of pages in the PDF's page tree, the same three as in the preview. The
  // slash begins the next entry and keeps 30 or 31 from matching.
  expect(worksheet.pdf).toContain('/Count 3/');
  await sheet.getByRole('button', { name: 'Close Worksheet · 2 words' }).click();

  await page.getByRole('button', { name: 'Handout', exact: true }).click();
  const handout = page.getByRole('dialog', { name: 'Handout PDF' });
  await handout.getByRole('button', { name: 'Student version' }).click();
  await handout.getByRole('button', { name: 'Create PDF' }).click();
  const made = await takeShared(page);
  expect(made.name).toBe('wendle-weather-student.pdf');
  expect(made.pdf).toMatch(/^%PDF/);
  await expect(handout.getByText('Last created: Student version')).toBeVisible();
  await handout.getByRole('switch', { name: 'Pictures' }).click();
  // After a change of the choices, a new file can be made from the same dialog, although one has
  // just been created.
  await expect(handout.getByRole('button', { name: 'Create PDF' })).toBeVisible();
});
