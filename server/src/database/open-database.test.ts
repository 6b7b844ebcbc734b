import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { copyFile, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { sql } from 'kysely';
import { expect, test } from 'vitest';
import { noteIfRoom } from '../full-disk';
import { closeDatabase, databasePath, openDatabase } from './open-database';

/** Another program with an unsaved change; it gives it up when its input ends. */
const HOLD_LOCK = `
  const file = new (require('libsql'))(process.argv[1]);
  file.exec('BEGIN IMMEDIATE');
  console.log('locked');
  process.stdin.resume().on('end', () => file.close());
`;

test('what is saved after another program let go of the file is kept', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'wendle-lock-'));
  const database = openDatabase(folder);
  await sql`PRAGMA busy_timeout = 0`.execute(database);
  const confirmed: string[] = [];
  const save = async (name: string, inTransaction: boolean) => {
    const insert = (on: typeof database) => on.insertInto('secret').values({ name, value: '' }).execute();
    await (inTransaction ? database.transaction().execute(insert) : insert(database));
    confirmed.push(name);
  };

  const other = spawn(process.execPath, ['-e', HOLD_LOCK, databasePath(folder)], {
    cwd: import.meta.dirname,
    stdio: ['pipe', 'pipe', 'inherit'],
  });
  await once(other.stdout, 'data');
  await expect(save('refused', false)).rejects.toThrow('locked');
  await expect(save('refused', true)).rejects.toThrow('locked');
  other.stdin.end();
  await once(other, 'exit');

  for (let number = 1; number <= 4; number++) await save(String(number), number % 2 === 0);
  await database.destroy();
  const reopened = openDatabase(folder);
  const kept = await reopened.selectFrom('secret').select('name').execute();
  expect(kept.map(({ name }) => name)).toEqual(confirmed);
  expect(confirmed).toHaveLength(4);
  await reopened.destroy();
  await rm(folder, { recursive: true });
});

test('after a stop, a copy of the database file alone has everything', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'wendle-copy-'));
  const database = openDatabase(folder);
  await database.insertInto('secret').values({ name: 'kept', value: '' }).execute();
  await closeDatabase(database, folder);

  const copy = await mkdtemp(join(tmpdir(), 'wendle-copy-'));
  await copyFile(databasePath(folder), databasePath(copy));
  const copied = openDatabase(copy);
  expect(await copied.selectFrom('secret').select('name').execute()).toEqual([{ name: 'kept' }]);
  await copied.destroy();
  for (const made of [folder, copy]) await rm(made, { recursive: true });
});

test('a full disk refuses what must be kept, and goes without what is only noted', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'wendle-full-'));
  const database = openDatabase(folder);
  await sql`PRAGMA max_page_count = 1`.execute(database);
  const write = () =>
    database
      .insertInto('secret')
      .values({ name: 'long', value: 'x'.repeat(100_000) })
      .execute();
  await expect(write()).rejects.toMatchObject({ code: 'SQLITE_FULL' });
  await noteIfRoom(write());
  await expect(noteIfRoom(Promise.reject(new Error('other')))).rejects.toThrow('other');
  await database.destroy();
  await rm(folder, { recursive: true });
});
