import { effectiveReadSeconds, isEffectiveRead } from '@wendle/common';
import { findVersion } from '../articles/find-version';
import { markArticle } from '../learning/article-marks';
import { checkLocalDay } from '../learning/local-day';
import { readSidebar } from '../learning/sidebar';
import { forUsers } from './implement';

export const learning = {
  recordReading: forUsers.app.learning.recordReading.handler(
    async ({ input, context: { database, content, caller } }) => {
      const day = checkLocalDay(input.localDate);
      const found = findVersion(content, input.articleVersionId);
      const versionId = found.version.slug;
      return database.transaction().execute(async (transaction) => {
        await transaction
          .insertInto('readingTime')
          .values({ userId: caller.id, day, versionId, seconds: input.seconds })
          .onConflict((conflict) =>
            conflict.doUpdateSet(({ ref, eb }) => ({
              seconds: eb(ref('readingTime.seconds'), '+', input.seconds),
            })),
          )
          .execute();
        const { total } = await transaction
          .selectFrom('readingTime')
          .select(({ fn }) => fn.sum<number>('seconds').as('total'))
          .where('userId', '=', caller.id)
          .where('versionId', '=', versionId)
          .executeTakeFirstOrThrow();
        const isRead = total >= effectiveReadSeconds(found.version.estimatedMinutes);
        return markArticle(transaction, caller.id, found, day, isRead ? 'read' : undefined);
      });
    },
  ),

  recordAudio: forUsers.app.learning.recordAudio.handler(
    async ({ input, context: { database, content, caller } }) => {
      const day = checkLocalDay(input.localDate);
      const found = findVersion(content, input.articleVersionId);
      await database
        .transaction()
        .execute((transaction) => markArticle(transaction, caller.id, found, day, 'audio'));
      return {};
    },
  ),

  recordReadingSummary: forUsers.app.learning.recordReadingSummary.handler(
    async ({ input, context: { database, content, caller } }) => {
      const { articleId: _, articleVersionId, localDate, ...visit } = input;
      const day = checkLocalDay(localDate);
      const found = findVersion(content, articleVersionId);
      const isRead = isEffectiveRead({ ...visit, estimatedMinutes: found.version.estimatedMinutes });
      await database.transaction().execute(async (transaction) => {
        await transaction
          .insertInto('readingSummary')
          .values({ userId: caller.id, versionId: found.version.slug, day, ...visit })
          .execute();
        await markArticle(transaction, caller.id, found, day, isRead ? 'read' : undefined);
      });
      return {};
    },
  ),

  sidebar: forUsers.app.learning.sidebar.handler(({ input, context: { database, caller } }) =>
    readSidebar(database, caller.id, input.localDate && checkLocalDay(input.localDate)),
  ),
};
