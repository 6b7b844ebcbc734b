/*
 * Gathers what a settings screen needs and returns it as data plus two ready elements, the
 * sections and the drawers. A row in the sections names a drawer key; that key is kept in the
 * preferences, and the drawer with the same key becomes visible. Values chosen in a drawer go back
 * through the preferences to be saved. The profile is shared by both elements, so a change to it
 * shows in the rows and the drawers alike.
 */
import type { UserProfile } from '@wendle/common/contract';
import type { ReactElement } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { useProfile } from '@/lib/use-profile';
import { useAuthPrompt } from '../auth/use-auth-prompt';
import { ChangeEmailDrawer } from './account/change-email-drawer';
import { ChangePasswordDrawer } from './account/change-password-drawer';
import { DeletePasswordDrawer } from './account/delete-password-drawer';
import { SecurityDrawer } from './account/security-drawer';
import { useDeleteAccount } from './account/use-delete-account';
import { AppLanguageDrawer } from './app-language-drawer';
import { AppearanceDrawer } from './appearance-drawer';
import { LanguageDrawer } from './language-drawer';
import { SettingsSections } from './settings-sections';
import { type SettingsDrawerKey, useSettingsPreferences } from './use-settings-preferences';
import { VoiceDrawer } from './voice-drawer';

/**
 * Both elements come from one call and share its state, so the screen must draw the two from the
 * same call: with the sections alone, a press would open nothing.
 */
interface SettingsPanel {
  signedIn: boolean;
  profile: UserProfile | null;
  userEmail: string | null;
  sections: ReactElement;
  /** They lie over the whole screen: its owner draws them outside whatever scrolls. */
  drawers: ReactElement;
}

/** The settings for whichever screen holds them. */
export function useSettingsPanel(): SettingsPanel {
  const { promptLogin, signedIn } = useAuthPrompt();
  // An empty address becomes null, so the sections have one form of "no address" to handle.
  const userEmail = useAuthState().user?.email || null;
  // setProfile changes the profile held here: after a password is saved, hasCredential turns true
  // at once, and a profile that is still null stays null.
  const { profile, setProfile } = useProfile(signedIn);
  const preferences = useSettingsPreferences({ signedIn, promptLogin });
  const { confirmDeleteAccount, passwordPrompt } = useDeleteAccount(profile);
  const { openDrawer, setOpenDrawer, closeDrawer, saveProfileValue } = preferences;
  // Gives a drawer its visibility and close handler from one key, so the two can't refer to
  // different drawers.
  const drawer = (key: SettingsDrawerKey) => ({
    visible: openDrawer === key,
    onClose: () => closeDrawer(key),
  });

  // The drawer for the delete password is the exception: it takes its props from the account
  // deletion, not from openDrawer, so it has no key and closeDrawer doesn't reach it.
  return {
    signedIn,
    profile,
    userEmail,
    sections: (
      <SettingsSections
        signedIn={signedIn}
        profile={profile}
        userEmail={userEmail}
        saving={preferences.saving}
        onToggleProfileSetting={preferences.toggleProfileSetting}
        onOpenDrawer={setOpenDrawer}
        onConfirmDeleteAccount={confirmDeleteAccount}
      />
    ),
    drawers: (
      <>
        <ChangePasswordDrawer
          {...drawer('password')}
          profile={profile}
          onPasswordSaved={() => setProfile((current) => current && { ...current, hasCredential: true })}
        />
        <ChangeEmailDrawer {...drawer('email')} />
        <SecurityDrawer {...drawer('security')} />
        <AppLanguageDrawer {...drawer('app-language')} />
        <AppearanceDrawer {...drawer('appearance')} />
        <LanguageDrawer
          {...drawer('language')}
          value={preferences.language}
          onSelect={preferences.selectLanguage}
        />
        <VoiceDrawer
          {...drawer('voice')}
          profile={profile}
          onSelect={(articleAudioSpeakerId) => saveProfileValue({ articleAudioSpeakerId })}
        />
        <DeletePasswordDrawer {...passwordPrompt} />
      </>
    ),
  };
}
