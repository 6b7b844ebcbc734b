import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { ensureMadeFile } from './made-file';

test('a file is made once, and anew when a power cut left it empty', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'wendle-made-'));
  const path = join(folder, 'sound.mp3');
  await writeFile(path, '');
  for (const content of ['first', 'second']) await ensureMadeFile(path, async () => Buffer.from(content));
  expect(await readFile(path, 'utf8')).toBe('first');
  await rm(folder, { recursive: true });
});
