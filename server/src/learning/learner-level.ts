import { type JlptLevel, SENTENCE_BUILDER_DEFAULT_LEVEL } from '@wendle/common';
import type { Database } from '../database/open-database';

/** What the learner has chosen, or else what a test has found. Without either, texts are written at `fallback`. */
export async function readLevel(
  database: Database,
  userId: string,
  fallback: JlptLevel = SENTENCE_BUILDER_DEFAULT_LEVEL,
): Promise<JlptLevel> {
  const user = database
    .selectFrom('user')
    .select(['articleReadingLevel', 'assessedJlptLevel'])
    .where('id', '=', userId);
  const { articleReadingLevel, assessedJlptLevel } = await user.executeTakeFirstOrThrow();
  return articleReadingLevel ?? assessedJlptLevel ?? fallback;
}
