import { readdir, readFile, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { ensureMadeFile } from '../media/made-file';

export type Encoding = 'br' | 'gzip';

/** A file in an encoding, made once and kept beside it; null when there is nothing to win. */
export async function compressedFile(
  path: string,
  encoding: Encoding,
  quality = QUICK,
): Promise<string | null> {
  const stats = COMPRESSIBLE.test(path) ? await stat(path).catch(() => null) : null;
  if (!stats?.isFile() || stats.size < MIN_BYTES) return null;
  const version = Math.floor(stats.mtimeMs).toString(36);
  const compressed = `${path}.${version}.${encoding}`;
  await ensureMadeFile(compressed, async () => compress(await readFile(path), encoding, quality));
  return compressed;
}

/** Compresses a whole build as well as can be, so that nobody waits for it later. */
export async function compressFolder(folder: string): Promise<void> {
  const files = await readdir(folder, { recursive: true });
  await Promise.all(
    files.map((file) => compressedFile(join(folder, file), 'br', constants.BROTLI_MAX_QUALITY)),
  );
}

const COMPRESSIBLE = /\.(css|html|js|json|otf|svg|ttf|wasm)$/;
const MIN_BYTES = 1024;
/** Takes a third of a second for the app's code. */
const QUICK = 9;

function compress(content: Buffer, encoding: Encoding, quality: number): Promise<Buffer> {
  if (encoding === 'gzip') return promisify(gzip)(content, { level: constants.Z_BEST_COMPRESSION });
  const params = {
    [constants.BROTLI_PARAM_QUALITY]: quality,
    [constants.BROTLI_PARAM_SIZE_HINT]: content.length,
  };
  return promisify(brotliCompress)(content, { params });
}
