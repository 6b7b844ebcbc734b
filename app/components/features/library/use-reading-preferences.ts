import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { JlptLevel } from '@wendle/common';
import type { UserProfile } from '@wendle/common/contract';
import { useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import type { ArticleFilters } from '@/lib/articles/article-filters';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { profileKey, useProfile } from '@/lib/use-profile';
import {
  decidedPreferences,
  type ReadingPreferences,
  type StoredPreferences,
  storedPreferencesOf,
  toReadingPreferences,
} from './reading-preferences';

export interface ReadingPreferencesState {
  preferences: ReadingPreferences;
  readerLevel: JlptLevel | null;
  /** Puts the preferences of new filters in force and into the profile. */
  keepPreferences: (filters: ArticleFilters) => void;
}

const savesKey = ['reading-preferences'];
const nothingDecided: Partial<StoredPreferences> = {};

/** The profile's reading preferences, and over them what the reader has decided since it was read. */
export function useReadingPreferences(signedIn: boolean): ReadingPreferencesState {
  const client = useQueryClient();
  const userId = useAuthState().user?.id;
  const { profile } = useProfile(signedIn);
  const [decided, setDecided] = useState(nothingDecided);

  // A newer profile speaks for itself, unless it is the first one or tells of a save before the last.
  const [known, setKnown] = useState({ userId, profile });
  if (known.userId !== userId || known.profile !== profile) {
    setKnown({ userId, profile });
    const isSaving = client.isMutating({ mutationKey: savesKey }) > 0;
    if (known.userId !== userId || (known.profile && !isSaving)) setDecided(nothingDecided);
  }

  const { mutate: save } = useMutation({
    mutationKey: savesKey,
    // One after the other, so that the server ends with the last.
    scope: { id: 'reading-preferences' },
    mutationFn: (change: Partial<StoredPreferences>) => mobileRpc.app.user.updateProfile(change),
    onSuccess: (answer) => {
      const key = profileKey(answer.id);
      client.setQueryData<UserProfile>(key, (current) => ({
        ...(current ?? answer),
        ...storedPreferencesOf(answer),
      }));
      // A read that began before the save would bring back what was.
      if (client.isFetching({ queryKey: key }) > 0) client.invalidateQueries({ queryKey: key });
      if (client.isMutating({ mutationKey: savesKey }) === 1) setDecided(nothingDecided);
    },
    onError: () => {
      const { saveFailed, saveFailedDetail } = getMessages().articles.filters;
      appToast.error(saveFailed, { description: saveFailedDetail });
    },
  });

  const preferences = toReadingPreferences({ ...profile, ...decided });
  const keepPreferences = (filters: ArticleFilters) => {
    const change = signedIn ? decidedPreferences(preferences, filters, profile) : null;
    if (!change) return;
    setDecided((current) => ({ ...current, ...change }));
    save(change);
  };
  return { preferences, readerLevel: profile?.articleReadingLevel ?? null, keepPreferences };
}
