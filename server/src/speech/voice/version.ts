import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';

/** Changes with all that turns an utterance into sound: the code in this folder, and the voices' files. */
export async function readVersion(): Promise<string> {
  const hash = createHash('sha256');
  for (const folder of ['./', '../../../content/voices/']) {
    const files = await readdir(new URL(folder, import.meta.url));
    for (const file of files.sort()) hash.update(await readFile(new URL(folder + file, import.meta.url)));
  }
  return hash.digest('hex');
}
