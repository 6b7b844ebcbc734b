import { MobileAuthError } from '@/lib/auth-errors';

/** Only the account service's errors are written for the person who reads them. */
export const accountErrorTitle = (error: unknown, otherwise: string): string =>
  error instanceof MobileAuthError ? error.message : otherwise;
