/*
 * Shows the characters of a word as chips in a row that scrolls sideways. The caller owns the
 * selection: a press reports its position through `onSelect`, and the highlight moves only when a
 * new `selectedIndex` comes back. The chip is exported as well and can be used without the row.
 */
import { ScrollView } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface StrokeCharacterPickerProps {
  characters: readonly string[];
  /**
   * Compared by position, not by character, so a word that holds the same character twice
   * highlights only one of them. An index outside the row highlights none.
   */
  selectedIndex: number;
  labelOf: (character: string, position: number) => string;
  onSelect: (position: number) => void;
  size?: 'md' | 'lg';
}

/** The characters of a word in a row, one of which is shown below. */
export function StrokeCharacterPicker({
  characters,
  selectedIndex,
  labelOf,
  onSelect,
  size = 'md',
}: StrokeCharacterPickerProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerClassName="gap-2">
      {characters.map((character, index) => (
        <CharacterChip
          key={index}
          character={character}
          label={labelOf(character, index)}
          selected={index === selectedIndex}
          size={size}
          onPress={() => onSelect(index)}
        />
      ))}
    </ScrollView>
  );
}

interface CharacterChipProps {
  character: string;
  label: string;
  selected: boolean;
  size?: 'md' | 'lg';
  onPress: () => void;
}

/**
 * `size` changes only the box. The text keeps its 20px and grows by at most 1.2 with the system's
 * font setting, since the box doesn't grow with it.
 */
export function CharacterChip({ character, label, selected, size = 'md', onPress }: CharacterChipProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-selected={selected}
      onPress={onPress}
      className={cn(
        'items-center justify-center rounded-[14px] -outline-offset-2 active:opacity-70',
        size === 'lg' ? 'size-12' : 'size-11',
        selected ? 'bg-brand dark:bg-brand-mode-dark' : 'bg-surface dark:bg-surface-dark',
      )}
    >
      <Text
        lang="ja"
        maxFontSizeMultiplier={1.2}
        className={cn('font-bold text-[20px]', selected ? 'text-on-brand' : 'text-ink dark:text-ink-dark')}
      >
        {character}
      </Text>
    </Pressable>
  );
}
