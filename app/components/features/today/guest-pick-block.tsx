/*
 * Shows the one article of the day, or the state that stands in for it: a skeleton, a retry notice
 * or an empty notice. The caller computes the pick and owns the card's ref, so nothing is kept
 * here and the same block serves pages with different queries.
 */
import type { RefObject } from 'react';
import { View } from 'react-native';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { HeroCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { LearningPathCard } from './learning-path-card';
import { TodayHeading } from './today-heading';
import type { GuestHome } from './use-guest-home';

interface GuestPickBlockProps {
  home: Pick<GuestHome, 'loading' | 'failed' | 'pick' | 'articles'>;
  /** The pick's card, once there is one. */
  cardRef: RefObject<View | null>;
  onOpen: (article: ArticleSummary) => void;
}

export function GuestPickBlock({ home, cardRef, onOpen }: GuestPickBlockProps) {
  const { articles, today } = useT();
  if (home.loading) return <HeroCardSkeleton />;
  if (home.failed) return <LoadFailed compact texts={articles.list} onRetry={home.articles.refetch} />;
  // The pick is also null while its list has not arrived, so this check must come after the other
  // two, or loading would look like an empty day.
  if (!home.pick.today) return <StateView compact icon="book-outline" title={today.guest.empty} />;
  return (
    <View className="gap-3">
      <TodayHeading>{today.guest.title}</TodayHeading>
      <View ref={cardRef} collapsable={false}>
        <LearningPathCard article={home.pick.today} onPress={onOpen} />
      </View>
    </View>
  );
}
