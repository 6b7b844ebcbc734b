import { isRecord, LOCALE_HEADER } from '@wendle/common';
import { getActiveLocale } from '@/i18n/active-locale';
import { httpFetch, readText } from '@/platform/http';
import { MobileAuthError } from './auth-errors';
import { SITE_ORIGIN } from './build-settings';
import { clientHeaders } from './client-metadata';
import { endedSessions } from './ended-sessions';
import { type GuestAccount, guestAccountStore } from './guest-account-store';
import { sessionRefusals } from './mobile-rpc';
import { type SessionUser, sessionStore } from './session-store';
import { timedRequest } from './timed-request';
import { uiLanguageStore } from './ui-language-store';

export interface AuthUser extends SessionUser {
  isAnonymous: boolean;
}

export interface AuthSession {
  session: Record<string, unknown>;
  user: AuthUser;
}

export interface PasswordChange {
  currentPassword: string;
  newPassword: string;
  revokeOtherSessions: boolean;
}

interface RequestOptions {
  method?: 'GET' | 'POST';
  body?: unknown;
  signal?: AbortSignal;
  /** Sends this token in place of the session's, or none; the session's store stays as it is. */
  bearer?: { token: string | null };
  /** A success without a readable answer is a broken connection. */
  requireBody?: boolean;
  /** A token in the answer belongs to a new session and replaces whatever is stored, unless that is given up. */
  signIn?: { givenUp?: AbortSignal };
}

interface Answer {
  body: unknown;
  /** The session token that came with the answer and is now stored. */
  storedToken: string | null;
}

export const AUTH_REQUEST_TIMEOUT_MS = 30_000;
export const NEW_ACCOUNT_WINDOW_MS = 120_000;

/** The code of a sign-in that nobody waits for any more. */
export const SIGN_IN_GIVEN_UP = 'ERR_REQUEST_CANCELED';

const CHECK = 'get-session';

const networkError = () => new MobileAuthError({ status: 0, code: 'NETWORK_ERROR' });

/** While the password changes, the server has ended this device's session and the new token is on its way. */
let passwordChange: Promise<void> | null = null;
/** The token from before the last change of the password. */
let replacedToken: string | null = null;

/** The one client of the account service. It keeps the stored session token up to date. */
export const mobileAuth = {
  async getSession(): Promise<AuthSession | null> {
    await passwordChange;
    const token = await sessionStore.getToken().catch(() => null);
    const session = await askForSession(token);
    const isOutdated = !session && token !== null && token === replacedToken;
    return isOutdated ? mobileAuth.getSession() : session;
  },

  signInEmail: (email: string, password: string, givenUp?: AbortSignal) =>
    signIn('sign-in/email', { email: email.trim(), password }, givenUp),

  async signUpEmail(
    email: string,
    password: string,
    name = '',
    givenUp?: AbortSignal,
  ): Promise<AuthSession | null> {
    const address = email.trim();
    const signupLanguage = await uiLanguageStore.guestLanguage().catch(() => undefined);
    const shownName = name.trim() || address.split('@', 1)[0] || address;
    return signIn('sign-up/email', { email: address, password, name: shownName, signupLanguage }, givenUp);
  },

  signInEmailOtp: (email: string, code: string, givenUp?: AbortSignal) =>
    signIn('sign-in/email-otp', { email: email.trim(), otp: code.trim() }, givenUp),

  sendEmailOtp: (email: string) =>
    post('email-otp/send-verification-otp', { email: email.trim(), type: 'sign-in' }),

  requestPasswordReset: (email: string) => post('email-otp/request-password-reset', { email: email.trim() }),

  resetPassword: (email: string, code: string, password: string) =>
    post('email-otp/reset-password', { email: email.trim(), otp: code.trim(), password }),

  /** The device holds no session from `onLeft` on. `endSessions` tells the server. */
  async signOut(onLeft: () => void): Promise<void> {
    const token = await sessionStore.getToken().catch(() => null);
    if (token) endedSessions.update((tokens) => [...tokens, token]);
    const cleared = sessionStore.clear();
    await cleared.catch(() => {});
    onLeft();
    await cleared;
  },

  /** Ends on the server what has ended here, also in an earlier run. False while some of it is left. */
  async endSessions(): Promise<boolean> {
    await endedSessions.load();
    const end = async (ended: string) => {
      try {
        await post('sign-out', {}, { bearer: { token: ended } });
      } catch (error) {
        if (!isRefusal(error)) return;
      }
      endedSessions.update((tokens) => tokens.filter((token) => token !== ended));
    };
    await Promise.all(endedSessions.get().map(end));
    return endedSessions.get().length === 0;
  },

  async changePassword(change: PasswordChange): Promise<void> {
    const token = await sessionStore.getToken();
    const answer = post('change-password', change);
    const noteToken = async () => {
      if ((await sessionStore.getToken()) !== token) replacedToken = token;
    };
    passwordChange = answer
      .then(noteToken)
      .catch(() => {})
      .finally(() => {
        passwordChange = null;
      });
    await answer;
  },

  changeEmail: (newEmail: string) => post('change-email', { newEmail: newEmail.trim(), callbackURL: '/' }),

  async deleteUser(password?: string): Promise<void> {
    const token = await sessionStore.getToken();
    await post('delete-user', password ? { password } : {});
    await forgetToken(token);
  },

  async createGuestAccount(previousUserIds: string[] = []): Promise<GuestAccount> {
    const answer = await post('sign-in/anonymous', {}, { bearer: { token: null } });
    const token = textField(answer, 'token');
    const userId = textField(objectField(answer, 'user'), 'id');
    if (!token || !userId) throw new MobileAuthError({ status: 500 });
    const account = { userId, token, ...(previousUserIds.length > 0 ? { previousUserIds } : {}) };
    await guestAccountStore.set(account);
    return account;
  },

  /** The guest account's user while the server still knows it, else null. */
  async checkGuestAccount({ userId, token }: GuestAccount): Promise<AuthUser | null> {
    try {
      const session = readSession(await request(CHECK, { bearer: { token } }));
      return session?.user.isAnonymous && session.user.id === userId ? session.user : null;
    } catch (error) {
      if (error instanceof MobileAuthError && error.status === 401) return null;
      throw error;
    }
  },

  /** Exists in builds for another platform only. */
  async signInWithApple(_onNewAccount?: () => void): Promise<AuthSession | null> {
    throw new MobileAuthError({ status: 400, code: 'APPLE_UNAVAILABLE' });
  },

  completeSignIn,
};

/** Whether an account was made just now, by the server's clock. */
export function isNewAccount(createdAt: string | undefined, serverDate: string | undefined): boolean {
  const age = Date.parse(serverDate ?? '') - Date.parse(createdAt ?? '');
  return age >= -1_000 && age <= NEW_ACCOUNT_WINDOW_MS;
}

/** What the server won't do another time either. */
const isRefusal = (error: unknown): boolean =>
  error instanceof MobileAuthError && error.status >= 400 && error.status < 500 && error.status !== 429;

async function askForSession(token: string | null): Promise<AuthSession | null> {
  const timed = timedRequest();
  try {
    const { body, storedToken } = await send(CHECK, { signal: timed.signal, requireBody: true });
    const session = readSession(body);
    if (session && !session.user.isAnonymous) return session;
    // Only the server's own "no session" ends one, not what a proxy or a broken server says.
    if (!session && body !== null) throw networkError();
    await forgetToken(token, ...(session ? [storedToken] : []));
    return null;
  } catch (error) {
    if (!(error instanceof MobileAuthError && error.status === 401)) throw error;
    await forgetToken(token);
    return null;
  } finally {
    timed.done();
  }
}

/** The token of a sign-in that ended meanwhile, or of a new password, must survive. */
async function forgetToken(...ended: (string | null)[]): Promise<void> {
  await passwordChange;
  const stored = await sessionStore.getToken().catch(() => null);
  if (stored && ended.includes(stored)) await sessionStore.clear();
}

const signIn = async (path: string, body: unknown, givenUp?: AbortSignal): Promise<AuthSession | null> =>
  completeSignIn(await post(path, body, { signIn: { givenUp } }));

async function completeSignIn(answer: unknown): Promise<AuthSession | null> {
  const token = textField(answer, 'token');
  if (token) await sessionStore.setToken(token);
  const session = readSession(answer);
  return session && token ? { ...session, session: { ...session.session, token } } : mobileAuth.getSession();
}

const post = (path: string, body: unknown, options: RequestOptions = {}) =>
  request(path, { ...options, method: 'POST', body });

async function request(path: string, options: RequestOptions): Promise<unknown> {
  const givenUp = options.signIn?.givenUp;
  const timed = timedRequest(AUTH_REQUEST_TIMEOUT_MS, givenUp);
  try {
    return (await send(path, { ...options, signal: timed.signal })).body;
  } catch (error) {
    throw givenUp?.aborted ? new MobileAuthError({ status: 0, code: SIGN_IN_GIVEN_UP }) : error;
  } finally {
    timed.done();
  }
}

async function send(path: string, options: RequestOptions): Promise<Answer> {
  const { method = 'GET', body, signal, bearer, requireBody = false, signIn } = options;
  const token = bearer ? bearer.token : await sessionStore.getToken();
  const response = await httpFetch(`${SITE_ORIGIN}/api/mobile-auth/${path}`, {
    method,
    headers: baseHeaders(token, body !== undefined),
    body: body === undefined ? undefined : JSON.stringify(body),
    signal,
  }).catch(() => {
    throw networkError();
  });
  const newToken = bearer ? null : response.headers.get('set-auth-token');
  const storedToken = newToken && !signIn && (await takeToken(newToken, token)) ? newToken : null;

  const text = await readText(response, signal).catch(() => {
    throw networkError();
  });
  const answer = parseAnswer(text);
  // A page in the server's place, as of a café's network, neither grants nor refuses anything.
  const isForeign = answer === undefined && response.status < 500;
  if (isForeign || (text === '' && response.ok && requireBody)) throw networkError();
  if (response.status === 401 && !bearer && !signIn && path !== CHECK) sessionRefusals.emit();
  if (signIn) {
    if (signal?.aborted) throw networkError();
    if (newToken) await sessionStore.setToken(newToken);
  }
  if (response.ok) return { body: answer, storedToken };
  throw new MobileAuthError({
    status: response.status,
    code: textField(answer, 'code') ?? undefined,
    message: textField(answer, 'message') ?? undefined,
  });
}

/** Null for an empty answer, and undefined for one that isn't JSON. */
function parseAnswer(text: string): unknown {
  try {
    return text === '' ? null : JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** An answer that comes after a sign-out or another sign-in must not bring its own session back. */
async function takeToken(newToken: string, sentToken: string | null): Promise<boolean> {
  if ((await sessionStore.getToken()) !== sentToken) return false;
  await sessionStore.setToken(newToken);
  return true;
}

function baseHeaders(token: string | null, hasBody: boolean): Record<string, string> {
  return {
    Accept: 'application/json',
    Origin: SITE_ORIGIN,
    ...clientHeaders(),
    [LOCALE_HEADER]: getActiveLocale(),
    ...(hasBody ? { 'Content-Type': 'application/json' } : {}),
    ...(token ? { Authorization: `Bearer ${token}` } : {}),
  };
}

function readSession(answer: unknown): AuthSession | null {
  const user = objectField(answer, 'user');
  const id = textField(user, 'id');
  if (!user || !id) return null;
  return {
    session: objectField(answer, 'session') ?? {},
    user: {
      id,
      name: textField(user, 'name') ?? '',
      email: textField(user, 'email') ?? '',
      image: textField(user, 'image'),
      role: textField(user, 'role'),
      ...(typeof user.emailVerified === 'boolean' ? { emailVerified: user.emailVerified } : {}),
      isAnonymous: user.isAnonymous === true,
    },
  };
}

function objectField(value: unknown, name: string): Record<string, unknown> | null {
  const field = isRecord(value) ? value[name] : null;
  return isRecord(field) ? field : null;
}

function textField(value: unknown, name: string): string | null {
  const field = isRecord(value) ? value[name] : null;
  return typeof field === 'string' && field !== '' ? field : null;
}
