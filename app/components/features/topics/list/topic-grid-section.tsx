/*
 * Shows the first few topics as a grid and gives the rows of cards that other screens can reuse.
 * The section measures its own container, picks the number of columns from that width, and passes
 * both to TopicRows. The caller draws the head and places the link it is handed.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { CARD_GAP, chunkRows } from '@/components/shared/list/card-grid-layout';
import { Pressable } from '@/components/shared/press/pressable';
import { RetryRow } from '@/components/shared/status/retry-row';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { openTopicList } from '../open-topic';
import { topicShelfHidden, useTopicList } from '../topic-queries';
import { TopicCard } from './topic-card';

const SHOWN_TOPICS = 6;
const THREE_COLUMNS_FROM = 900;

/** The first topics in rows, under a head that takes in the link to all of them. */
export const TopicGridSection = memo(function TopicGridSection({
  header,
}: {
  header: (allTopics: ReactNode) => ReactNode;
}) {
  const { shelf, list: texts } = useT().vocabularyTopics;
  const list = useTopicList();
  const { width, onLayout } = useContainerWidth();
  // Comes after the hooks, so their order stays the same whether or not the section is hidden.
  if (topicShelfHidden(list)) return null;
  const topics = list.data ?? [];
  // An error counts only when there is nothing to show; topics already loaded stay on screen. The
  // link then also drops its count.
  const failed = list.isError && topics.length === 0;
  const columns = width >= THREE_COLUMNS_FROM ? 3 : 2;
  return (
    <View onLayout={onLayout}>
      {header(
        <Pressable
          role="link"
          aria-label={shelf.allLabel}
          hitSlop={8}
          onPress={openTopicList}
          className="active:opacity-70"
        >
          <Text className="font-semibold text-[14px] text-brand-dark dark:text-brand-light">
            {`${failed ? shelf.all : shelf.allTopics(topics.length)} →`}
          </Text>
        </Pressable>,
      )}
      {failed && <RetryRow texts={texts} onRetry={list.refetch} />}
      <TopicRows topics={topics.slice(0, SHOWN_TOPICS)} columns={columns} width={width} gap={CARD_GAP} />
    </View>
  );
});

interface TopicRowsProps {
  topics: Parameters<typeof TopicCard>[0]['topic'][];
  columns: number;
  /** Of all columns together. */
  width: number;
  gap: number;
}

export function TopicRows({ topics, columns, width, gap }: TopicRowsProps) {
  // Gaps lie only between columns: 900 wide with a gap of 12 and three columns gives (900 - 24) /
  // 3 = 292.
  const cardWidth = Math.floor((width - gap * (columns - 1)) / columns);
  // With a width of 0 the gaps make this negative, so no cards are drawn. The section's outer view
  // is still mounted and can report its width.
  if (cardWidth <= 0) return null;
  return (
    <View style={{ gap }}>
      {chunkRows(topics, columns).map((row) => (
        <View key={row.map(({ slug }) => slug).join('|')} className="flex-row" style={{ gap }}>
          {row.map((topic) => (
            <TopicCard key={topic.slug} topic={topic} width={cardWidth} />
          ))}
        </View>
      ))}
    </View>
  );
}
