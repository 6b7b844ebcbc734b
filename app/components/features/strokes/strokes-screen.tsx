import { findKanaEntry } from '@wendle/common';
import { speechRequestForText } from '@wendle/common/speech-client';
import { router, useLocalSearchParams } from 'expo-router';
import { useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { FeatureTile } from '@/components/shared/card/feature-tile';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { pageKeyboardScrollProps } from '@/components/shared/keyboard/keyboard-aware-scroll-view';
import { StackScreen } from '@/components/shared/layout/stack-screen';
import { useStackScreenLayout } from '@/components/shared/layout/stack-screen-layout';
import { AudioButton } from '@/components/shared/sound/audio-button';
import { useSpeech } from '@/components/shared/sound/use-speech';
import { StateView } from '@/components/shared/status/state-view';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { strokeCanvasSize } from './stroke-canvas-size';
import { StrokeCharacterPicker } from './stroke-character-picker';
import { describeStrokeCharacter, MAX_STROKE_CHARACTERS, splitStrokeCharacters } from './stroke-characters';
import { StrokeOrderView } from './stroke-order-view';
import { StrokeTextInput } from './stroke-text-input';

const FIRST_CHARACTER = '永';
const STROKE_MODES = ['animate', 'practice'] as const;

type StrokeMode = (typeof STROKE_MODES)[number];

/** Shows how any kanji or kana is written, and lets the learner write it. */
export function StrokesScreen() {
  const { title, subtitle } = useT().strokesScreen;
  return (
    <StackScreen title={title} subtitle={subtitle} scroll={false}>
      <Strokes />
    </StackScreen>
  );
}

function Strokes() {
  const params = useLocalSearchParams<{ text?: string | string[]; index?: string | string[] }>();
  const text = useT().strokesScreen;
  const { gutter, contentWidth } = useStackScreenLayout();
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState<number>();
  const [value, setValue] = useState(
    () => splitStrokeCharacters([params.text].flat()[0] ?? '').join('') || FIRST_CHARACTER,
  );
  const [selected, setSelected] = useState(() => Math.trunc(Number([params.index].flat()[0])) || 0);
  const [mode, setMode] = useState<StrokeMode>('animate');

  const all = useMemo(() => splitStrokeCharacters(value, Number.POSITIVE_INFINITY), [value]);
  const characters = all.slice(0, MAX_STROKE_CHARACTERS);
  const word = characters.join('');
  const position = Math.max(0, Math.min(selected, characters.length - 1));
  const character = characters[position];
  const write = (next: string) => {
    setValue(next);
    setSelected(0);
  };

  return (
    <ScrollView
      {...pageKeyboardScrollProps}
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      // Hidden behind another page it has no height, and keeps its layout.
      onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeight(layout.height)}
      contentContainerStyle={{
        gap: 16,
        paddingTop: 8,
        paddingHorizontal: gutter,
        paddingBottom: Math.max(bottom, 16) + 24,
      }}
    >
      <StrokeTextInput
        value={value}
        word={word}
        truncated={all.length > characters.length}
        onChange={write}
      />
      {character === undefined ? (
        <StateView icon="stroke" tone="accent" title={text.emptyTitle} detail={text.emptyDetail} />
      ) : (
        <>
          {characters.length > 1 && (
            <StrokeCharacterPicker
              size="lg"
              characters={characters}
              selectedIndex={position}
              labelOf={(each, index) => text.pick(index + 1, each)}
              onSelect={setSelected}
            />
          )}
          <SegmentedControl
            options={STROKE_MODES.map((each) => ({ value: each, label: text.modes[each] }))}
            value={mode}
            onChange={setMode}
          />
          <SurfaceCard className="gap-4 p-4">
            <CharacterHeading character={character} />
            <View className="items-center">
              <StrokeOrderView
                character={character}
                mode={mode}
                size={strokeCanvasSize(contentWidth, height)}
              />
            </View>
          </SurfaceCard>
          <FeatureTile
            layout="row"
            icon="book-outline"
            tone="brand"
            title={text.detailTitle}
            detail={text.detail(character)}
            onPress={() => openWord(character)}
          />
          {characters.length > 1 && (
            <FeatureTile
              layout="row"
              icon="search-outline"
              tone="info"
              title={text.wordTitle(word)}
              detail={text.wordDetail}
              onPress={() => openWord(word)}
            />
          )}
          <Text className="text-center text-[11px] text-subtle dark:text-subtle-dark">{text.credit}</Text>
        </>
      )}
    </ScrollView>
  );
}

/** The character, what it is, and its sound. */
function CharacterHeading({ character }: { character: string }) {
  const text = useT().strokesScreen;
  const speech = useSpeech();
  const { kind, romaji } = describeStrokeCharacter(character);
  const clip = `char:${character}`;
  return (
    <View className="flex-row items-center gap-3">
      <View className="min-w-0 flex-1">
        <Text role="heading" lang="ja" className="font-bold text-[28px] text-ink dark:text-ink-dark">
          {character}
        </Text>
        <Text className="text-[13px] text-muted dark:text-muted-dark">
          {romaji ? text.kindWithRomaji(text.kinds[kind], romaji) : text.kinds[kind]}
        </Text>
      </View>
      <AudioButton
        label={text.play(character)}
        status={speech.statusOf(clip)}
        onPress={() => speech.toggle(clip, speechRequestForText(character))}
      />
    </View>
  );
}

function openWord(text: string): void {
  const kana = findKanaEntry(text)?.kana;
  if (kana) router.push({ pathname: '/kana/[kana]', params: { kana } });
  else router.push({ pathname: '/vocabulary/[text]', params: { text } });
}
