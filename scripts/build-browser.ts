import { createHash } from 'node:crypto';
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { compressFolder } from '../server/src/pages/compressed-files';
import { writeBrowserFonts } from './browser-fonts';
import { preloadLaterScreens } from './preload-screens';
import { rootFolder, run } from './run';

export async function buildBrowserApp(): Promise<void> {
  await exportForBrowser('dist', {}, preloadLaterScreens);
  await compressFolder(join(rootFolder, 'app/dist'));
}

/** The shared components on pages of their own, for the journeys that try them. */
export const buildGallery = (): Promise<void> =>
  exportForBrowser('gallery/dist', { WENDLE_ENTRY: './gallery/entry' });

/** The app's packages without the app, for the figures to be read beside. */
export const buildEmptyApp = (): Promise<void> =>
  exportForBrowser('gallery/empty/dist', { WENDLE_ENTRY: './gallery/empty-entry' });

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

/** Sizes and times of all files that go into the bundle. */
async function describeSources(): Promise<string> {
  const { ok, output: listed } = await run('git', [
    'ls-files',
    '-co',
    '--exclude-standard',
    'app',
    'common',
    'package-lock.json',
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
