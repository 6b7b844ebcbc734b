import { type ReactNode, useMemo } from 'react';
import { isAppTargetLanguage } from '@/i18n/app-locales';
import { useI18n } from '@/i18n/i18n-context';
import { useAuthState } from './auth-state';
import { LearningLanguageContext, type LearningLanguageState } from './use-learning-language';
import { readCachedProfileLanguage, useProfile } from './use-profile';
import { useStableCallback } from './use-stable-callback';

/** Finds out the learning language, once for all that is below. */
export function LearningLanguageProvider({ children }: { children: ReactNode }) {
  const { status, user, knownGuest, unreachable, refresh } = useAuthState();
  const { guestLanguage } = useI18n();
  const { profile, loading, failed: profileFailed, retry: retryProfile } = useProfile();
  const userId = user?.id;
  const cached = useMemo(() => readCachedProfileLanguage(userId), [userId]);
  const isGuest = status === 'anonymous' || knownGuest;
  const own = isAppTargetLanguage(profile?.primaryLanguage) ? profile.primaryLanguage : null;

  // What the device knows serves also while the account can't be reached: each screen tells of that by itself.
  const known = isGuest ? guestLanguage : (own ?? cached);
  // Whoever has just signed in goes on in the guest's language until the profile tells another.
  const language = known ?? (profile ? 'en' : guestLanguage);
  const failed = known === null && (unreachable || profileFailed);
  const ready = known !== null || (status !== 'loading' && !loading && !failed);
  const retry = useStableCallback(async () => {
    await refresh();
    if (profileFailed) await retryProfile();
  });

  const state = useMemo<LearningLanguageState>(
    () => ({ language, ready, failed, retry }),
    [language, ready, failed, retry],
  );
  return <LearningLanguageContext value={state}>{children}</LearningLanguageContext>;
}
