import { File, Paths } from 'expo-file-system';

/** A small text in the cache folder, written and read while the caller waits: for the last moment of a crash. */
export const cacheRecord = (name: string) => ({
  read(): string | null {
    const file = new File(Paths.cache, name);
    return file.exists ? file.textSync() : null;
  },
  write(text: string): void {
    new File(Paths.cache, name).write(text);
  },
  remove(): void {
    const file = new File(Paths.cache, name);
    if (file.exists) file.delete();
  },
});
