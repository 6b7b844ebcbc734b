import { callAs, callAuth, newPerson, signInDrawer } from './support/accounts';
import { expect, test } from './support/test';

test('a new learner hears of the first achievement once, finds them all, and reports a problem', async ({
  page,
  server,
}) => {
  const person = newPerson();
  await page.goto('/me');
  await expect(page.getByText('Sign in to start earning achievements')).toBeVisible();
  await page.getByRole('button', { name: 'Sign in or create an account' }).click();
  const { button, field } = signInDrawer(page);
  await button('Sign up').click();
  await field('Email').fill(person.email);
  await field('Password').fill(person.password);
  await button('Sign up and sign in').click();
  await expect(page.getByRole('button', { name: 'Achievements, 0 of 17, See all' })).toBeVisible();

  const { token } = await callAuth(server, 'sign-in/email', person);
  const { article, version } = await callAs({ token }, server, 'article/detail', { slug: 'two-lunches-n4' });
  const reading = {
    articleId: article.id,
    articleVersionId: version.id,
    seconds: 15,
    localDate: new Date().toISOString().slice(0, 10),
  };
  let progress = { read: false };
  while (!progress.read) progress = await callAs({ token }, server, 'learning/recordReading', reading);

  await page.goto('/me');
  const toast = page.getByText('Achievement unlocked: First article');
  await expect(toast).toBeVisible();
  await page.getByRole('button', { name: 'Achievements, 1 of 17, See all' }).click();
  await expect(page.getByText('1 of 17 unlocked')).toBeVisible();
  await expect(page.getByRole('group', { name: /^First article, .*, Unlocked / })).toBeVisible();
  await page.reload();
  await expect(page.getByText('1 of 17 unlocked')).toBeVisible();
  await expect(toast).toHaveCount(0);

  await page.goto('/me');
  await page.getByRole('button', { name: 'Help and feedback' }).click();
  await page.getByRole('button', { name: 'Report a problem' }).click();
  await page.getByLabel('Subject').fill('No sound');
  await page.getByLabel('Details').fill('   ');
  const send = page.getByRole('button', { name: 'Send report' });
  await send.click();
  await expect(page.getByText('Add a subject and a description')).toBeVisible();
  await page.getByLabel('Details').fill('The article is silent.');
  await page.route('**/feedback/create', (route) => route.abort(), { times: 1 });
  await send.click();
  await expect(page.getByText("Couldn't send the report")).toBeVisible();
  await expect(page.getByLabel('Details')).toHaveValue('The article is silent.');
  await send.click();
  await expect(page.getByText('Report sent')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Help and feedback' })).toBeVisible();
});
