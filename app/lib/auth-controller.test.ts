/*
 * Runs the auth controller against a mocked server and the real session store. `launch` fills the
 * store if asked, holds the first session check open and starts the controller; the test then
 * acts, answers the check when it likes, and reads the snapshot after `settle`. This makes it
 * possible to let a sign-in, a sign-out or a failure overtake a check. Stores and mocks are set up
 * anew for each test, and the controller is stopped after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createAuthController, rememberUser } from './auth-controller';
import { MobileAuthError } from './auth-errors';
import { onBeforeSignOut, runBeforeSignOut } from './before-sign-out';
import { type AuthSession, mobileAuth } from './mobile-auth';
import { SESSION_TOKEN_KEYS, sessionStore } from './session-store';

vi.mock('./mobile-auth', () => ({
  mobileAuth: {
    getSession: vi.fn(),
    signInEmail: vi.fn(),
    signOut: vi.fn(),
    endSessions: vi.fn(),
    createGuestAccount: vi.fn(),
  },
}));

const sessionOf = (id: string): AuthSession => ({
  session: {},
  user: { id, name: id, email: '', image: null, role: null, isAnonymous: false },
});
const offline = new MobileAuthError({ status: 0, code: 'NETWORK_ERROR' });

/** A session check that the test answers when it likes. */
function holdCheck() {
  const check = { resolve: (_session: AuthSession | null) => {}, reject: (_error: Error) => {} };
  // A promise runs its executor at once, so the real functions have replaced the empty ones before
  // the check is returned.
  const answer = new Promise<AuthSession | null>((resolve, reject) =>
    Object.assign(check, { resolve, reject }),
  );
  // Holds the next call only; a later check needs an answer of its own.
  vi.mocked(mobileAuth.getSession).mockReturnValueOnce(answer);
  return check;
}

/** Lets everything that waits for nothing but promises go on. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

let stop = () => {};
beforeEach(() => {
  localStorage.clear();
  // Stores a token as well, since the tests read the store to see whose session is left. The email
  // doubles as the user's id.
  vi.mocked(mobileAuth.signInEmail).mockImplementation(async (email) => {
    await sessionStore.setToken(`token of ${email}`);
    return sessionOf(email);
  });
  // Clears the store before it reports back, and the controller turns anonymous in that callback.
  vi.mocked(mobileAuth.signOut).mockImplementation(async (onLeft) => {
    await sessionStore.clear();
    onLeft();
  });
});
afterEach(() => {
  // Ends the timers and listeners of the controller, which could otherwise react during the next
  // test.
  stop();
  vi.resetAllMocks();
  vi.useRealTimers();
});

async function launch(stored?: string) {
  if (stored) {
    await sessionStore.setToken(`token of ${stored}`);
    await sessionStore.setUser(sessionOf(stored).user);
  }
  // Has to precede `start`, which asks for the session at once.
  const check = holdCheck();
  const controller = createAuthController();
  stop = controller.start();
  await settle();
  return { check, controller, state: controller.getSnapshot };
}

it('shows the remembered user until the server answers', async () => {
  const { check, state } = await launch('mio');
  expect(state()).toMatchObject({ status: 'authenticated', restoring: true, knownGuest: false });
  check.resolve(null);
  await settle();
  expect(state()).toMatchObject({ status: 'anonymous', user: null });
});

it('knows at once who was read before the first draw', async () => {
  await sessionStore.setToken('token of mio');
  await sessionStore.setUser(sessionOf('mio').user);
  // Leaves what it read in a variable of the module. The first controller takes it and empties it,
  // so the second one below starts at "loading".
  await rememberUser();
  expect(createAuthController().getSnapshot()).toMatchObject({
    status: 'authenticated',
    restoring: true,
    user: { id: 'mio' },
  });
  expect(createAuthController().getSnapshot()).toMatchObject({ status: 'loading', user: null });
});

// The stored token decides: with one, a failed check keeps the remembered user and marks the
// server unreachable; without one, the user is settled as anonymous.
it.each([
  ['with a remembered user', 'mio', { status: 'authenticated', restoring: true, unreachable: true }],
  ['without a token', undefined, { status: 'anonymous', knownGuest: true, unreachable: false }],
])('starts without a network %s', async (_name, stored, expected) => {
  const { check, state } = await launch(stored);
  check.reject(offline);
  await settle();
  expect(state()).toMatchObject({ ...expected, error: offline.message });
});

it('asks again by itself until the remembered user is confirmed', async () => {
  const { check, state } = await launch('mio');
  // Switched on after the launch but before the failure, so that the pause until the next check
  // runs on the fake clock.
  vi.useFakeTimers();
  vi.mocked(mobileAuth.getSession).mockRejectedValueOnce(offline).mockResolvedValue(sessionOf('mio'));
  check.reject(offline);
  // The second check fails as well and the third succeeds, so the two pauses together end between
  // 14 and 16 seconds.
  await vi.advanceTimersByTimeAsync(14_000);
  expect(state()).toMatchObject({ restoring: true, unreachable: true });
  await vi.advanceTimersByTimeAsync(2_000);
  expect(state()).toMatchObject({ status: 'authenticated', restoring: false, unreachable: false });
  const asked = vi.mocked(mobileAuth.getSession).mock.calls.length;
  // The confirmation has ended the pauses, so two more minutes bring no further check.
  await vi.advanceTimersByTimeAsync(120_000);
  expect(mobileAuth.getSession).toHaveBeenCalledTimes(asked);
});

it.each([
  ['answers nobody', (check: ReturnType<typeof holdCheck>) => check.resolve(null)],
  ['fails', (check: ReturnType<typeof holdCheck>) => check.reject(offline)],
])('keeps a sign-in when the launch check %s later', async (_name, end) => {
  const { check, controller, state } = await launch();
  await controller.operations.signIn('mio', 'secret');
  // The check began before the sign-in raised the count of user changes, so neither its answer nor
  // its error may touch the state.
  end(check);
  await settle();
  expect(state()).toMatchObject({
    status: 'authenticated',
    restoring: false,
    unreachable: false,
    error: null,
  });
  expect(await sessionStore.getToken()).toBe('token of mio');
});

it('stays signed out when a check answers with the old session later', async () => {
  const { check, controller, state } = await launch('mio');
  await controller.operations.signOut();
  // The same count protects a sign-out: the late session belongs to a time before it.
  check.resolve(sessionOf('mio'));
  await settle();
  expect(state()).toMatchObject({ status: 'anonymous', user: null });
});

it('ends only the session that was there when it was asked to sign out', async () => {
  const { check, controller, state } = await launch('mio');
  check.resolve(sessionOf('mio'));
  await settle();
  let finish = () => {};
  const remove = onBeforeSignOut(
    () =>
      new Promise<void>((resolve) => {
        finish = resolve;
      }),
  );
  const { signIn, signOut } = controller.operations;
  // Both calls note the count of user changes before they wait. The sign-in raises it, so after
  // the wait both return without ending ken's session.
  const presses = [signOut(), signOut()];
  await signIn('ken', 'secret');
  finish();
  await Promise.all(presses);
  remove();
  expect(state()).toMatchObject({ status: 'authenticated', user: { id: 'ken' } });
  expect(await sessionStore.getToken()).toBe('token of ken');
});

it('follows another tab of the browser that signs out or in', async () => {
  const { check, state } = await launch('mio');
  check.resolve(sessionOf('mio'));
  await settle();
  const key = `wendle-secure:${SESSION_TOKEN_KEYS.current}`;
  const changeElsewhere = async (token: string | null) => {
    if (token) localStorage.setItem(key, token);
    else localStorage.removeItem(key);
    // A browser sends this event only to the other tabs, so the test has to send it itself.
    window.dispatchEvent(new StorageEvent('storage', { key }));
    await settle();
  };
  await changeElsewhere(null);
  expect(state()).toMatchObject({ status: 'anonymous', user: null });
  vi.mocked(mobileAuth.getSession).mockResolvedValue(sessionOf('ken'));
  await changeElsewhere('token of ken');
  expect(state()).toMatchObject({ status: 'authenticated', user: { id: 'ken' } });
});

// The limit is tied to one session object and counted from the start of the last look.
it('looks once in thirty seconds whether a refused session still holds', async () => {
  const clock = vi.spyOn(performance, 'now').mockReturnValue(1_000);
  const { check, controller, state } = await launch('mio');
  check.resolve(sessionOf('mio'));
  await settle();
  const { session } = state();
  vi.mocked(mobileAuth.getSession).mockClear().mockResolvedValue(sessionOf('mio'));
  // The second call finds the look of the first and waits for it, so the server is asked once.
  await Promise.all([controller.operations.revalidate(), controller.operations.revalidate()]);
  // 30,999 − 1,000 = 29,999 ms, still inside the interval; at 31,000 it is 30,000 ms and the
  // server is asked again.
  clock.mockReturnValue(30_999);
  await controller.operations.revalidate();
  expect(mobileAuth.getSession).toHaveBeenCalledOnce();
  // An answer with the same user keeps the old session object, so listeners have no change to hear
  // of.
  expect(state().session).toBe(session);
  clock.mockReturnValue(31_000);
  vi.mocked(mobileAuth.getSession).mockResolvedValue(null);
  await controller.operations.revalidate();
  expect(state().status).toBe('anonymous');
  clock.mockRestore();
});

it('refuses a sign-in that brings no session', async () => {
  const { check, controller, state } = await launch();
  check.resolve(null);
  await settle();
  // Without a session the controller throws before it changes the state, so the user stays
  // anonymous.
  vi.mocked(mobileAuth.signInEmail).mockResolvedValueOnce(null);
  await expect(controller.operations.signIn('mio', 'secret')).rejects.toThrow(
    "Signed in, but the session couldn't be loaded",
  );
  expect(state().status).toBe('anonymous');
});

it('makes one guest account for two who ask at once', async () => {
  const { controller } = await launch();
  vi.mocked(mobileAuth.createGuestAccount).mockResolvedValue({ userId: 'g', token: 't' });
  const { ensureGuestAccount } = controller.operations;
  // The second call gets the promise of the first, which is kept until it ends.
  expect(await Promise.all([ensureGuestAccount(), ensureGuestAccount()])).toEqual(['g', 'g']);
  expect(mobileAuth.createGuestAccount).toHaveBeenCalledOnce();
});

it('waits three seconds at most for the work before a sign-out', async () => {
  vi.useFakeTimers();
  // One piece of work never ends and the other fails; neither may hold up the sign-out beyond the
  // limit.
  const removals = [
    onBeforeSignOut(() => new Promise(() => {})),
    onBeforeSignOut(() => Promise.reject(new Error('no'))),
  ];
  const done = vi.fn();
  runBeforeSignOut().then(done);
  await vi.advanceTimersByTimeAsync(2_999);
  expect(done).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  expect(done).toHaveBeenCalled();
  // The list of such work lies outside the controller, so stopping the controller does not clear
  // it.
  for (const remove of removals) remove();
});
