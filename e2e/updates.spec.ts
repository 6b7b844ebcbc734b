import { createHash, randomBytes } from 'node:crypto';
import type { Page } from '@playwright/test';
import { leaveAndReturn } from './support/device';
import { expect, test } from './support/test';

const contents = randomBytes(3 * 1024 * 1024 + 5);
const release = (origin: string) => ({
  version: '9.0.0',
  build: null,
  notes: { en: 'Stories open faster.' },
  apk: {
    url: `${origin}/android/latest.apk`,
    size: contents.length,
    sha256: createHash('sha256').update(contents).digest('hex'),
  },
});

const answerConfig = (page: Page, update: object) =>
  page.route('**/api/rpc/app/mobile/config*', (route) =>
    route.fulfill({ json: { json: { android: { update } } } }),
  );
const answerPackage = (page: Page, body: Buffer) =>
  page.route('**/android/latest.apk', (route) => route.fulfill({ body }));

test('a required update takes every screen, and installs what it has checked', async ({ page, server }) => {
  const latest = release(server.url);
  await answerConfig(page, { required: latest, latest, prompt: true, message: null });
  await answerPackage(page, contents.subarray(1));
  await page.goto('/article/bakery-cat-n5');
  await expect(page.getByRole('heading', { name: 'Update Wendle' })).toBeVisible();
  await expect(page.getByText('Stories open faster.')).toBeVisible();
  await page.getByRole('button', { name: 'Download and install' }).click();
  await expect(page.getByText('The downloaded file was damaged and has been deleted.')).toBeVisible();

  await answerPackage(page, contents);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('dialog', { name: 'Package installer' })).toBeVisible();
});

test('an update that is put aside stays away', async ({ page, server }) => {
  await answerConfig(page, { required: null, latest: release(server.url), prompt: true, message: null });
  await page.goto('/');
  const offer = page.getByRole('dialog', { name: 'A new version of Wendle' });
  await offer.getByRole('button', { name: 'Later', exact: true }).last().click();
  await expect(offer).toHaveCount(0);
  const asked = page.waitForResponse('**/api/rpc/app/mobile/config*');
  await page.reload();
  await asked;
  await expect(page.getByRole('button', { name: 'Dictionary', exact: true })).toBeVisible();
  await expect(offer).toHaveCount(0);
});

test('the open article comes back when the update is no longer required', async ({ page, server }) => {
  const latest = release(server.url);
  const required = { required: latest, latest, prompt: true, message: null };
  const updateScreen = page.getByRole('heading', { name: 'Update Wendle' });
  const article = page.getByRole('heading', { name: 'パン屋の白い猫' });
  const lookAgain = async (update: object) => {
    await answerConfig(page, update);
    await page.clock.fastForward('02:00');
    await leaveAndReturn(page);
  };
  await page.clock.install();
  await answerConfig(page, required);
  await page.goto('/article/bakery-cat-n5');
  await expect(updateScreen).toBeVisible();
  await lookAgain({ ...required, required: null, prompt: false });
  await expect(article).toBeVisible();
  await lookAgain(required);
  await expect(updateScreen).toBeVisible();
  await lookAgain({ ...required, required: null, prompt: false });
  await expect(article).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByRole('button', { name: 'Dictionary', exact: true })).toBeVisible();
});
