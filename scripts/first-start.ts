/*
 * Runs `npm start` with a new, empty data folder, reads the address from its output, opens that in
 * Chromium at a phone's size and waits for the Dictionary button. A failure on the way ends the
 * script with an error, but the server is killed and the folder removed first.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './find-chromium';
import { rootFolder } from './run';

/** Starts Wendle as a newcomer does and looks whether the address that it prints shows the app. */
const LIMIT_MS = 5 * 60_000;

const data = mkdtempSync(join(tmpdir(), 'wendle-first-start-'));
const started = spawn('npm', ['start'], {
  cwd: rootFolder,
  env: { ...process.env, WENDLE_PORT: '0', WENDLE_DATA: data },
  stdio: ['ignore', 'pipe', 'inherit'],
  detached: true,
});

try {
  const address = await readAddress();
  const browser = await chromium.launch({ executablePath: await findChromium() });
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  await page.goto(address);
  await page.getByRole('button', { name: 'Dictionary' }).waitFor({ timeout: 30_000 });
  await browser.close();
  console.log('A first start shows the app');
} finally {
  // npm starts further processes. As `detached` made it the leader of a group, the negative number
  // reaches the whole group.
  if (started.pid) process.kill(-started.pid, 'SIGKILL');
  rmSync(data, { recursive: true, force: true });
}

function readAddress(): Promise<string> {
  return new Promise((resolve, reject) => {
    let printed = '';
    const timer = setTimeout(() => reject(new Error(`No address within the limit:\n${printed}`)), LIMIT_MS);
    started.stdout.on('data', (piece) => {
      printed += String(piece);
      const address = /http:\/\/(?:localhost|127\.0\.0\.1):\d+/.exec(printed)?.[0];
      if (!address) return;
      clearTimeout(timer);
      resolve(address);
    });
    // The kill at the end closes the process too, but a promise that has resolved ignores this
    // rejection.
    started.on('close', () => reject(new Error(`Wendle stopped before it was up:\n${printed}`)));
  });
}
