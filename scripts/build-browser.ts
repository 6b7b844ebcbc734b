import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { compressFolder } from '../server/src/pages/compressed-files';
import { writeBrowserFonts } from './browser-fonts';
import { addLaunchPicture } from './launch-picture';
import { preloadLaterCode } from './preload-later-code';
import { rootFolder, run } from './run';
import { splitLaterCode } from './split-later-code';

export async function buildBrowserApp(): Promise<void> {
  await exportForBrowser('dist', { WENDLE_LATER_CODE: 'apart' }, (folder) => {
    splitLaterCode(folder);
    preloadLaterCode(folder);
    addLaunchPicture(folder);
  });
  await compressFolder(join(rootFolder, 'app/dist'));
}

/** The shared components on pages of their own, for the journeys that try them. */
export const buildGallery = (): Promise<void> =>
  exportForBrowser('gallery/dist', { WENDLE_ENTRY: './gallery/entry' });

/** The app's packages without the app, for the figures to be read beside. */
export const buildEmptyApp = (): Promise<void> =>
  exportForBrowser('gallery/empty/dist', { WENDLE_ENTRY: './gallery/empty-entry' });

/**
 * The app in one piece that believes a part of its code to be out of reach. Its modules go by their paths.
 * Answers the folder.
 */
export async function buildWithoutLaterCode(): Promise<string> {
  await exportForBrowser('gallery/one-piece/dist', { EXPO_USE_METRO_REQUIRE: '1' }, (folder) => {
    const page = join(folder, 'index.html');
    const html = readFileSync(page, 'utf8');
    writeFileSync(page, html.replace('<script src=', '<script data-later-code="/_expo/none.js" src='));
  });
  return join(rootFolder, 'app/gallery/one-piece/dist');
}

/** Builds into a folder of the app unless that holds a build from the same sources. */
async function exportForBrowser(
  folder: string,
  settings: Record<string, string> = {},
  finish: (buildFolder: string) => void = () => {},
): Promise<void> {
  const mark = join(rootFolder, 'app', folder, '.sources');
  await writeBrowserFonts();
  const sources = await describeSources();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === sources) return;
  console.log(`Building app/${folder} …`);
  const { ok, output: printed } = await run(
    'npx',
    ['expo', 'export', '--platform', 'web', '--output-dir', folder],
    {
      cwd: join(rootFolder, 'app'),
      env: { ...process.env, CI: '1', NODE_ENV: 'production', ...settings },
    },
  );
  if (!ok) throw new Error(`app/${folder} could not be built:\n${printed}`);
  finish(join(rootFolder, 'app', folder));
  writeFileSync(mark, sources);
}

/** Sizes and times of all files that make the bundle. */
async function describeSources(): Promise<string> {
  const { ok, output: listed } = await run('git', [
    'ls-files',
    '-co',
    '--exclude-standard',
    'app',
    'common',
    'package-lock.json',
    'scripts/*-later-code.ts',
  ]);
  if (!ok) return String(Date.now());
  const hash = createHash('sha256');
  for (const path of listed.split('\n').filter((line) => line !== '' && !line.includes('.test.'))) {
    const facts = statSync(join(rootFolder, path), { throwIfNoEntry: false });
    if (facts) hash.update(`${path}:${facts.size}:${facts.mtimeMs}\n`);
  }
  return hash.digest('hex');
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) await buildBrowserApp();
