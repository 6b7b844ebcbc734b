import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { HeroTagList } from './hero-tag-list';
import { PitchAccent } from './pitch-accent';
import type { WordHeadProps } from './vocabulary-hero';
import { WordButtons } from './word-buttons';
import { heroTags, pitchAccentsFor } from './word-facts';

interface VocabularyWideHeaderProps extends WordHeadProps {
  /** At the end of the line of tags. */
  trailing: ReactNode;
}

/** A word, its reading and its meaning in one line, as a dictionary sets them. */
export function VocabularyWideHeader({
  detail,
  onPressLevel,
  trailing,
  ...buttons
}: VocabularyWideHeaderProps) {
  const messages = useT();
  const { written, definitionEn } = detail;
  const reading = readingLabel(written, detail.reading);
  return (
    <View className="flex-row items-start gap-4">
      <View className="min-w-0 flex-1">
        <Text
          role="heading"
          selectable
          className="font-bold text-[32px] text-ink leading-[42px] tracking-[-0.4px] dark:text-ink-dark"
        >
          <Text lang="ja" className="text-brand dark:text-brand-light">
            {written}
          </Text>
          {reading !== '' && (
            <Text className="text-muted dark:text-muted-dark">
              {' ('}
              <Text lang="ja">{reading}</Text>)
            </Text>
          )}
          {definitionEn !== '' && <Text>{`: ${definitionEn}`}</Text>}
        </Text>
        <PitchAccent className="mt-1" reading={detail.reading} accents={pitchAccentsFor(detail)} />
        <View className="mt-2 flex-row flex-wrap items-center justify-between gap-2">
          <View className="flex-row flex-wrap gap-2">
            <HeroTagList tags={heroTags(detail, messages)} onPressLevel={onPressLevel} />
          </View>
          {trailing}
        </View>
      </View>
      <View className="mt-1 flex-row gap-2">
        <WordButtons word={written} {...buttons} />
      </View>
    </View>
  );
}
