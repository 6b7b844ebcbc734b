import {
  type ComparisonBlock,
  isVocabularyEntryText,
  type PartReading,
  type SourcePart,
} from '@wendle/common';
import { View } from 'react-native';
import { Pressable } from '../press/pressable';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { type Tone, toneClasses } from '../theme/tone';
import { type ComparisonDensity, DENSITY } from './comparison-density';
import { type ComparisonSelection, isPunctuationText, linkIndexFor, toneFor } from './comparison-highlight';

/** A tapped word of the source text. */
export interface SelectedSourceToken {
  readonly text: string;
  /** In code points. */
  readonly start: number;
  /** In kana; empty when it isn't known for the whole word. */
  readonly reading: string;
}

interface SourceTokenProps {
  block: ComparisonBlock;
  index: number;
  part: SourcePart;
  reading: PartReading | undefined;
  spoken: boolean;
  selected: boolean;
  focused: boolean;
  density: ComparisonDensity;
  onWidth: (index: number, width: number) => void;
  onSelect: (tapped: ComparisonSelection) => void;
  onSelectToken?: (token: SelectedSourceToken) => void;
}

/** The line under what is being said. */
const TONE_BAR: Readonly<Record<Tone, string>> = {
  brand: 'bg-brand dark:bg-brand-mode-dark',
  info: 'bg-info dark:bg-info-mode-dark',
  success: 'bg-success dark:bg-success-mode-dark',
  warning: 'bg-warning dark:bg-warning-mode-dark',
  accent: 'bg-accent dark:bg-accent-mode-dark',
  danger: 'bg-danger dark:bg-danger-mode-dark',
};

export function SourceToken({
  block,
  index,
  part: { text, start },
  reading: partReading,
  spoken,
  selected,
  focused,
  density,
  onWidth,
  onSelect,
  onSelectToken,
}: SourceTokenProps) {
  const size = DENSITY[density];
  const sourceStyle = { fontSize: size.source, lineHeight: size.source + 8 };
  const readingStyle = { fontSize: size.reading, lineHeight: size.reading + 4 };
  if (isPunctuationText(text)) {
    return (
      <View
        aria-hidden
        className="pb-1"
        onLayout={({ nativeEvent }) => onWidth(index, nativeEvent.layout.width)}
      >
        <Text lang="ja" className="text-muted dark:text-muted-dark" style={sourceStyle}>
          {text}
        </Text>
      </View>
    );
  }

  const segments = partReading?.segments.length ? partReading.segments : [{ text }];
  const reading = partReading?.reading ?? '';
  const tone = toneFor(linkIndexFor(block, 'source', index));
  return (
    <Pressable
      role="button"
      aria-selected={selected}
      accessibilityLanguage="ja-JP"
      aria-label={reading && reading !== text ? `${text} ${reading}` : text}
      onLayout={({ nativeEvent }) => onWidth(index, nativeEvent.layout.width)}
      onPress={() => {
        onSelect({ side: 'source', index });
        const word = text.replace(/\s/g, '');
        if (isVocabularyEntryText(word)) onSelectToken?.({ text: word, start, reading });
      }}
      className={cn(
        'min-h-11 justify-end rounded-[10px] px-1',
        selected && toneClasses[tone].soft,
        focused && !selected && 'opacity-40',
      )}
    >
      <View className="flex-row items-end">
        {segments.map((segment, place) => (
          <View key={place} className="items-center">
            <Text
              lang="ja"
              numberOfLines={1}
              className="text-muted dark:text-muted-dark"
              style={readingStyle}
            >
              {segment.reading || ' '}
            </Text>
            <Text
              lang="ja"
              className={selected ? toneClasses[tone].text : 'text-ink dark:text-ink-dark'}
              style={sourceStyle}
            >
              {segment.text}
            </Text>
          </View>
        ))}
      </View>
      <View className={cn('h-[3px] rounded-full', spoken && TONE_BAR[tone])} />
    </Pressable>
  );
}
