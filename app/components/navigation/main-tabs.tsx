/*
 * Holds the main navigation state and hands it to one of two layouts, chosen by window width.
 * Because the state lives above both, the open tab survives a resize that swaps them. It also
 * reports the current place and binds the keyboard shortcuts, whichever layout is shown.
 */
import { useDeferredValue, useEffect } from 'react';
import { useKeyCommands } from '@/components/shared/keyboard/key-commands';
import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { sideNavFor } from '@/components/shared/layout/web-layout';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { destinationTitle, MAIN_DESTINATIONS } from '@/lib/places/main-tab-model';
import { useWindowSize } from '@/platform/safe-area';
import { MainTabPager } from './main-tab-pager';
import { noteOpenTab } from './open-place';
import { useMainNavState } from './use-main-nav-state';
import { useOpenSearch } from './use-open-search';
import { WideMainTabs } from './wide-main-tabs';

/** The app's home: pages under a tab bar on phones, beside a side navigation in wide windows. */
export function MainTabs() {
  const nav = useMainNavState();
  const focused = useScreenFocused();
  // The pages come to rest when there is time: a screen that opens over them goes first.
  const pagesFocused = useDeferredValue(focused);
  // An empty variant means the phone layout; any other is passed on to the wide one.
  const variant = sideNavFor(useWindowSize().width);
  const openSearch = useOpenSearch();
  const messages = useT();

  useEffect(() => {
    analytics.setMainPlace(nav.destination);
  }, [nav.destination]);
  // Whatever noteOpenTab returns is handed to React as the effect's cleanup.
  useEffect(() => noteOpenTab(nav.state), [nav.state]);

  // Digits follow the order of the destinations, so the first is Command-1. The shortcuts use the
  // immediate focus, not the deferred one, so that they don't stay active while the pages catch
  // up.
  useKeyCommands(
    [
      { input: 'k', modifiers: ['command'], title: messages.tabs.search, onPress: openSearch },
      ...MAIN_DESTINATIONS.map((destination, index) => ({
        input: String(index + 1),
        modifiers: ['command'] as const,
        title: destinationTitle(destination, messages),
        onPress: () => nav.goTo(destination),
      })),
    ],
    { enabled: focused },
  );

  return variant ? (
    <WideMainTabs focused={pagesFocused} nav={nav} variant={variant} />
  ) : (
    <MainTabPager focused={pagesFocused} nav={nav} />
  );
}
