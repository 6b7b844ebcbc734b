/*
 * Reads the two reading preferences and the level from the profile and saves one preference at a
 * time. Values are derived on each render and not copied into state, so a switch turns only when
 * the profile does. The pending key is the sole state here.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { JlptLevel } from '@wendle/common';
import { useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useSaveProfile } from '@/lib/profile-changes';
import { invalidateArticleLists } from '@/lib/stale-answers';
import { useProfile } from '@/lib/use-profile';
import { type ReadingPreferences, toReadingPreferences } from '../../library/reading-preferences';
import { levelOf } from '../today-copy';

type PreferenceKey = keyof ReadingPreferences;

interface ReadingPreferencesState {
  values: ReadingPreferences;
  level: JlptLevel | null;
  /** Neither the switches nor the level are known. */
  failed: boolean;
  /** The one that is being saved. */
  pending: PreferenceKey | null;
  toggle: (key: PreferenceKey, value: boolean) => Promise<void>;
}

/** What the library recommends, as the profile has it; a switch turns once that is saved. */
export function useReadingPreferences(enabled: boolean): ReadingPreferencesState {
  const client = useQueryClient();
  const { profile, failed } = useProfile(enabled);
  const saveProfile = useSaveProfile();
  const [pending, setPending] = useState<PreferenceKey | null>(null);

  return {
    values: toReadingPreferences(profile ?? {}),
    level: levelOf(profile),
    failed,
    pending,
    // Settles without throwing even when saving fails: the error ends in a toast, so callers
    // needn't catch it.
    async toggle(key, value) {
      if (!enabled) return;
      setPending(key);
      try {
        await saveProfile(
          key === 'recommendLevel' ? { articleRecommendLevel: value } : { articleUnreadOnly: value },
        );
        // Comes after the save, because lists refetched earlier could still be answered by the old
        // preference.
        invalidateArticleLists(client);
      } catch {
        const { articles, common } = getMessages();
        appToast.error(articles.filters.saveFailed, { description: common.retryLater });
      } finally {
        // Runs after success and failure alike; otherwise a failed save would leave the switches
        // locked.
        setPending(null);
      }
    },
  };
}
