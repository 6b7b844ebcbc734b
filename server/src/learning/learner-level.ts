import { type JlptLevel, SENTENCE_BUILDER_DEFAULT_LEVEL } from '@wendle/common';
import type { Database } from '../database/open-database';

/** At which texts are written for a learner who doesn't choose a level. */
export async function readLevel(database: Database, userId: string): Promise<JlptLevel> {
  const user = database
    .selectFrom('user')
    .select(['articleReadingLevel', 'assessedJlptLevel'])
    .where('id', '=', userId);
  const { articleReadingLevel, assessedJlptLevel } = await user.executeTakeFirstOrThrow();
  return articleReadingLevel ?? assessedJlptLevel ?? SENTENCE_BUILDER_DEFAULT_LEVEL;
}
