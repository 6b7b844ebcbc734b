/*
 * Draws a topic as a pressable card with a two by two collage above its group, names and facts.
 * The caller sets the card's width, and everything inside is sized from that number, so nothing
 * here waits for a layout pass. A press records an analytics event and then opens the topic's
 * page.
 */
import type { TopicSummary } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { RemoteImage } from '@/components/shared/picture/remote-image';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { analytics } from '@/lib/analytics/analytics';
import { openTopic } from '../open-topic';
import { topicLevelRange } from '../topic-words';
import { TopicWordPlaceholder } from './topic-word-placeholder';

interface TopicCardProps {
  topic: TopicSummary;
  /** In points. */
  width: number;
}

/**
 * The distance from the card's outer edge to its content. The style pads by one less because the
 * border takes the remaining point.
 */
const INSET = 12;
const COLLAGE_GAP = 6;

export const TopicCard = memo(function TopicCard({ topic, width }: TopicCardProps) {
  const { groups, list } = useT().vocabularyTopics;
  const { slug, group, nameJa, name, wordCount, jlptLevels } = topic;
  // Dropping empty parts before joining keeps a topic without a level range from ending in a stray
  // dot.
  const facts = [list.words(wordCount), topicLevelRange(jlptLevels)].filter(Boolean).join(' · ');
  return (
    <Pressable
      role="button"
      aria-label={list.open(`${nameJa} ${name}`)}
      accessibilityHint={facts}
      onPress={() => {
        analytics.capture('topic_open', { topic_slug: slug, is_new: false });
        openTopic(slug);
      }}
      className="rounded-card border border-line bg-elevated active:opacity-70 dark:border-line-dark dark:bg-elevated-dark"
      style={{ width, padding: INSET - 1 }}
    >
      <TopicCollage topic={topic} tile={Math.floor((width - 2 * INSET - COLLAGE_GAP) / 2)} />
      <Text
        numberOfLines={2}
        className="mt-2.5 font-semibold text-[10px] text-brand-dark uppercase tracking-[1px] dark:text-brand-light"
      >
        {groups[group]}
      </Text>
      <Text
        lang="ja"
        numberOfLines={2}
        className="mt-0.5 font-bold text-[17px] text-ink leading-[24px] dark:text-ink-dark"
      >
        {nameJa}
      </Text>
      {name !== '' && name !== nameJa && (
        <Text numberOfLines={2} className="text-[13px] text-muted dark:text-muted-dark">
          {name}
        </Text>
      )}
      <Text numberOfLines={2} className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">
        {facts}
      </Text>
    </Pressable>
  );
});

/** Four pictures of a topic's words, or the words themselves. */
function TopicCollage({
  topic: { nameJa, previewImages = [], sampleWords },
  tile,
}: {
  topic: TopicSummary;
  tile: number;
}) {
  // The width fits exactly two tiles and their gap, which makes the row wrap after the second one.
  // A card of 168 gives tiles of floor((168 - 24 - 6) / 2) = 69 and a collage 144 wide.
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      className="flex-row flex-wrap"
      style={{ gap: COLLAGE_GAP, width: 2 * tile + COLLAGE_GAP }}
    >
      {[0, 1, 2, 3].map((cell) => {
        // Picture and sample word share the cell's index. With two pictures, the last two cells
        // show the third and fourth sample words, and the topic's name fills in where a word is
        // missing too.
        const picture = previewImages[cell];
        return picture ? (
          <TopicPicture key={cell} uri={picture.thumbUrl} size={tile} />
        ) : (
          <TopicWordPlaceholder key={cell} word={sampleWords[cell] ?? nameJa} size={tile} />
        );
      })}
    </View>
  );
}

export const TopicPicture = ({ uri, size }: { uri: string; size: number }) => (
  <View
    className="overflow-hidden rounded-control border border-line dark:border-line-dark dark:opacity-90"
    style={{ width: size, height: size }}
  >
    <RemoteImage source={{ uri }} recyclingKey={uri} contentFit="cover" className="size-full" />
  </View>
);
