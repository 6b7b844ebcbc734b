import type { Database } from '../database/open-database';
import { noteIfRoom } from '../full-disk';

/** Remembers that a learner looked the word up; its latest time counts. */
export async function noteLookup(database: Database, userId: string, text: string): Promise<void> {
  const lookedUpAt = new Date().toISOString();
  await noteIfRoom(
    database
      .insertInto('lookup')
      .values({ userId, text, lookedUpAt })
      .onConflict((conflict) => conflict.doUpdateSet({ lookedUpAt }))
      .execute(),
  );
}
