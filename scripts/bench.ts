import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { callAs, register, startSignedIn } from '../e2e/support/accounts';
import { type LocalServer, startLocalServer } from '../e2e/support/local-server';
import { type Redraws, watchRedraws } from '../e2e/support/redraws';
import { measureFirstLoad } from './bench/first-load';
import {
  countStartFunctions,
  type Device,
  type FirstText,
  measureFirstText,
  type Start,
} from './bench/first-text';
import type { MainThreadWork } from './bench/main-thread';
import { LONGEST, measureReading, measureTasks, type Token } from './bench/reading';
import { buildBrowserApp, buildEmptyApp } from './build-browser';
import { findChromium } from './find-chromium';
import { rootFolder } from './run';

const RUNS = 7;
/** How many times slower than this machine's the processor is made. */
const SLOWDOWNS = [1, 4];
const DEVICES: [name: string, Device][] = [
  ['  it takes', { slowdown: 1 }],
  ['  4 times slowed', { slowdown: 4 }],
  ['  with 20 Mbit/s', { slowdown: 1, megabits: 20 }],
  ['  both', { slowdown: 4, megabits: 20 }],
];

await buildBrowserApp();
await buildEmptyApp();
const server = await startLocalServer();
const emptyServer = await startLocalServer({ WENDLE_APP: join(rootFolder, 'app/gallery/empty/dist') });
const executablePath = await findChromium();
const browser = await chromium.launch({ executablePath, args: ['--no-sandbox'] });
try {
  const memoryAtStart = memoryOf(server);
  await printStart(
    { address: `${server.url}/`, selector: '[data-testid="index-page"] [role="button"]' },
    { address: `${emptyServer.url}/`, selector: '[data-testid="empty-app"]' },
  );
  await printReading(browser, server);
  print('The server’s memory', `${memoryAtStart} MB after its start, ${memoryOf(server)} MB now`);
} finally {
  await browser.close();
  await Promise.all([server.dispose(), emptyServer.dispose()]);
}

/** Each figure beside that of an empty app, which has the same packages and one word. */
async function printStart(app: Start, empty: Start): Promise<void> {
  const load = await measureFirstLoad(browser, app);
  const emptyLoad = await measureFirstLoad(browser, empty);
  print('The first load', compare('kB of code', [load.script], [emptyLoad.script]));
  print('', `${load.font.toFixed(0)} kB of fonts, ${load.rest.toFixed(0)} kB of other files`);

  const functions = await countStartFunctions(executablePath, app);
  const emptyFunctions = await countStartFunctions(executablePath, empty);
  print('Until the first text', compare('functions run', [functions], [emptyFunctions]));
  for (const [name, device] of DEVICES) {
    const texts: FirstText[] = [];
    const emptyTexts: FirstText[] = [];
    // In turn, so that whatever else the machine does slows both.
    for (let run = 0; run < RUNS; run += 1) {
      texts.push(await measureFirstText(executablePath, app, device));
      emptyTexts.push(await measureFirstText(executablePath, empty, device));
    }
    const pick = (figure: keyof FirstText) =>
      [texts, emptyTexts].map((runs) => runs.map((run) => run[figure])) as [number[], number[]];
    print(name, compare('ms', ...pick('shownMs')));
    print('', compare('ms of work', ...pick('workMs')));
  }
}

/** The medians of both, and of how many times as much the app needs in each pair of runs. */
function compare(unit: string, app: number[], empty: number[]): string {
  const times = median(app.map((value, run) => value / (empty[run] ?? Number.NaN)));
  return `${median(app).toFixed(0)} ${unit}, an empty app ${median(empty).toFixed(0)}: ${times.toFixed(2)} times`;
}

function median(values: number[]): number {
  const middle = values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
  if (middle === undefined) throw new Error('Nothing was measured');
  return middle;
}

async function printReading(browser: Browser, server: LocalServer): Promise<void> {
  const person = await register(server);
  await callAs(person, server, 'user/updateProfile', { articleReadingLevel: 'N1' });
  const newPage = async () => {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await startSignedIn(page, person);
    return page;
  };
  const { segments }: { segments: { tokens?: Token[] }[] } = await callAs(person, server, 'article/detail', {
    slug: LONGEST.slug,
    language: 'en',
  });
  const page = await newPage();
  await watchRedraws(page);
  await page.goto(server.url);
  const figures = await measureReading(
    browser,
    page,
    segments.flatMap(({ tokens = [] }) => tokens),
  );
  await page.close();

  const redraws = ({ paragraphs, words }: Redraws) => `${paragraphs} paragraphs and ${words} words redrawn`;
  const work = ({ untilShownMs }: MainThreadWork) => `${untilShownMs.toFixed(0)} ms of work until it shows`;
  print('The first article opened', work(figures.firstArticle));
  print('The longest article', work(figures.longestArticle));
  print('  opened again', work(figures.longestAgain));
  print('  the browser’s own ruby', work(figures.plainRuby));
  for (const slowdown of SLOWDOWNS) {
    const tasksPage = await newPage();
    await tasksPage.goto(server.url);
    const { openedMs, scrolledMs } = await measureTasks(browser, tasksPage, slowdown);
    await tasksPage.close();
    print(
      slowdown === 1 ? '  longest tasks' : `  ${slowdown} times slowed`,
      `${openedMs.toFixed(0)} ms when opened, ${scrolledMs.toFixed(0)} ms when scrolled through`,
    );
  }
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
