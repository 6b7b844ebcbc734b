/*
 * Draws one dictionary hit as a pressable row: picture or first character, the word with its
 * reading, a line of detail and a level badge. The hit decides what is shown, and a candidate gets
 * a fixed text in place of its definition. A press passes the hit itself to the caller.
 */
import type { SearchVocabularyHit } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { readingLabel } from '@/lib/reading-label';
import { useWordImage } from '../dictionary/word-images';
import { WordThumb } from '../dictionary/word-thumb';

interface VocabularyWordRowProps {
  item: SearchVocabularyHit;
  /**
   * Receives the item, so one function can serve a whole list and the memoized rows needn't render
   * again for a new callback.
   */
  onOpen: (item: SearchVocabularyHit) => void;
}

/** A word of the dictionary with its reading and its meaning in short. */
export const VocabularyWordRow = memo(function VocabularyWordRow({ item, onOpen }: VocabularyWordRowProps) {
  const { word } = useT().vocabulary;
  const { written, definitionEn, jlptLevel, candidate } = item;
  // May be empty; the reading text is then left out, and trim removes the trailing space from the
  // spoken label.
  const reading = readingLabel(written, item.reading);
  // Candidates pass false as the last argument. Where no image comes back, the row shows the first
  // character of the word, taken with Array.from so that a character made of two UTF-16 units
  // isn't cut in half.
  const image = useWordImage(written, item.reading, !candidate);
  // The || also replaces an empty definition, not just a missing one.
  const detail = candidate ? word.candidate : definitionEn || word.noDefinition;
  return (
    <Pressable
      role="button"
      aria-label={word.open(`${written} ${reading}`.trim())}
      accessibilityHint={detail}
      onPress={() => onOpen(item)}
      className="min-h-[68px] flex-row items-center gap-3 px-4 py-3 rounded-card -outline-offset-2 active:opacity-70"
    >
      {image ? (
        <WordThumb word={written} image={image} size={44} />
      ) : (
        <ToneIcon size="lg">
          <Text
            lang="ja"
            maxFontSizeMultiplier={1.2}
            className="font-bold text-[20px] text-brand dark:text-brand-light"
          >
            {Array.from(written)[0]}
          </Text>
        </ToneIcon>
      )}
      <View className="min-w-0 flex-1">
        <View className="flex-row items-baseline gap-2">
          <Text
            lang="ja"
            numberOfLines={1}
            className="shrink font-bold text-[17px] text-ink leading-[25px] dark:text-ink-dark"
          >
            {written}
          </Text>
          {reading !== '' && (
            <Text
              lang="ja"
              numberOfLines={1}
              className="min-w-0 text-[13px] text-brand-dark dark:text-brand-light"
              style={{ flexShrink: READING_SHRINKS_FIRST }}
            >
              {reading}
            </Text>
          )}
        </View>
        <Text numberOfLines={1} className="mt-0.5 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {detail}
        </Text>
      </View>
      {jlptLevel && <Badge label={jlptLabel(jlptLevel)} tone="brand" weight="semibold" />}
    </Pressable>
  );
});

/**
 * Flex shrink factor of the reading, against 1 for the word beside it. With both 120 wide and 40
 * too much, the reading gives up about 39.96 and the word 0.04, so the word is cut off only after
 * the reading has no width left to give.
 */
const READING_SHRINKS_FIRST = 1000;
