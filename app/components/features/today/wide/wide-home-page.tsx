/*
 * Gives a wide home its scrolling frame: the hero on top, two slots beneath it and pull to
 * refresh. It fetches nothing and leaves refreshing and scroll handling to the parent.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { WebColumns, WebContainer } from '@/components/shared/layout/web-columns';
import { RefreshControl } from '@/components/shared/list/refresh-control';
import { colors } from '@/components/shared/theme/theme';
import { HomeHero } from './home-hero';

interface WideHomePageProps {
  hero: ComponentProps<typeof HomeHero>;
  main: ReactNode;
  side: ReactNode;
  refreshing: boolean;
  onRefresh: () => void;
  /**
   * May be left out by a home whose content doesn't grow on scroll.
   */
  onScroll?: ScrollViewProps['onScroll'];
}

/**
 * Spaces the scroll events on platforms that heed the throttle, to about five a second. A larger
 * value would make a parent that loads near the end notice later.
 */
const SCROLL_CHECK_MS = 200;

/** What the wide homes of guests and learners share: the hero above a main column and a side rail. */
export function WideHomePage({ hero, main, side, refreshing, onRefresh, onScroll }: WideHomePageProps) {
  return (
    <ScrollView
      className="flex-1 bg-app dark:bg-app-dark"
      contentContainerClassName="pt-5 pb-12"
      showsVerticalScrollIndicator={false}
      onScroll={onScroll}
      scrollEventThrottle={SCROLL_CHECK_MS}
      refreshControl={
        <RefreshControl
          refreshing={refreshing}
          onRefresh={onRefresh}
          colors={[colors.brand]}
          tintColor={colors.brand}
        />
      }
    >
      <WebContainer>
        <HomeHero {...hero} />
        <WebColumns main={main} side={side} />
      </WebContainer>
    </ScrollView>
  );
}
