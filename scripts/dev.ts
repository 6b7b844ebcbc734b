import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { writeBrowserFonts } from './browser-fonts';
import { rootFolder } from './run';

/** The local server beside the app's development server, which shows each change at once. */
const port = process.env.WENDLE_PORT || '4777';
const site = `http://localhost:${port}`;

await writeBrowserFonts();
const children = [
  start('npx', ['tsx', 'watch', '--clear-screen=false', 'server/src/main.ts'], rootFolder, {
    WENDLE_PORT: port,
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
