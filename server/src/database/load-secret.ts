import { randomBytes } from 'node:crypto';
import type { Database } from './open-database';

/** Made at the first start and kept with the data, so that what it signs outlives the process. */
export async function loadSecret(database: Database, name: 'sessions' | 'speech'): Promise<string> {
  await database
    .insertInto('secret')
    .values({ name, value: randomBytes(32).toString('base64url') })
    .onConflict((conflict) => conflict.doNothing())
    .execute();
  const row = database.selectFrom('secret').select('value').where('name', '=', name);
  return (await row.executeTakeFirstOrThrow()).value;
}
