/*
 * Plays real sound on a gallery page and checks what the player reports about itself. The page
 * prints the player's state as JSON into status elements, the narration in the first and the
 * single sound in the second, and shown reads them afresh on each poll. The tests press the page's
 * buttons and wait for the state to follow.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../support/gallery';

/** What the page says of the player, as it changes. */
const shown = (page: Page, place: number) => async () =>
  JSON.parse(await page.getByRole('status').nth(place).innerText());

test('an article is narrated over its files: pause, jump, rate, a segment alone, the end', async ({
  page,
}) => {
  await page.goto('/?page=audio');
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const narration = shown(page, 0);
  await press('Play or pause');
  await expect.poll(narration).toMatchObject({ playing: true, total: 12_000 });
  await expect.poll(async () => (await narration()).seconds).toBeGreaterThan(0.5);

  await press('Play or pause');
  await expect.poll(narration).toMatchObject({ playing: false, buffering: false });
  const paused = await narration();
  // Real time passes here, and the whole state must stay equal, the position included.
  await page.waitForTimeout(400);
  expect(await narration()).toEqual(paused);

  await press('Second alone');
  await expect.poll(narration).toMatchObject({ segmentPlayback: { segmentId: 's2', status: 'playing' } });
  // The segment stops by itself at its end, and finished stays 0: a segment played alone does not
  // count as the end of the article.
  await expect.poll(narration).toMatchObject({ playing: false, segmentPlayback: null, finished: 0 });

  await press('Faster');
  await press('To the middle');
  // The total is 12,000 ms, so the middle lies at 6 seconds. The faster rate shortens the wait for
  // the end.
  await expect.poll(async () => (await narration()).seconds).toBeGreaterThanOrEqual(6);
  await expect.poll(narration).toMatchObject({ playing: false, activeSegmentId: null, finished: 1 });
});

test('a page that nobody has touched stays silent without complaint, and plays at the first press', async ({
  page,
}) => {
  // The browser's own rule: to look at the page from here counts as a touch for it.
  await page.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype;
    let touched = false;
    addEventListener('pointerdown', () => {
      touched = true;
    });
    HTMLMediaElement.prototype.play = function () {
      return touched ? play.call(this) : Promise.reject(new DOMException('Not yet', 'NotAllowedError'));
    };
  });
  await page.goto('/?page=audio&play');
  const narration = shown(page, 0);
  await expect.poll(narration).toMatchObject({ playing: false, buffering: false, activeSegmentId: 's1' });
  await expect(page.getByRole('alert')).toHaveCount(0);
  await page.getByRole('button', { name: 'Play or pause', exact: true }).click();
  await expect.poll(narration).toMatchObject({ playing: true, activeSegmentId: 's1' });
});

test('a sound that needs headers plays from its address, and a missing one is told', async ({ page }) => {
  await page.goto('/?page=audio');
  const sound = shown(page, 1);
  // The wait begins before the click, or a quick request could be missed.
  const asked = page.waitForRequest((request) => 'x-wendle-client' in request.headers());
  await page.getByRole('button', { name: 'With a token' }).click();
  await asked;
  // It ends after a second.
  await expect.poll(sound, { intervals: [50] }).toMatchObject({ active: true, playing: true, duration: 1.2 });
  await page.getByRole('button', { name: 'Missing' }).click();
  await expect(page.getByText("The audio can't play right now. Please try again.")).toBeVisible();
  expect(await sound()).toMatchObject({ active: false, loading: false });
});
