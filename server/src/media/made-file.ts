import { randomUUID } from 'node:crypto';
import { mkdir, rename, rm, stat, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

const running = new Map<string, Promise<void>>();

/**
 * Makes a file once and keeps it: callers at the same time share the work, and a file under its name is always
 * whole, even after a kill. A power cut may leave it empty; then it is made anew.
 */
export async function ensureMadeFile(path: string, make: () => Promise<Uint8Array>): Promise<void> {
  if (await isMade(path)) return;
  const run = running.get(path) ?? makeFile(path, make).finally(() => running.delete(path));
  running.set(path, run);
  await run;
}

export const isMade = (path: string): Promise<boolean> =>
  stat(path).then(
    ({ size }) => size > 0,
    () => false,
  );

async function makeFile(path: string, make: () => Promise<Uint8Array>): Promise<void> {
  const content = await make();
  const unfinished = `${path}.${randomUUID()}`;
  await mkdir(dirname(path), { recursive: true });
  try {
    await writeFile(unfinished, content);
    await rename(unfinished, path);
  } catch (error) {
    await rm(unfinished, { force: true });
    throw error;
  }
}
