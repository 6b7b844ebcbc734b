import { ORPCError } from '@orpc/server';
import type { Database } from '../database/open-database';
import { keepAchievements } from '../learning/achievements';
import { readClock } from '../learning/learner-clock';
import { countReviews } from '../review/count-reviews';
import { readNextStep, readQuestions, submitAnswer } from '../review/rounds';
import { startRound } from '../review/start-round';
import { forgetWord, readWords } from '../words/learner-words';
import { isSaved } from '../words/word';
import { forUsers } from './implement';

export const review = {
  getSettings: forUsers.app.learning.review.getSettings.handler(async ({ context }) => {
    const { database, caller } = context;
    const { reviewMode, reviewBatchSize } = await readChoices(database, caller.id);
    const words = await readWords(context, caller.id);
    const counts = countReviews(words, await readClock(database, caller.id));
    const savedCount = words.filter(isSaved).length;
    return { mode: reviewMode, batchSize: reviewBatchSize, ...counts, all: counts, savedCount };
  }),

  updateSettings: forUsers.app.learning.review.updateSettings.handler(
    async ({ input: { batchSize, mode }, context: { database, caller } }) => {
      await database
        .updateTable('user')
        .set({ reviewBatchSize: batchSize, ...(mode && { reviewMode: mode }) })
        .where('id', '=', caller.id)
        .execute();
      return {};
    },
  ),

  /**
   * What the call leaves out comes from the learner's choices, and the mode of a review becomes his choice. New words
   * are shown with their meanings unless he asks otherwise: nobody can type or hear out what he has never met.
   */
  start: forUsers.app.learning.review.start.handler(async ({ input, context }) => {
    const { database, caller } = context;
    const { primaryLanguage, reviewBatchSize, reviewMode } = await readChoices(database, caller.id);
    const { kind = 'review', source = { type: 'all' }, count = reviewBatchSize } = input;
    const mode = input.mode ?? (kind === 'learn' ? 'choice' : reviewMode);
    if (kind === 'review')
      await database.updateTable('user').set({ reviewMode: mode }).where('id', '=', caller.id).execute();
    const order = { kind, source, count, mode, language: primaryLanguage };
    return startRound(context, caller.id, order, await readClock(database, caller.id));
  }),

  questions: forUsers.app.learning.review.questions.handler(
    async ({ input, context: { database, caller } }) => ({
      questions: await readQuestions(database, caller.id, input.sessionId),
    }),
  ),

  submit: forUsers.app.learning.review.submit.handler(async ({ input, context: { database, caller } }) =>
    submitAnswer(database, caller.id, input, await readClock(database, caller.id)),
  ),

  next: forUsers.app.learning.review.next.handler(({ input, context: { database, caller } }) =>
    readNextStep(database, caller.id, input.sessionId),
  ),

  resetWord: forUsers.app.learning.review.resetWord.handler(async ({ input, context }) => {
    const { database, caller } = context;
    await keepAchievements(context, caller.id);
    const clock = await readClock(database, caller.id);
    const isOwn = await forgetWord(database, caller.id, input.vocabularyBookmarkId, clock);
    if (!isOwn) throw new ORPCError('NOT_FOUND');
    return {};
  }),
};

const readChoices = (database: Database, userId: string) =>
  database
    .selectFrom('user')
    .select(['primaryLanguage', 'reviewBatchSize', 'reviewMode'])
    .where('id', '=', userId)
    .executeTakeFirstOrThrow();
