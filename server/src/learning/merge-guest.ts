import { versionOf } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { Database } from '../database/open-database';
import { markArticle } from './article-marks';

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
