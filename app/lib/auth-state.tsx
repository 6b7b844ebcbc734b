/*
 * Puts one auth controller's state and operations into a React context and carries changes of user
 * to the stores outside React. The controller's snapshot drives this: it renders through
 * useSyncExternalStore, and effects pass it on to the current user id, the session store, the
 * local cache and the launch hint.
 */
import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import { type AuthController, type AuthSnapshot, createAuthController } from './auth-controller';
import { setCurrentUserId } from './current-user';
import { rememberLaunchAccount } from './early-home';
import { startEarlyProfile } from './early-profile';
import { accountScope, getLocalCache } from './local-cache';
import { sessionRefusals } from './mobile-rpc';
import { sessionStore } from './session-store';

export type { AuthStatus } from './auth-controller';

export type AuthState = AuthSnapshot & AuthController['operations'];

const AuthStateContext = createContext<AuthState | null>(null);

/** Who is using the app, and the ways of changing it. */
export function useAuthState(): AuthState {
  const state = useContext(AuthStateContext);
  if (!state) throw new Error('useAuthState must be used inside AuthStateProvider');
  return state;
}

export function AuthStateProvider({ children }: { children: ReactNode }) {
  const [controller] = useState(createAuthController);
  const snapshot = useSyncExternalStore(controller.subscribe, controller.getSnapshot);
  const { status, restoring, user } = snapshot;
  const userId = user?.id ?? null;

  useEffect(() => {
    // Comes first so that the early profile request is already pending when the controller starts.
    startEarlyProfile(sessionStore.getToken);
    return controller.start();
  }, [controller]);

  useEffect(() => sessionRefusals.add(controller.operations.revalidate), [controller]);

  // A layout effect runs before the passive effects of the same commit, so those already read the
  // new id from currentUserId.
  useLayoutEffect(() => setCurrentUserId(userId), [userId]);

  useEffect(() => {
    if (status === 'authenticated' && !restoring && user) sessionStore.setUser(user).catch(() => {});
  }, [status, restoring, user]);

  useEffect(() => {
    // An id that is still null while loading would make rememberLaunchAccount remove the stored
    // account.
    if (status === 'loading') return;
    getLocalCache().activate({ account: accountScope(userId) });
    rememberLaunchAccount(userId);
  }, [status, userId]);

  const state = useMemo(() => ({ ...snapshot, ...controller.operations }), [snapshot, controller]);
  return <AuthStateContext value={state}>{children}</AuthStateContext>;
}
