import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { VOCABULARY_TOPIC_LIMITS } from '@wendle/common';
import type { Auth } from '../auth/create-auth';
import type { Database } from '../database/open-database';
import { headersWithoutCookies } from '../http/headers';
import { sendText } from '../http/send';
import { readClock } from '../learning/learner-clock';
import { createWorkThread } from '../threads/work-thread';
import type { Handout } from './compose-handout';

export const HANDOUT_PATH = '/handouts';

export interface Handouts {
  /** Null when the learner has made all that one day allows. */
  make(userId: string, handout: Handout): Promise<{ id: string; remainingToday: number } | null>;
  close(): Promise<void>;
}

export async function createHandouts(database: Database): Promise<Handouts> {
  // What was being made when the server ended counts for nothing.
  await database.deleteFrom('handout').where('pdf', 'is', null).execute();
  const thread = createWorkThread<Handout, Uint8Array>(new URL('./handout-worker.mjs', import.meta.url));
  return {
    async make(userId, handout) {
      const id = randomUUID();
      const remainingToday = await reserve(database, userId, id);
      if (remainingToday === null) return null;
      try {
        const pdf = Buffer.from(await thread.run(handout));
        await database.updateTable('handout').set({ pdf }).where('id', '=', id).execute();
      } catch (error) {
        await database.deleteFrom('handout').where('id', '=', id).execute();
        throw error;
      }
      return { id, remainingToday };
    },
    close: () => thread.close(),
  };
}

/** Counts a handout before it is made: those that are asked for at the same time count too. */
function reserve(database: Database, userId: string, id: string): Promise<number | null> {
  return database.transaction().execute(async (transaction) => {
    const { today: day } = await readClock(transaction, userId);
    // An app fetches its handout at once, so that those of other days serve nobody.
    await transaction.deleteFrom('handout').where('userId', '=', userId).where('day', '!=', day).execute();
    const made = await transaction.selectFrom('handout').select('id').where('userId', '=', userId).execute();
    const left = VOCABULARY_TOPIC_LIMITS.handoutDailyLimit - made.length;
    if (left <= 0) return null;
    await transaction.insertInto('handout').values({ id, userId, day, pdf: null }).execute();
    return left - 1;
  });
}

/** Only whoever made a handout may fetch it. */
export async function answerHandout(
  { auth, database }: { auth: Auth; database: Database },
  request: IncomingMessage,
  response: ServerResponse,
  url: URL,
): Promise<void> {
  const session = await auth.api.getSession({ headers: headersWithoutCookies(request) });
  if (!session) return sendText(response, 401, 'Sign in to open this handout');
  const [id = ''] = url.pathname.slice(HANDOUT_PATH.length + 1).split('/');
  const handout = await database
    .selectFrom('handout')
    .select('pdf')
    .where('id', '=', id)
    .where('userId', '=', session.user.id)
    .executeTakeFirst();
  if (!handout?.pdf) return sendText(response, 404, 'No such handout');
  const pdf = Buffer.from(handout.pdf);
  response
    .writeHead(200, {
      'cache-control': 'private, no-store',
      'content-length': pdf.length,
      'content-type': 'application/pdf',
      'x-content-type-options': 'nosniff',
    })
    .end(pdf);
}
