import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { requestedLocale, useI18n } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { accountScope, getLocalCache } from '@/lib/local-cache';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { launchGate } from '@/state/launch-gate';
import { StartupRetryView } from './startup-retry-view';

interface AccountLanguageBridgeProps {
  children: ReactNode;
  /** Shown until the learning language is known. */
  fallback?: ReactNode;
}

/** Holds every screen back until the language is known in which it has to speak. */
export function AccountLanguageBridge({ children, fallback = null }: AccountLanguageBridgeProps) {
  const { language, ready, failed, retry } = useLearningLanguageState();
  const i18n = useI18n();
  const { locale, setLearningLanguage } = i18n;
  const userId = useAuthState().user?.id;

  // The provider above speaks the reported language one pass later. Until then neither a text nor a
  // stored entry may be taken for the learner's: the first pass would be in English for everybody.
  const applied = requestedLocale(i18n.preference, i18n.systemLocale, language) === i18n.requestedLocale;
  const shows = ready && applied;

  // What a learner is in the middle of stays, whatever happens to the connection or the account.
  const hasShown = useRef(false);
  if (shows) hasShown.current = true;

  useLayoutEffect(() => {
    if (ready) setLearningLanguage(language);
  }, [ready, language, setLearningLanguage]);

  useEffect(() => {
    if (shows) getLocalCache().activate({ account: accountScope(userId), ui: locale, learn: language });
  }, [shows, userId, locale, language]);

  useEffect(() => {
    if (failed || ready) launchGate.reportShell();
    if (failed) launchGate.reportContent();
  }, [failed, ready]);

  // Further tries are part of the failure, until one brings the language.
  const hasFailed = useRef(false);
  if (failed) hasFailed.current = true;

  if (hasShown.current) return children;
  return hasFailed.current ? <StartupRetryView onRetry={retry} /> : fallback;
}
