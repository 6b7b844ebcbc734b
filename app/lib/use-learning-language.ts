import type { PrimaryLanguageCode } from '@wendle/common';
import { useCallback, useMemo } from 'react';
import { isAppTargetLanguage } from '@/i18n/app-locales';
import { useI18n } from '@/i18n/i18n-context';
import { useAuthState } from './auth-state';
import { accountScope, type CacheNamespace } from './local-cache';
import { readCachedProfileLanguage, useProfile } from './use-profile';

export interface LearningLanguageState {
  language: PrimaryLanguageCode;
  ready: boolean;
  failed: boolean;
  retry: () => Promise<void>;
}

/** The language in which translations and meanings are shown, and whether it is known yet. */
export function useLearningLanguageState(): LearningLanguageState {
  const { status, user, knownGuest, unreachable, refresh } = useAuthState();
  const { guestLanguage } = useI18n();
  const { profile, loading, failed: profileFailed, retry: retryProfile } = useProfile();
  const userId = user?.id;
  const cached = useMemo(() => readCachedProfileLanguage(userId), [userId]);

  const retry = useCallback(async () => {
    await refresh();
    if (profileFailed) await retryProfile();
  }, [refresh, profileFailed, retryProfile]);

  if (status === 'anonymous' || knownGuest)
    return { language: guestLanguage, ready: true, failed: false, retry };

  const failed = unreachable || profileFailed;
  const own = profile?.primaryLanguage;
  return {
    language: isAppTargetLanguage(own) ? own : (cached ?? 'en'),
    ready: status !== 'loading' && (!loading || cached !== null) && !failed,
    failed,
    retry,
  };
}

export const useLearningLanguage = (): PrimaryLanguageCode => useLearningLanguageState().language;

export function useCacheNamespace(): CacheNamespace {
  const userId = useAuthState().user?.id;
  const { locale } = useI18n();
  const learn = useLearningLanguage();
  return useMemo(() => ({ account: accountScope(userId), ui: locale, learn }), [userId, locale, learn]);
}
