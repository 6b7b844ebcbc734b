/*
 * Finds out which modules run when the app starts, and writes the folders of packages that stayed
 * idle to `app/later-packages.json`. Two window sizes and two colour schemes make four browser
 * contexts, which run side by side and add their findings to the same two sets. The list is made
 * only after all of them have finished, since a module that ran in one start must not be listed.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type BrowserContext, chromium } from '@playwright/test';
import { DESKTOP, PHONE } from '../e2e/playwright.config';
import { register, startSignedIn } from '../e2e/support/accounts';
import { strokePage } from '../e2e/support/finger';
import { startLocalServer } from '../e2e/support/local-server';
import { buildWithoutLaterCode } from './build-browser';
import { findChromium } from './find-chromium';
import { rootFolder } from './run';

/** Longer than any deadline of a start. */
const START_MS = 15_000;

/** They are small, and nobody should have to renew the list for an icon. */
const ICONS = 'node_modules/@solar-icons/';

const modules = { known: new Set<string>(), ran: new Set<string>() };

const server = await startLocalServer({ WENDLE_APP: await buildWithoutLaterCode() });
const browser = await chromium.launch({ executablePath: await findChromium(), args: ['--no-sandbox'] });
try {
  const looks = [PHONE, DESKTOP].flatMap((viewport) =>
    (['light', 'dark'] as const).map((colorScheme) => ({ viewport, colorScheme })),
  );
  await Promise.all(looks.map(async (look) => noteStarts(await browser.newContext(look))));
} finally {
  await browser.close();
  await server.dispose();
}

const later = foldersThatRest();
writeFileSync(join(rootFolder, 'app/later-packages.json'), `${JSON.stringify(later, null, 2)}\n`);
console.log(`${modules.ran.size} of ${modules.known.size} modules ran. The others of packages come later.`);

/**
 * The visits share a context, so the second one to `/` meets what the first has stored. The
 * listener that signs a person in is attached after three visits and thus touches only the last.
 */
async function noteStarts(context: BrowserContext): Promise<void> {
  await noteStart(context, '/');
  await noteStart(context, '/');
  await noteStart(context, '/settings');
  const person = await register(server);
  context.on('page', (page) => startSignedIn(page, person));
  await noteStart(context, '/');
}

/** Nothing is opened: what runs, runs by itself or with every touch. */
async function noteStart(context: BrowserContext, path: string): Promise<void> {
  const page = await context.newPage();
  // This has to come before `goto`, so that the watcher is in place before the page's own scripts.
  // Playwright sends the function as text: it can use nothing from the module around it.
  await page.addInitScript(watchModules);
  await page.goto(server.url + path);
  await page.waitForTimeout(START_MS);
  await strokePage(page);
  const { known, ran } = await page.evaluate(() => globalThis.watchedModules);
  for (const name of known) modules.known.add(name);
  for (const name of ran) modules.ran.add(name);
  await page.close();
}

declare global {
  var watchedModules: Record<'known' | 'ran', string[]>;
}

type Define = (run: (...parts: unknown[]) => void, name: string, needs: unknown) => void;

/** The bundler's runtime sets the function by which each module makes itself known. */
function watchModules(): void {
  globalThis.watchedModules = { known: [], ran: [] };
  const { known, ran } = globalThis.watchedModules;
  // The setter waits for the runtime to assign its function, then puts a wrapper in its own place.
  // Without `configurable` the second definition would throw.
  Object.defineProperty(globalThis, '__d', {
    configurable: true,
    set(define: Define) {
      Object.defineProperty(globalThis, '__d', {
        value(...[run, name, needs]: Parameters<Define>) {
          known.push(name);
          // The name is noted while the arguments are evaluated, just before the module runs, so
          // one that throws counts as well. The module gets the new length of the list as an extra
          // last argument.
          define((...parts) => run(...parts, ran.push(name)), name, needs);
        },
      });
    },
  });
}

/** The packages' files that never ran, by the outermost folders that hold no other. */
function foldersThatRest(): string[] {
  // A folder is busy if anything at all below it ran. If `node_modules/a/x.js` ran but
  // `node_modules/a/b/y.js` and `node_modules/a/b/z.js` did not, both give `node_modules/a/b/`,
  // which the set keeps once. A file with only busy folders above it is listed by its own name.
  const busy = new Set([...modules.ran].flatMap(foldersAbove));
  const resting = [...modules.known]
    .filter((name) => name.startsWith('node_modules/') && !name.startsWith(ICONS) && !modules.ran.has(name))
    .map((name) => foldersAbove(name).find((folder) => !busy.has(folder)) ?? name);
  return [...new Set(resting)].sort();
}

/** `a/b/c.js` lies in `a/` and `a/b/`. */
function foldersAbove(name: string): string[] {
  return [...name.matchAll(/\//g)].map(({ index }) => name.slice(0, index + 1));
}
