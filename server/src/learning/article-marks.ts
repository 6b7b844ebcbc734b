import type { ArticleProgress, ReadingStep } from '@wendle/common/contract';
import type { Selectable, Transaction } from 'kysely';
import type { FoundVersion } from '../articles/find-version';
import type { StoryVersion } from '../content/story';
import type { Database } from '../database/open-database';
import type { ArticleMarkTable, Tables } from '../database/tables';

export type ArticleMark = Selectable<ArticleMarkTable>;

/** A learner's marks by version; nobody has none. */
export async function readMarks(database: Database, userId?: string): Promise<Map<string, ArticleMark>> {
  if (!userId) return new Map();
  const marks = await database.selectFrom('articleMark').selectAll().where('userId', '=', userId).execute();
  return new Map(marks.map((mark) => [mark.versionId, mark]));
}

/** A version without questions has nothing left to answer. */
export function progressOf(version: StoryVersion, mark: ArticleMark | undefined): ArticleProgress {
  return {
    read: Boolean(mark?.readOn),
    audio: Boolean(mark?.audioOn),
    quiz: Boolean(mark?.quizOn) || version.exercises.length === 0,
  };
}

/**
 * Notes that a learner was at a version, and which step was completed, if any. A step keeps its first day, and the
 * day of the last one is the day on which the version is finished. It may tell of a moment long past.
 */
export async function markArticle(
  transaction: Transaction<Tables>,
  userId: string,
  { story, version }: FoundVersion,
  day: string,
  step?: ReadingStep,
  at = new Date().toISOString(),
): Promise<ArticleProgress> {
  const stored = await transaction
    .selectFrom('articleMark')
    .selectAll()
    .where('userId', '=', userId)
    .where('versionId', '=', version.slug)
    .executeTakeFirst();
  const mark: ArticleMark = {
    ...(stored ?? { readOn: null, audioOn: null, quizOn: null, finishedOn: null }),
    userId,
    versionId: version.slug,
    storyId: story.id,
    lastAt: stored && stored.lastAt > at ? stored.lastAt : at,
  };
  if (step) mark[`${step}On`] ??= day;
  const progress = progressOf(version, mark);
  if (progress.read && progress.audio && progress.quiz) mark.finishedOn ??= day;
  await transaction
    .insertInto('articleMark')
    .values(mark)
    .onConflict((conflict) => conflict.doUpdateSet(mark))
    .execute();
  return progress;
}
