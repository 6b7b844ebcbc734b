import { ORPCError } from '@orpc/server';
import type { UserProfile } from '@wendle/common/contract';
import { hasPassword } from '../auth/has-password';
import type { Database } from '../database/open-database';
import { toKeptPicture, toPictureAddress } from '../media/uploads';
import { forUsers } from './implement';

export const user = {
  getProfile: forUsers.app.user.getProfile.handler(({ context }) =>
    readProfile(context.database, context.caller.id, context.origin),
  ),

  updateProfile: forUsers.app.user.updateProfile.handler(async ({ input, context }) => {
    const { database, caller, origin } = context;
    const { levelChangeSource, ...changes } = input;
    if (changes.image) changes.image = toKeptPicture(changes.image, caller.id);
    const now = new Date().toISOString();
    return database.transaction().execute(async (transaction) => {
      const { articleReadingLevel: from, assessedJlptLevel } = await transaction
        .selectFrom('user')
        .select(['articleReadingLevel', 'assessedJlptLevel'])
        .where('id', '=', caller.id)
        .executeTakeFirstOrThrow();
      const to = changes.articleReadingLevel;
      if (to !== undefined && to !== from) {
        await transaction
          .insertInto('levelChange')
          .values({
            userId: caller.id,
            // Until one is chosen, the tested level holds.
            fromLevel: from ?? assessedJlptLevel,
            toLevel: to,
            source: levelChangeSource ?? 'manual',
            changedAt: now,
          })
          .execute();
      }
      await transaction
        .updateTable('user')
        .set({ ...changes, updatedAt: now })
        .where('id', '=', caller.id)
        .execute();
      return readProfile(transaction, caller.id, origin);
    });
  }),

  getLinkedAccounts: forUsers.app.user.getLinkedAccounts.handler(
    async ({ context: { database, caller } }) => {
      const accounts = await database
        .selectFrom('account')
        .innerJoin('user', 'user.id', 'account.userId')
        .select(['account.id', 'providerId', 'accountId', 'email'])
        .where('userId', '=', caller.id)
        .orderBy('account.createdAt')
        .execute();
      // Whoever signs in with a password knows the account by its address.
      return accounts.map(({ email, ...account }) =>
        account.providerId === 'credential' ? { ...account, accountId: email } : account,
      );
    },
  ),

  getSessions: forUsers.app.user.getSessions.handler(async ({ context: { database, caller } }) => {
    const sessions = await database
      .selectFrom('session')
      .select(['id', 'userAgent', 'ipAddress', 'createdAt'])
      .where('userId', '=', caller.id)
      .where('expiresAt', '>', new Date().toISOString())
      .orderBy('createdAt', 'desc')
      .execute();
    return sessions.map(({ id, userAgent, ipAddress, createdAt }) => ({
      id,
      isCurrent: id === caller.sessionId,
      ...(userAgent && { userAgent }),
      ...(ipAddress && { ipAddress }),
      createdAt,
    }));
  }),

  revokeSession: forUsers.app.user.revokeSession.handler(async ({ input, context: { database, caller } }) => {
    const { numDeletedRows } = await database
      .deleteFrom('session')
      .where('id', '=', input.sessionId)
      .where('userId', '=', caller.id)
      .executeTakeFirst();
    if (numDeletedRows === 0n) throw new ORPCError('NOT_FOUND');
    return {};
  }),

  setPassword: forUsers.app.user.setPassword.handler(
    async ({ input, context: { auth, database, caller, headers } }) => {
      if (await hasPassword(database, caller.id)) {
        throw new ORPCError('BAD_REQUEST', { message: 'This account already has a password' });
      }
      await auth.api.setPassword({ body: { newPassword: input.newPassword }, headers });
      return {};
    },
  ),
};

async function readProfile(database: Database, userId: string, origin: string): Promise<UserProfile> {
  const row = await database
    .selectFrom('user')
    .selectAll()
    .where('id', '=', userId)
    .executeTakeFirstOrThrow();
  return {
    id: row.id,
    name: row.name,
    email: row.email,
    image: row.image && toPictureAddress(origin, row.image),
    bio: row.bio,
    primaryLanguage: row.primaryLanguage,
    articleReadingLevel: row.articleReadingLevel,
    assessedJlptLevel: row.assessedJlptLevel,
    articleRecommendLevel: row.articleRecommendLevel === 1,
    articleUnreadOnly: row.articleUnreadOnly === 1,
    highlightBookmarkedVocabulary: row.highlightBookmarkedVocabulary === 1,
    articleAudioSpeakerId: row.articleAudioSpeakerId,
    hasCredential: await hasPassword(database, userId),
  };
}
