import { confirmedAuthStatus } from '@/lib/auth-controller';
import { useAuthState } from '@/lib/auth-state';

/** Whom this device notifies. Both say no while the server has yet to confirm who is signed in. */
export function useNotificationOwner(): { userId: string | null; guest: boolean } {
  const auth = useAuthState();
  const status = confirmedAuthStatus(auth);
  return {
    userId: status === 'authenticated' ? (auth.user?.id ?? null) : null,
    guest: status === 'anonymous',
  };
}
