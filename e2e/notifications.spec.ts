/*
 * Checks how reminders are offered, planned and switched off, and what a tapped notification
 * opens. The browser's permission is replaced before the app starts, and the plan is read from the
 * app's entry in `localStorage`, so no real notification is needed. As planning goes on after a
 * tap, the plan is polled.
 */
import type { Page } from '@playwright/test';
import { register, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

/** A browser that hasn't been asked yet, and gives this answer when it is. */
const startUnasked = (page: Page, answer: NotificationPermission) =>
  page.addInitScript((given) => {
    // The answer is kept in `localStorage` because the script runs again at each load: after a
    // reload the permission is still the one given, and not “default”.
    const key = 'test-permission';
    Object.defineProperty(Notification, 'permission', { get: () => localStorage.getItem(key) ?? 'default' });
    Notification.requestPermission = async () => {
      localStorage.setItem(key, given);
      return given;
    };
  }, answer);

/** The days and kinds of the reminders that wait, in the order of time. */
const readReminders = (page: Page) =>
  page.evaluate(() => {
    const waiting: { identifier: string; due: string }[] = JSON.parse(
      localStorage.getItem('wendle-notifications') ?? '[]',
    );
    // The times are ISO text, which sorts by time as it stands. An identifier
    // `wendle-reminder-daily-2026-01-05` due at `2026-01-05T09:30:00.000Z` becomes `daily 09:30`.
    return waiting
      .sort((a, b) => a.due.localeCompare(b.due))
      .map(
        ({ identifier, due }) =>
          `${identifier.replace(/^wendle-reminder-|-[\d-]+$/g, '')} ${due.slice(11, 16)}`,
      );
  });

test('a guest who has read is offered a reminder, and it is planned for a week', async ({ page }) => {
  await startUnasked(page, 'granted');
  await page.goto('/article/bakery-cat-n5');
  const offer = page.getByRole('button', { name: 'Remind me' });
  await page.getByText('You reached the end').scrollIntoViewIfNeeded();
  await offer.click();
  await expect(page.getByText('Reminders are on')).toBeVisible();
  await expect.poll(async () => (await readReminders(page)).length).toBeGreaterThanOrEqual(6);
  // A set folds equal entries into one, so a single reminder of another kind or time would show up
  // here.
  expect(new Set(await readReminders(page))).toEqual(new Set(['daily 09:30']));

  await page.reload();
  await page.getByText('You reached the end').scrollIntoViewIfNeeded();
  // The granted permission has outlived the reload, so there is nothing left to offer.
  await expect(offer).toHaveCount(0);
});

test("reminders follow the learner's switches and time", async ({ page, server }) => {
  await startUnasked(page, 'granted');
  await startSignedIn(page, await register(server));
  await page.goto('/settings');
  const daily = page.getByRole('switch', { name: 'Daily reminder' });
  // Without permission the switch can't be used, so notifications have to be turned on first.
  await expect(daily).toBeDisabled();
  await page.getByRole('button', { name: 'Turn on notifications' }).click();
  await expect.poll(() => readReminders(page)).toContain('daily 09:30');

  await page.getByRole('button', { name: 'Reminder time' }).click();
  await page.getByRole('radio', { name: '7:30 AM', exact: true }).click();
  await page.getByRole('radio', { name: '7:05 AM', exact: true }).click();
  await page.getByRole('button', { name: 'Done' }).click();
  // 7:05 AM is read back as 22:05: the text of `due` isn't converted, and stands nine hours behind
  // the time that was picked.
  await expect.poll(async () => new Set(await readReminders(page))).toEqual(new Set(['daily 22:05']));

  await daily.click();
  await expect.poll(() => readReminders(page)).toEqual([]);
});

for (const [target, opened] of [
  [{ type: 'article', slug: 'red-umbrella-n5' }, /\/article\/red-umbrella-n5$/],
  [{ type: 'review' }, /\/review\?kind=review&source=all&count=20$/],
  [{ type: 'elsewhere' }, /\/$/],
] as const) {
  test(`a tap that starts the app opens what it names: ${target.type}`, async ({ page }) => {
    await page.addInitScript((named) => {
      // The script runs at every load of the page. The mark makes the tap happen once, or a reload
      // would plant it again.
      if (sessionStorage.getItem('tapped')) return;
      sessionStorage.setItem('tapped', 'yes');
      const response = { identifier: 'push', deliveredAt: 1, data: { kind: 'new_article', target: named } };
      localStorage.setItem('wendle-notification-response', JSON.stringify(response));
    }, target);
    await page.goto('/');
    // The app has to take the entry away once it has read it, or the next start would follow the
    // same tap again. A target of an unknown type is taken away too, and the page stays at `/`.
    await expect
      .poll(() => page.evaluate(() => localStorage.getItem('wendle-notification-response')))
      .toBeNull();
    await expect(page).toHaveURL(opened);
  });
}
