/*
 * Draws a target as written, grouped by its ruby parts, so that a reading stands centred above the
 * characters it belongs to. The container's measured width and a counted text width give one scale
 * for all characters, while readings and gaps keep their size. Progress is optional: without a
 * position the text has its plain colour and no bar. `CurrentBar` and `TargetSize` are also used
 * by the view that shows the kana.
 */
import { View } from 'react-native';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import type { TypingRubyPart, TypingTarget } from '../engine/typing-target';
import { ShakingView } from './shaking-view';
import { targetProgress } from './target-progress';

/**
 * Decides more than the measures: a `word` shrinks as far as it must and breaks between ruby parts
 * at most, while a `sentence` shrinks a little or wraps.
 */
export type TargetSize = 'word' | 'sentence';

interface WrittenTargetViewProps {
  target: TypingTarget;
  /**
   * `start` and `end` are indexes into the target's units, with `end` exclusive. A part without a
   * reading is a run that needs none.
   */
  ruby: readonly TypingRubyPart[];
  /** Without one no progress shows. */
  position?: number;
  showReading: boolean;
  size: TargetSize;
  shakeKey?: number;
  /** Hides what isn't typed yet. */
  concealed?: boolean;
}

const ROW_GAP = 12;
/** Characters are drawn in whole pixels, and together a little wider than counted. */
const ROUNDING = 8;

/**
 * Measures at scale 1. `character` is both the font size and the width counted for one character,
 * which fits full-width Japanese type.
 */
const sizes = {
  word: { character: 64, line: 76, reading: 20, readingLine: 26, gap: 4 },
  sentence: { character: 32, line: 42, reading: 13, readingLine: 18, gap: 0 },
};

/** What is to be typed, as it is written, with the readings above its kanji. */
export function WrittenTargetView({
  target,
  ruby,
  position,
  showReading,
  size,
  shakeKey,
  concealed = false,
}: WrittenTargetViewProps) {
  const container = useContainerWidth();
  const progress = position === undefined ? null : targetProgress(target, position);
  // One part with a reading is enough to give every part a reading line; those without get a blank
  // one, which keeps the parts equally high. Concealed text shows no readings, as they would tell
  // what is to be typed.
  const withReadings = showReading && !concealed && ruby.some(({ reading }) => reading);
  const { gap, ...full } = sizes[size];
  // Three characters in two parts at word size count as 3 × 64 + 1 × 4 = 196.
  const width = target.units.length * full.character + (ruby.length - 1) * gap;
  // With a container of 188 those 196 leave a room of 180 / 196, about 0.92, so the characters are
  // drawn at about 59 instead of 64. A container width of 0 makes the room negative, which gives
  // scale 1.
  const scale = fittingScale((container.width - ROUNDING) / width, size);
  const font = { fontSize: full.character * scale, lineHeight: full.line * scale };

  return (
    <ShakingView
      shakeKey={shakeKey}
      onLayout={container.onLayout}
      accessible={!concealed}
      role={concealed ? undefined : 'img'}
      aria-label={concealed ? undefined : target.text}
      accessibilityLanguage="ja-JP"
      className="w-full flex-row flex-wrap items-end justify-center"
      style={{ columnGap: gap, rowGap: ROW_GAP }}
    >
      {(size === 'word' ? ruby : ruby.flatMap(breakable)).map(({ start, end, reading = ' ' }) => (
        <View key={start} className="items-center">
          {withReadings && (
            <Text
              lang="ja"
              numberOfLines={1}
              maxFontSizeMultiplier={1}
              className={cn(
                'font-medium',
                progress?.isDone(end - 1)
                  ? 'text-brand-dark dark:text-brand-light'
                  : 'text-muted dark:text-muted-dark',
              )}
              style={{ fontSize: full.reading, lineHeight: full.readingLine }}
            >
              {reading}
            </Text>
          )}
          <View className="flex-row">
            {target.units.slice(start, end).map(({ char, typable }, offset) => {
              // The offset is counted within the part, whereas progress is asked by index in the
              // whole target.
              const unit = start + offset;
              const done = progress?.isDone(unit) ?? false;
              const current = progress?.current === unit;
              // Punctuation stays readable even when concealed. A hidden character is replaced by
              // a full-width blank, so its box keeps its width without holding the answer.
              const hidden = concealed && typable && !done;
              return (
                <View key={unit}>
                  <Text
                    lang="ja"
                    maxFontSizeMultiplier={1}
                    className={cn(
                      'font-semibold',
                      hidden && 'rounded-[10px] bg-surface text-transparent dark:bg-surface-dark',
                      !hidden &&
                        (progress && !current
                          ? done
                            ? 'text-brand-dark dark:text-brand-light'
                            : 'text-subtle dark:text-subtle-dark'
                          : 'text-ink dark:text-ink-dark'),
                    )}
                    style={font}
                  >
                    {hidden ? '　' : char}
                  </Text>
                  {current && <CurrentBar />}
                </View>
              );
            })}
          </View>
        </View>
      ))}
    </ShakingView>
  );
}

/** A word stays whole on its line, and so does what would only lose its last characters to the next one. */
function fittingScale(room: number, size: TargetSize): number {
  // Ten characters of a sentence count as 320: in a container of 300 the room is about 0.91 and
  // they shrink onto one line. Twenty count as 640, where the room falls below 0.8, so they keep
  // full size and wrap.
  const smallest = size === 'word' ? 0 : 0.8;
  return room < 1 && room >= smallest ? room : 1;
}

/** Under the character that is due next. */
export const CurrentBar = () => (
  <View className="absolute right-[12%] -bottom-1 left-[12%] h-1 rounded-pill bg-brand dark:bg-brand-mode-dark" />
);

/** A line may end within a run of kana. */
const breakable = (part: TypingRubyPart): TypingRubyPart[] =>
  part.reading
    ? [part]
    : Array.from({ length: part.end - part.start }, (_, offset) => ({
        start: part.start + offset,
        end: part.start + offset + 1,
      }));
