import type { PrimaryLanguageCode } from '@wendle/common';
import { LogBox } from 'react-native';
import { loadReaderPreferences } from '@/components/features/reader/settings/reader-preferences';
import { bringLanguage, getMessages, requestedLocale, resolveAppLocale } from '@/i18n';
import { installAnalytics } from '@/lib/analytics/analytics';
import { articleListParams, defaultArticleFilters } from '@/lib/articles/article-filters';
import { fetchRemoteArticles } from '@/lib/articles/fetch-articles';
import { rememberUser } from '@/lib/auth-controller';
import { installLaunchHintStorage, startEarlyHome } from '@/lib/early-home';
import { installErrorReporting } from '@/lib/error-reporting';
import { installGuestHandoverStorage } from '@/lib/guest-handover';
import { installLocalCache } from '@/lib/local-cache';
import { mobileRpc } from '@/lib/mobile-rpc';
import { bindQueryFocusToAppState } from '@/lib/query-client';
import { installReadingReportStorage } from '@/lib/reading-reports';
import { sessionStore } from '@/lib/session-store';
import { todayRequest } from '@/lib/today-request';
import { uiLanguageStore } from '@/lib/ui-language-store';
import { readCachedProfileLanguage } from '@/lib/use-profile';
import { openFastStore } from '@/platform/fast-store';
import { onLeaveByBack, rewriteLaunchAddress } from '@/platform/launch-address';
import { getLocales } from '@/platform/localization';
import { keepSplash } from '@/platform/splash';
import { systemDialogTexts } from '@/platform/system-dialog-texts';
import { appearancePreference } from '@/state/appearance-preference';
import { primeGuestFirstDay } from '@/state/guest-first-day';
import { guestLevelStore } from '@/state/guest-level';
import { installGuestReadingStorage } from '@/state/guest-reading';
import { installGuestTextStorage } from '@/state/guest-texts';
import { installStoreReviewStorage } from '@/state/store-review';
import { installUpdatePromptStorage } from '@/state/update-prompt';
import { installMissingCodeAlert } from './missing-code-alert';
import { noteLeft } from './open-place';
import { redirectSystemPath } from './redirect-system-path';

/** What must stand before the first draw, in the order in which one part rests on another. */
export function startUp(): void {
  appearancePreference.restore(openFastStore('wendle-appearance'));
  installLocalCache(openFastStore('wendle-cache'));
  installUpdatePromptStorage(openFastStore('wendle-app-update'));
  installLaunchHintStorage(openFastStore('wendle-launch'));
  installStoreReviewStorage(openFastStore('wendle-store-review'));
  installGuestReadingStorage(openFastStore('wendle-guest-reading'));
  installGuestTextStorage(openFastStore('wendle-guest-texts'));
  installGuestHandoverStorage(openFastStore('wendle-guest-handover'));
  installReadingReportStorage(openFastStore('wendle-reading-reports'));
  installAnalytics(openFastStore('wendle-analytics'));
  primeGuestFirstDay();
  guestLevelStore.get();
  // Where it can't be read, the first screen finds out by itself.
  rememberUser().catch(() => {});
  loadReaderPreferences();
  startEarlyHome({
    readToken: sessionStore.getToken,
    readAccountLanguage: readCachedProfileLanguage,
    readGuestLanguage: async () => (await uiLanguageStore.load()).guest,
    onLanguage: bringFirstTexts,
    todayRequest,
    guestArticleParams: (language) => articleListParams(defaultArticleFilters, null, language),
    fetchToday: (request, signal) => mobileRpc.app.today.get(request, { signal }),
    fetchSidebar: (request, signal) => mobileRpc.app.learning.sidebar(request, { signal }),
    fetchGuestArticles: (params, signal) => fetchRemoteArticles({ ...params, page: 1 }, signal),
  });
  installErrorReporting();
  systemDialogTexts.install(() => getMessages().shared.systemDialogs);
  installMissingCodeAlert();
  bindQueryFocusToAppState();
  keepSplash();
  LogBox.ignoreLogs(['Sending `onAnimatedValueUpdate` with no listeners registered.']);
  onLeaveByBack(noteLeft);
  rewriteLaunchAddress((path) => redirectSystemPath({ path, initial: true }));
}

/** In a browser the interface's language is a file of its own; on its way now, it holds up no screen. */
async function bringFirstTexts(learningLanguage: PrimaryLanguageCode): Promise<void> {
  const { ui } = await uiLanguageStore.load();
  const systemLocale = resolveAppLocale(getLocales().map(({ languageTag }) => languageTag));
  // Whoever needs the texts asks again, and hears of a failure.
  await bringLanguage(requestedLocale(ui, systemLocale, learningLanguage)).catch(() => {});
}
