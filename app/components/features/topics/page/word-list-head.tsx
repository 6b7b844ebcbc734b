import type { TopicBand } from '@wendle/common';
import type { TopicDetail } from '@wendle/common/contract';
import { ScrollView, View } from 'react-native';
import { Chip } from '@/components/shared/button/chip';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { topicBandCounts } from '../topic-words';
import type { TopicWordsState } from './topic-page-state';
import { useLearnerBand } from './use-learner-band';

/** Heads all of a topic's words, and narrows them to those of one level. */
export function ListHead({ detail, words }: { detail: TopicDetail; words: TopicWordsState }) {
  const texts = useT().vocabularyTopics.detail;
  const { gutter } = useStackScreenLayout();
  const learnerBand = useLearnerBand();
  const { band, setBand, selecting, setSelecting } = words;
  const total = detail.words.length;
  const counts = topicBandCounts(detail.words);
  return (
    <View className="gap-3">
      <View className="flex-row items-center gap-3">
        <Text role="heading" className="shrink font-bold text-[18px] text-ink dark:text-ink-dark">
          {texts.listTitle(total)}
        </Text>
        <Pressable
          role="button"
          hitSlop={10}
          onPress={() => setSelecting(!selecting)}
          className="ml-auto active:opacity-70"
        >
          <Text className="font-semibold text-[14px] text-brand-dark dark:text-brand-light">
            {selecting ? texts.done : texts.select}
          </Text>
        </Pressable>
      </View>
      {counts.length > 1 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={{ marginHorizontal: -gutter }}
          contentContainerStyle={{ gap: 8, paddingHorizontal: gutter, paddingVertical: 2 }}
        >
          <Chip label={texts.bandAll(total)} selected={band === 'all'} onPress={() => setBand('all')} />
          {counts.map(({ band: choice, count }) => {
            const label = `${texts.bands[choice]} ${count}`;
            const mine = choice === learnerBand;
            return (
              <Chip
                key={choice}
                label={mine ? `${label} ·` : label}
                accessibilityLabel={mine ? `${label}, ${texts.yourLevel}` : label}
                selected={choice === band}
                onPress={() => setBand(choice)}
              />
            );
          })}
        </ScrollView>
      )}
    </View>
  );
}

export function BandHeading({ band, count, mine }: { band: TopicBand; count: number; mine: boolean }) {
  const texts = useT().vocabularyTopics.detail;
  return (
    <View className="flex-row items-center gap-2">
      <Text
        role="heading"
        aria-level={3}
        className="font-semibold text-[13px] text-muted dark:text-muted-dark"
      >
        {texts.bandHeading(texts.bands[band], count)}
      </Text>
      {mine && <Badge label={texts.yourLevel} tone="brand" className="ml-auto" />}
    </View>
  );
}
