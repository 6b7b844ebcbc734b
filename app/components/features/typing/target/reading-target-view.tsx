/*
 * Draws the units of a target in a wrapping row and colours them by how far the typing has come.
 * `targetProgress` turns the position into a due unit and a test for finished ones, and these
 * decide colour, bar and romaji. A kana that has to stay secret keeps its place as transparent
 * text over a line, so nothing moves when it appears.
 */
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { TypingTarget } from '../engine/typing-target';
import { MONO } from './mono';
import { ShakingView } from './shaking-view';
import { targetProgress } from './target-progress';
import { CurrentBar, type TargetSize } from './written-target-view';

interface ReadingTargetViewProps {
  target: TypingTarget;
  /**
   * Counted in typable characters, not in units: punctuation doesn't move it on.
   */
  position: number;
  /** Romaji typed towards the next kana. */
  pending: string;
  /** Whether kana show before they are typed. */
  showReading: boolean;
  size: TargetSize;
  /**
   * Left out, it counts as 0 and nothing shakes.
   */
  shakeKey?: number;
}

/** Room for the romaji below a kana. */
const ROMAJI_HEIGHT = 24;

const sizes = {
  word: { fontSize: 34, lineHeight: 44 },
  sentence: { fontSize: 22, lineHeight: 30 },
};

/** The kana to type, with the romaji on its way under the next one. */
export function ReadingTargetView({
  target,
  position,
  pending,
  showReading,
  size,
  shakeKey,
}: ReadingTargetViewProps) {
  // For `ね、こ` with typable units 0 and 2, position 1 makes unit 2 current and leaves the comma
  // undone. Position 2 has no current unit, and the comma counts as done along with the last kana.
  const { current, isDone } = targetProgress(target, position);
  return (
    <ShakingView
      shakeKey={shakeKey}
      accessible={showReading}
      role={showReading ? 'img' : undefined}
      aria-label={showReading ? target.text : undefined}
      accessibilityLanguage="ja-JP"
      className="w-full flex-row flex-wrap justify-center gap-x-0.5"
      style={{ paddingBottom: ROMAJI_HEIGHT, rowGap: ROMAJI_HEIGHT }}
    >
      {target.units.map(({ char, typable }, unit) => {
        const done = isDone(unit);
        // Punctuation shows from the start, since it is never typed and gives no reading away.
        const visible = done || showReading || !typable;
        return (
          <View key={unit}>
            <Text
              lang="ja"
              // A screen reader would give it away.
              aria-hidden={!visible || undefined}
              maxFontSizeMultiplier={1}
              className={cn(
                'font-medium',
                visible ? colourOf(typable, done, unit === current) : 'text-transparent',
              )}
              style={sizes[size]}
            >
              {char}
            </Text>
            {!visible && (
              <View className="absolute right-[18%] bottom-1.5 left-[18%] h-0.5 bg-line-strong dark:bg-line-strong-dark" />
            )}
            {unit === current && <CurrentBar />}
            {unit === current && pending !== '' && (
              <View className="absolute top-full -right-5 -left-5 items-center pt-1">
                <Text
                  numberOfLines={1}
                  maxFontSizeMultiplier={1}
                  className="text-[14px] text-brand-dark dark:text-brand-light"
                  style={MONO}
                >
                  {pending}
                </Text>
              </View>
            )}
          </View>
        );
      })}
    </ShakingView>
  );
}

/**
 * Done comes first, so punctuation that has been passed takes the colour of the typed kana around
 * it. What is neither done nor due gets one of two quieter colours, depending on whether it can be
 * typed.
 */
function colourOf(typable: boolean, done: boolean, current: boolean): string {
  if (done) return 'text-brand-dark dark:text-brand-light';
  if (current) return 'text-ink dark:text-ink-dark';
  return typable ? 'text-subtle dark:text-subtle-dark' : 'text-muted dark:text-muted-dark';
}
