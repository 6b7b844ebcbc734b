import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { run } from './run';

/** The one without windows comes first: it needs half the time. */
const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
];

/**
 * A Chromium for the journeys: the setting WENDLE_CHROMIUM, one on the path, the system's package where this
 * user may install one, then the test runner's own download.
 */
export async function findChromium(): Promise<string> {
  const chosen = process.env.WENDLE_CHROMIUM;
  if (chosen) {
    if (existsSync(chosen)) return chosen;
    throw new Error(`WENDLE_CHROMIUM names ${chosen}, but there is no such file.`);
  }
  return onPath() ?? (await installPackage()) ?? (await downloadOwn());
}

function onPath(): string | null {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of NAMES) {
      const candidate = join(folder, process.platform === 'win32' ? `${name}.exe` : name);
      if (existsSync(candidate)) return candidate;
    }
  }
  return null;
}

async function installPackage(): Promise<string | null> {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return null;
  console.log('Installing Chromium …');
  await run('apt-get', ['update']);
  await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });
  return onPath();
}

async function downloadOwn(): Promise<string> {
  const { chromium } = await import('@playwright/test');
  if (!existsSync(chromium.executablePath())) await run('npx', ['playwright', 'install', 'chromium']);
  if (existsSync(chromium.executablePath())) return chromium.executablePath();
  throw new Error('No Chromium was found. Install one, or name it in WENDLE_CHROMIUM.');
}
