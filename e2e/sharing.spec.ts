/*
 * Makes both the share sheet and the clipboard refuse, then checks that the text can still be
 * copied from a dialog.
 */
import { expect, test } from './support/test';

test('a text can be copied where the browser opens no sheet and withholds its clipboard', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const refuse = () => Promise.reject(new DOMException('Not now', 'NotAllowedError'));
    Object.assign(Navigator.prototype, { share: refuse });
    Object.defineProperty(Navigator.prototype, 'clipboard', { value: { writeText: refuse } });
    // With the clipboard replaced, a copy leaves the selected text in the page's title, where the
    // test can find it.
    document.addEventListener('copy', () => {
      document.title = String(getSelection());
    });
  });
  await page.goto('/blog/from-gate-to-seat');
  await page
    .getByRole('button', { name: /^Share/ })
    .first()
    .click();
  const dialog = page.getByRole('dialog').filter({ has: page.getByRole('button', { name: 'Copy' }) });
  const shared = await dialog.getByRole('textbox').inputValue();
  expect(shared).toContain('/blog/from-gate-to-seat');
  await dialog.getByRole('button', { name: 'Copy' }).click();
  // A title turns line breaks into spaces, so the expected text does too.
  await expect(page).toHaveTitle(shared.replaceAll('\n', ' '));
  await expect(dialog).toHaveCount(0);
});
