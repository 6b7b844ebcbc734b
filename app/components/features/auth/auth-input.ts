import type { Messages } from '@/i18n';
import type { AuthMode } from './auth-modes';

export interface AuthInput {
  email: string;
  /** The new one in "reset" mode. */
  password: string;
  otp: string;
}

export const MIN_PASSWORD_LENGTH = 8;

const CODE_LENGTH = 6;

/** What to tell the user before anything is sent; null when all is there. */
export function findInputFault(
  mode: AuthMode,
  { email, password, otp }: AuthInput,
  texts: Messages['auth']['toasts'],
): string | null {
  if (!email.trim()) return texts.emailRequired;
  switch (mode) {
    case 'password':
      return password ? null : texts.passwordRequired;
    case 'signup':
      if (!password) return texts.passwordRequired;
      return password.length < MIN_PASSWORD_LENGTH ? texts.passwordTooShort(MIN_PASSWORD_LENGTH) : null;
    case 'otp':
      return otp ? null : texts.codeRequired;
    case 'reset':
      if (!otp) return texts.codeRequired;
      return password.length < MIN_PASSWORD_LENGTH ? texts.newPasswordTooShort(MIN_PASSWORD_LENGTH) : null;
  }
}

/** The code in whatever was typed or pasted, also with the wide digits of a Japanese keyboard. */
export const readCode = (text: string): string =>
  text.normalize('NFKC').replace(/\D/g, '').slice(0, CODE_LENGTH);
