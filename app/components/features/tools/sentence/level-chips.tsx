/*
 * Draws a horizontally scrolling chip for each JLPT level and reports a press through onChange.
 * The parent owns the chosen level; with undefined no chip is selected.
 */
import { JLPT_LEVEL_LABELS, JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { ScrollView } from 'react-native';
import { Chip } from '@/components/shared/button/chip';

interface LevelChipsProps {
  label: string;
  level: JlptLevel | undefined;
  /**
   * A disabled row still scrolls; its chips announce the state and the press handler drops the
   * press.
   */
  disabled?: boolean;
  onChange: (level: JlptLevel) => void;
}

/** The JLPT levels in a row, one of them chosen. */
export const LevelChips = ({ label, level, disabled = false, onChange }: LevelChipsProps) => (
  <ScrollView
    horizontal
    aria-label={label}
    keyboardShouldPersistTaps="handled"
    showsHorizontalScrollIndicator={false}
    className="grow-0"
    contentContainerClassName="gap-2"
  >
    {JLPT_LEVELS.map((option) => (
      <Chip
        key={option}
        label={JLPT_LEVEL_LABELS[option]}
        selected={option === level}
        accessibilityState={{ disabled }}
        onPress={() => !disabled && onChange(option)}
      />
    ))}
  </ScrollView>
);
