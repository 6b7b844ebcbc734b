/*
 * Collects a new password in a drawer and saves it by one of two calls, depending on whether the
 * account already has a password. The form is one state object that the fields update piece by
 * piece, and findPasswordFault must pass it before anything is sent. Success tells the caller and
 * closes the drawer; failure shows a toast and leaves the input for another try.
 */
import type { UserProfile } from '@wendle/common/contract';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages, useT } from '@/i18n';
import { mobileAuth } from '@/lib/mobile-auth';
import { mobileRpc } from '@/lib/mobile-rpc';
import { SettingsDrawer } from '../settings-drawer';
import { PasswordField } from './password-field';
import { findPasswordFault, type PasswordForm } from './password-form';
import { RevokeSessionsToggle } from './revoke-sessions-toggle';
import { showAccountError } from './show-account-error';

interface ChangePasswordDrawerProps {
  visible: boolean;
  onClose: () => void;
  /**
   * While this is null, the drawer assumes that a password exists and asks for it.
   */
  profile: UserProfile | null;
  /**
   * Called after a successful save and before the drawer closes.
   */
  onPasswordSaved?: () => void;
}

/**
 * Signing out the other devices is on by default, and each closing restores that choice along with
 * the empty fields.
 */
const emptyForm: PasswordForm = { current: '', next: '', confirmation: '', revokeOthers: true };

/** Changes the password, or sets the first one of an account without. */
export function ChangePasswordDrawer({
  visible,
  onClose,
  profile,
  onPasswordSaved,
}: ChangePasswordDrawerProps) {
  const texts = useT().settings.password;
  const hasPassword = profile?.hasCredential ?? true;
  const [form, setForm] = useState(emptyForm);
  // Closing doesn't reset this, so after reopening no second save can start until the first has
  // settled.
  const [busy, setBusy] = useState(false);
  // Merges into the latest state, so two changes in the same render don't overwrite each other.
  const change = (fields: Partial<PasswordForm>) => setForm((current) => ({ ...current, ...fields }));

  // Nothing typed stays in memory.
  useEffect(() => {
    if (!visible) setForm(emptyForm);
  }, [visible]);

  // Takes close from the drawer's render function, since it is available only there. Both the
  // button and the submit key of the last field lead here.
  const save = async (close: () => void) => {
    if (busy) return;
    // Reports one fault at a time: the missing current password first, then the length, then the
    // comparison. Typing abc in both new fields gives tooShort, although they match.
    const fault = findPasswordFault(form, hasPassword);
    if (fault) {
      // The fault is itself the key of the message, so a new fault name also needs a text under
      // settings.password.
      appToast.warning(texts[fault]);
      return;
    }
    setBusy(true);
    try {
      // The first password has no current one to prove and shows no toggle for other devices, so
      // its call carries the new password alone.
      if (hasPassword) {
        await mobileAuth.changePassword({
          currentPassword: form.current,
          newPassword: form.next,
          revokeOtherSessions: form.revokeOthers,
        });
      } else {
        await mobileRpc.app.user.setPassword({ newPassword: form.next });
      }
      // Read after the request, so the toast uses the language in force at that moment.
      const { changed, set } = getMessages().settings.password;
      appToast.success(hasPassword ? changed : set);
      onPasswordSaved?.();
      close();
    } catch (error) {
      const { failed, checkInput } = getMessages().settings.password;
      showAccountError(error, failed, checkInput);
    } finally {
      setBusy(false);
    }
  };

  return (
    <SettingsDrawer
      title={hasPassword ? texts.changeTitle : texts.setTitle}
      subtitle={hasPassword ? texts.changeSubtitle : texts.setSubtitle}
      visible={visible}
      onClose={onClose}
    >
      {({ close }) => (
        <View className="gap-4">
          {hasPassword && (
            <PasswordField
              kind="current"
              label={texts.current}
              placeholder={texts.currentPlaceholder}
              value={form.current}
              onChange={(current) => change({ current })}
            />
          )}
          <PasswordField
            kind="new"
            label={texts.new}
            placeholder={texts.newPlaceholder}
            value={form.next}
            onChange={(next) => change({ next })}
          />
          <PasswordField
            kind="new"
            label={texts.confirm}
            placeholder={texts.confirmPlaceholder}
            value={form.confirmation}
            onChange={(confirmation) => change({ confirmation })}
            onSubmit={() => save(close)}
          />
          {hasPassword && (
            <RevokeSessionsToggle
              value={form.revokeOthers}
              onChange={(revokeOthers) => change({ revokeOthers })}
            />
          )}
          <ChunkyButton
            size="lg"
            icon="lock-closed-outline"
            label={texts.save}
            accessibilityLabel={busy ? texts.saving : undefined}
            loading={busy}
            onPress={() => save(close)}
          />
        </View>
      )}
    </SettingsDrawer>
  );
}
