import { authRecoveryMode } from '@/lib/auth-errors';
import type { AuthMode } from './auth-modes';
import type { StartedForm } from './use-form-values';

export const failureMessage = (error: unknown): string | null =>
  (error instanceof Error && error.message) || null;

export function failureCode(error: unknown): string | undefined {
  const code = typeof error === 'object' && error !== null && 'code' in error ? error.code : undefined;
  return typeof code === 'string' ? code : undefined;
}

/** Turns to the mode that helps after a failure, if there is one. */
export function recoverFrom(error: unknown, form: StartedForm, switchMode: (mode: AuthMode) => void): void {
  const mode = authRecoveryMode(failureCode(error));
  if (mode && form.isCurrent()) requestAnimationFrame(() => switchMode(mode));
}
