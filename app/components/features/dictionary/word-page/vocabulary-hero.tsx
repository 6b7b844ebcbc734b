import type { JlptLevel } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';
import { View } from 'react-native';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Text } from '@/components/shared/text/text';
import { largestFit, type WordRoom } from '@/components/shared/text/word-fit';
import { useT } from '@/i18n';
import { readingLabel } from '@/lib/reading-label';
import { useFontScale } from '@/platform/font-scale';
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
  const line = useContainerWidth();
  const size = wordSize(written, { width: line.width, fontScale: useFontScale() || 1 });
  return (
    <View className="overflow-hidden rounded-card bg-brand-soft p-5 dark:bg-brand-soft-dark">
      <View className="absolute -top-10 -right-8 size-32 rounded-full bg-elevated/30 dark:bg-elevated-dark/30" />
      <View className="absolute right-10 -bottom-12 size-24 rounded-full bg-elevated/20 dark:bg-elevated-dark/20" />
      <View className="flex-row items-start gap-4">
        <View className="min-w-0 flex-1" onLayout={line.onLayout}>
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

/** Where letters of this size still don't fit, the word takes two lines of its own size. */
const SMALLEST_TO_FIT = 24;

/** Short words are drawn large, as far as their line has room. */
function wordSize(word: string, room: WordRoom): number {
  const { length } = Array.from(word);
  const wished = length <= 2 ? 60 : length <= 4 ? 44 : length <= 6 ? 34 : 28;
  const fitting = largestFit(word, room);
  return fitting < SMALLEST_TO_FIT ? wished : Math.min(wished, fitting);
}
