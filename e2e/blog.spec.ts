/*
 * Drives the blog in a real browser: when a post counts as read, how its outline, links and odd
 * content behave, how a word is looked up, and how a video and the app's speech share the sound.
 * Where a test needs a particular text, it builds document nodes with the small helpers and hands
 * them to servePostBody before it opens the page. The other tests read posts as the server gives
 * them.
 */
import type { Locator, Page } from '@playwright/test';
import { DESKTOP } from './playwright.config';
import { register, startSignedIn } from './support/accounts';
import { expect, FIRST_READING, test } from './support/test';

const text = (words: string, ...marks: object[]) => ({ type: 'text', text: words, marks });
const paragraph = (...content: object[]) => ({ type: 'paragraph', content });
const heading = (title: string, level = 2) => ({ type: 'heading', attrs: { level }, content: [text(title)] });
const link = (href: string) => ({ type: 'link', attrs: { href } });

test('a post counts as read once it has stayed on screen, and only once', async ({ page }) => {
  const reads: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/blog/recordRead')) reads.push(request.url());
  });
  // The fake clock has to be in place before the page's scripts run, or their timers would keep to
  // real time and fastForward would not move them.
  await page.clock.install();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Blog' }).click();
  const card = page.getByRole('button', { name: /^Read before you are ready, Study tips/ });
  const count = (reads: number) => page.getByText(new RegExp(`^${reads} reads?$`));
  const open = async (reads: number) => {
    await card.click();
    await expect(count(reads)).toBeVisible();
  };
  const leave = async (reads: number) => {
    await page.goBack();
    await expect(count(reads)).toBeHidden();
  };

  // Ten seconds pass while the post is closed, and opening it again still shows 0, so time away
  // from the post adds nothing.
  await open(0);
  await leave(0);
  await page.clock.fastForward(10_000);
  await open(0);
  expect(reads).toHaveLength(0);

  // Five seconds on screen are enough. The ten seconds of the next visit leave the count at 1 and
  // send no second request.
  await page.clock.fastForward(5000);
  await expect(count(1)).toBeVisible();
  await leave(1);
  await open(1);
  await page.clock.fastForward(10_000);
  await leave(1);
  expect(reads).toHaveLength(1);
});

test.describe('in a wide window', () => {
  test.use({ viewport: DESKTOP });

  test('each entry of "On this page" leads to its own heading', async ({ page }) => {
    const chapters = Array.from({ length: 10 }, (_, index) => `Chapter ${index + 1}`);
    // Each level 2 heading stands among empty paragraphs, a quoted heading and a level 3 heading,
    // so a link that found its target by counting blocks or headings could miss. The thirty
    // closing paragraphs give the last chapter room below it to rise to the top.
    await servePostBody(page, [
      ...chapters.flatMap((chapter) => [
        { type: 'paragraph' },
        heading(chapter),
        { type: 'blockquote', content: [heading(`${chapter}, quoted`), paragraph(text('A quote.'))] },
        heading(`${chapter}, in short`, 3),
        { type: 'figure', attrs: { src: '/pictures/posts/three-rains.webp', alt: '', caption: chapter } },
        { type: 'paragraph', content: [] },
      ]),
      ...Array.from({ length: 30 }, () => paragraph(text('The end.'))),
    ]);
    await page.goto('/blog/rain-has-many-names');
    const entries = page.getByRole('link', { name: /^Chapter \d+$/ });
    await expect(entries).toHaveText(chapters);
    await expect(page.getByText('The end.')).toHaveCount(30);
    // A typeface that comes late moves the lines by a point or two.
    await page.evaluate(() => document.fonts.ready);

    for (const chapter of ['Chapter 10', 'Chapter 1', 'Chapter 6', 'Chapter 7']) {
      const entry = page.getByRole('link', { name: chapter, exact: true });
      await entry.click();
      const target = page.getByRole('heading', { name: chapter, exact: true });
      // Polls because the page may still be moving after the click. The heading has to stop 24
      // points below the upper edge, so 23.5 passes and 25 does not.
      await expect.poll(async () => Math.abs((await distanceFromTop(target)) - 24)).toBeLessThan(1);
      await expect(entry).toHaveAttribute('aria-current', 'true');
    }
  });
});

test('links open web pages without a hold on the app, and nothing else', async ({ page, server }) => {
  await servePostBody(page, [
    paragraph(text('script', link('javascript:globalThis.harmed=true'))),
    paragraph(text('data', link('data:text/html,<script>opener.harmed=true</script>'))),
    paragraph(text('page', link(`${server.url}/privacy`))),
  ]);
  await page.goto('/blog/rain-has-many-names');
  const opened: Page[] = [];
  page.context().on('page', (other) => opened.push(other));
  for (const name of ['Open link script', 'Open link data', 'Open link page']) {
    await page.getByRole('link', { name }).click();
  }
  await expect.poll(() => opened.length).toBe(1);
  await opened[0]?.waitForLoadState();
  expect(opened[0]?.url()).toBe(`${server.url}/privacy`);
  // Without an opener the new page can't reach back into the app. The next check is for the other
  // two links, whose scripts would have left harmed on this page.
  expect(await opened[0]?.evaluate(() => window.opener)).toBeNull();
  expect(await page.evaluate(() => 'harmed' in globalThis)).toBe(false);
});

test('a post is read around what this app does not know yet', async ({ page }) => {
  const item = (words: string) => ({ type: 'listItem', content: [paragraph(text(words))] });
  const cell = (words: string) => ({ type: 'tableCell', content: [paragraph(text(words))] });
  // Mixes known nodes with null, unknown types, and missing attributes or content. The list starts
  // at 3 and its second item is of an unknown type, yet the next one must be numbered 5, so the
  // unknown item still takes up 4.
  await servePostBody(page, [
    null,
    { type: 'callout', content: [paragraph(text('New'))] },
    { type: 'heading', content: [text('Still here'), null, { type: 'mention' }] },
    { type: 'orderedList', attrs: { start: 3 }, content: [item('Third'), { type: 'task' }, item('Fifth')] },
    { type: 'table', content: [null, { type: 'tableRow', content: [cell('Left'), null, cell('Right')] }] },
    { type: 'figure' },
    { type: 'exampleSentence', attrs: { text: '猫だ。', tokens: null } },
    { type: 'video', attrs: { src: '' } },
    { type: 'bulletList' },
    paragraph(text('The end.', { type: 'glow' }, { type: 'bold', attrs: null })),
  ]);
  await page.goto('/blog/rain-has-many-names');
  for (const words of ['Still here', 'Third', '5.', 'Fifth', 'Left', 'Right', 'The end.']) {
    await expect(page.getByText(words, { exact: true })).toBeVisible();
  }
  await expect(page.getByLabel('猫だ。')).toBeVisible();
});

test('a word of an example is looked up as dictionaries list it', async ({ page, server }) => {
  await startSignedIn(page, await register(server));
  await page.goto('/blog/the-sound-of-water');
  const sentence = page.getByLabel('子どもたちがプールに飛び込みました。');
  await sentence.getByText('ま', { exact: true }).click();
  await expect(page.getByText('飛び込みました ← 飛び込む')).toBeVisible();
});

test('a video silences the app, and is silent itself once the post is left', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Blog' }).click();
  await page.getByRole('button', { name: /^A frog, a pond/ }).click();
  await page.getByRole('button', { name: 'Play this sentence' }).first().click();
  const speaking = page.getByRole('button', { name: 'Pause pronunciation' });
  await expect(speaking).toBeVisible(FIRST_READING);

  await page.getByRole('button', { name: /^Play video/ }).click();
  await expect(speaking).toHaveCount(0);
  // Holds on to the element itself, because a locator would find nothing once the video has left
  // the page.
  const video = await page.locator('video').evaluateHandle((element: HTMLVideoElement) => element);
  // A video that never started is paused too, so the test first waits until it has really played.
  await expect.poll(() => video.evaluate(({ currentTime }) => currentTime)).toBeGreaterThan(0.2);
  await page.goBack();
  await expect.poll(() => video.evaluate(({ paused }) => paused)).toBe(true);
});

/** Gives the post that the server sends another text. */
async function servePostBody(page: Page, content: unknown[]): Promise<void> {
  // Fetches the real answer and replaces the post's body alone, so its other fields stay as the
  // server gave them.
  await page.route('**/api/rpc/app/blog/page*', async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    answer.json.post.body = { type: 'doc', content };
    await route.fulfill({ response, json: answer });
  });
}

/** From the upper edge of the scrolling page, in points. */
const distanceFromTop = (element: Locator): Promise<number> =>
  element.evaluate((target) => {
    let view = target.parentElement;
    // An ancestor with overflow auto whose content fits is passed over, since it is not the one
    // that scrolls.
    while (view && !(getComputedStyle(view).overflowY === 'auto' && view.scrollHeight > view.clientHeight)) {
      view = view.parentElement;
    }
    // A heading at 84 in a view that begins at 60 gives 24. If no ancestor scrolls, the window's
    // top edge is the measure.
    return target.getBoundingClientRect().top - (view?.getBoundingClientRect().top ?? 0);
  });
