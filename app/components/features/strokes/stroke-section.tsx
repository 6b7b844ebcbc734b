import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { DetailSection } from '../dictionary/word-page/detail-section';
import { StrokeOrderView } from './stroke-order-view';
import { wordStrokeCharacters } from './word-stroke-characters';

const MAX_CANVAS_SIZE = 240;

/** How the characters of a word are written, one at a time. */
export function StrokeSection({ text }: { text: string }) {
  const { strokes } = useT().vocabulary.detail;
  const characters = wordStrokeCharacters(text);
  const [chosen, setChosen] = useState(0);
  const { width, onLayout } = useContainerWidth(MAX_CANVAS_SIZE);
  const position = Math.min(chosen, characters.length - 1);
  const character = characters[position];
  if (character === undefined) return null;
  return (
    <DetailSection title={strokes} icon="stroke" tone="accent">
      <View className="gap-4" onLayout={onLayout}>
        {characters.length > 1 && (
          <CharacterChips characters={characters} position={position} onSelect={setChosen} />
        )}
        <View className="items-center">
          <StrokeOrderView character={character} size={Math.min(width, MAX_CANVAS_SIZE)} />
        </View>
      </View>
    </DetailSection>
  );
}

interface CharacterChipsProps {
  characters: readonly string[];
  position: number;
  onSelect: (position: number) => void;
}

function CharacterChips({ characters, position, onSelect }: CharacterChipsProps) {
  const { strokesOf } = useT().vocabulary.detail;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerClassName="gap-2">
      {characters.map((character, index) => {
        const selected = index === position;
        return (
          <Pressable
            key={index}
            role="button"
            aria-label={strokesOf(character)}
            aria-selected={selected}
            onPress={() => onSelect(index)}
            className={cn(
              'size-11 items-center justify-center rounded-[14px] -outline-offset-2 active:opacity-70',
              selected ? 'bg-brand dark:bg-brand-mode-dark' : 'bg-surface dark:bg-surface-dark',
            )}
          >
            <Text
              lang="ja"
              maxFontSizeMultiplier={1.2}
              className={cn(
                'font-bold text-[20px]',
                selected ? 'text-on-brand' : 'text-ink dark:text-ink-dark',
              )}
            >
              {character}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}
