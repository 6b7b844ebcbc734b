import { join } from 'node:path';
import {
  Kysely,
  SqliteAdapter,
  type SqliteDatabase,
  SqliteDriver,
  SqliteIntrospector,
  SqliteQueryCompiler,
} from 'kysely';
import LibsqlDatabase from 'libsql';
import { isFullDisk } from '../full-disk';
import { explainRefusal, StartError } from '../start-error';
import { MIGRATIONS } from './migrations';
import type { Tables } from './tables';

export type Database = Kysely<Tables>;

export const databasePath = (dataFolder: string): string => join(dataFolder, 'wendle.sqlite');

/**
 * Opens the server's one file and brings its tables up to date. A write that has been answered is on the disk:
 * the log is synchronised at every commit, so that neither a kill nor a power cut takes it back.
 */
export function openDatabase(dataFolder: string): Database {
  const path = databasePath(dataFolder);
  const file = new LibsqlDatabase(path, { timeout: 5_000 });
  if (isDamaged(file, dataFolder)) {
    throw new StartError(
      `The database in ${dataFolder} is damaged. Put a copy of the whole folder back, or move it away to begin anew.`,
    );
  }
  file.pragma('journal_mode = WAL');
  file.pragma('synchronous = FULL');
  file.pragma('foreign_keys = ON');
  migrate(file);
  return new Kysely<Tables>({
    dialect: {
      createAdapter: () => new SqliteAdapter(),
      createDriver: () => new FileDriver(file),
      createIntrospector: (database) => new SqliteIntrospector(database),
      createQueryCompiler: () => new SqliteQueryCompiler(),
    },
  });
}

/** Brings all that was written into the one file, so that a copy of it alone is whole. */
export async function closeDatabase(database: Database, dataFolder: string): Promise<void> {
  await database.destroy();
  // The closed connection's statements may still hold the log; a fresh one isn't kept from it.
  const file = new LibsqlDatabase(databasePath(dataFolder), { timeout: 5_000 });
  try {
    file.pragma('wal_checkpoint(TRUNCATE)');
  } catch (error) {
    // On a full disk all stays in the log, from which the next start reads it.
    if (!isFullDisk(error)) throw error;
  } finally {
    file.close();
  }
}

function isDamaged(file: LibsqlDatabase.Database, dataFolder: string): boolean {
  try {
    const answer = file.prepare('PRAGMA quick_check(1)').get() as { quick_check: string };
    return answer.quick_check !== 'ok';
  } catch (error) {
    const refusal = explainRefusal(error, dataFolder);
    if (refusal) throw refusal;
    return true;
  }
}

function migrate(file: LibsqlDatabase.Database): void {
  const { user_version: applied } = file.prepare('PRAGMA user_version').get() as { user_version: number };
  if (applied > MIGRATIONS.length) {
    throw new StartError(
      'The data folder was written by a newer version of this server. Update, or set WENDLE_DATA to another folder.',
    );
  }
  MIGRATIONS.slice(applied).forEach((statements, index) => {
    file.exec(`BEGIN IMMEDIATE; ${statements}; PRAGMA user_version = ${applied + index + 1}; COMMIT`);
  });
}

/**
 * A prepared statement that waits for the file's lock in vain stays open until memory is cleaned up, and meanwhile the
 * file confirms writes without keeping them. What `exec` runs is closed at once, so that only `exec` takes the lock:
 * for each transaction, and for each write that stands alone.
 */
class FileDriver extends SqliteDriver {
  constructor(private readonly file: LibsqlDatabase.Database) {
    super({ database: withPlainParameters(file) });
  }

  override async beginTransaction(): Promise<void> {
    this.file.exec('BEGIN IMMEDIATE');
  }

  override async commitTransaction(): Promise<void> {
    this.file.exec('COMMIT');
  }

  /** A full disk has ended it already. */
  override async rollbackTransaction(): Promise<void> {
    if (this.file.inTransaction) this.file.exec('ROLLBACK');
  }
}

/** The driver ends the whole process on a boolean or a date, so these become what the file holds for them. */
function withPlainParameters(file: LibsqlDatabase.Database): SqliteDatabase {
  return {
    close: () => file.close(),
    get inTransaction() {
      return file.inTransaction;
    },
    prepare(sql) {
      const statement = file.prepare(sql);
      const isAlone = !file.inTransaction && !/^select\b/i.test(sql);
      const run = <Result>(work: () => Result) => (isAlone ? runAlone(file, work) : work());
      return {
        reader: statement.reader,
        all: (parameters) => run(() => statement.all(parameters.map(toPlain))),
        run: (parameters) => run(() => statement.run(parameters.map(toPlain))),
        iterate: (parameters) => statement.iterate(parameters.map(toPlain)),
      };
    },
  };
}

function runAlone<Result>(file: LibsqlDatabase.Database, work: () => Result): Result {
  file.exec('BEGIN IMMEDIATE');
  try {
    const result = work();
    file.exec('COMMIT');
    return result;
  } catch (error) {
    if (file.inTransaction) file.exec('ROLLBACK');
    throw error;
  }
}

function toPlain(value: unknown): unknown {
  if (typeof value === 'boolean') return value ? 1 : 0;
  if (value instanceof Date) return value.toISOString();
  return value ?? null;
}
