import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { claimFolder } from '../server/src/database/claim-folder';
import { readSettings } from '../server/src/settings';
import { StartError } from '../server/src/start-error';
import { writeBrowserFonts } from './browser-fonts';
import { rootFolder } from './run';

const APP_ADDRESS = 'http://localhost:8081';

try {
  // The server is started anew with each change, and would wait for the next one if it can't start at all.
  claimFolder(readSettings(process.env).dataFolder)();
} catch (error) {
  if (!(error instanceof StartError)) throw error;
  console.error(error.message);
  process.exit(1);
}

/** The local server beside the app's development server, which shows each change at once. */
const port = process.env.WENDLE_PORT || '4777';
const site = `http://localhost:${port}`;

await writeBrowserFonts();
const children = [
  start('npx', ['tsx', 'watch', '--clear-screen=false', 'server/src/main.ts'], rootFolder, {
    WENDLE_PORT: port,
    WENDLE_APP_ADDRESS: APP_ADDRESS,
  }),
  start('npx', ['expo', 'start', '--web'], join(rootFolder, 'app'), { EXPO_PUBLIC_SITE_ORIGIN: site }),
];

for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, stopAll);
for (const child of children) child.on('close', stopAll);

function start(command: string, args: string[], cwd: string, environment: Record<string, string>) {
  return spawn(command, args, {
    cwd,
    stdio: 'inherit',
    env: { ...process.env, ...environment },
    shell: process.platform === 'win32',
  });
}

function stopAll(): void {
  for (const child of children) child.kill();
}
