/*
 * Shows the account rows, each of which leads to a drawer of its own. Each press goes through
 * requireSignIn with a text for that row and a callback that passes the drawer's key to onOpen.
 * The section keeps no state.
 */
import type { UserProfile } from '@wendle/common/contract';
import { useT } from '@/i18n';
import { useFeatureGate } from '../../auth/use-feature-gate';
import { SettingsRow } from '../settings-row';
import { SettingsSection } from '../settings-section';
import type { SettingsDrawerKey } from '../use-settings-preferences';

interface AccountSectionProps {
  profile: UserProfile | null;
  /**
   * Used when the profile has no email. The chain is joined with ||, so an empty string moves on
   * as well, at last to the fallback text.
   */
  userEmail: string | null;
  onOpen: (drawer: SettingsDrawerKey) => void;
}

export function AccountSection({ profile, userEmail, onOpen }: AccountSectionProps) {
  const { sections, account } = useT().settings;
  const { requireSignIn } = useFeatureGate();
  // Without a profile this is true, and the row offers to change the password. Only an explicit
  // false turns it into the row for setting one.
  const hasPassword = profile?.hasCredential ?? true;
  return (
    <SettingsSection title={sections.account}>
      <SettingsRow
        icon="lock-closed-outline"
        label={hasPassword ? account.changePassword : account.setPassword}
        value={hasPassword ? account.changePasswordDetail : account.setPasswordDetail}
        onPress={() => requireSignIn(account.passwordGate, () => onOpen('password'))}
      />
      <SettingsRow
        icon="chatbubble-ellipses-outline"
        iconTone="info"
        label={account.changeEmail}
        value={profile?.email || userEmail || account.emailFallback}
        onPress={() => requireSignIn(account.emailGate, () => onOpen('email'))}
      />
      <SettingsRow
        icon="shield-checkmark-outline"
        iconTone="success"
        label={account.security}
        value={account.securityDetail}
        onPress={() => requireSignIn(account.securityGate, () => onOpen('security'))}
      />
    </SettingsSection>
  );
}
