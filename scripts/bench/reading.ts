import type { Browser, Page } from '@playwright/test';
import { countRedraws, type Redraws } from '../../e2e/support/redraws';
import { type MainThreadWork, measureMainThread } from './main-thread';

/** The longest article of the library. */
const LONGEST = { title: '存在しない坂', firstWord: '地図' };
const ANOTHER = { title: '二つのお弁当', firstWord: 'お弁当' };

type Article = typeof LONGEST;

export interface ReadingFigures {
  /** Any article: the reader's code runs for the first time. */
  firstArticle: MainThreadWork;
  longestArticle: MainThreadWork;
  longestAgain: MainThreadWork;
  longestScrollTaskMs: number;
  tappedWord: Redraws;
  savedWord: Redraws;
  /** In ten seconds of narration. */
  narration: Redraws;
}

/** Reads the longest article on a phone, as somebody who is signed in. */
export async function measureReading(browser: Browser, page: Page): Promise<ReadingFigures> {
  await page.getByRole('tab', { name: 'Articles', exact: true }).click();
  const firstArticle = await openArticle(browser, page, ANOTHER);
  await goBack(page);
  const longestArticle = await openArticle(browser, page, LONGEST);
  await goBack(page);
  const longestAgain = await openArticle(browser, page, LONGEST);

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
  await goBack(page);
  await openArticle(browser, page, LONGEST);
  return {
    firstArticle,
    longestArticle,
    longestAgain,
    tappedWord,
    savedWord,
    narration,
    longestScrollTaskMs: await scrollThrough(browser, page),
  };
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

async function scrollThrough(browser: Browser, page: Page): Promise<number> {
  await page.mouse.move(200, 500);
  const { longestTaskMs } = await measureMainThread(browser, page, 'body', async () => {
    for (let step = 0; step < 90; step += 1) {
      await page.mouse.wheel(0, 60);
      await page.waitForTimeout(16);
    }
  });
  return longestTaskMs;
}
