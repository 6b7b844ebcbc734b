import { LOCALE_HEADER } from '@wendle/common';
import { getActiveLocale } from '@/i18n/active-locale';
import { httpFetch } from '@/platform/http';
import { MobileAuthError } from './auth-errors';
import { SITE_ORIGIN } from './build-settings';
import { clientHeaders } from './client-metadata';
import { type GuestAccount, guestAccountStore } from './guest-account-store';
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
  guest?: { token: string | null };
  /** A success without a readable answer is a broken connection. */
  requireBody?: boolean;
  /** A token in the answer belongs to a new session and replaces whatever is stored. */
  signsIn?: boolean;
}

interface Answer {
  body: unknown;
  /** The session token that came with the answer and is now stored. */
  storedToken: string | null;
}

export const AUTH_REQUEST_TIMEOUT_MS = 30_000;
export const NEW_ACCOUNT_WINDOW_MS = 120_000;

const networkError = () => new MobileAuthError({ status: 0, code: 'NETWORK_ERROR' });

/** The one client of the account service. It keeps the stored session token up to date. */
export const mobileAuth = {
  async getSession(): Promise<AuthSession | null> {
    const timed = timedRequest();
    try {
      const startingToken = await sessionStore.getToken().catch(() => null);
      const forget = async (...tokens: (string | null)[]) => {
        const stored = await sessionStore.getToken().catch(() => null);
        if (tokens.includes(stored)) await sessionStore.clear();
      };
      try {
        const { body, storedToken } = await send('get-session', { signal: timed.signal, requireBody: true });
        const session = readSession(body);
        // A sign-in that ended meanwhile has stored a token of its own, which must survive.
        if (session?.user.isAnonymous) {
          await forget(startingToken, storedToken);
          return null;
        }
        if (!session && startingToken) await forget(startingToken);
        return session;
      } catch (error) {
        if (!(error instanceof MobileAuthError && error.status === 401)) throw error;
        await forget(startingToken);
        return null;
      }
    } finally {
      timed.done();
    }
  },

  signInEmail: (email: string, password: string) =>
    signIn('sign-in/email', { email: email.trim(), password }),

  async signUpEmail(email: string, password: string, name = ''): Promise<AuthSession | null> {
    const address = email.trim();
    const signupLanguage = await uiLanguageStore.guestLanguage().catch(() => undefined);
    return signIn('sign-up/email', {
      email: address,
      password,
      name: name.trim() || address.split('@', 1)[0] || address,
      signupLanguage,
    });
  },

  signInEmailOtp: (email: string, code: string) =>
    signIn('sign-in/email-otp', { email: email.trim(), otp: code.trim() }),

  sendEmailOtp: (email: string) =>
    post('email-otp/send-verification-otp', { email: email.trim(), type: 'sign-in' }),

  requestPasswordReset: (email: string) => post('email-otp/request-password-reset', { email: email.trim() }),

  resetPassword: (email: string, code: string, password: string) =>
    post('email-otp/reset-password', { email: email.trim(), otp: code.trim(), password }),

  /** Leaves no session on the device, whether or not the server was reached. */
  async signOut(): Promise<void> {
    try {
      await post('sign-out', {});
    } finally {
      await sessionStore.clear();
    }
  },

  changePassword: (change: PasswordChange) => post('change-password', change),

  changeEmail: (newEmail: string) => post('change-email', { newEmail: newEmail.trim(), callbackURL: '/' }),

  async deleteUser(password?: string): Promise<unknown> {
    const answer = await post('delete-user', password ? { password } : {});
    await sessionStore.clear();
    return answer;
  },

  async createGuestAccount(previousUserIds: string[] = []): Promise<GuestAccount> {
    const answer = await post('sign-in/anonymous', {}, { guest: { token: null } });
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
      const session = readSession(await request('get-session', { guest: { token } }));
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

async function signIn(path: string, body: unknown): Promise<AuthSession | null> {
  return completeSignIn(await post(path, body, { signsIn: true }));
}

async function completeSignIn(answer: unknown): Promise<AuthSession | null> {
  const token = textField(answer, 'token');
  if (token) await sessionStore.setToken(token);
  const session = readSession(answer);
  return session && token ? { ...session, session: { ...session.session, token } } : mobileAuth.getSession();
}

const post = (path: string, body: unknown, options: RequestOptions = {}) =>
  request(path, { ...options, method: 'POST', body });

async function request(path: string, options: RequestOptions): Promise<unknown> {
  const timed = timedRequest(AUTH_REQUEST_TIMEOUT_MS);
  try {
    return (await send(path, { ...options, signal: timed.signal })).body;
  } finally {
    timed.done();
  }
}

async function send(path: string, options: RequestOptions): Promise<Answer> {
  const { method = 'GET', body, signal, guest, requireBody = false, signsIn = false } = options;
  const token = guest ? guest.token : await sessionStore.getToken();
  const response = await httpFetch(`${SITE_ORIGIN}/api/mobile-auth/${path}`, {
    method,
    headers: baseHeaders(token, body !== undefined),
    body: body === undefined ? undefined : JSON.stringify(body),
    signal,
  }).catch(() => {
    throw networkError();
  });

  const newToken = guest ? null : response.headers.get('set-auth-token');
  const storedToken = newToken && (await takeToken(newToken, token, signsIn)) ? newToken : null;

  const answer = await response.json().catch(() => {
    if (signal?.aborted || (response.ok && requireBody)) throw networkError();
    return null;
  });
  if (response.ok) return { body: answer, storedToken };
  throw new MobileAuthError({
    status: response.status,
    code: textField(answer, 'code') ?? undefined,
    message: textField(answer, 'message') ?? undefined,
  });
}

/** An answer that comes after a sign-out or another sign-in must not bring its own session back. */
async function takeToken(newToken: string, sentToken: string | null, signsIn: boolean): Promise<boolean> {
  if (!signsIn && (await sessionStore.getToken()) !== sentToken) return false;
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

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
