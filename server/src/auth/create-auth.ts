import { matchLocaleTag, PRIMARY_LANGUAGE_CODES } from '@wendle/common';
import { betterAuth } from 'better-auth';
import { anonymous, bearer, emailOTP } from 'better-auth/plugins';
import { loadSecret } from '../database/load-secret';
import type { Database } from '../database/open-database';
import { deleteUploads } from '../media/uploads';
import type { Settings } from '../settings';
import type { Outbox } from './outbox';
import { passwordHash } from './password-hash';

export const AUTH_PATH = '/api/mobile-auth';

export type Auth = Awaited<ReturnType<typeof createAuth>>;

/** Accounts, passwords, codes and sessions. A session travels as a bearer token only. */
export async function createAuth(database: Database, outbox: Outbox, settings: Settings) {
  const { origins } = settings;
  return betterAuth({
    basePath: AUTH_PATH,
    secret: await loadSecret(database, 'sessions'),
    database: { db: database, type: 'sqlite', transaction: true },
    trustedOrigins: (request) => (request ? [...origins, new URL(request.url).origin] : origins),
    // A session never travels as a cookie, so no other site's page can use one. Where links may lead is checked.
    advanced: { disableCSRFCheck: true, disableOriginCheck: false },
    telemetry: { enabled: false },
    logger: { level: 'error' },
    // The library counts by network address, and every caller of a local server has the same one.
    rateLimit: { enabled: false },
    session: { expiresIn: 60 * DAY_S, updateAge: DAY_S },
    emailAndPassword: {
      enabled: true,
      minPasswordLength: 8,
      maxPasswordLength: 128,
      password: passwordHash,
      // Whoever forgot the password may have lost a device, too.
      revokeSessionsOnPasswordReset: true,
    },
    emailVerification: {
      sendVerificationEmail: ({ user, url }, request) => {
        const language = mailLanguage(request?.headers);
        return outbox.put({
          userId: user.id,
          kind: 'email-change',
          recipient: user.email,
          secret: `${url}&language=${language}`,
          language,
        });
      },
    },
    user: {
      changeEmail: { enabled: true },
      deleteUser: {
        enabled: true,
        // The tables let go of the account's rows by themselves, but codes are known by the address alone.
        async afterDelete({ id, email }) {
          const codes = ['sign-in', 'forget-password'].map((type) => `${type}-otp-${email}`);
          await database.deleteFrom('verification').where('identifier', 'in', codes).execute();
          await deleteUploads(settings, id);
        },
      },
      additionalFields: {
        role: { type: 'string', required: false, input: false },
        primaryLanguage: { type: 'string', required: false, input: false, returned: false },
      },
    },
    plugins: [
      bearer(),
      // A guest's account is kept until its owner has taken over what it holds.
      anonymous({ disableDeleteAnonymousUser: true }),
      emailOTP({
        otpLength: 6,
        expiresIn: 10 * 60,
        allowedAttempts: 3,
        disableSignUp: true,
        sendVerificationOTP: ({ email, otp, type }, context) =>
          outbox.put({
            kind: type === 'forget-password' ? 'password-code' : 'sign-in-code',
            recipient: email,
            secret: otp,
            language: mailLanguage(context?.headers),
          }),
      }),
    ],
    databaseHooks: {
      user: {
        create: {
          before: async (user, context) => ({
            data: {
              ...user,
              // Entering an unconfirmed address by code would delete the account's password and sessions.
              emailVerified: !user.isAnonymous,
              primaryLanguage: toLanguage(context?.body?.signupLanguage) ?? mailLanguage(context?.headers),
            },
          }),
        },
      },
    },
  });
}

const DAY_S = 24 * 60 * 60;

function mailLanguage(headers: Headers | undefined) {
  return toLanguage(headers?.get('x-wendle-locale')) ?? 'en';
}

export function toLanguage(tag: unknown) {
  return matchLocaleTag(typeof tag === 'string' ? tag : null, PRIMARY_LANGUAGE_CODES);
}
