import type { ComparisonBlock } from '@wendle/common';
import { View } from 'react-native';
import { useT } from '@/i18n';
import { Pressable } from '../press/pressable';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { toneClasses } from '../theme/tone';
import { type ComparisonDensity, DENSITY } from './comparison-density';
import { type ComparisonSelection, isPunctuationText, linkIndexFor, toneFor } from './comparison-highlight';

interface TargetWordProps {
  block: ComparisonBlock;
  index: number;
  text: string;
  selected: boolean;
  focused: boolean;
  density: ComparisonDensity;
  onWidth: (index: number, width: number) => void;
  onSelect: (tapped: ComparisonSelection) => void;
}

/** A piece of the translation. */
export function TargetWord({
  block,
  index,
  text,
  selected,
  focused,
  density,
  onWidth,
  onSelect,
}: TargetWordProps) {
  const { unmatchedToken } = useT().toolScreens.document;
  if (text === '') return null;
  const fontSize = DENSITY[density].target;
  if (isPunctuationText(text)) {
    return (
      <View
        aria-hidden
        className="min-h-11 justify-center"
        onLayout={({ nativeEvent }) => onWidth(index, nativeEvent.layout.width)}
      >
        <Text className="text-muted dark:text-muted-dark" style={{ fontSize }}>
          {text}
        </Text>
      </View>
    );
  }

  const tone = toneClasses[toneFor(linkIndexFor(block, 'target', index))];
  const unmatched = block.links.some(({ kind, target }) => kind === 'unmatched' && target.includes(index));
  return (
    <Pressable
      role="button"
      aria-selected={selected}
      aria-label={unmatched ? unmatchedToken(text) : text}
      onLayout={({ nativeEvent }) => onWidth(index, nativeEvent.layout.width)}
      onPress={() => onSelect({ side: 'target', index })}
      className={cn(
        'min-h-11 justify-center rounded-[10px] px-1.5',
        selected ? tone.soft : 'bg-elevated dark:bg-elevated-dark',
        focused && !selected && 'opacity-40',
      )}
    >
      <Text
        className={cn('font-semibold', selected ? tone.text : 'text-ink dark:text-ink-dark')}
        style={{ fontSize }}
      >
        {unmatched ? `${text} ·` : text}
      </Text>
    </Pressable>
  );
}
