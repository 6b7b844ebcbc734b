export interface PasswordForm {
  current: string;
  next: string;
  confirmation: string;
  /** Signs the other devices out with the change. */
  revokeOthers: boolean;
}

const MIN_LENGTH = 8;

/** Names the text that says what is missing; null when the form can be sent. */
export function findPasswordFault(
  { current, next, confirmation }: PasswordForm,
  hasPassword: boolean,
): 'currentRequired' | 'tooShort' | 'mismatch' | null {
  if (hasPassword && !current) return 'currentRequired';
  if (next.length < MIN_LENGTH) return 'tooShort';
  return next === confirmation ? null : 'mismatch';
}
