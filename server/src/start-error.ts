import { isFullDisk } from './full-disk';

/** Why the server can't start, in one line that says what to do. */
export class StartError extends Error {
  override name = 'StartError';
}

/** What a full disk or another program's lock refused; null for any other failure. */
export function explainRefusal(error: unknown, dataFolder: string): StartError | null {
  const isLocked = error instanceof Error && 'code' in error && String(error.code).startsWith('SQLITE_BUSY');
  if (!isLocked) return explainFullDisk(error, dataFolder);
  return new StartError(
    `Another program has locked the database in ${dataFolder}. Close the database there, then start again.`,
  );
}

export function explainFullDisk(error: unknown, dataFolder: string): StartError | null {
  if (!isFullDisk(error)) return null;
  return new StartError(
    `The disk of the data folder ${dataFolder} is full. Free some space, or set WENDLE_DATA to another folder.`,
  );
}
