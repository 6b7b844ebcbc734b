/*
 * Introduces the topic list with a text card and a collage whose pictures open their topics. The
 * width given decides the arrangement: side by side with three pictures to a row, or stacked with
 * six to a row. The tile size follows from that, and the collage is left out when there are no
 * pictures or no room for a tile.
 */
import type { TopicSummary } from '@wendle/common/contract';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { openTopic } from '../open-topic';
import { collagePictures } from './collage-pictures';
import { TopicPicture } from './topic-card';

interface WideIntroProps {
  topics: readonly TopicSummary[];
  /** Of the page's content, in points. */
  width: number;
}

const SIDE_BY_SIDE_FROM = 900;
const GAP = 16;
const TILE_GAP = 8;
/**
 * Includes the one point border, hence the padding of one less below.
 */
const INSET = 12;

/** What topics are, beside pictures that lead into them. */
export function WideIntro({ topics, width }: WideIntroProps) {
  const { list } = useT().vocabularyTopics;
  const beside = width >= SIDE_BY_SIDE_FROM;
  const perRow = beside ? 3 : 6;
  const collageWidth = beside ? Math.floor((width - GAP) / 3) : width;
  // At a width of 920 the collage gets floor(904 / 3) = 301, and its tiles (301 - 24 - 16) / 3 =
  // 87. At 700 it spans the full width, with tiles of (700 - 24 - 40) / 6 = 106.
  const tile = Math.floor((collageWidth - 2 * INSET - (perRow - 1) * TILE_GAP) / perRow);
  // Nine fill three rows of three, and six fill the single row. A topic can appear more than once
  // when there are fewer topics than places.
  const pictures = collagePictures(topics, 9).slice(0, beside ? 9 : 6);
  return (
    <View className={beside ? 'mb-6 flex-row' : 'mb-5'} style={{ gap: GAP }}>
      <SurfaceCard className={beside ? 'flex-1 justify-center p-7' : 'p-6'}>
        <Text role="heading" className="font-bold text-[28px] text-ink leading-[36px] dark:text-ink-dark">
          {list.title}
        </Text>
        <Text className="mt-2 max-w-[560px] text-[15px] text-muted leading-[23px] dark:text-muted-dark">
          {list.description}
        </Text>
      </SurfaceCard>
      {pictures.length > 0 && tile > 0 && (
        <View
          role="group"
          aria-label={list.collageLabel}
          className="flex-row flex-wrap rounded-card border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark"
          style={{ width: collageWidth, gap: TILE_GAP, padding: INSET - 1 }}
        >
          {pictures.map(({ slug, topicName, thumbUrl }) => (
            <Pressable
              key={thumbUrl}
              role="button"
              aria-label={list.open(topicName)}
              onPress={() => openTopic(slug)}
              className="rounded-control active:opacity-70"
            >
              <TopicPicture uri={thumbUrl} size={tile} />
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}
