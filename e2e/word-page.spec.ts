import type { Page } from '@playwright/test';
import { DESKTOP } from './playwright.config';
import { register, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('the page of a word with two readings follows the chosen one, in every part', async ({
  page,
  server,
}) => {
  await page.setViewportSize(DESKTOP);
  await startSignedIn(page, await register(server));
  await page.goto('/vocabulary/辛い');
  const heading = page.getByRole('heading', { name: /^辛い/ });
  const spicyRamen = page.getByLabel('このラーメンは辛くて、水がほしいです。');
  await expect(heading).toHaveText('辛い (からい): spicy; hot (to the taste)');
  await expect(spicyRamen).toBeVisible();

  const relations = page.waitForRequest('**/vocabulary/relations');
  await page.getByRole('tab', { name: /^つらい/ }).click();
  await expect(heading).toHaveText('辛い (つらい): hard to bear; tough');
  expect((await relations).postDataJSON().json).toMatchObject({ text: '辛い', reading: 'つらい' });
  await expect(spicyRamen).toBeHidden();
  await expect(page).toHaveURL(/reading=/);

  await page.getByRole('tab', { name: /^からい/ }).click();
  await expect(spicyRamen).toBeVisible();
});

test('a word leads to its articles, its topics and posts about it, also after articles failed to load', async ({
  page,
  server,
}) => {
  let failing = true;
  await page.route('**/mobile/vocabularyArticles*', (route) =>
    failing ? route.fulfill({ status: 400, json: { json: {} } }) : route.continue(),
  );
  await startSignedIn(page, await register(server));
  // What the server can do is asked once nothing more urgent is.
  await page.goto('/articles');
  await expect(page.getByRole('button', { name: /N5/ }).first()).toBeVisible();
  await page.evaluate(() => history.pushState(null, '', '/vocabulary/雨'));
  await page.evaluate(() => dispatchEvent(new PopStateEvent('popstate')));

  await expect(page.getByText("Related articles couldn't be loaded.")).toBeVisible();
  failing = false;
  await button(page, 'Try again').click();
  await expect(page.getByText("Related articles couldn't be loaded.")).toBeHidden();
  await expect(button(page, 'Rain has many names in Japanese')).toBeVisible();
  await expect(page.getByRole('link', { name: /^Open the topic/ }).first()).toBeVisible();
});
