import { isPrimaryLanguageCode, type PrimaryLanguageCode } from '@wendle/common';
import type { DailyGoal } from '@wendle/common/contract';
import type { Database } from '../database/open-database';
import { noteIfRoom } from '../full-disk';
import { readClock } from '../learning/learner-clock';
import { readLearner } from '../today/learner';
import { followLevel, levelInForce, planTasks } from '../today/plan-tasks';
import { keepTasks, readTasks } from '../today/planned-tasks';
import { nextToRead, pageQueue } from '../today/queue';
import { articlesOf, buildTodayPlan } from '../today/today-plan';
import { forUsers } from './implement';

export const today = {
  get: forUsers.app.today.get.handler(async ({ input, context }) => {
    const { database, content, caller, origin } = context;
    const clock = await readClock(database, caller.id, input);
    const { today: day } = clock;
    const learner = await readLearner(context, caller.id, clock);
    const planned = await readTasks(database, caller.id, day);
    const tasks = planned ? followLevel(content, learner, day, planned) : planTasks(content, learner, day);
    if (JSON.stringify(tasks) !== JSON.stringify(planned)) {
      await noteIfRoom(keepTasks(database, caller.id, day, tasks));
    }
    const language = toLanguage(input.language);
    return buildTodayPlan(content, learner, day, tasks, { origin, language, marks: learner.marks });
  }),

  nextArticles: forUsers.app.today.nextArticles.handler(async ({ input, context }) => {
    const { database, content, caller, origin } = context;
    const clock = await readClock(database, caller.id, input);
    const learner = await readLearner(context, caller.id, clock);
    const { level } = levelInForce(content, learner);
    const view = { origin, language: toLanguage(input.language), marks: learner.marks };
    if (input.currentArticleId) return nextToRead(content, level, input.currentArticleId, view);
    // The queue stands below the day's tasks and doesn't repeat them.
    const planned = articlesOf(content, (await readTasks(database, caller.id, clock.today)) ?? []);
    return pageQueue(content, level, { ...view, cursor: input.cursor, limit: input.limit, planned });
  }),

  goal: forUsers.app.today.goal.handler(({ context }) => readGoal(context.database, context.caller.id)),

  updateGoal: forUsers.app.today.updateGoal.handler(async ({ input, context: { database, caller } }) => {
    const { articles, clearReviews } = input;
    const changes = {
      ...(articles !== undefined && { goalArticles: articles }),
      ...(clearReviews !== undefined && { goalClearReviews: clearReviews }),
    };
    if (Object.keys(changes).length > 0) {
      await database.updateTable('user').set(changes).where('id', '=', caller.id).execute();
    }
    return readGoal(database, caller.id);
  }),

  track: forUsers.app.today.track.handler(async ({ input, context: { database, caller } }) => {
    const { today: day } = await readClock(database, caller.id, { localDate: input.localDate });
    await database
      .insertInto('todayEvent')
      .values({ userId: caller.id, day, name: input.event, event: JSON.stringify(input) })
      .execute();
    return {};
  }),
};

async function readGoal(database: Database, userId: string): Promise<DailyGoal> {
  const { goalArticles, goalClearReviews } = await database
    .selectFrom('user')
    .select(['goalArticles', 'goalClearReviews'])
    .where('id', '=', userId)
    .executeTakeFirstOrThrow();
  return { articles: goalArticles, clearReviews: goalClearReviews === 1 };
}

function toLanguage(text: string | undefined): PrimaryLanguageCode {
  return isPrimaryLanguageCode(text) ? text : 'en';
}
