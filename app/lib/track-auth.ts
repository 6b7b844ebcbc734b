/*
 * Wraps a sign-in so that its outcome reaches analytics while the caller still gets the result or
 * the error unchanged. A cancelled attempt is not captured, but is still thrown.
 */
import { analytics } from './analytics/analytics';
import { analyticsErrorCode } from './analytics/analytics-events';

type AuthFlow = 'login' | 'signup';
type AuthMethod = 'email_password' | 'email_otp' | 'apple';

const CANCELLED = new Set(['err_request_canceled', 'err_canceled']);

/** Runs a sign-in and tells analytics how it went; giving up is no failure. */
export async function trackAuth<Result>(
  flow: AuthFlow,
  method: AuthMethod,
  operation: () => Promise<Result>,
  isNewAccount: () => boolean = () => false,
): Promise<Result> {
  try {
    const result = await operation();
    // `isNewAccount` is asked only after the operation has succeeded, so a `login` that turned out
    // to create an account counts as `sign_up`.
    analytics.capture(flow === 'signup' || isNewAccount() ? 'sign_up' : 'login', { method });
    return result;
  } catch (error) {
    const code = analyticsErrorCode(error);
    if (!CANCELLED.has(code))
      analytics.capture('auth_step', { flow, method, step: 'failure', error_code: code });
    throw error;
  }
}

export const trackSignOut = (): void => analytics.capture('sign_out');
