import { useRouter } from 'expo-router';
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { useLearningSidebar } from '@/components/features/profile/use-learning-sidebar';
import { SIDE_NAV_WIDTH, type SideNavVariant } from '@/components/shared/layout/web-layout';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { destinationTitle, type MainDestination } from '@/lib/places/main-tab-model';
import { useSafeAreaInsets, useWindowSize } from '@/platform/safe-area';
import { Brand } from './brand';
import { NavItem } from './nav-item';
import { SearchEntry } from './search-entry';
import { SIDE_NAV_DESTINATIONS } from './side-nav-destinations';
import { StreakCard } from './streak-card';

interface SideNavProps {
  active: MainDestination;
  onSelect: (destination: MainDestination) => void;
  signedIn: boolean;
  variant: SideNavVariant;
}

/** In a lower one, such as a phone held sideways, the rail draws closer together to show every destination. */
const LOW_WINDOW = 460;

/** The main destinations of wide windows along the left edge. */
export const SideNav = memo(function SideNav({ active, onSelect, signedIn, variant }: SideNavProps) {
  const messages = useT();
  const { tabs, wideNav } = messages;
  const { push } = useRouter();
  const { stats, loading } = useLearningSidebar(signedIn);
  const { top: windowControls } = useWindowControlsInset();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowSize();
  const rail = variant === 'rail';
  const low = rail && height < LOW_WINDOW;
  const dueCount = stats?.reviewStats.dueCount ?? 0;

  return (
    <View
      role="tablist"
      aria-label={wideNav.navigation}
      className="border-r border-line dark:border-line-dark"
      style={{ width: SIDE_NAV_WIDTH[variant], paddingTop: top, paddingBottom: bottom }}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerClassName={cn('grow', low ? 'gap-0.5 py-1' : 'gap-1 py-4', !rail && 'px-4')}
      >
        <View style={{ height: windowControls }} />
        {!low && <Brand rail={rail} />}
        <View className={low ? undefined : 'my-3'}>
          <SearchEntry label={tabs.search} placeholder={tabs.searchHint} rail={rail} low={low} />
        </View>
        {SIDE_NAV_DESTINATIONS.map(({ destination, icon }) => (
          <NavItem
            key={destination}
            icon={icon}
            label={destinationTitle(destination, messages)}
            rail={rail}
            low={low}
            active={destination === active}
            onPress={() => onSelect(destination)}
          />
        ))}
        <View className="mx-3 my-2 h-px bg-line dark:bg-line-dark" />
        <NavItem
          icon={{ app: 'repeat' }}
          label={wideNav.review}
          accessibilityLabel={dueCount > 0 ? wideNav.reviewDue(dueCount) : wideNav.review}
          badge={dueCount > 0 ? dueCount : undefined}
          rail={rail}
          low={low}
          role="button"
          onPress={() => push('/review')}
        />
        <View className="grow" />
        {!rail && <StreakCard signedIn={signedIn} stats={stats} loading={loading} />}
      </ScrollView>
    </View>
  );
});
