import type { PrimaryLanguageCode } from '@wendle/common';
import { createContext, useContext, useMemo } from 'react';
import { useI18n } from '@/i18n/i18n-context';
import { useAuthState } from './auth-state';
import { accountScope, type CacheNamespace } from './local-cache';

export interface LearningLanguageState {
  language: PrimaryLanguageCode;
  ready: boolean;
  failed: boolean;
  retry: () => Promise<void>;
}

export const LearningLanguageContext = createContext<LearningLanguageState | null>(null);

/** The language in which translations and meanings are shown, and whether it is known yet. */
export function useLearningLanguageState(): LearningLanguageState {
  const state = useContext(LearningLanguageContext);
  if (!state) throw new Error('useLearningLanguageState must be used inside LearningLanguageProvider');
  return state;
}

export const useLearningLanguage = (): PrimaryLanguageCode => useLearningLanguageState().language;

/** False while the profile of whoever has just signed in may tell another language than the one in force. */
export function useLanguageSettled(): boolean {
  const { ready, failed } = useLearningLanguageState();
  return ready || failed;
}

export function useCacheNamespace(): CacheNamespace {
  const userId = useAuthState().user?.id;
  const { locale } = useI18n();
  const learn = useLearningLanguage();
  return useMemo(() => ({ account: accountScope(userId), ui: locale, learn }), [userId, locale, learn]);
}
