import { useMutation } from '@tanstack/react-query';
import type { ArticleAudioSpeakerId, PrimaryLanguageCode } from '@wendle/common';
import type { UserProfile } from '@wendle/common/contract';
import { useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { mobileRpc } from '@/lib/mobile-rpc';
import type { ProfileState } from '@/lib/use-profile';
import { useTargetLanguageSelection } from './target-language-provider';

export type SettingsDrawerKey =
  'password' | 'email' | 'security' | 'app-language' | 'appearance' | 'language' | 'voice';

export type ProfileSwitch = 'highlightBookmarkedVocabulary' | 'articleRecommendLevel' | 'articleUnreadOnly';

type ProfileSettings = Pick<UserProfile, ProfileSwitch> & { articleAudioSpeakerId: ArticleAudioSpeakerId };

interface SettingsOwner {
  signedIn: boolean;
  profile: UserProfile | null;
  setProfile: ProfileState['setProfile'];
  promptLogin: (title: string, detail: string) => void;
}

export interface SettingsPreferences {
  /** At most one drawer is open. */
  openDrawer: SettingsDrawerKey | null;
  setOpenDrawer: (drawer: SettingsDrawerKey) => void;
  /** Closes this drawer only: a late close leaves the one opened since alone. */
  closeDrawer: (drawer: SettingsDrawerKey) => void;
  saving: boolean;
  language: PrimaryLanguageCode;
  selectLanguage: (language: PrimaryLanguageCode) => Promise<boolean>;
  /** Tells whether the value was saved. */
  saveProfileValue: (values: Partial<Pick<ProfileSettings, 'articleAudioSpeakerId'>>) => Promise<boolean>;
  toggleProfileSetting: (field: ProfileSwitch, value: boolean) => Promise<void>;
}

/** What the settings change, and which drawer they show. */
export function useSettingsPreferences({
  signedIn,
  profile,
  setProfile,
  promptLogin,
}: SettingsOwner): SettingsPreferences {
  const selection = useTargetLanguageSelection();
  const [openDrawer, setOpenDrawer] = useState<SettingsDrawerKey | null>(null);
  // As a mutation, so that a session which has ended elsewhere is noticed.
  const { mutateAsync: update, isPending } = useMutation({
    mutationFn: (change: Partial<ProfileSettings>) => mobileRpc.app.user.updateProfile(change),
  });

  /** Shows the change at once; the server's word then holds, or what was before. */
  const save = async (change: Partial<ProfileSettings>): Promise<boolean> => {
    setProfile((current) => current && { ...current, ...change });
    try {
      const answer = await update(change);
      setProfile((current) => current && { ...current, ...valuesOf(answer, change) });
      return true;
    } catch {
      if (profile) setProfile((current) => current && { ...current, ...valuesOf(profile, change) });
      const { settings, common } = getMessages();
      appToast.error(settings.saveFailed, { description: common.retryLater });
      return false;
    }
  };

  return {
    openDrawer,
    setOpenDrawer,
    closeDrawer: (drawer) => setOpenDrawer((open) => (open === drawer ? null : open)),
    saving: isPending || selection.saving,
    language: selection.language,
    selectLanguage: selection.selectLanguage,
    saveProfileValue: async (values) => signedIn && save(values),
    async toggleProfileSetting(field, value) {
      const { title, detail } = getMessages().settings.saveGate;
      if (signedIn) await save({ [field]: value });
      else promptLogin(title, detail);
    },
  };
}

/** What the profile says to the changed fields. */
const valuesOf = (profile: UserProfile, change: Partial<ProfileSettings>) =>
  Object.fromEntries(Object.entries(profile).filter(([field]) => field in change));
