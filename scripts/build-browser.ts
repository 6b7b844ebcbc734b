import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { addLaunchPicture } from '../app/quick-start/build/launch-picture';
import { preloadLaterCode } from '../app/quick-start/build/preload-later-code';
import { splitLaterCode } from '../app/quick-start/build/split-later-code';
import { watchStart } from '../app/quick-start/build/watch-start';
import { compressFolder } from '../server/src/pages/compressed-files';
import { writeBrowserFonts } from './browser-fonts';
import { rootFolder, run } from './run';

export async function buildBrowserApp(): Promise<void> {
  await exportForBrowser('dist', { WENDLE_QUICK_START: '1' }, (folder) => {
    splitLaterCode(folder);
    preloadLaterCode(folder);
    addLaunchPicture(folder);
    watchStart(folder);
  });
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

/** All that makes the bundle: sizes and times of the files, and the settings that are written into it. */
async function describeSources(): Promise<string> {
  const { ok, output: listed } = await run('git', [
    'ls-files',
    '-co',
    '--exclude-standard',
    'app',
    'common',
    'scripts',
    'package-lock.json',
  ]);
  if (!ok) return String(Date.now());
  const hash = createHash('sha256');
  // Git may have been told to leave the files with settings out.
  const settings = readdirSync(join(rootFolder, 'app')).filter((name) => name.startsWith('.env'));
  const files = new Set([...listed.split('\n'), ...settings.map((name) => `app/${name}`)]);
  for (const path of files) {
    if (path === '' || path.includes('.test.')) continue;
    const facts = statSync(join(rootFolder, path), { throwIfNoEntry: false });
    if (facts) hash.update(`${path}:${facts.size}:${facts.mtimeMs}\n`);
  }
  for (const [name, value] of Object.entries(process.env).sort())
    if (name.startsWith('EXPO_PUBLIC_')) hash.update(`${name}=${value}\n`);
  return hash.digest('hex');
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) await buildBrowserApp();
