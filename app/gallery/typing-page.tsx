/*
 * Lets the typing components be tried on a single word, 食べ物. The tiles pad reports progress and
 * mistakes, and the page keeps them as position and errors, which it passes to the written and
 * kana targets above the pad. Typing on the pad therefore moves the targets. The stat tiles and
 * the keyboard show fixed values and take no part in this.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { buildStageItems } from '@/components/features/typing/engine/stage-items';
import { StatTile } from '@/components/features/typing/keyboard/stat-tile';
import { VirtualKeyboard } from '@/components/features/typing/keyboard/virtual-keyboard';
import { KanaTilesPad } from '@/components/features/typing/pads/kana-tiles-pad';
import { ReadingTargetView } from '@/components/features/typing/target/reading-target-view';
import { WrittenTargetView } from '@/components/features/typing/target/written-target-view';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Specimen } from './specimen';

/**
 * Built once, when the module loads, through the same function that makes stage items from
 * vocabulary. Only the first item is taken, and it is undefined if the result is empty.
 */
const [word] = buildStageItems(
  [
    {
      key: 'food',
      vocabularyId: null,
      text: '食べ物',
      reading: 'たべもの',
      tokens: null,
      definition: 'food',
      jlptLevel: 'N5',
      audioUrl: null,
      example: null,
    },
  ],
  'word',
);

export function TypingPage() {
  // Starts at 1 so that the targets are drawn part-way until the pad reports. The written views
  // cap it at 3, since 食べ物 has three characters where たべもの has four; the kana view gets it
  // uncapped.
  const [position, setPosition] = useState(1);
  // Serves as shakeKey: it is the change of the number that tells the targets of a new error, so
  // it counts up and isn't set back.
  const [errors, setErrors] = useState(0);
  // Has to stay below the hooks, because React needs the same hooks to run on each draw.
  if (!word) return null;
  return (
    <>
      <Specimen name="WrittenTargetView: on its way, concealed; ReadingTargetView" className="max-w-[560px]">
        {[false, true].map((concealed) => (
          <WrittenTargetView
            key={String(concealed)}
            target={word.written}
            ruby={word.ruby}
            position={Math.min(position, 3)}
            showReading
            size="word"
            shakeKey={errors}
            concealed={concealed}
          />
        ))}
        <ReadingTargetView
          target={word.kana}
          position={position}
          pending="b"
          showReading={false}
          size="word"
          shakeKey={errors}
        />
        <ChunkyButton size="sm" variant="outline" label="An error" onPress={() => setErrors(errors + 1)} />
      </Specimen>
      <Specimen name="KanaTilesPad" className="max-w-[560px]">
        <KanaTilesPad
          itemKey={word.item.key}
          reading={word.kanaText}
          showReading
          onProgress={setPosition}
          onMistake={() => setErrors(errors + 1)}
          onComplete={() => {}}
        />
      </Specimen>
      <Specimen name="StatTile" className="flex-row">
        <StatTile label="chars/min" value="142" />
        <StatTile label="Combo" value="12×" emphasis />
      </Specimen>
      <Specimen name="VirtualKeyboard" className="max-w-[760px]">
        <VirtualKeyboard nextKey="k" pressedKey="j" pressedWrong />
      </Specimen>
      <View className="h-10" />
    </>
  );
}
