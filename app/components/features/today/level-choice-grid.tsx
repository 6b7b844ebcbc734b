/*
 * Lets the learner pick one JLPT level from a row of radio buttons, one for each entry of
 * JLPT_LEVELS. The grid keeps no selection of its own: it compares each level with the selected
 * and the assessed one, hands plain booleans to the cells, and a press goes straight to the
 * owner's callback. When an assessed level is given, its cell gets a coloured dot and a legend
 * below the row explains that dot.
 */
import { JLPT_LEVEL_LABELS, JLPT_LEVEL_LONG_LABELS, JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { memo } from 'react';
import { View } from 'react-native';
import { ariaState } from '@/components/shared/press/aria-state';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface LevelChoiceGridProps {
  /**
   * Null leaves all the radios unchecked.
   */
  selectedLevel: JlptLevel | null;
  /** What the level test gave. */
  assessedLevel?: JlptLevel;
  disabled?: boolean;
  /** Also called for the level that is selected already. */
  onSelect: (level: JlptLevel) => void;
}

export function LevelChoiceGrid({
  selectedLevel,
  assessedLevel,
  disabled = false,
  onSelect,
}: LevelChoiceGridProps) {
  const { assessed } = useT().levelTest;
  return (
    <View>
      <View role="radiogroup" className="flex-row gap-2">
        {JLPT_LEVELS.map((level) => (
          <LevelChoice
            key={level}
            level={level}
            selected={level === selectedLevel}
            assessed={level === assessedLevel}
            disabled={disabled}
            onSelect={onSelect}
          />
        ))}
      </View>
      {assessedLevel && (
        <View aria-hidden className="mt-2.5 flex-row items-center gap-1.5">
          <View className={cn(dotClass, assessedDotClass)} />
          <Text className="text-[12px] text-muted dark:text-muted-dark">{assessed}</Text>
        </View>
      )}
    </View>
  );
}

interface LevelChoiceProps {
  level: JlptLevel;
  selected: boolean;
  assessed: boolean;
  disabled: boolean;
  onSelect: (level: JlptLevel) => void;
}

/**
 * Memoised on flat props: when the selection moves from N4 to N3, just those two cells get new
 * props. That holds as long as the owner passes a stable onSelect; an inline callback renders the
 * whole row again.
 */
const LevelChoice = memo(function LevelChoice({
  level,
  selected,
  assessed,
  disabled,
  onSelect,
}: LevelChoiceProps) {
  // The hint tells a screen reader what the dot shows, which is why the legend under the row is
  // hidden from it.
  const texts = useT().levelTest;
  return (
    <Pressable
      role="radio"
      aria-label={JLPT_LEVEL_LONG_LABELS[level]}
      accessibilityHint={assessed ? texts.assessed : undefined}
      {...ariaState({ checked: selected, disabled })}
      disabled={disabled}
      onPress={() => onSelect(level)}
      className={cn(
        'min-h-16 flex-1 items-center justify-center gap-1.5 rounded-control border active:opacity-70',
        selected
          ? 'border-brand bg-brand-soft dark:border-brand-light dark:bg-brand-soft-dark'
          : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
        disabled && 'opacity-60',
      )}
    >
      <Text
        className={cn(
          'font-bold text-[16px]',
          selected ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
        )}
      >
        {JLPT_LEVEL_LABELS[level]}
      </Text>
      <View className={cn(dotClass, assessed && assessedDotClass)} />
    </Pressable>
  );
});

/**
 * Drawn in each cell, without a colour where the level isn't the assessed one, so that the labels
 * stay at the same height.
 */
const dotClass = 'size-1.5 rounded-full';
const assessedDotClass = 'bg-success dark:bg-success-mode-dark';
