import { accessSync, constants, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import LibsqlDatabase from 'libsql';
import { StartError } from '../start-error';

/** A server that is being replaced may take a moment to end. */
const PATIENCE_MS = 2_000;

/**
 * Makes the data folder, and keeps other servers out of it until the answered function is called. The system lets go
 * of a locked file when its process ends, however that ends.
 */
export function claimFolder(dataFolder: string): () => void {
  try {
    mkdirSync(dataFolder, { recursive: true, mode: 0o700 });
    accessSync(dataFolder, constants.W_OK | constants.X_OK);
  } catch {
    throw new StartError(
      `The data folder ${dataFolder} can't be written. Allow it, or set WENDLE_DATA to another folder.`,
    );
  }
  const lock = new LibsqlDatabase(join(dataFolder, 'server.lock'), { timeout: PATIENCE_MS });
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch {
    lock.close();
    throw new StartError(
      `Another server uses the data folder ${dataFolder}. Stop it, or set WENDLE_DATA to another folder.`,
    );
  }
  return () => lock.close();
}
