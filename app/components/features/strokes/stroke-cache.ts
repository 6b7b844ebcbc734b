/*
 * Keeps stroke records as files, one per character, and parses them both before writing and after
 * reading. `createStrokeCache` holds these rules and counts writes, while the backend only reaches
 * the files, so the same rules work over another store. Old files are pruned after some writes
 * rather than after each one.
 */
import { parseStrokeText, STROKE_DATA_VERSION, type StrokeData, strokeDataFileName } from '@wendle/common';
import { cacheFiles } from '@/platform/files';

export interface StrokeFile {
  name: string;
  bytes: number;
  modifiedAt: number;
}

/** Where the files of the current data version lie. */
export interface StrokeFileBackend {
  list(): Promise<StrokeFile[]>;
  read(name: string): Promise<string | null>;
  write(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
}

export interface StrokeCache {
  read(character: string): Promise<StrokeData | null>;
  write(character: string, text: string): Promise<void>;
}

export const STROKE_CACHE_LIMITS = { maxEntries: 2000, maxBytes: 20 * 1024 * 1024 };

const FOLDER = 'stroke-data';
const WRITES_PER_PRUNE = 25;

export function createStrokeCache(backend: StrokeFileBackend, limits = STROKE_CACHE_LIMITS): StrokeCache {
  // Full from the start: the first write of a run prunes what earlier runs have left.
  let writes = WRITES_PER_PRUNE - 1;
  return {
    async read(character) {
      const name = strokeDataFileName(character);
      const text = await backend.read(name);
      if (text === null) return null;
      const data = parseStrokeText(text, character);
      // An unreadable record is removed and gives null like an absent one, so the caller handles
      // both alike.
      if (!data) await backend.remove(name);
      return data;
    },
    async write(character, text) {
      if (!parseStrokeText(text, character)) return;
      await backend.write(strokeDataFileName(character), text);
      writes += 1;
      // The first write prunes, then the 26th and the 51st. In between, the cache may exceed its
      // entry limit by up to 24 files.
      if (writes < WRITES_PER_PRUNE) return;
      // Reset before the prune, so writes made meanwhile count towards the next one.
      writes = 0;
      await pruneStrokeCache(backend, limits);
    },
  };
}

/** Removes the oldest files until the rest keeps within both limits. */
export async function pruneStrokeCache(
  backend: StrokeFileBackend,
  { maxEntries, maxBytes } = STROKE_CACHE_LIMITS,
): Promise<void> {
  const files = await backend.list();
  let count = files.length;
  let size = files.reduce((sum, { bytes }) => sum + bytes, 0);
  // Sorting a copy leaves the backend's list as it was. A single file above `maxBytes` is removed
  // too, even the newest.
  for (const { name, bytes } of [...files].sort((a, b) => a.modifiedAt - b.modifiedAt)) {
    if (count <= maxEntries && size <= maxBytes) return;
    await backend.remove(name);
    count -= 1;
    size -= bytes;
  }
}

export function createStrokeFileBackend(): StrokeFileBackend {
  // With the version in the path, files of another version are never read.
  const folder = `${FOLDER}/${STROKE_DATA_VERSION}`;
  return {
    list: async () =>
      (await cacheFiles.list(folder)).map(({ modifiedAtMs, ...file }) => ({
        ...file,
        modifiedAt: modifiedAtMs,
      })),
    read: (name) => cacheFiles.readText(`${folder}/${name}`),
    async write(name, text) {
      await cacheFiles.keepOnly(FOLDER, STROKE_DATA_VERSION);
      await cacheFiles.writeText(`${folder}/${name}`, text);
    },
    remove: (name) => cacheFiles.remove(`${folder}/${name}`),
  };
}
