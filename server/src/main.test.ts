import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import LibsqlDatabase from 'libsql';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { claimFolder } from './database/claim-folder';
import { databasePath } from './database/open-database';

let dataFolder: string;
beforeAll(async () => {
  dataFolder = await mkdtemp(join(tmpdir(), 'wendle-process-'));
});
afterAll(() => rm(dataFolder, { recursive: true }));

const MAIN = join(import.meta.dirname, 'main.ts');

function run(environment: Record<string, string>): ChildProcess {
  return spawn(process.execPath, ['--import', 'tsx', MAIN], {
    // Without the test runner's marks: some packages are laxer when they see them.
    env: { PATH: process.env.PATH, WENDLE_DATA: dataFolder, ...environment },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
}

async function startProcess(): Promise<{ child: ChildProcess; address: string }> {
  const child = run({ WENDLE_PORT: '0' });
  if (!child.stdout) throw new Error('The process has no output');
  for await (const line of createInterface(child.stdout)) {
    const address = /http:\S+/.exec(line)?.[0];
    if (address) return { child, address };
  }
  throw new Error('The server did not start');
}

test('what the server confirmed is still there after a kill', { timeout: 150_000 }, async () => {
  const post = async (url: string, body: object) =>
    (await fetch(url, { method: 'POST', body: JSON.stringify(body) })).json() as Promise<{ token: string }>;
  const account = { email: 'survivor@example.com', password: 'correct horse' };

  const first = await startProcess();
  const { token } = await post(`${first.address}/api/mobile-auth/sign-up/email`, { ...account, name: 'A' });
  first.child.kill('SIGKILL');
  await once(first.child, 'exit');

  const second = await startProcess();
  const response = await fetch(`${second.address}/api/mobile-auth/get-session`, {
    headers: { authorization: `Bearer ${token}` },
  });
  expect(await response.json()).toMatchObject({ user: { email: account.email } });
  second.child.kill('SIGTERM');
  expect(await once(second.child, 'exit')).toEqual([0, null]);
});

test('what keeps it from starting is told in one line', { timeout: 150_000 }, async () => {
  const usedFolder = join(dataFolder, 'used');
  const releaseFolder = claimFolder(usedFolder);
  const damagedFolder = join(dataFolder, 'damaged');
  await mkdir(damagedFolder);
  await writeFile(join(damagedFolder, 'wendle.sqlite'), 'no database'.repeat(1000));
  const lockedFolder = join(dataFolder, 'locked');
  await mkdir(lockedFolder);
  const otherProgram = new LibsqlDatabase(databasePath(lockedFolder));
  otherProgram.exec('BEGIN EXCLUSIVE');
  const misplacedFolder = join(dataFolder, 'misplaced');
  await mkdir(databasePath(misplacedFolder), { recursive: true });
  const blocker = createServer().listen(0, '127.0.0.1');
  await once(blocker, 'listening');
  const address = blocker.address();
  const port = typeof address === 'object' && address ? String(address.port) : '';
  const cases: [environment: Record<string, string>, line: RegExp][] = [
    [{ WENDLE_PORT: port }, /^Port \d+ is in use\. .+WENDLE_PORT.+$/],
    [{ WENDLE_PORT: 'http' }, /^WENDLE_PORT is "http"\. .+$/],
    [{ WENDLE_PORT: '0', WENDLE_DATA: usedFolder }, /^Another server uses the data folder .+$/],
    [{ WENDLE_PORT: '0', WENDLE_DATA: join(MAIN, 'data') }, /^The data folder .+ can't be written\. .+$/],
    [{ WENDLE_PORT: '0', WENDLE_DATA: damagedFolder }, /^The database .+ is damaged\. .+$/],
    [{ WENDLE_PORT: '0', WENDLE_DATA: lockedFolder }, /^Another program has locked the database .+$/],
    [{ WENDLE_PORT: '0', WENDLE_DATA: misplacedFolder }, /^\S+ is a folder where a file should be\. .+$/],
  ];
  for (const [environment, line] of cases) {
    const child = run(environment);
    let output = '';
    child.stderr?.on('data', (text) => {
      output += text;
    });
    const [code] = await once(child, 'close');
    expect([code, output.trim()]).toEqual([1, expect.stringMatching(line)]);
  }
  blocker.close();
  otherProgram.close();
  releaseFolder();
});
