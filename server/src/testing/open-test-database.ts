import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { openDatabase } from '../database/open-database';

/** A database of its own with one learner, whose id is "aki". */
export async function openTestDatabase() {
  const folder = await mkdtemp(join(tmpdir(), 'wendle-database-'));
  const database = openDatabase(folder);
  const now = new Date().toISOString();
  await database
    .insertInto('user')
    .values({
      id: 'aki',
      name: 'Aki',
      email: 'aki@example.com',
      emailVerified: true,
      createdAt: now,
      updatedAt: now,
    })
    .execute();
  return {
    database,
    async close() {
      await database.destroy();
      await rm(folder, { recursive: true });
    },
  };
}
