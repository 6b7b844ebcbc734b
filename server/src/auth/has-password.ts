import type { Database } from '../database/open-database';

export async function hasPassword(database: Database, userId: string): Promise<boolean> {
  const account = await database
    .selectFrom('account')
    .select('id')
    .where('userId', '=', userId)
    .where('providerId', '=', 'credential')
    .where('password', 'is not', null)
    .executeTakeFirst();
  return account !== undefined;
}
