import type { JlptLevel } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { HeroTagList } from './hero-tag-list';
import { pictureReadings, usePictureSelection } from './picture-readings';
import { PitchAccent } from './pitch-accent';
import { WordButtons, type WordButtonsProps } from './word-buttons';
import { heroTags, pitchAccentsFor } from './word-facts';
import { HeroPicture, PictureCaption } from './word-picture';

export interface WordHeadProps extends Omit<WordButtonsProps, 'word'> {
  detail: VocabularyDetail;
  onPressLevel: (level: JlptLevel) => void;
}

/** A word with its reading, its intonation and what it means in a line. */
export function VocabularyHero({ detail, onPressLevel, ...buttons }: WordHeadProps) {
  const messages = useT();
  const { written, definitionEn } = detail;
  const reading = readingLabel(written, detail.reading);
  const pictures = pictureReadings(detail.pronunciations);
  const { current, select } = usePictureSelection(pictures, detail.reading);
  const size = wordSize(Array.from(written).length);
  return (
    <View className="overflow-hidden rounded-card bg-brand-soft p-5 dark:bg-brand-soft-dark">
      <View className="absolute -top-10 -right-8 size-32 rounded-full bg-elevated/30 dark:bg-elevated-dark/30" />
      <View className="absolute right-10 -bottom-12 size-24 rounded-full bg-elevated/20 dark:bg-elevated-dark/20" />
      <View className="flex-row items-start gap-4">
        <View className="min-w-0 flex-1">
          <Text
            role="heading"
            lang="ja"
            selectable
            className="font-bold text-ink dark:text-ink-dark"
            style={{ fontSize: size, lineHeight: size * 1.25 }}
          >
            {written}
          </Text>
          {reading !== '' && (
            <Text
              lang="ja"
              selectable
              className="mt-1 font-semibold text-[19px] text-brand-dark dark:text-brand-light"
            >
              {reading}
            </Text>
          )}
          <PitchAccent className="mt-2" reading={detail.reading} accents={pitchAccentsFor(detail)} />
        </View>
        <View className="items-center gap-2">
          {current && <HeroPicture word={written} reading={current} />}
          <View className={current ? 'flex-row gap-2' : 'gap-2'}>
            <WordButtons word={written} {...buttons} />
          </View>
        </View>
      </View>
      {definitionEn !== '' && (
        <Text selectable className="mt-4 text-[17px] text-ink leading-[28px] dark:text-ink-dark">
          {definitionEn}
        </Text>
      )}
      {current && (
        <PictureCaption
          word={written}
          readings={pictures}
          current={current}
          onSelect={select}
          className="mt-3"
        />
      )}
      <View className="mt-4 flex-row flex-wrap gap-2">
        <HeroTagList
          tags={heroTags(detail, messages)}
          onPressLevel={onPressLevel}
          badgeClassName="bg-elevated/70 dark:bg-elevated-dark/70"
        />
      </View>
    </View>
  );
}

/** Short words are drawn large. */
function wordSize(length: number): number {
  if (length <= 2) return 60;
  if (length <= 4) return 44;
  return length <= 6 ? 34 : 28;
}
