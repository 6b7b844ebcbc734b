/*
 * Leads through the deletion of an account: two alerts, a password prompt for accounts that have
 * one, then the request. The hook keeps only whether the prompt is visible and returns its props
 * ready for DeletePasswordDrawer. Success switches the reminders off, shows a toast and goes to
 * the home screen; failure ends in a toast and leaves everything else as it was.
 */
import type { UserProfile } from '@wendle/common/contract';
import { goHome } from '@/components/shared/layout/go-home';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { isSessionOver } from '@/lib/auth-errors';
import { useAuthState } from '@/lib/auth-state';
import { useUserState } from '@/lib/use-user-state';
import { showAlert } from '@/platform/alert';
import { notificationStore } from '@/state/notification-state';
import type { PasswordPrompt } from './delete-password-drawer';
import { showAccountError } from './show-account-error';

/** Asks twice, then for the password if the account has one, and deletes it for good. */
export function useDeleteAccount(profile: UserProfile | null): {
  confirmDeleteAccount: () => void;
  passwordPrompt: PasswordPrompt;
} {
  const { deleteAccount } = useAuthState();
  const [asksPassword, setAsksPassword] = useUserState(false);

  // Catches a failed request itself, so the callers needn't wait for it. Without a password it
  // serves accounts that sign in by other means.
  const deleteWith = async (password?: string) => {
    try {
      await deleteAccount(password);
    } catch (error) {
      showFailure(error);
      // Keeps a failed deletion from switching off the reminders and leaving the screen.
      return;
    }
    // Whoever wanted no account any more isn't reminded of the app either.
    notificationStore.setPreferences({ dailyReminder: false, streakReminder: false });
    appToast.success(getMessages().settings.deleteAccount.deleted);
    goHome();
  };

  const confirmDeleteAccount = () => {
    const { settings, common } = getMessages();
    const texts = settings.deleteAccount;
    // Until the profile is loaded, it isn't known whether a password must be asked for, so the
    // process doesn't start.
    if (!profile) {
      appToast.info(texts.loadingProfile, { description: common.retryLater });
      return;
    }
    // Reached from the second alert only. An account with a password gets the prompt, and
    // submitPassword carries on from there; others are deleted at once.
    const confirmWithPassword = () => (profile.hasCredential ? setAsksPassword(true) : deleteWith());
    const askAgain = () =>
      showAlert(texts.finalTitle, texts.finalDetail, [
        { text: texts.keep, style: 'cancel' },
        { text: texts.deleteForever, style: 'destructive', onPress: confirmWithPassword },
      ]);
    showAlert(texts.confirmTitle, texts.confirmDetail, [
      { text: common.cancel, style: 'cancel' },
      { text: common.continue, style: 'destructive', onPress: askAgain },
    ]);
  };

  const submitPassword = (password: string) => {
    // Leaves the prompt open, so the user can type the password right away.
    if (!password) {
      appToast.warning(getMessages().settings.deleteAccount.passwordRequired);
      return;
    }
    // Hiding the prompt first also prevents a second submission during the request. The drawer
    // then clears its field, but the password is already held in the argument.
    setAsksPassword(false);
    deleteWith(password);
  };

  return {
    confirmDeleteAccount,
    passwordPrompt: {
      visible: asksPassword,
      onClose: () => setAsksPassword(false),
      onSubmit: submitPassword,
    },
  };
}

function showFailure(error: unknown): void {
  const { settings, common } = getMessages();
  const { reauthTitle, reauthDetail, failed } = settings.deleteAccount;
  // An expired session gets its own text about signing in again; showAccountError would show a
  // title without that explanation.
  if (isSessionOver(error)) {
    appToast.error(reauthTitle, { description: reauthDetail });
  } else {
    showAccountError(error, failed, common.retryLater);
  }
}
