/*
 * Keeps files in the browser's origin private file system, addressed by paths with slashes. Reads
 * go through openFile and openFolder, which walk the path from the root and give null where a part
 * is missing; a missing file then has size 0 and null for its text, while readPieces throws.
 * Writes and downloads both end in writeCacheFile, which creates the folders on the way. No handle
 * is kept between calls.
 */
import type { CachedFile, DownloadOptions } from './files';
import { httpFetch } from './http';
import { simulatedDevice } from './simulated-device.web';

export type { CachedFile, DownloadOptions } from './files';

/** The browser's private file system in the cache folder's place. */
export const cacheFiles = {
  async list(folder: string): Promise<CachedFile[]> {
    const directory = await openFolder(folder.split('/'), false);
    if (!directory) return [];
    const files: CachedFile[] = [];
    for await (const entry of directory.values()) {
      if (entry.kind !== 'file') continue;
      const file = await entry.getFile();
      files.push({ name: file.name, bytes: file.size, modifiedAtMs: file.lastModified });
    }
    return files;
  },
  readText: async (path: string): Promise<string | null> => (await openFile(path))?.text() ?? null,
  async *readPieces(path: string, pieceBytes: number): AsyncGenerator<Uint8Array> {
    const file = await openFile(path);
    if (!file) throw new Error(`There is no file ${path}`);
    // The end may lie past the file, since slice stops at its last byte: 2500 bytes in pieces of
    // 1000 come as 1000, 1000 and 500.
    for (let at = 0; at < file.size; at += pieceBytes)
      yield new Uint8Array(await file.slice(at, at + pieceBytes).arrayBuffer());
  },
  writeText: (path: string, text: string): Promise<void> => writeCacheFile(path, text),
  async remove(path: string): Promise<void> {
    const { folders, name } = split(path);
    const directory = await openFolder(folders, false);
    await directory?.removeEntry(name).catch(ignoreMissing);
  },
  async keepOnly(folder: string, name: string): Promise<void> {
    const directory = await openFolder(folder.split('/'), false);
    for await (const entry of directory?.keys() ?? []) {
      // A folder that isn't empty can only be removed recursively.
      if (entry !== name) await directory?.removeEntry(entry, { recursive: true });
    }
  },
  sizeOf: async (path: string): Promise<number> => (await openFile(path))?.size ?? 0,
  addressOf: async (path: string): Promise<string | null> => {
    const file = await openFile(path);
    // Each call makes a new address, which holds until it is revoked or the page goes.
    return file ? URL.createObjectURL(file) : null;
  },
  async download(
    url: string,
    path: string,
    { headers, signal, onProgress }: DownloadOptions = {},
  ): Promise<void> {
    const response = await httpFetch(url, { headers, signal });
    if (!response.ok || !response.body) throw new Error(`The download ended with status ${response.status}`);
    // Without the header Number(null) gives 0, which becomes null: the total is unknown.
    const total = Number(response.headers.get('content-length')) || null;
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    let written = 0;
    const reader = response.body.getReader();
    for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
      pieces.push(piece.value);
      written += piece.value.byteLength;
      onProgress?.(written, total);
    }
    // Written only once the last piece is there, so a download that breaks off leaves an earlier
    // file as it was.
    await writeCacheFile(path, new Blob(pieces));
  },
  freeBytes: async (): Promise<number | null> => {
    const simulated = simulatedDevice.get().freeBytes;
    // Compared with null because a simulated 0, a full device, must count too.
    if (simulated !== null) return simulated;
    const { quota, usage } = await navigator.storage.estimate();
    return quota === undefined ? null : quota - (usage ?? 0);
  },
};

function split(path: string): { folders: string[]; name: string } {
  const parts = path.split('/');
  // 'a/b/c.txt' gives the folders a and b and the name c.txt; a bare name gives no folders and so
  // lies in the root.
  return { folders: parts.slice(0, -1), name: parts.at(-1) ?? '' };
}

async function openFolder(names: string[], create: boolean): Promise<FileSystemDirectoryHandle | null> {
  let directory = await navigator.storage.getDirectory();
  for (const name of names) {
    // With create false a missing folder ends the walk with null; other errors are thrown on.
    const next = await directory.getDirectoryHandle(name, { create }).catch(ignoreMissing);
    if (!next) return null;
    directory = next;
  }
  return directory;
}

async function openFile(path: string): Promise<File | null> {
  const { folders, name } = split(path);
  const directory = await openFolder(folders, false);
  const handle = await directory?.getFileHandle(name).catch(ignoreMissing);
  return handle ? handle.getFile() : null;
}

export async function writeCacheFile(path: string, content: string | Blob): Promise<void> {
  const { folders, name } = split(path);
  const directory = await openFolder(folders, true);
  const handle = await directory?.getFileHandle(name, { create: true });
  const stream = await handle?.createWritable();
  try {
    await stream?.write(content);
    // What was written takes the file's place only when the stream closes, so closing can fail for
    // lack of space as well.
    await stream?.close();
  } catch (error) {
    const full = error instanceof DOMException && error.name === 'QuotaExceededError';
    throw full ? new Error('No space left') : error;
  }
}

/**
 * Turns a missing entry into undefined for the callers' optional chaining, and throws everything
 * else again.
 */
function ignoreMissing(error: unknown): undefined {
  if (error instanceof DOMException && error.name === 'NotFoundError') return undefined;
  throw error;
}
