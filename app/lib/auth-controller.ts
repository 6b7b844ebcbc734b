import { getMessages } from '@/i18n/active-locale';
import { isForeground, onForegroundChange } from '@/platform/app-state';
import { monotonicNow } from '@/platform/clock';
import { achievementSeenStore } from './achievement-seen-store';
import { runBeforeSignOut } from './before-sign-out';
import { growingPauses } from './growing-pauses';
import { guestAccountStore, previousGuestIds } from './guest-account-store';
import { type AuthSession, type AuthUser, mobileAuth } from './mobile-auth';
import { readingReports } from './reading-reports';
import { sessionStore } from './session-store';
import { trackAuth, trackSignOut } from './track-auth';

export type AuthStatus = 'loading' | 'authenticated' | 'anonymous';

export interface AuthSnapshot {
  session: AuthSession | null;
  user: AuthUser | null;
  status: AuthStatus;
  /** Signed in by what the device remembers; the server has not said so yet. */
  restoring: boolean;
  knownGuest: boolean;
  error: string | null;
  /** The last check failed while a session's token is, or may be, stored. */
  unreachable: boolean;
  /** Undefined until the guest store has been read. */
  guestUserId: string | null | undefined;
}

interface State extends Omit<AuthSnapshot, 'user' | 'restoring' | 'knownGuest'> {
  /** The server has answered for the current session. */
  confirmed: boolean;
  tokenAtLaunch: boolean | undefined;
}

export type AuthController = ReturnType<typeof createAuthController>;

export const REVALIDATE_INTERVAL_MS = 30_000;

const FOREGROUND_RETRY_INTERVAL_MS = 1_000;

const START: State = {
  session: null,
  status: 'loading',
  error: null,
  unreachable: false,
  guestUserId: undefined,
  confirmed: false,
  tokenAtLaunch: undefined,
};

let remembered: Partial<State> = {};

/** Reads what the device knows of its user: a first draw that comes later needs no second one to show it. */
export async function rememberUser(): Promise<void> {
  const [session, tokenAtLaunch, guest] = await Promise.all([
    restoreLastSession(),
    hasStoredToken(),
    guestAccountStore.get(),
  ]);
  remembered = {
    session,
    status: session ? 'authenticated' : 'loading',
    tokenAtLaunch,
    guestUserId: guest?.userId ?? null,
  };
}

/** Who is using the app, and every way of changing that. */
export function createAuthController() {
  const listeners = new Set<() => void>();
  let state: State = { ...START, ...remembered };
  remembered = {};
  let snapshot = describe(state);
  /** Some answer or definite outcome has decided the state; a restore that ends later is ignored. */
  let settled = false;
  /** Grows with each sign-in, sign-out and deletion: what began before has nothing to say any more. */
  let changesOfUser = 0;
  let signingIn: AbortController | null = null;
  let refreshing: Promise<void> | null = null;
  let ensuringGuest: Promise<string> | null = null;
  let lastRevalidation: { session: AuthSession; startedAt: number; done: Promise<void> } | null = null;

  const update = (change: Partial<State>) => {
    const next = { ...state, ...change };
    if (isEqual(next, state)) return;
    state = next;
    snapshot = describe(state);
    for (const listener of [...listeners]) listener();
  };
  const nextCheck = growingPauses(() => {
    // The return to the app checks by itself.
    if (isForeground()) refresh();
  });
  const tellOfEndedSessions = async () => {
    if (await mobileAuth.endSessions()) nextTelling.end();
    else nextTelling.wait();
  };
  const nextTelling = growingPauses(() => {
    if (isForeground()) tellOfEndedSessions();
  });
  const settle = (session: AuthSession | null, change: Partial<State> = {}) => {
    settled = true;
    update({
      session,
      status: session ? 'authenticated' : 'anonymous',
      confirmed: true,
      unreachable: false,
      ...change,
    });
    if (!state.unreachable) nextCheck.end();
  };
  const accept = (session: AuthSession | null) => {
    if (!session) throw new Error(getMessages().auth.errors.sessionMissing);
    changesOfUser += 1;
    settle(session, { error: null });
  };
  const leave = () => {
    changesOfUser += 1;
    settle(null);
  };

  const check = async (): Promise<void> => {
    const startedAt = changesOfUser;
    update({ error: null });
    try {
      const session = await mobileAuth.getSession();
      if (startedAt === changesOfUser) settle(session);
    } catch (failure) {
      const hasToken = await hasStoredToken().catch(() => true);
      if (startedAt !== changesOfUser) return;
      const error = failure instanceof Error ? failure.message : getMessages().auth.errors.serviceUnreachable;
      if (!hasToken) return settle(null, { error });
      update({ error, unreachable: true });
      nextCheck.wait();
    }
  };
  const refresh = (): Promise<void> => {
    if (refreshing) return refreshing;
    const started = check().finally(() => {
      if (refreshing === started) refreshing = null;
    });
    refreshing = started;
    return started;
  };
  /** Another tab of the browser has changed the session that all tabs share. */
  const followOtherTab = (signedIn: boolean) => {
    if (!signedIn) return leave();
    changesOfUser += 1;
    refreshing = null;
    refresh();
  };

  const recheck = async (session: AuthSession): Promise<void> => {
    const answer = await mobileAuth.getSession().catch(() => undefined);
    if (answer === undefined || state.session !== session) return;
    const change = state.confirmed ? {} : { error: null };
    const unchanged = state.confirmed && answer !== null && isSameUser(answer.user, session.user);
    settle(unchanged ? session : answer, { ...change, unreachable: state.confirmed && state.unreachable });
  };

  /** Only the latest sign-in counts, and none that was given up. */
  const signInBy = async (
    flow: 'login' | 'signup',
    method: 'email_password' | 'email_otp' | 'apple',
    ask: (givenUp: AbortSignal) => Promise<AuthSession | null>,
    isNewAccount?: () => boolean,
  ): Promise<void> => {
    update({ error: null });
    signingIn?.abort();
    const started = new AbortController();
    signingIn = started;
    try {
      const session = await trackAuth(flow, method, () => ask(started.signal), isNewAccount);
      // Without a record of its own a device takes all achievements for known.
      if (session && (flow === 'signup' || isNewAccount?.())) achievementSeenStore.set(session.user.id, []);
      accept(session);
    } finally {
      if (signingIn === started) signingIn = null;
    }
  };

  const ensureGuest = async (): Promise<string> => {
    const stored = await guestAccountStore.get().catch(() => null);
    if (stored) {
      const known = await mobileAuth.checkGuestAccount(stored);
      if (known) {
        update({ guestUserId: known.id });
        return known.id;
      }
      console.warn('[guest] Stored guest account is no longer valid; creating a new one', stored.userId);
    }
    const { userId } = await mobileAuth.createGuestAccount(previousGuestIds(stored));
    update({ guestUserId: userId });
    return userId;
  };

  const operations = {
    refresh,
    /** A cheap look whether the session still holds; at most one in 30 seconds for the same session. */
    async revalidate(): Promise<void> {
      const { session } = state;
      if (!session) return;
      const now = monotonicNow();
      const recent =
        lastRevalidation?.session === session && now - lastRevalidation.startedAt < REVALIDATE_INTERVAL_MS;
      if (!recent || !lastRevalidation)
        lastRevalidation = { session, startedAt: now, done: recheck(session) };
      await lastRevalidation.done;
    },
    signIn: (email: string, password: string) =>
      signInBy('login', 'email_password', (givenUp) => mobileAuth.signInEmail(email, password, givenUp)),
    signUp: (email: string, password: string) =>
      signInBy('signup', 'email_password', (givenUp) => mobileAuth.signUpEmail(email, password, '', givenUp)),
    signInEmailOtp: (email: string, code: string) =>
      signInBy('login', 'email_otp', (givenUp) => mobileAuth.signInEmailOtp(email, code, givenUp)),
    signInWithApple(): Promise<void> {
      let isNew = false;
      const signIn = () =>
        mobileAuth.signInWithApple(() => {
          isNew = true;
        });
      return signInBy('login', 'apple', signIn, () => isNew);
    },
    /** An answer that comes after this signs nobody in. */
    giveUpSignIn(): void {
      signingIn?.abort();
    },
    async sendEmailOtp(email: string): Promise<void> {
      update({ error: null });
      await mobileAuth.sendEmailOtp(email);
    },
    async requestPasswordReset(email: string): Promise<void> {
      update({ error: null });
      await mobileAuth.requestPasswordReset(email);
    },
    async resetPassword(email: string, code: string, password: string): Promise<void> {
      update({ error: null });
      await mobileAuth.resetPassword(email, code, password);
    },
    async signOut(): Promise<void> {
      const startedAt = changesOfUser;
      await runBeforeSignOut();
      // Whoever has signed in meanwhile stays.
      if (startedAt !== changesOfUser) return;
      await mobileAuth.signOut(leave);
      tellOfEndedSessions();
      trackSignOut();
    },
    async deleteAccount(password?: string): Promise<void> {
      const startedAt = changesOfUser;
      const userId = state.session?.user.id;
      await mobileAuth.deleteUser(password);
      if (startedAt === changesOfUser) leave();
      if (userId === undefined) return;
      achievementSeenStore.forget(userId);
      readingReports.forget(userId);
      guestAccountStore.setDeclined(userId, false).catch(() => {});
    },
    ensureGuestAccount(): Promise<string> {
      ensuringGuest ??= ensureGuest().finally(() => {
        ensuringGuest = null;
      });
      return ensuringGuest;
    },
    async forgetGuestAccount(): Promise<void> {
      await guestAccountStore.clear().catch(() => {});
      update({ guestUserId: null });
    },
  };

  return {
    operations,
    getSnapshot: () => snapshot,
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    /** Decides the state at launch and asks again when the app comes back after a failure. Returns the end. */
    start(): () => void {
      let stopped = false;
      refresh();
      tellOfEndedSessions();
      restoreLastSession().then((session) => {
        if (session && !settled && !state.session) update({ session, status: 'authenticated' });
      });
      guestAccountStore.get().then(
        (account) => !stopped && update({ guestUserId: account?.userId ?? null }),
        () => {},
      );
      hasStoredToken().then(
        (tokenAtLaunch) => !stopped && update({ tokenAtLaunch }),
        () => {},
      );
      let lastRetry = Number.NEGATIVE_INFINITY;
      const stopListening = onForegroundChange((foreground) => {
        if (!foreground) return;
        tellOfEndedSessions();
        const { status, session, confirmed, unreachable, error } = state;
        const failed = error !== null && (status === 'anonymous' || unreachable);
        const now = monotonicNow();
        if (failed && now - lastRetry >= FOREGROUND_RETRY_INTERVAL_MS) {
          lastRetry = now;
          refresh();
        } else if (!failed && session && confirmed) {
          // A link in a mail may have changed the account's address.
          recheck(session);
        }
      });
      const stopFollowing = sessionStore.onChangedElsewhere(followOtherTab);
      return () => {
        stopped = true;
        nextCheck.end();
        nextTelling.end();
        stopListening();
        stopFollowing();
      };
    },
  };
}

/** The session that the device remembers, as far as it can tell without the server. */
export async function restoreLastSession(): Promise<AuthSession | null> {
  try {
    const [token, user] = await Promise.all([sessionStore.getToken(), sessionStore.getUser()]);
    return token && user ? { session: {}, user: { ...user, isAnonymous: false } } : null;
  } catch {
    return null;
  }
}

/** What must not rest on the device's memory alone waits for the server's word. */
export const confirmedAuthStatus = ({
  restoring,
  status,
}: Pick<AuthSnapshot, 'restoring' | 'status'>): AuthStatus => (restoring ? 'loading' : status);

const isSameUser = (one: AuthUser, other: AuthUser): boolean =>
  one.id === other.id &&
  one.name === other.name &&
  one.email === other.email &&
  one.image === other.image &&
  one.role === other.role;

const isEqual = (one: State, other: State): boolean =>
  Object.entries(one).every(([name, value]) => value === other[name as keyof State]);

const hasStoredToken = async (): Promise<boolean> => (await sessionStore.getToken()) !== null;

function describe({ confirmed, tokenAtLaunch, ...state }: State): AuthSnapshot {
  return {
    ...state,
    user: state.session?.user ?? null,
    restoring: state.status === 'authenticated' && !confirmed,
    knownGuest: state.status === 'anonymous' || (state.status === 'loading' && tokenAtLaunch === false),
  };
}
