import { isCalendarDay } from '@wendle/common';
import type { ContractInputs } from '@wendle/common/contract';
import { findBySlug, versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { Database } from '../database/open-database';
import { markArticle, readMarks } from './article-marks';

/** Gives a user what a guest's account holds, and ends that account. What the user has already stays as it is. */
export async function mergeGuest(
  database: Database,
  content: Content,
  guestId: string,
  userId: string,
): Promise<void> {
  await database.transaction().execute(async (transaction) => {
    const attempts = await transaction
      .selectFrom('quizAttempt')
      .selectAll()
      .where('userId', '=', guestId)
      .execute();
    if (attempts.length > 0) {
      await transaction
        .insertInto('quizAttempt')
        .values(attempts.map((attempt) => ({ ...attempt, userId, isCorrect: attempt.isCorrect === 1 })))
        .onConflict((conflict) => conflict.doNothing())
        .execute();
    }
    const marks = await transaction
      .selectFrom('articleMark')
      .selectAll()
      .where('userId', '=', guestId)
      .execute();
    for (const { versionId, quizOn } of marks) {
      const found = versionOf(content, versionId);
      if (found && quizOn) await markArticle(transaction, userId, found, quizOn, 'quiz');
    }
    await transaction.updateTable('toolJob').set({ userId }).where('userId', '=', guestId).execute();
    await transaction.deleteFrom('user').where('id', '=', guestId).execute();
  });
}

/** Notes the texts that a guest has read, each on its own day. How long that took, nobody knows. */
export async function adoptReading(
  database: Database,
  content: Content,
  userId: string,
  { reads, level: guestLevel }: ContractInputs['app']['mobile']['guest']['adoptReading'],
): Promise<void> {
  await database.transaction().execute(async (transaction) => {
    const { articleReadingLevel } = await transaction
      .selectFrom('user')
      .select('articleReadingLevel')
      .where('id', '=', userId)
      .executeTakeFirstOrThrow();
    const marks = await readMarks(transaction, userId);
    const known = new Set([...marks.values()].flatMap(({ storyId, readOn }) => (readOn ? [storyId] : [])));
    for (const [place, { articleId, localDate, level }] of reads.entries()) {
      const isStory = content.stories.some(({ id }) => id === articleId);
      // Without its level, a text that was read could be the one that the account knows.
      const isKnown = !level && known.has(articleId);
      if (!isStory || isKnown || !isCalendarDay(localDate)) continue;
      const found = findBySlug(content, articleId, level ?? guestLevel ?? articleReadingLevel);
      // Moments of one day keep the order of reading.
      const at = new Date(Date.parse(localDate) + place).toISOString();
      await markArticle(transaction, userId, found, localDate, 'read', at);
      await transaction
        .insertInto('guestReadingDay')
        .values({ userId, versionId: found.version.slug, day: localDate })
        .onConflict((conflict) => conflict.doNothing())
        .execute();
    }
  });
}
