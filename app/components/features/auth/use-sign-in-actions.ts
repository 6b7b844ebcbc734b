/*
 * Runs the sign-in, the password reset and the Apple sign-in against the auth state and turns each
 * outcome into form changes and a toast. All go through the form's run, which drops a call while
 * another action is under way and hands over the input as it was at the start. Success calls
 * onSuccess before its toast, and failures with email input also pass through recoverFrom.
 */
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { SIGN_IN_GIVEN_UP } from '@/lib/mobile-auth';
import { failureCode, failureMessage, recoverFrom } from './auth-failure';
import type { AuthMode } from './auth-modes';
import type { FormState } from './use-form-values';

/** The ways to be signed in. Each ends in one toast. */
export function useSignInActions(
  { run }: FormState,
  onSuccess: () => void,
  switchMode: (mode: AuthMode) => void,
) {
  const auth = useAuthState();

  const succeed = (title: string, description: string) => {
    onSuccess();
    appToast.success(title, { description });
  };

  const signIn = (mode: Exclude<AuthMode, 'reset'>) =>
    run('submit', async (form) => {
      const { toasts } = getMessages().auth;
      // The input from the start of the run, so typing during the request doesn't change what is
      // sent.
      const { email, password, otp } = form;
      try {
        if (mode === 'otp') await auth.signInEmailOtp(email, otp);
        else if (mode === 'signup') await auth.signUp(email, password);
        else await auth.signIn(email, password);
      } catch (error) {
        // A sign-in that was given up ends silently, and the form keeps its values.
        if (failureCode(error) === SIGN_IN_GIVEN_UP) return;
        if (mode !== 'otp') form.change({ password: '' });
        appToast.authError(mode === 'signup' ? toasts.signUpFailed : toasts.signInFailed, {
          description: failureMessage(error) ?? toasts.signInFailedDetail,
        });
        recoverFrom(error, form, switchMode);
        return;
      }
      succeed(mode === 'signup' ? toasts.signedUp : toasts.signedIn, toasts.signedInDetail);
    });

  const resetPassword = () =>
    run('submit', async (form) => {
      const { toasts } = getMessages().auth;
      const { email, password, otp } = form;
      try {
        // Two requests follow each other: the first sets the new password, the second signs in
        // with it. They have separate catches because a failure of the second leaves the new
        // password in force.
        await auth.resetPassword(email, otp, password);
      } catch (error) {
        form.change({ password: '' });
        appToast.authError(toasts.resetFailed, {
          description: failureMessage(error) ?? toasts.resetFailedDetail,
        });
        recoverFrom(error, form, switchMode);
        return;
      }
      try {
        await auth.signIn(email, password);
      } catch {
        // The new password holds, so this is no failure of what was asked for.
        form.change({ otp: '', resetCodeSent: false });
        // switchMode knows nothing of resets, so it needs the check that form.change makes by
        // itself.
        if (form.isCurrent()) switchMode('password');
        appToast.info(toasts.resetDone, { description: toasts.resetSignInManually });
        return;
      }
      succeed(toasts.resetDone, toasts.resetSignedIn);
    });

  const appleSignIn = () =>
    run('apple', async () => {
      const { toasts, errors } = getMessages().auth;
      try {
        await auth.signInWithApple();
      } catch (error) {
        const code = failureCode(error);
        if (code === SIGN_IN_GIVEN_UP) return;
        // Codes with this prefix get a text of their own, which goes before the failure's message;
        // the general text comes last.
        const unfinished = code?.startsWith('ERR_REQUEST_') ? errors.appleNotCompleted : null;
        const description = unfinished ?? failureMessage(error) ?? toasts.appleFailed;
        appToast.authError(toasts.appleFailed, { description });
        return;
      }
      succeed(toasts.signedIn, toasts.signedInDetail);
    });

  return { signIn, resetPassword, appleSignIn };
}
