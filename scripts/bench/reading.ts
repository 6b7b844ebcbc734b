import type { Browser, Page } from '@playwright/test';
import { countRedraws, type Redraws } from '../../e2e/support/redraws';
import { type MainThreadWork, measureMainThread } from './main-thread';

/** The longest article of the library, whose card shows this title to readers of N1. */
export const LONGEST = { slug: 'the-slope-on-the-map-n1', title: '存在しない坂', firstWord: '地図' };
const ANOTHER = { title: '坂の上のお弁当', firstWord: 'お弁当' };

type Article = typeof ANOTHER;

export interface ReadingFigures {
  /** Any article: the reader's code runs for the first time. */
  firstArticle: MainThreadWork;
  longestArticle: MainThreadWork;
  longestAgain: MainThreadWork;
  /** All of its text as the browser itself sets readings, without any of the app's. */
  plainRuby: MainThreadWork;
  tappedWord: Redraws;
  savedWord: Redraws;
  /** In ten seconds of narration. */
  narration: Redraws;
}

/** Reads the longest article on a phone, as somebody who is signed in. */
export async function measureReading(
  browser: Browser,
  page: Page,
  text: readonly Token[],
): Promise<ReadingFigures> {
  await page.getByRole('tab', { name: 'Articles', exact: true }).click();
  const firstArticle = await openArticle(browser, page, ANOTHER);
  await goBack(page);
  const longestArticle = await openArticle(browser, page, LONGEST);
  await goBack(page);
  const longestAgain = await openArticle(browser, page, LONGEST);
  const plainRuby = await measureMainThread(browser, page, '#plain-ruby', () =>
    page.evaluate(showPlainRuby, text),
  );
  await page.evaluate(() => document.querySelector('#plain-ruby')?.remove());

  const tappedWord = await countRedraws(page, () => tapWord(page, '地図'));
  const savedWord = await countRedraws(page, async () => {
    await page.getByRole('button', { name: 'Save', exact: true }).click();
    await page.waitForTimeout(1_000);
  });
  await page.keyboard.press('Escape');
  await page.waitForTimeout(500);

  const narration = await countRedraws(page, async () => {
    await page.getByRole('button', { name: 'Play the article' }).click();
    await page.waitForTimeout(10_000);
    await page.getByRole('button', { name: 'Pause', exact: true }).click();
  });
  return { firstArticle, longestArticle, longestAgain, plainRuby, tappedWord, savedWord, narration };
}

/** The longest tasks while the longest article is opened and scrolled through, on a processor so many times slower. */
export async function measureTasks(browser: Browser, page: Page, slowdown: number) {
  await page.getByRole('tab', { name: 'Articles', exact: true }).click();
  await openArticle(browser, page, ANOTHER);
  await goBack(page);
  const processor = await page.context().newCDPSession(page);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const opened = await openArticle(browser, page, LONGEST);
  const scrolled = await scrollThrough(browser, page);
  await processor.detach();
  return { openedMs: opened.longestTaskMs, scrolledMs: scrolled.longestTaskMs };
}

/** A word as the server sends it. */
export interface Token {
  surface: string;
  reading?: string | null;
}

function showPlainRuby(text: readonly Token[]): void {
  const sheet = document.createElement('div');
  sheet.id = 'plain-ruby';
  sheet.lang = 'ja';
  sheet.style.cssText =
    'position:fixed;inset:0;overflow:auto;background:white;font:22px/2 Resource-Han-Rounded-JP-Regular';
  for (const { surface, reading } of text) {
    if (!reading || !/\p{Script=Han}/u.test(surface)) {
      sheet.append(surface);
      continue;
    }
    const ruby = document.createElement('ruby');
    const above = document.createElement('rt');
    above.append(reading);
    ruby.append(surface, above);
    sheet.append(ruby);
  }
  document.body.append(sheet);
}

async function openArticle(
  browser: Browser,
  page: Page,
  { title, firstWord }: Article,
): Promise<MainThreadWork> {
  const card = page.getByRole('button', { name: new RegExp(`^${title}`) }).first();
  await card.scrollIntoViewIfNeeded();
  return measureMainThread(browser, page, wordNamed(firstWord), () => card.dispatchEvent('click'));
}

async function goBack(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await page.waitForTimeout(1_000);
}

const wordNamed = (word: string) => `[aria-label="Look up ${word}"]`;

async function tapWord(page: Page, word: string): Promise<void> {
  await page.locator(wordNamed(word)).first().click();
  await page.getByRole('button', { name: 'Save', exact: true }).waitFor();
}

async function scrollThrough(browser: Browser, page: Page): Promise<MainThreadWork> {
  await page.mouse.move(200, 500);
  return measureMainThread(browser, page, 'body', async () => {
    for (let step = 0; step < 90; step += 1) {
      await page.mouse.wheel(0, 60);
      await page.waitForTimeout(16);
    }
  });
}
