import { router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { DetailSection } from '../dictionary/word-page/detail-section';
import { StrokeCharacterPicker } from './stroke-character-picker';
import { MAX_STROKE_CHARACTERS, type StrokeCharacter, wordStrokeCharacters } from './stroke-characters';
import { StrokeOrderView } from './stroke-order-view';

const MAX_CANVAS_SIZE = 240;

/** How the characters of a word are written, one at a time. */
export function StrokeSection({ text }: { text: string }) {
  const { strokes, strokesOf, characterCount, practice } = useT().vocabulary.detail;
  const characters = wordStrokeCharacters(text);
  const [chosen, setChosen] = useState(0);
  const { width, onLayout } = useContainerWidth(MAX_CANVAS_SIZE);
  const position = Math.min(chosen, characters.length - 1);
  const shown = characters[position];
  if (!shown) return null;
  const several = characters.length > 1;
  return (
    <DetailSection
      title={strokes}
      icon="stroke"
      tone="accent"
      right={
        several && (
          <Text className="text-[13px] text-muted dark:text-muted-dark">
            {characterCount(characters.length)}
          </Text>
        )
      }
    >
      <View className="gap-4" onLayout={onLayout}>
        {several && (
          <StrokeCharacterPicker
            characters={characters.map(({ character }) => character)}
            selectedIndex={position}
            labelOf={strokesOf}
            onSelect={setChosen}
          />
        )}
        <View className="items-center">
          <StrokeOrderView character={shown.character} size={Math.min(width, MAX_CANVAS_SIZE)} />
        </View>
        <ChunkyButton
          variant="soft"
          icon="stroke"
          label={practice}
          onPress={() => router.push({ pathname: '/strokes', params: practiceParams(text, shown) })}
        />
      </View>
    </DetailSection>
  );
}

/** The stroke screen shows the first characters of a word; one beyond them is handed over alone. */
export const practiceParams = (text: string, { character, index }: StrokeCharacter) =>
  index < MAX_STROKE_CHARACTERS ? { text, index: String(index) } : { text: character, index: '0' };
