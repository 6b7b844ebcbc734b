/*
 * Shows the main destinations beside a side navigation on wide screens. The current destination
 * comes from nav, and a choice in the side navigation goes back through its goTo. A list of
 * visited destinations decides which pages exist, and the current one decides which of them is
 * shown.
 */
import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { TodayWidePage } from '@/components/features/today/today-wide-page';
import type { SideNavVariant } from '@/components/shared/layout/web-layout';
import { MotionActivity } from '@/components/shared/status/motion-activity';
import { useAuthState } from '@/lib/auth-state';
import { MAIN_DESTINATIONS, type MainDestination } from '@/lib/places/main-tab-model';
import { KeptPage, KeptPages } from '@/platform/kept-pages';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { ArticleLibraryWideTab, BlogWideTab, ProfileTab, VocabularyTab } from './later-tabs';
import { SideNav } from './side-nav/side-nav';
import type { MainNavState } from './use-main-nav-state';

interface WideMainTabsProps {
  /** Whether the tab screen has the navigation's focus. */
  focused: boolean;
  /**
   * Owned by the caller, so this layout holds no selection itself.
   */
  nav: MainNavState;
  variant: SideNavVariant;
}

/** Each destination's page is made at the first visit and then kept as it was left. */
export function WideMainTabs({ focused, nav, variant }: WideMainTabsProps) {
  const { destination: current, goTo } = nav;
  const signedIn = useAuthState().status === 'authenticated';
  // Pads the page area only; the side navigation gets no top space from here.
  const { top } = useSafeAreaInsets();
  const [visited, setVisited] = useState<readonly MainDestination[]>([current]);
  // Setting state while rendering makes React render again at once, before the children, so a new
  // destination's page is there from the start. The check ends the repetition: with [next] visited
  // and me current, the list becomes [next, me] and the second pass leaves it alone.
  if (!visited.includes(current)) setVisited([...visited, current]);

  return (
    <View className="flex-1 flex-row bg-app dark:bg-app-dark">
      <SideNav active={current} onSelect={goTo} signedIn={signedIn} variant={variant} />
      <View className="flex-1" style={{ paddingTop: top }}>
        <KeptPages>
          {MAIN_DESTINATIONS.filter((destination) => visited.includes(destination)).map((destination) => (
            <KeptPage key={destination} shown={destination === current} testID={`${destination}-page`}>
              <MotionActivity active={focused && destination === current}>
                {pages[destination]({ signedIn, current: destination === current })}
              </MotionActivity>
            </KeptPage>
          ))}
        </KeptPages>
      </View>
    </View>
  );
}

/**
 * The Record type makes a new destination fail to compile until it has a page here. Each entry
 * picks what its page needs from the state, as me does with current to know when it is shown.
 */
const pages: Record<MainDestination, (state: { signedIn: boolean; current: boolean }) => ReactElement> = {
  next: ({ signedIn }) => <TodayWidePage signedIn={signedIn} />,
  path: ({ signedIn }) => <ArticleLibraryWideTab signedIn={signedIn} />,
  blog: () => <BlogWideTab enabled />,
  vocabulary: () => <VocabularyTab />,
  me: ({ current }) => <ProfileTab active={current} />,
};
