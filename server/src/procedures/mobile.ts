import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { MobileConfig } from '@wendle/common/contract';
import { findArticlesWith } from '../articles/articles-with-word';
import { adoptReading, mergeGuest } from '../learning/merge-guest';
import { forAnyone, forUsers } from './implement';
import { topicHandout } from './topic-handout';

export const mobile = {
  /** Read afresh from `mobile-config.json` in the data folder, so that an update can be tried while the server runs. */
  config: forAnyone.app.mobile.config.handler(async ({ context }): Promise<MobileConfig> => {
    const path = join(context.settings.dataFolder, 'mobile-config.json');
    const text = await readFile(path, 'utf8').catch(() => '{}');
    return { ...DEFAULTS, ...JSON.parse(text) };
  }),

  vocabularyArticles: forAnyone.app.mobile.vocabularyArticles.handler(({ input, context }) => {
    const { text, page, limit, language = 'en' } = input;
    const found = findArticlesWith(context, text, language);
    return { items: found.slice((page - 1) * limit, page * limit) };
  }),

  topicHandout,

  guest: {
    merge: forUsers.app.mobile.guest.merge.handler(
      async ({ input, context: { auth, database, content, caller } }) => {
        const isToken = /^[\x21-\x7e]+$/.test(input.guestToken);
        const headers = new Headers(isToken ? { authorization: `Bearer ${input.guestToken}` } : {});
        const guest = (await auth.api.getSession({ headers }))?.user;
        if (!guest?.isAnonymous) return { status: 'guest_not_found' };
        await mergeGuest(database, content, guest.id, caller.id);
        return { status: 'merged' };
      },
    ),

    adoptReading: forUsers.app.mobile.guest.adoptReading.handler(
      async ({ input, context: { database, content, caller } }) => {
        await adoptReading(database, content, caller.id, input);
        return {};
      },
    ),
  },

  push: {
    /** The latest owner keeps a device's token. No pushes are sent: the app goes on reminding by itself. */
    register: forUsers.app.mobile.push.register.handler(async ({ input, context: { database, caller } }) => {
      const { pushToken: token, ...registration } = input;
      const row = {
        token,
        userId: caller.id,
        sessionId: caller.sessionId,
        registration: JSON.stringify(registration),
        registeredAt: new Date().toISOString(),
      };
      await database
        .insertInto('pushToken')
        .values(row)
        .onConflict((conflict) => conflict.doUpdateSet(row))
        .execute();
      return { serverFollowup: false };
    }),

    unregister: forUsers.app.mobile.push.unregister.handler(
      async ({ input, context: { database, caller } }) => {
        await database
          .deleteFrom('pushToken')
          .where('token', '=', input.pushToken)
          .where('userId', '=', caller.id)
          .execute();
        return {};
      },
    ),
  },
};

const DEFAULTS: MobileConfig = {
  minSupportedVersion: '0.0.0',
  latestVersion: '0.0.0',
  storeUrl: null,
  features: {},
  capabilities: { vocabularyArticles: true },
};
