import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { abortError } from './http';

export interface CachedFile {
  name: string;
  bytes: number;
  modifiedAtMs: number;
}

export interface DownloadOptions {
  headers?: Record<string, string>;
  signal?: AbortSignal;
  /** The total is null when the server does not say it. */
  onProgress?: (written: number, total: number | null) => void;
}

const file = (path: string) => new File(Paths.cache, ...path.split('/'));

/** Files in the app's cache folder, by paths like "speech/a.mp3". The system may delete them. */
export const cacheFiles = {
  async list(folder: string): Promise<CachedFile[]> {
    const directory = new Directory(Paths.cache, ...folder.split('/'));
    if (!directory.exists) return [];
    return directory
      .list()
      .filter((entry) => entry instanceof File)
      .map((entry) => ({
        name: entry.name,
        bytes: entry.size ?? 0,
        modifiedAtMs: entry.modificationTime ?? 0,
      }));
  },
  readText: async (path: string): Promise<string | null> => {
    const source = file(path);
    return source.exists ? source.text() : null;
  },
  /** For files that are too large to be held at once. */
  async *readPieces(path: string, pieceBytes: number): AsyncGenerator<Uint8Array> {
    const handle = file(path).open(FileMode.ReadOnly);
    try {
      for (let piece = handle.readBytes(pieceBytes); piece.length > 0; piece = handle.readBytes(pieceBytes))
        yield piece;
    } finally {
      handle.close();
    }
  },
  async writeText(path: string, text: string): Promise<void> {
    const target = file(path);
    target.parentDirectory.create({ intermediates: true, idempotent: true });
    target.write(text);
  },
  async remove(path: string): Promise<void> {
    const target = file(path);
    if (target.exists) target.delete();
  },
  /** Deletes all that lies in a folder but what has this name. */
  async keepOnly(folder: string, name: string): Promise<void> {
    const directory = new Directory(Paths.cache, ...folder.split('/'));
    if (!directory.exists) return;
    for (const entry of directory.list()) if (entry.name !== name) entry.delete();
  },
  /** In bytes; 0 when there is no such file. */
  sizeOf: async (path: string): Promise<number> => {
    const source = file(path);
    return source.exists ? (source.size ?? 0) : 0;
  },
  /** An address that players, viewers and the share sheet can open; null when there is no such file. */
  addressOf: async (path: string): Promise<string | null> => {
    const source = file(path);
    return source.exists ? source.uri : null;
  },
  /** Puts the answer in the file's place once it is complete. Rejects unless the status is 2xx. */
  async download(
    url: string,
    path: string,
    { headers, signal, onProgress }: DownloadOptions = {},
  ): Promise<void> {
    const target = file(path);
    target.parentDirectory.create({ intermediates: true, idempotent: true });
    const partial = file(`${path}.part`);
    try {
      await File.downloadFileAsync(url, partial, {
        headers,
        signal,
        idempotent: true,
        onProgress: ({ bytesWritten, totalBytes }) =>
          onProgress?.(bytesWritten, totalBytes > 0 ? totalBytes : null),
      });
      await partial.move(target, { overwrite: true });
    } catch (error) {
      if (partial.exists) partial.delete();
      throw signal?.aborted ? abortError() : error;
    }
  },
  freeBytes: async (): Promise<number | null> => Paths.availableDiskSpace,
};
