/*
 * Keeps which settings drawer is open and saves changes to the profile. The language goes another
 * way, through the selection of the surrounding provider, and both kinds of save are joined into
 * one saving flag. A save that fails ends in a toast and a false answer, so callers need no error
 * handling of their own for it.
 */
import type { ArticleAudioSpeakerId, PrimaryLanguageCode } from '@wendle/common';
import { useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { type ProfileChange, useSaveProfile } from '@/lib/profile-changes';
import { useUserState } from '@/lib/use-user-state';
import { useTargetLanguageSelection } from './target-language-provider';

/**
 * A new drawer needs its key here and a matching drawer in the panel.
 */
export type SettingsDrawerKey =
  'password' | 'email' | 'security' | 'app-language' | 'appearance' | 'language' | 'voice';

/**
 * The names are used as field names in the change that is saved, so they must equal those of the
 * profile.
 */
export type ProfileSwitch = 'highlightBookmarkedVocabulary' | 'articleRecommendLevel' | 'articleUnreadOnly';

interface SettingsOwner {
  signedIn: boolean;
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
  saveProfileValue: (values: { articleAudioSpeakerId: ArticleAudioSpeakerId }) => Promise<boolean>;
  toggleProfileSetting: (field: ProfileSwitch, value: boolean) => Promise<void>;
}

/** What the settings change, and which drawer they show. */
export function useSettingsPreferences({ signedIn, promptLogin }: SettingsOwner): SettingsPreferences {
  const selection = useTargetLanguageSelection();
  // What was typed for one account must not reach the next.
  const [openDrawer, setOpenDrawer] = useUserState<SettingsDrawerKey | null>(null);
  const saveProfile = useSaveProfile();
  // A count and not a flag, since saves can overlap: with two under way, the end of the first
  // leaves 1 and the settings still count as saving.
  const [savesOnTheirWay, setSavesOnTheirWay] = useState(0);

  // Answers true or false and doesn't pass on a failed request.
  const save = async (change: ProfileChange): Promise<boolean> => {
    setSavesOnTheirWay((count) => count + 1);
    try {
      await saveProfile(change, { showAtOnce: true });
      return true;
    } catch {
      // The messages are fetched when the failure happens, so the toast uses the language of that
      // moment.
      const { settings, common } = getMessages();
      appToast.error(settings.saveFailed, { description: common.retryLater });
      return false;
    } finally {
      // In finally, so that a failure also lowers the count; otherwise saving would stay true.
      setSavesOnTheirWay((count) => count - 1);
    }
  };

  return {
    openDrawer,
    setOpenDrawer,
    // The updater compares with the state at the time of the update, not with the value of the
    // render that made this callback.
    closeDrawer: (drawer) => setOpenDrawer((open) => (open === drawer ? null : open)),
    saving: savesOnTheirWay > 0 || selection.saving,
    language: selection.language,
    selectLanguage: selection.selectLanguage,
    // For a guest the answer is false, without a request or a message.
    saveProfileValue: async (values) => signedIn && save(values),
    // A guest gets the login prompt and the value is not saved. For 'articleUnreadOnly' and true,
    // a signed-in user's change is { articleUnreadOnly: true }.
    async toggleProfileSetting(field, value) {
      const { title, detail } = getMessages().settings.saveGate;
      if (signedIn) await save({ [field]: value });
      else promptLogin(title, detail);
    },
  };
}
