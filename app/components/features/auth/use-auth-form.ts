/*
 * Joins the form's values, the code requests and the sign-in actions into the one object that the
 * drawer works with. All of them share the state made by useFormValues, so a code request and a
 * sign-in can't run at the same time. Drawing uses the values of the last draw, while handlers ask
 * read() for the newest ones.
 */
import { useCallback } from 'react';
import { Platform } from 'react-native';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { findInputFault, readCode } from './auth-input';
import type { AuthMode } from './auth-modes';
import { useCodeRequest } from './use-code-request';
import { useFormValues } from './use-form-values';
import { useSignInActions } from './use-sign-in-actions';

export type AuthForm = ReturnType<typeof useAuthForm>;

/** The values of the sign-in drawer and what can be done with them, in all its modes. */
export function useAuthForm(onSuccess: () => void, switchMode: (mode: AuthMode) => void) {
  const state = useFormValues();
  const { values, read, change, empty } = state;
  const { requestCode, cooldown } = useCodeRequest(state);
  const { signIn, resetPassword, appleSignIn } = useSignInActions(state, onSuccess, switchMode);
  const { email, password, otp, otpSent, resetCodeSent, notFoundAddress, codeSentAddress, running } = values;
  // The addresses kept after a request are trimmed too, so they compare equal. Editing the email
  // hides the notice about a sent code, and typing the old address again brings it back.
  const address = email.trim();
  const startCooldown = cooldown.start;
  const { giveUpSignIn } = useAuthState();

  return {
    email,
    password,
    otp,
    otpSent,
    resetCodeSent,
    resendSeconds: cooldown.secondsLeft,
    pendingAction: running?.action ?? null,
    codeSentTo: codeSentAddress === address ? address : null,
    accountNotFound: notFoundAddress === address,
    appleAvailable: Platform.OS === 'ios',

    setEmail: (text: string) => change({ email: text }),
    setPassword: (text: string) => change({ password: text }),
    setOtp: (text: string) => change({ otp: readCode(text) }),
    sendCode: () => requestCode('sign-in'),
    sendResetCode: () => requestCode('reset'),
    appleSignIn,
    async submit(mode: AuthMode): Promise<void> {
      // Asked before the input check, so a second tap during a run brings up no warning either.
      if (read().running) return;
      const fault = findInputFault(mode, read(), getMessages().auth.toasts);
      if (fault) appToast.warning(fault);
      else await (mode === 'reset' ? resetPassword() : signIn(mode));
    },
    openReset(): void {
      change({ password: '', otp: '' });
      switchMode('reset');
    },
    openSignUp(): void {
      change({ notFoundAddress: null, password: '' });
      switchMode('signup');
    },
    /** No mode takes a password over from another. Answers whether one was typed. */
    clearPassword(): boolean {
      if (!read().password) return false;
      change({ password: '' });
      return true;
    },
    resetForm: useCallback(() => {
      giveUpSignIn();
      // This sets running to null, so an action still under way finds itself no longer current and
      // can't write its answer into the emptied form.
      empty();
      startCooldown(0);
    }, [giveUpSignIn, empty, startCooldown]),
  };
}
