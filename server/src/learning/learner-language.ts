import type { PrimaryLanguageCode } from '@wendle/common';
import type { Database } from '../database/open-database';

/** The language in which a learner has words explained, for the calls that don't name it. */
export async function readLanguage(database: Database, userId: string): Promise<PrimaryLanguageCode> {
  const user = database.selectFrom('user').select('primaryLanguage').where('id', '=', userId);
  return (await user.executeTakeFirstOrThrow()).primaryLanguage;
}
