import { randomUUID } from 'node:crypto';
import type { TypingRecentSession, TypingSessionSave } from '@wendle/common/typing-practice';
import { readClock } from '../learning/learner-clock';
import { findMistakes } from '../typing/find-mistakes';
import { readTypingDeck } from '../typing/typing-deck';
import { noteMistakes, readWords } from '../words/learner-words';
import { forAnyone, forUsers } from './implement';

export const typing = {
  /** A guest's account has no words of its own. */
  deck: forAnyone.app.typing.deck.handler(({ input: { source, language = 'en' }, context }) => {
    const { caller } = context;
    const userId = caller && !caller.isGuest ? caller.id : undefined;
    return readTypingDeck({ services: context, userId, language }, source);
  }),

  recent: forUsers.app.typing.recent.handler(
    async ({ input: { limit, includeSentence }, context: { database, caller } }) => {
      const runs = await database
        .selectFrom('typingRun')
        .select(['id', 'run'])
        .where('userId', '=', caller.id)
        .orderBy('savedAt', 'desc')
        .execute();
      return runs
        .map(({ id, run }): TypingRecentSession => {
          const { title, mode, source, cpm, accuracy }: TypingSessionSave = JSON.parse(run);
          return { id, title, mode, source, cpm, accuracy };
        })
        .filter(({ source }) => includeSentence || source.type !== 'sentence')
        .slice(0, limit);
    },
  ),

  saveSession: forUsers.app.typing.saveSession.handler(async ({ input, context }) => {
    const { database, dictionary, caller } = context;
    const clock = await readClock(database, caller.id);
    const run = JSON.stringify(input);
    await database.transaction().execute(async (transaction) => {
      // Told again by whoever got no answer.
      const known = await transaction
        .selectFrom('typingRun')
        .select('id')
        .where('userId', '=', caller.id)
        .where('run', '=', run)
        .executeTakeFirst();
      if (known) return;
      await transaction
        .insertInto('typingRun')
        .values({ id: randomUUID(), userId: caller.id, run, savedAt: clock.now })
        .execute();
      const words = await readWords({ database: transaction, dictionary }, caller.id);
      await noteMistakes(transaction, caller.id, findMistakes(input, words, dictionary), clock);
    });
    return {};
  }),
};
