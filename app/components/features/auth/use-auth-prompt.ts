/*
 * Offers the sign-in prompt together with signedIn, which needs both the authenticated status and
 * a user.
 */
import { useAuthState } from '@/lib/auth-state';
import { useAuthDrawer } from './auth-drawer-context';

export function useAuthPrompt() {
  const { promptLogin } = useAuthDrawer();
  const { status, user } = useAuthState();
  return { promptLogin, signedIn: status === 'authenticated' && user !== null };
}
