/*
 * Lays out the settings sections in their fixed order and hands them the state and callbacks that
 * come in as props. It keeps no state itself: a press travels up through the callbacks, and the
 * new values come back down. Account and reading settings are left out for a guest, while other
 * sections stay and some are told whether somebody is signed in.
 */
import type { UserProfile } from '@wendle/common/contract';
import { NotificationSettingsSection } from '../notifications/notification-settings-section';
import { AccountSection } from './sections/account-section';
import { ContentSection } from './sections/content-section';
import { GeneralSection } from './sections/general-section';
import { HabitSettingsSection } from './sections/habit-settings-section';
import { PrivacySection } from './sections/privacy-section';
import { ReadingSection } from './sections/reading-section';
import { SettingsAboutSections } from './sections/settings-about-sections';
import type { SettingsDrawerKey, SettingsPreferences } from './use-settings-preferences';

interface SettingsSectionsProps {
  signedIn: boolean;
  profile: UserProfile | null;
  userEmail: string | null;
  saving: boolean;
  /**
   * The type is taken from the preferences hook, so a change of its signature shows up here at
   * compile time.
   */
  onToggleProfileSetting: SettingsPreferences['toggleProfileSetting'];
  onOpenDrawer: (drawer: SettingsDrawerKey) => void;
  onConfirmDeleteAccount: () => void;
}

/** Everything that can be set; a guest sees what belongs to the device. */
export function SettingsSections({
  signedIn,
  profile,
  userEmail,
  saving,
  onToggleProfileSetting,
  onOpenDrawer,
  onConfirmDeleteAccount,
}: SettingsSectionsProps) {
  // The reading and content sections get the same bundle, so their switches share one saving state
  // and one way to save.
  const profileSwitches = { profile, saving, onToggle: onToggleProfileSetting };
  return (
    <>
      {signedIn && <AccountSection profile={profile} userEmail={userEmail} onOpen={onOpenDrawer} />}
      <GeneralSection onOpen={onOpenDrawer} />
      {signedIn && <ReadingSection {...profileSwitches} onOpen={onOpenDrawer} />}
      <HabitSettingsSection signedIn={signedIn} />
      <NotificationSettingsSection signedIn={signedIn} />
      <ContentSection signedIn={signedIn} {...profileSwitches} />
      <PrivacySection />
      <SettingsAboutSections signedIn={signedIn} onConfirmDeleteAccount={onConfirmDeleteAccount} />
    </>
  );
}
