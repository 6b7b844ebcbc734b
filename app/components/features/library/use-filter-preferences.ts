import type { JlptLevel } from '@wendle/common';
import { useState } from 'react';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import type { ArticleFilters } from '@/lib/articles/article-filters';
import { useAuthState } from '@/lib/auth-state';
import { useSaveProfile } from '@/lib/profile-changes';
import { useProfile } from '@/lib/use-profile';
import {
  decidedPreferences,
  type ReadingPreferences,
  type StoredPreferences,
  toReadingPreferences,
} from './reading-preferences';

export interface FilterPreferences {
  preferences: ReadingPreferences;
  readerLevel: JlptLevel | null;
  /** Puts the preferences of new filters in force and into the profile. */
  keepPreferences: (filters: ArticleFilters) => void;
}

const nothingDecided: Partial<StoredPreferences> = {};

/** The profile's reading preferences, and over them what the reader has decided since it was read. */
export function useFilterPreferences(signedIn: boolean): FilterPreferences {
  const userId = useAuthState().user?.id;
  const { profile } = useProfile(signedIn);
  const saveProfile = useSaveProfile();
  const [decided, setDecided] = useState(nothingDecided);
  const [savesOnTheirWay, setSavesOnTheirWay] = useState(0);

  // A newer profile speaks for itself, unless it is the first one or tells of a save before the last.
  const [known, setKnown] = useState({ userId, profile });
  if (known.userId !== userId || known.profile !== profile) {
    setKnown({ userId, profile });
    if (known.userId !== userId || (known.profile && savesOnTheirWay === 0)) setDecided(nothingDecided);
  }

  const save = async (change: Partial<StoredPreferences>) => {
    setSavesOnTheirWay((count) => count + 1);
    try {
      await saveProfile(change);
    } catch {
      const { saveFailed, saveFailedDetail } = getMessages().articles.filters;
      appToast.error(saveFailed, { description: saveFailedDetail });
    } finally {
      setSavesOnTheirWay((count) => count - 1);
    }
  };

  const preferences = toReadingPreferences({ ...profile, ...decided });
  const keepPreferences = (filters: ArticleFilters) => {
    const change = signedIn ? decidedPreferences(preferences, filters, profile) : null;
    if (!change) return;
    setDecided((current) => ({ ...current, ...change }));
    save(change);
  };
  return { preferences, readerLevel: profile?.articleReadingLevel ?? null, keepPreferences };
}
