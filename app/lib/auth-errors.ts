/*
 * Turns a failed authentication request into a sentence for the reader and into answers about what
 * can be done next. A MobileAuthError passes its failure through describeAuthError, where
 * chooseText picks a text key and the active messages supply the words. isEmailTaken and
 * isSessionOver go back through the same TEXT_BY_CODE table, so a code moved to another text
 * changes the wording and those answers together.
 */
import { getMessages } from '@/i18n/active-locale';
import type { Messages } from '@/i18n/messages';

interface AuthFailure {
  /** 0 when no answer came. */
  status: number;
  code?: string;
  message?: string;
}

type AuthErrorText = keyof Messages['auth']['errors'];

export const USER_NOT_FOUND = 'USER_NOT_FOUND';

/** A failed authentication request. Its message is written for the person who reads it. */
export class MobileAuthError extends Error {
  override readonly name = 'MobileAuthError';
  readonly status: number;
  readonly code: string | undefined;

  constructor(failure: AuthFailure) {
    // The sentence is settled here, in the language active at construction; a later change of
    // language doesn't reach an existing error.
    super(describeAuthError(failure));
    this.status = failure.status;
    this.code = failure.code;
  }
}

const TEXT_BY_CODE = new Map<string, AuthErrorText>([
  ['INVALID_EMAIL_OR_PASSWORD', 'invalidCredentials'],
  ['PASSWORD_NOT_SET', 'passwordNotSet'],
  ['USER_ALREADY_EXISTS', 'alreadyRegistered'],
  ['USER_ALREADY_EXISTS_USE_ANOTHER_EMAIL', 'alreadyRegistered'],
  ['PASSWORD_TOO_SHORT', 'passwordTooShort'],
  ['PASSWORD_TOO_LONG', 'passwordTooLong'],
  ['INVALID_EMAIL', 'invalidEmail'],
  ['VALIDATION_ERROR', 'validation'],
  ['INVALID_OTP', 'invalidOtp'],
  ['OTP_EXPIRED', 'otpExpired'],
  ['TOO_MANY_ATTEMPTS', 'tooManyAttempts'],
  ['TOO_MANY_REQUESTS', 'tooManyRequests'],
  ['RATE_LIMIT_UNAVAILABLE', 'serviceUnavailable'],
  ['INVALID_PASSWORD', 'invalidPassword'],
  ['EMAIL_SEND_FAILED', 'emailSendFailed'],
  ['EMAIL_UNDELIVERABLE', 'emailUndeliverable'],
  ['EMAIL_ALREADY_VERIFIED', 'emailAlreadyVerified'],
  [USER_NOT_FOUND, 'userNotFound'],
  ['CREDENTIAL_ACCOUNT_NOT_FOUND', 'credentialNotFound'],
  ['SESSION_EXPIRED', 'sessionExpired'],
  // Ended elsewhere, while this device still held it.
  ['UNAUTHORIZED', 'sessionExpired'],
  ['BANNED_USER', 'banned'],
  ['INVALID_TOKEN', 'appleTokenInvalid'],
  ['PROVIDER_NOT_FOUND', 'appleProviderMissing'],
  ['APPLE_NONCE_REQUIRED', 'appOutdated'],
  ['NETWORK_ERROR', 'network'],
  ['APPLE_UNAVAILABLE', 'appleUnavailable'],
  ['APPLE_TOKEN_MISSING', 'appleTokenMissing'],
]);

export function describeAuthError(
  { status, code, message }: AuthFailure,
  messages: Messages = getMessages(),
): string {
  return messages.auth.errors[chooseText(status, code, message)];
}

/** The way of signing in that helps after a failure with this code. */
export function authRecoveryMode(code?: string): 'password' | 'signup' | 'otp' | null {
  switch (code) {
    case USER_NOT_FOUND:
      return 'signup';
    case 'PASSWORD_NOT_SET':
      return 'otp';
    case 'USER_ALREADY_EXISTS':
    case 'USER_ALREADY_EXISTS_USE_ANOTHER_EMAIL':
      return 'password';
    default:
      return null;
  }
}

export const isEmailTaken = (error: unknown): boolean => isWorded(error, 'alreadyRegistered');

export const isSessionOver = (error: unknown): boolean => isWorded(error, 'sessionExpired');

/**
 * Compares texts and not codes, so USER_ALREADY_EXISTS_USE_ANOTHER_EMAIL counts as taken just as
 * USER_ALREADY_EXISTS does. The status plays no part: a 401 without a code doesn't count as an
 * ended session.
 */
const isWorded = (error: unknown, text: AuthErrorText): boolean =>
  error instanceof MobileAuthError && TEXT_BY_CODE.get(error.code ?? '') === text;

function chooseText(status: number, code = '', message = ''): AuthErrorText {
  // Has to come before the table: a 429 with TOO_MANY_REQUESTS would find tooManyRequests there
  // and lose the more exact wording.
  if (status === 429 && message.includes('emails were requested')) return 'tooManyEmails';
  const known = TEXT_BY_CODE.get(code);
  if (known) return known;
  if (status === 429) return 'tooManyRequests';
  // Status 0 without a known code ends as requestFailed; a bare 503 becomes serviceUnavailable.
  return status >= 500 ? 'serviceUnavailable' : 'requestFailed';
}
