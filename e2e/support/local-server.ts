import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const rootFolder = fileURLToPath(new URL('../..', import.meta.url));
const START_LIMIT_MS = 150_000;

export interface LocalServer {
  url: string;
  /** Ends the process at once, as a crash would. The data stays for the next start. */
  stop(): Promise<void>;
  start(): Promise<void>;
  dispose(): Promise<void>;
  processId(): number | undefined;
}

/** A server of its own with fresh data, so that journeys can run side by side. */
export async function startLocalServer(settings: Record<string, string> = {}): Promise<LocalServer> {
  const data = mkdtempSync(join(tmpdir(), 'wendle-journey-'));
  const port = await findFreePort();
  const url = `http://127.0.0.1:${port}`;
  let child: ChildProcess | null = null;

  const start = async () => {
    const pieces: string[] = [];
    const started = spawn(process.execPath, ['--import', 'tsx', 'server/src/main.ts'], {
      cwd: rootFolder,
      env: { ...process.env, WENDLE_PORT: String(port), WENDLE_DATA: data, ...settings },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    child = started;
    started.stdout.on('data', (piece) => pieces.push(String(piece)));
    started.stderr.on('data', (piece) => pieces.push(String(piece)));
    await waitUntilUp(url, () => started.exitCode !== null, pieces);
  };
  const stop = async () => {
    const running = child;
    if (!running || running.exitCode !== null) return;
    const ended = new Promise((resolve) => running.once('close', resolve));
    running.kill('SIGKILL');
    await ended;
  };

  await start();
  return {
    url,
    start,
    stop,
    processId: () => child?.pid,
    dispose: async () => {
      await stop();
      rmSync(data, { recursive: true, force: true });
    },
  };
}

async function waitUntilUp(url: string, hasEnded: () => boolean, printed: string[]): Promise<void> {
  const limit = Date.now() + START_LIMIT_MS;
  while (Date.now() < limit) {
    if (hasEnded()) break;
    const answer = await fetch(`${url}/privacy`).catch(() => null);
    if (answer?.ok) return;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error(`The local server did not start:\n${printed.join('')}`);
}

function findFreePort(): Promise<number> {
  return new Promise((resolve, reject) => {
    const probe = createServer();
    probe.once('error', reject);
    probe.listen(0, '127.0.0.1', () => {
      const address = probe.address();
      probe.close(() => (address && typeof address === 'object' ? resolve(address.port) : reject()));
    });
  });
}
