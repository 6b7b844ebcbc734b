import { effectiveReadSeconds, isEffectiveRead } from '@wendle/common';
import { coverUrl, originalTitle } from '../articles/article-list';
import { findVersion, versionOf } from '../articles/find-version';
import { markArticle } from '../learning/article-marks';
import { readClock } from '../learning/learner-clock';
import { readLanguage } from '../learning/learner-language';
import { readSidebar } from '../learning/sidebar';
import { readWeekly } from '../learning/weekly';
import { readOverview } from '../review/overview';
import { forUsers } from './implement';
import { review } from './review';

export const learning = {
  recordReading: forUsers.app.learning.recordReading.handler(
    async ({ input, context: { database, content, caller } }) => {
      const { today: day } = await readClock(database, caller.id, input);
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
      const { today: day } = await readClock(database, caller.id, input);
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
      const { today: day } = await readClock(database, caller.id, { localDate });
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

  sidebar: forUsers.app.learning.sidebar.handler(async ({ input, context }) => {
    const { database, caller } = context;
    return readSidebar(context, caller.id, await readClock(database, caller.id, input));
  }),

  weekly: forUsers.app.learning.weekly.handler(async ({ input, context }) => {
    const { database, caller } = context;
    return readWeekly(context, caller.id, await readClock(database, caller.id, input));
  }),

  /** The versions that count as read, the latest first. */
  history: forUsers.app.learning.history.handler(
    async ({ input: { page, limit, language = 'en' }, context: { database, content, caller, origin } }) => {
      const read = await database
        .selectFrom('articleMark')
        .select(['versionId', 'readOn'])
        .where('userId', '=', caller.id)
        .where('readOn', 'is not', null)
        .orderBy('readOn', 'desc')
        .orderBy('lastAt', 'desc')
        .execute();
      const items = read.flatMap(({ versionId, readOn }) => {
        const found = versionOf(content, versionId);
        if (!found) return [];
        const { story, version } = found;
        return {
          id: version.slug,
          slug: version.slug,
          titleJa: version.titleJa,
          originalTitle: originalTitle(story),
          titlePrimary: version.title[language],
          jlptLevel: version.jlptLevel,
          coverImageUrl: coverUrl(origin, story),
          completedAt: readOn ?? undefined,
        };
      });
      const start = (page - 1) * limit;
      return { items: items.slice(start, start + limit), totalPages: Math.ceil(items.length / limit) };
    },
  ),

  review,

  vocabulary: {
    overview: forUsers.app.learning.vocabulary.overview.handler(async ({ input, context }) => {
      const { database, caller } = context;
      const language = await readLanguage(database, caller.id);
      return readOverview(context, caller.id, input, language, await readClock(database, caller.id));
    }),
  },
};
