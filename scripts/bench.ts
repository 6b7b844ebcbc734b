import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { register, startSignedIn } from '../e2e/support/accounts';
import { type LocalServer, startLocalServer } from '../e2e/support/local-server';
import { type Redraws, watchRedraws } from '../e2e/support/redraws';
import { type FirstLoad, measureFirstLoad } from './bench/first-load';
import type { MainThreadWork } from './bench/main-thread';
import { measureReading } from './bench/reading';
import { buildBrowserApp, buildEmptyApp } from './build-browser';
import { findChromium } from './find-chromium';
import { rootFolder } from './run';

const RUNS = 5;

await buildBrowserApp();
await buildEmptyApp();
const server = await startLocalServer();
const emptyServer = await startLocalServer({ WENDLE_APP: join(rootFolder, 'app/gallery/empty/dist') });
const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--no-sandbox'] });
try {
  const memoryAtStart = memoryOf(server);
  printFirstLoads(
    await measureStarts(browser, `${server.url}/`, '[data-testid="index-page"] [role="button"]'),
    await measureStarts(browser, `${emptyServer.url}/`, '[data-testid="empty-app"]'),
  );
  await printReading(browser, server);
  print('The server’s memory', `${memoryAtStart} MB after its start, ${memoryOf(server)} MB now`);
} finally {
  await browser.close();
  await Promise.all([server.dispose(), emptyServer.dispose()]);
}

async function measureStarts(browser: Browser, address: string, selector: string): Promise<FirstLoad> {
  const runs: FirstLoad[] = [];
  for (let run = 0; run < RUNS; run += 1) runs.push(await measureFirstLoad(browser, address, selector));
  runs.sort((a, b) => a.shownMs - b.shownMs);
  const median = runs[Math.floor(RUNS / 2)];
  if (!median) throw new Error('Nothing was measured');
  return median;
}

function printFirstLoads(app: FirstLoad, empty: FirstLoad): void {
  const sizes = ({ kilobytes: { script, font, rest } }: FirstLoad) =>
    `${script.toFixed(0)} kB of code, ${font.toFixed(0)} kB of fonts, ${rest.toFixed(0)} kB of other files`;
  print('The first load', sizes(app));
  print('  of an empty app', sizes(empty));
  print('The first screen', `after ${app.shownMs.toFixed(0)} ms`);
  print('  of an empty app', `after ${empty.shownMs.toFixed(0)} ms`);
}

async function printReading(browser: Browser, server: LocalServer): Promise<void> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await startSignedIn(page, await register(server));
  await watchRedraws(page);
  await page.goto(server.url);
  const figures = await measureReading(browser, page);
  await page.close();

  const redraws = ({ paragraphs, words }: Redraws) => `${paragraphs} paragraphs and ${words} words redrawn`;
  const work = ({ untilShownMs }: MainThreadWork) => `${untilShownMs.toFixed(0)} ms of work until it shows`;
  print('The first article opened', work(figures.firstArticle));
  print('The longest article', work(figures.longestArticle));
  print('  opened again', work(figures.longestAgain));
  print('  scrolled through', `longest task ${figures.longestScrollTaskMs.toFixed(0)} ms`);
  print('A word tapped', redraws(figures.tappedWord));
  print('A word saved', redraws(figures.savedWord));
  print('Ten seconds of narration', redraws(figures.narration));
}

function memoryOf(server: LocalServer): string {
  const kilobytes = execFileSync('ps', ['-o', 'rss=', '-p', String(server.processId())], {
    encoding: 'utf8',
  });
  return (Number(kilobytes) / 1024).toFixed(0);
}

function print(name: string, value: string): void {
  console.log(`${name.padEnd(26)} ${value}`);
}
