import type { Page } from '@playwright/test';
import { callAs, register, saveWords, startSignedIn } from './support/accounts';
import { expect, test } from './support/test';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('saved words are filtered, put back into the review, and removed', async ({ page, server }) => {
  const person = await register(server);
  await saveWords(person, server, ['猫', '食べる', '学校']);
  const round = await callAs(person, server, 'learning/review/start', {});
  const known = round.question.wordText;
  await callAs(person, server, 'learning/review/submit', {
    sessionId: round.sessionId,
    questionId: round.question.id,
    action: 'remembered',
  });

  await startSignedIn(page, person);
  await page.goto('/word-book?filter=mastered');
  const rows = button(page, /^More actions for/);
  await expect(rows).toHaveCount(1);
  await rows.click();
  await button(page, 'Review again').click();
  await expect(page.getByText(`“${known}” is back in your review queue`)).toBeVisible();
  await expect(page.getByText('No mastered words yet')).toBeVisible();

  await button(page, 'Filter: Learning').click();
  await expect(rows).toHaveCount(3);
  await button(page, new RegExp(`^${known}, `)).click();
  await expect(page.getByText('Practice tracing')).toBeVisible();
  await page.goBack();
  await button(page, `More actions for ${known}`).click();
  await button(page, 'Remove from my words').click();
  await expect(page.getByText(`“${known}” removed from your words`)).toBeVisible();
  await expect(rows).toHaveCount(2);
  await expect(page.getByLabel('Saved 2')).toBeVisible();
});

test('an article that is saved no more leaves the favorites, wherever it was removed', async ({
  page,
  server,
}) => {
  const person = await register(server);
  const { items } = await callAs(person, server, 'article/list', { limit: 2 });
  for (const { article } of items)
    await callAs(person, server, 'bookmark/toggleArticle', { articleId: article.id });

  await startSignedIn(page, person);
  await page.goto('/favorites');
  const rows = button(page, /^Remove .* from favorites/);
  await expect(rows).toHaveCount(2);
  await button(page, /Saved/).first().click();
  await button(page, 'Remove from saved').click();
  await expect(button(page, 'Save article')).toBeVisible();
  await page.goBack();
  await expect(rows).toHaveCount(1);
  await rows.click();
  await expect(page.getByText('No favorite articles yet')).toBeVisible();
});
