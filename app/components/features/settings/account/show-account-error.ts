import { appToast } from '@/components/shared/toast/app-toast';
import { isSessionOver, MobileAuthError } from '@/lib/auth-errors';

/** Only the account service's errors are written for the person who reads them. */
export function showAccountError(error: unknown, otherwise: string, description: string): void {
  const title = error instanceof MobileAuthError ? error.message : otherwise;
  // To sign in again is all that helps then.
  appToast.error(title, isSessionOver(error) ? undefined : { description });
}
