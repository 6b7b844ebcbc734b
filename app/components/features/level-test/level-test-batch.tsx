/*
 * Shows the words of one test round as chips that work like checkboxes, under a heading with the
 * round's number and a count of the words marked so far. The marks come in through the choices and
 * presses go out through onToggle, so nothing is remembered here. Each chip gets plain strings and
 * booleans in place of the choices, which is what lets the others stay as they are when one is
 * pressed.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { Pressable } from '@/components/shared/press/pressable';
import { JapaneseWordText } from '@/components/shared/ruby/japanese-word-text';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { JlptTestBatch, WordChoices } from './level-test-rounds';

interface LevelTestBatchProps {
  batch: JlptTestBatch;
  choices: WordChoices;
  /** The same function at every draw, so that only the pressed word is drawn again. */
  onToggle: (vocabularyId: string) => void;
}

/**
 * Compared with the width of the content, not of the window; exactly 600 already counts as wide.
 */
const WIDE_CONTENT = 600;

/** One round's words, to be marked as known. */
export function LevelTestBatch({
  batch: { round, totalRounds, words },
  choices,
  onToggle,
}: LevelTestBatchProps) {
  const texts = useT().levelTest;
  // Least widths make the rows: five chips at 18% take 90% and leave the rest for the gaps, as
  // three at 30% do. One more would need 108% or 120%, so it wraps.
  const wide = useStackScreenLayout().contentWidth >= WIDE_CONTENT;
  // Counts over this round's words, so an id in the choices that isn't among them adds nothing. A
  // word that was never pressed has no entry and counts as unknown.
  const lit = words.filter(({ vocabularyId }) => choices[vocabularyId]).length;
  return (
    <SurfaceCard className="gap-3 p-3">
      <View className="flex-row flex-wrap items-baseline justify-between gap-x-3 px-1 pt-1">
        <Text className="font-bold text-[15px] text-ink dark:text-ink-dark">
          {texts.round(round, totalRounds)}
        </Text>
        <Text className="text-[13px] text-muted dark:text-muted-dark">{texts.known(lit)}</Text>
      </View>
      <View className="flex-row flex-wrap gap-2">
        {words.map(({ vocabularyId, written, reading }) => (
          <WordChip
            key={vocabularyId}
            vocabularyId={vocabularyId}
            written={written}
            reading={reading}
            known={choices[vocabularyId] ?? false}
            wide={wide}
            onToggle={onToggle}
          />
        ))}
      </View>
    </SurfaceCard>
  );
}

interface WordChipProps {
  vocabularyId: string;
  written: string;
  reading: string;
  known: boolean;
  /** Leaves room for five in a row in place of three. */
  wide: boolean;
  onToggle: (vocabularyId: string) => void;
}

/**
 * memo compares the props one by one, so an object or function made anew at each draw would redraw
 * all the chips.
 */
const WordChip = memo(function WordChip({
  vocabularyId,
  written,
  reading,
  known,
  wide,
  onToggle,
}: WordChipProps) {
  // False for an unmarked word, which then keeps the usual ink; the word and its reading share
  // this value, so they change colour together.
  const colour = known && 'text-brand-dark dark:text-brand-light';
  return (
    <Pressable
      role="checkbox"
      aria-label={written}
      accessibilityLanguage="ja-JP"
      aria-checked={known}
      onPress={() => onToggle(vocabularyId)}
      className={cn(
        'min-h-16 grow items-center justify-center rounded-control border px-2 py-2 active:opacity-70',
        wide ? 'min-w-[18%]' : 'min-w-[30%]',
        known
          ? 'border-brand bg-brand-soft dark:border-brand-light dark:bg-brand-soft-dark'
          : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
      )}
    >
      <JapaneseWordText
        text={written}
        reading={reading}
        accessible={false}
        className={cn('text-center font-bold text-[20px] text-ink leading-[28px] dark:text-ink-dark', colour)}
        readingClassName={cn(colour)}
      />
    </Pressable>
  );
});
