import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { authRecoveryMode, describeAuthError, MobileAuthError } from './auth-errors';
import { guestAccountStore } from './guest-account-store';
import { isNewAccount, mobileAuth, SIGN_IN_GIVEN_UP } from './mobile-auth';
import { SESSION_TOKEN_KEYS, sessionStore } from './session-store';

interface Sent {
  path: string;
  body: unknown;
  authorization: string | null;
  answer: (body: unknown, init?: ResponseInit) => void;
  answerPage: (status: number) => void;
  fail: () => void;
}

const user = { id: 'u', name: 'Mio', email: 'mio@example.com', image: null, role: null, isAnonymous: false };
const session = { session: {}, user };
let sent: Sent[] = [];

/** Each request waits until the test answers it. */
beforeEach(async () => {
  sent = [];
  localStorage.clear();
  vi.stubGlobal('fetch', (url: string, { body, headers, signal }: RequestInit) => {
    return new Promise<Response>((resolve, reject) => {
      signal?.addEventListener('abort', () => reject(new Error('aborted')));
      sent.push({
        path: new URL(url).pathname.replace('/api/mobile-auth/', ''),
        body: typeof body === 'string' ? JSON.parse(body) : undefined,
        authorization: new Headers(headers).get('authorization'),
        answer: (answer, init) =>
          resolve(answer === undefined ? new Response('', init) : Response.json(answer, init)),
        answerPage: (status) => resolve(new Response('<html>Welcome to our café</html>', { status })),
        fail: () => reject(new TypeError('offline')),
      });
    });
  });
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const next = async (index: number): Promise<Sent> => {
  await vi.waitFor(() => expect(sent.length).toBeGreaterThan(index));
  const request = sent[index];
  if (!request) throw new Error('no request');
  return request;
};

it('signs in with a trimmed address, the password as typed, and stores the new token', async () => {
  const signedIn = mobileAuth.signInEmail(' mio@example.com ', ' secret ');
  const request = await next(0);
  expect([request.path, request.body]).toEqual([
    'sign-in/email',
    { email: 'mio@example.com', password: ' secret ' },
  ]);
  request.answer({ token: 'plain', user }, { headers: { 'set-auth-token': 'signed' } });
  expect(await signedIn).toEqual({ session: { token: 'plain' }, user });
  expect(await sessionStore.getToken()).toBe('plain');
});

it.each([
  [' mio@example.com ', 'mio'],
  ['@example.com', '@example.com'],
])('names a new account after %j', async (address, name) => {
  mobileAuth.signUpEmail(address, 'long enough');
  expect((await next(0)).body).toMatchObject({ name, signupLanguage: 'en' });
});

it('tells the server of a sign-out until it has heard of it, and brings no session back', async () => {
  await sessionStore.setToken('old');
  const check = mobileAuth.getSession();
  const checking = await next(0);
  await mobileAuth.signOut(() => {});
  expect(await sessionStore.getToken()).toBeNull();

  const answers = [
    (request: Sent) => request.fail(),
    (request: Sent) => request.answer({ code: 'SIGN_OUT_FAILED' }, { status: 500 }),
    (request: Sent) => request.answer({ success: true }),
  ];
  for (const [index, answer] of answers.entries()) {
    const told = mobileAuth.endSessions();
    const telling = await next(index + 1);
    expect([telling.path, telling.authorization]).toEqual(['sign-out', 'Bearer old']);
    answer(telling);
    expect(await told).toBe(index === answers.length - 1);
  }
  expect(await mobileAuth.endSessions()).toBe(true);
  expect(sent).toHaveLength(4);

  checking.answer(session, { headers: { 'set-auth-token': 'renewed' } });
  await check;
  expect(await sessionStore.getToken()).toBeNull();
});

it.each([
  ['no session', null, 200],
  ['an anonymous one', { session: {}, user: { ...user, isAnonymous: true } }, 200],
  ['a refusal', { code: 'UNAUTHORIZED' }, 401],
])('forgets the token on %s, but keeps that of a sign-in which came first', async (_name, answer, status) => {
  await sessionStore.setToken('old');
  const check = mobileAuth.getSession();
  (await next(0)).answer(answer, { status });
  expect(await check).toBeNull();
  expect(await sessionStore.getToken()).toBeNull();

  await sessionStore.setToken('old');
  const late = mobileAuth.getSession();
  const request = await next(1);
  await sessionStore.setToken('new');
  request.answer(answer, { status });
  expect(await late).toBeNull();
  expect(await sessionStore.getToken()).toBe('new');
});

it('keeps nothing of a sign-in that was given up', async () => {
  const givenUp = new AbortController();
  const signedIn = mobileAuth.signInEmail('mio@example.com', 'secret', givenUp.signal);
  const request = await next(0);
  givenUp.abort();
  request.answer({ token: 'late', user }, { headers: { 'set-auth-token': 'late' } });
  await expect(signedIn).rejects.toMatchObject({ code: SIGN_IN_GIVEN_UP });
  expect(await sessionStore.getToken()).toBeNull();
});

it('ends no session while the answer with the new one of a new password is on its way', async () => {
  await sessionStore.setToken('old');
  const early = mobileAuth.getSession();
  const refused = await next(0);
  const changed = mobileAuth.changePassword({
    currentPassword: 'a',
    newPassword: 'b',
    revokeOtherSessions: true,
  });
  const change = await next(1);
  const late = mobileAuth.getSession();
  refused.answer({ code: 'UNAUTHORIZED' }, { status: 401 });
  change.answer({}, { headers: { 'set-auth-token': 'new' } });
  await changed;
  for (const index of [2, 3]) {
    const check = await next(index);
    expect(check.authorization).toBe('Bearer new');
    check.answer(session);
  }
  expect(await Promise.all([early, late])).toEqual([session, session]);
  expect(await sessionStore.getToken()).toBe('new');
});

it.each([[undefined], [{}], [[]]])(
  'takes the answer %j to a session check for a broken connection',
  async (answer) => {
    await sessionStore.setToken('mine');
    const check = mobileAuth.getSession();
    (await next(0)).answer(answer);
    await expect(check).rejects.toMatchObject({ status: 0, code: 'NETWORK_ERROR' });
    expect(await sessionStore.getToken()).toBe('mine');
  },
);

it('takes a page in place of the server for neither a success nor a refusal', async () => {
  await sessionStore.setToken('mine');
  const lost = { status: 0, code: 'NETWORK_ERROR' };
  const check = mobileAuth.getSession();
  (await next(0)).answerPage(401);
  await expect(check).rejects.toMatchObject(lost);
  const deleted = mobileAuth.deleteUser();
  (await next(1)).answerPage(200);
  await expect(deleted).rejects.toMatchObject(lost);
  expect(await sessionStore.getToken()).toBe('mine');

  await mobileAuth.signOut(() => {});
  for (const [index, status] of [200, 403].entries()) {
    const told = mobileAuth.endSessions();
    (await next(index + 2)).answerPage(status);
    expect(await told).toBe(false);
  }
});

it('gives up on a session check after eight seconds', async () => {
  vi.useFakeTimers();
  const check = expect(mobileAuth.getSession()).rejects.toMatchObject({ code: 'NETWORK_ERROR' });
  await vi.advanceTimersByTimeAsync(8_000);
  await check;
});

it('keeps the session when the server refuses to delete the account', async () => {
  await sessionStore.setToken('mine');
  const deleted = mobileAuth.deleteUser('wrong');
  (await next(0)).answer({ code: 'INVALID_PASSWORD' }, { status: 400 });
  await expect(deleted).rejects.toMatchObject({
    code: 'INVALID_PASSWORD',
    message: 'The current password is incorrect',
  });
  expect(await sessionStore.getToken()).toBe('mine');
});

it('makes a guest account without showing or touching the session', async () => {
  await sessionStore.setToken('mine');
  const created = mobileAuth.createGuestAccount(['earlier']);
  const request = await next(0);
  expect(request.authorization).toBeNull();
  request.answer({ token: 'guest', user: { id: 'g' } }, { headers: { 'set-auth-token': 'other' } });
  expect(await created).toEqual({ userId: 'g', token: 'guest', previousUserIds: ['earlier'] });
  expect(await guestAccountStore.getToken()).toBe('guest');
  expect(localStorage.getItem(`wendle-secure:${SESSION_TOKEN_KEYS.current}`)).toBe('mine');
});

it.each([
  [
    { status: 429, code: 'TOO_MANY_REQUESTS', message: '6 emails were requested' },
    'Too many emails were requested for this address. Wait a minute and try again',
  ],
  [{ status: 429, code: 'NEW' }, 'Too many attempts. Try again in a minute'],
  [{ status: 503 }, 'The account service is unavailable. Please try again later'],
  [{ status: 400 }, 'The sign-in request failed. Please try again later'],
  [{ status: 401, code: 'UNAUTHORIZED' }, 'To protect your account, sign in again and retry'],
])('words the failure %j', (failure, text) => {
  expect(describeAuthError(failure)).toBe(text);
  expect(new MobileAuthError(failure).message).toBe(text);
});

it('leads to the way of signing in that can work', () => {
  expect(
    ['USER_NOT_FOUND', 'PASSWORD_NOT_SET', 'USER_ALREADY_EXISTS', 'X', undefined].map(authRecoveryMode),
  ).toEqual(['signup', 'otp', 'password', null, null]);
});

it('knows an account made just now', () => {
  const created = '2026-03-08T00:00:00Z';
  expect(isNewAccount(created, '2026-03-08T00:02:00Z')).toBe(true);
  expect(isNewAccount(created, '2026-03-08T00:02:01Z')).toBe(false);
  expect(isNewAccount(undefined, created)).toBe(false);
});
