import type { ComponentProps, ReactNode } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView } from 'react-native';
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
  /** Called again and again while the end is near. */
  onNearEnd?: () => void;
}

const NEAR_END = 600;
const SCROLL_CHECK_MS = 200;

/** What the wide homes of guests and learners share: the hero above a main column and a side rail. */
export function WideHomePage({ hero, main, side, refreshing, onRefresh, onNearEnd }: WideHomePageProps) {
  const checkEnd = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    if (contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR_END) onNearEnd?.();
  };
  return (
    <ScrollView
      className="flex-1 bg-app dark:bg-app-dark"
      contentContainerClassName="pt-5 pb-12"
      showsVerticalScrollIndicator={false}
      onScroll={onNearEnd && checkEnd}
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
