import { accessSync, constants, existsSync, mkdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import LibsqlDatabase from 'libsql';
import { explainFullDisk, StartError } from '../start-error';
import { databasePath } from './open-database';

/** A server that is being replaced may take a moment to end. */
const PATIENCE_MS = 2_000;

/**
 * Makes the data folder, and keeps other servers out of it until the answered function is called. The system lets go
 * of a locked file when its process ends, however that ends.
 */
export function claimFolder(dataFolder: string): () => void {
  const lockPath = join(dataFolder, 'server.lock');
  const paths = [lockPath, databasePath(dataFolder)];
  try {
    mkdirSync(dataFolder, { recursive: true, mode: 0o700 });
    accessSync(dataFolder, constants.W_OK | constants.X_OK);
    for (const path of paths) {
      if (existsSync(path)) accessSync(path, constants.W_OK);
    }
  } catch (error) {
    throw (
      explainFullDisk(error, dataFolder) ??
      new StartError(
        `The data folder ${dataFolder} can't be written. Allow it, or set WENDLE_DATA to another folder.`,
      )
    );
  }
  const folder = paths.find((path) => statSync(path, { throwIfNoEntry: false })?.isDirectory());
  if (folder) throw new StartError(`${folder} is a folder where a file should be. Move it away.`);
  const lock = new LibsqlDatabase(lockPath, { timeout: PATIENCE_MS });
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch (error) {
    lock.close();
    throw (
      explainFullDisk(error, dataFolder) ??
      new StartError(
        `Another server uses the data folder ${dataFolder}. Stop it, or set WENDLE_DATA to another folder.`,
      )
    );
  }
  return () => lock.close();
}
