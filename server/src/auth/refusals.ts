import type { Database } from '../database/open-database';
import type { Auth } from './create-auth';
import { hasPassword } from './has-password';
import type { Outbox } from './outbox';

export interface Refusal {
  status: number;
  code: string;
  message: string;
}

/** What the product refuses where the authentication library would answer otherwise. */
export function createRefusals({
  database,
  auth,
  outbox,
}: {
  database: Database;
  auth: Auth;
  outbox: Outbox;
}) {
  const countPasswordAttempt = createAttemptCounter();

  const findUser = (email: string) =>
    database.selectFrom('user').select('id').where('email', '=', email).executeTakeFirst();

  async function refuseUnknownAddress(email: string): Promise<Refusal | null> {
    if (!(await findUser(email)))
      return { status: 404, code: 'USER_NOT_FOUND', message: 'No account uses this email' };
    const since = new Date(Date.now() - CODE_WINDOW_MS);
    return (await outbox.countCodes(email, since)) < MAX_CODES
      ? null
      : { ...TOO_MANY_REQUESTS, message: 'Too many emails were requested for this address' };
  }

  const refusals: Record<
    string,
    (call: { email: string; body: object; headers: Headers }) => Promise<Refusal | null>
  > = {
    async 'sign-in/email'({ email }) {
      if (countPasswordAttempt(email) > MAX_PASSWORD_ATTEMPTS) return TOO_MANY_REQUESTS;
      const user = await findUser(email);
      return user && !(await hasPassword(database, user.id))
        ? { status: 401, code: 'PASSWORD_NOT_SET', message: 'This account has no password' }
        : null;
    },
    'email-otp/send-verification-otp': ({ email }) => refuseUnknownAddress(email),
    'email-otp/request-password-reset': ({ email }) => refuseUnknownAddress(email),
    // The library would answer success and send nothing.
    async 'change-email'({ body, headers }) {
      const address = 'newEmail' in body && typeof body.newEmail === 'string' ? body.newEmail : '';
      return (await auth.api.getSession({ headers })) && (await findUser(address.toLowerCase()))
        ? {
            status: 422,
            code: 'USER_ALREADY_EXISTS_USE_ANOTHER_EMAIL',
            message: 'Another account uses this email',
          }
        : null;
    },
    // The library takes a fresh session in place of the password.
    async 'delete-user'({ body, headers }) {
      if ('password' in body && body.password) return null;
      const session = await auth.api.getSession({ headers });
      return session && (await hasPassword(database, session.user.id))
        ? { status: 400, code: 'INVALID_PASSWORD', message: 'Invalid password' }
        : null;
    },
  };

  return async (path: string, body: object, headers: Headers): Promise<Refusal | null> => {
    const email = 'email' in body && typeof body.email === 'string' ? body.email.toLowerCase() : '';
    return (await refusals[path]?.({ email, body, headers })) ?? null;
  };
}

const TOO_MANY_REQUESTS: Refusal = { status: 429, code: 'TOO_MANY_REQUESTS', message: 'Too many requests' };

const MAX_CODES = 5;
const CODE_WINDOW_MS = 10 * 60_000;
const MAX_PASSWORD_ATTEMPTS = 20;
const ATTEMPT_WINDOW_MS = 60_000;

/** Counts the attempts for one address within the running minute. */
function createAttemptCounter() {
  let counts = new Map<string, number>();
  let end = 0;
  return (email: string): number => {
    if (Date.now() >= end) {
      counts = new Map();
      end = Date.now() + ATTEMPT_WINDOW_MS;
    }
    const count = (counts.get(email) ?? 0) + 1;
    counts.set(email, count);
    return count;
  };
}
