/*
 * Shows the first topics in a row that scrolls sideways, under a heading with a link to the full
 * list. The query's state decides what the row holds: nothing at all when the shelf is hidden, a
 * retry row after a failure, skeletons while there are no topics, and otherwise cards followed by
 * a closing tile.
 */
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { RetryRow } from '@/components/shared/status/retry-row';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { spacing } from '@/components/shared/theme/theme-tokens';
import { useT } from '@/i18n';
import { openTopicList } from '../open-topic';
import { topicShelfHidden, useTopicList } from '../topic-queries';
import { TopicCard } from './topic-card';

/**
 * Fixed, so cards need no measured width, and shared with the skeleton so that the row keeps its
 * spacing when topics arrive.
 */
const CARD_WIDTH = 168;
/**
 * Limits the cards only. The closing tile counts the full list: with 20 topics, eight cards are
 * followed by a tile for 20.
 */
const SHOWN_TOPICS = 8;

/** The first topics side by side, from one edge of the screen to the other. */
export const TopicShelf = memo(function TopicShelf() {
  const { shelf, list: texts } = useT().vocabularyTopics;
  const list = useTopicList();
  if (topicShelfHidden(list)) return null;
  const topics = list.data ?? [];
  // A failed refetch with topics already loaded keeps the cards; the retry row appears only when
  // there is nothing else to show.
  const failed = list.isError && topics.length === 0;
  return (
    <View className="mb-7">
      <View className="mb-3 flex-row items-end gap-3 px-5">
        <View className="min-w-0 flex-1">
          <Text role="heading" className="font-bold text-[18px] text-ink dark:text-ink-dark">
            {shelf.title}
          </Text>
          <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{shelf.subtitle}</Text>
        </View>
        <Pressable
          role="link"
          aria-label={shelf.allLabel}
          hitSlop={8}
          onPress={openTopicList}
          className="active:opacity-70"
        >
          <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">{shelf.all}</Text>
        </Pressable>
      </View>
      {failed ? (
        <View className="px-5">
          <RetryRow texts={texts} onRetry={list.refetch} />
        </View>
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={{ gap: 10, paddingHorizontal: spacing.page }}
        >
          {topics.length === 0 && [0, 1, 2].map((place) => <TopicCardSkeleton key={place} />)}
          {topics.slice(0, SHOWN_TOPICS).map((topic) => (
            <TopicCard key={topic.slug} topic={topic} width={CARD_WIDTH} />
          ))}
          {topics.length > 0 && <AllTopicsTile label={shelf.allTopics(topics.length)} />}
        </ScrollView>
      )}
    </View>
  );
});

/**
 * The visible label carries the count, while screen readers get the same text as for the link in
 * the heading.
 */
const AllTopicsTile = ({ label }: { label: string }) => (
  <Pressable
    role="button"
    aria-label={useT().vocabularyTopics.shelf.allLabel}
    onPress={openTopicList}
    className="w-[120px] items-center justify-center gap-2 rounded-card border border-line-strong border-dashed px-3 active:opacity-70 dark:border-line-strong-dark"
  >
    <AppIcon name="apps" size={22} color="brandDark" />
    <Text className="text-center font-semibold text-[13px] text-ink dark:text-ink-dark">{label}</Text>
  </Pressable>
);

/**
 * The block's height equals the collage of a real card: at a width of 168 the tiles are 69, and 2
 * * 69 + 6 = 144. Changing the card's width or insets means changing this number too.
 */
const TopicCardSkeleton = () => (
  <SkeletonGroup className="gap-2.5" style={{ width: CARD_WIDTH }}>
    <Skeleton width="100%" height={144} className="rounded-card" />
    <Skeleton width="60%" />
    <Skeleton width="40%" height={11} />
  </SkeletonGroup>
);
