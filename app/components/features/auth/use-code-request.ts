/*
 * Sends the mail with a code for signing in or for a new password, and writes the outcome into the
 * shared form. One cooldown covers both purposes, and it starts only after a request succeeded, so
 * a failed one can be repeated at once.
 */
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { USER_NOT_FOUND } from '@/lib/auth-errors';
import { useAuthState } from '@/lib/auth-state';
import { failureCode, failureMessage } from './auth-failure';
import { useCooldown } from './use-cooldown';
import type { FormState } from './use-form-values';

export const RESEND_COOLDOWN_SECONDS = 60;

/** Asks for a code by mail, at most once a minute whatever it is for. */
export function useCodeRequest({ read, run }: FormState) {
  const { sendEmailOtp, requestPasswordReset } = useAuthState();
  const cooldown = useCooldown();

  const requestCode = async (purpose: 'sign-in' | 'reset') => {
    const { toasts } = getMessages().auth;
    const { email, running } = read();
    const address = email.trim();
    if (running || cooldown.secondsLeft > 0) return;
    if (!address) {
      appToast.warning(toasts.emailRequired);
      return;
    }
    await run('send-code', async (form) => {
      try {
        await (purpose === 'sign-in' ? sendEmailOtp(email) : requestPasswordReset(email));
      } catch (error) {
        // An unknown address is shown in the form itself, so the toast goes away. After a reset
        // there is no form to show it in, and the error toast below is used.
        if (failureCode(error) === USER_NOT_FOUND && form.isCurrent()) {
          form.change({ ...nothingSent, notFoundAddress: address });
          appToast.dismiss();
          return;
        }
        const description = failureMessage(error) ?? toasts.codeSendFailed;
        appToast.authError(toasts.codeSendFailed, { description });
        return;
      }
      // form.change checks for a reset by itself, but the cooldown doesn't: without this check a
      // late answer would restart the one that the reset had set to 0.
      if (form.isCurrent()) cooldown.start(RESEND_COOLDOWN_SECONDS);
      form.change({ notFoundAddress: null, codeSentAddress: address });
      if (purpose === 'sign-in') {
        form.change({ otpSent: true });
        appToast.success(toasts.codeSent, { description: toasts.codeSentDetail(address) });
      } else {
        // Both kinds of code use the same otp field, so one typed for signing in must not stay.
        form.change({ resetCodeSent: true, otp: '' });
        appToast.success(toasts.resetCodeSent, { description: toasts.resetCodeDetail(address) });
      }
    });
  };

  return { requestCode, cooldown };
}

const nothingSent = { codeSentAddress: null, otpSent: false, resetCodeSent: false, otp: '' };
