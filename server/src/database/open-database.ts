import { join } from 'node:path';
import { Kysely, SqliteDialect } from 'kysely';
import LibsqlDatabase from 'libsql';
import { StartError } from '../start-error';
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
  if (isDamaged(file)) {
    throw new StartError(`The database ${path} is damaged. Put a copy back, or move it away to begin anew.`);
  }
  file.pragma('journal_mode = WAL');
  file.pragma('synchronous = FULL');
  file.pragma('foreign_keys = ON');
  migrate(file);
  return new Kysely<Tables>({ dialect: new SqliteDialect({ database: withPlainParameters(file) }) });
}

function isDamaged(file: LibsqlDatabase.Database): boolean {
  try {
    const answer = file.prepare('PRAGMA quick_check(1)').get() as { quick_check: string };
    return answer.quick_check !== 'ok';
  } catch {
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

/** The driver ends the whole process on a boolean or a date, so these become what the file holds for them. */
function withPlainParameters(file: LibsqlDatabase.Database) {
  return {
    close: () => file.close(),
    prepare(sql: string) {
      const statement = file.prepare(sql);
      return {
        reader: statement.reader,
        all: (parameters: readonly unknown[]) => statement.all(parameters.map(toPlain)),
        run: (parameters: readonly unknown[]) => statement.run(parameters.map(toPlain)),
        iterate: (parameters: readonly unknown[]) => statement.iterate(parameters.map(toPlain)),
      };
    },
  };
}

function toPlain(value: unknown): unknown {
  if (typeof value === 'boolean') return value ? 1 : 0;
  if (value instanceof Date) return value.toISOString();
  return value ?? null;
}
