import { randomUUID } from 'node:crypto';
import { access, mkdir, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

const running = new Map<string, Promise<void>>();

/**
 * Makes a file once and keeps it: callers at the same time share the work, and a file under its name is always
 * whole, even after a kill.
 */
export async function ensureMadeFile(path: string, make: () => Promise<Uint8Array>): Promise<void> {
  const isMade = await access(path).then(
    () => true,
    () => false,
  );
  if (isMade) return;
  const run = running.get(path) ?? makeFile(path, make).finally(() => running.delete(path));
  running.set(path, run);
  await run;
}

async function makeFile(path: string, make: () => Promise<Uint8Array>): Promise<void> {
  const content = await make();
  const unfinished = `${path}.${randomUUID()}`;
  await mkdir(dirname(path), { recursive: true });
  await writeFile(unfinished, content);
  await rename(unfinished, path);
}
