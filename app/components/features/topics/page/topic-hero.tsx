/*
 * Draws the card at the head of a topic's page: its group, its names, a short lead and a row of
 * badges. All of it is derived from the topic on each render, with the badges summing up the word
 * list. A badge that would have nothing to say is dropped.
 */
import type { TopicDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { topicLead } from '../topic-prose';
import { topicLevelRange } from '../topic-words';
import { TopicProse } from './topic-prose';

interface TopicHeroProps {
  detail: TopicDetail;
  /** For a wide page: the lead is a step larger. */
  compact?: boolean;
}

export function TopicHero({ detail, compact = false }: TopicHeroProps) {
  const { groups, detail: texts } = useT().vocabularyTopics;
  // The audio badge promises sound for the whole list, so one word without it hides the badge. The
  // length is checked as well, because every is true for an empty array.
  const { group, nameJa, nameReading, name, directAnswer, words } = detail;
  // With no core words, the badge is left out instead of showing a zero.
  const coreCount = words.filter(({ core }) => core).length;
  // Takes the level of every word, not just the core ones; an empty result means no badge.
  const levels = topicLevelRange(words.map(({ jlptLevel }) => jlptLevel));
  return (
    <View className="rounded-card bg-brand-soft p-5 dark:bg-brand-soft-dark">
      <Text className="font-semibold text-[11px] text-brand-dark uppercase tracking-[1.4px] dark:text-brand-light">
        {groups[group]}
      </Text>
      <View className="mt-1.5 flex-row flex-wrap items-end gap-x-3">
        <JapaneseWordText
          text={nameJa}
          reading={nameReading}
          className="font-bold text-[30px] text-ink leading-[40px] dark:text-ink-dark"
        />
        {name !== '' && name !== nameJa && (
          <Text className="mb-1.5 text-[17px] text-muted dark:text-muted-dark">{name}</Text>
        )}
      </View>
      <TopicProse
        text={topicLead(directAnswer)}
        className={compact ? 'mt-2 text-[15px] leading-[23px]' : 'mt-2'}
      />
      <View className="mt-3.5 flex-row flex-wrap gap-2">
        <Badge label={texts.words(words.length)} />
        {coreCount > 0 && <Badge label={texts.core(coreCount)} />}
        {levels && <Badge label={levels} tone="success" />}
        {words.length > 0 && words.every(({ hasAudio }) => hasAudio) && (
          <Badge label={texts.audio} icon="volume-medium-outline" />
        )}
      </View>
    </View>
  );
}
