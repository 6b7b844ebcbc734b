import { type RubySegment, toRubySegments } from '@wendle/common';
import { memo, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, type TextStyle, View } from 'react-native';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { RubyReading } from './ruby-reading';
import { type MeasuredRuby, wordRubyColumns } from './word-ruby-columns';

interface JapaneseWordTextProps {
  text: string;
  reading: string;
  showReading?: boolean;
  className?: string;
  style?: StyleProp<TextStyle>;
  readingClassName?: string;
  /** For a word that is drawn without its reading. */
  numberOfLines?: number;
  /** False inside something that says the word itself. */
  accessible?: boolean;
}

/** One word with its reading above the kanji. */
export const JapaneseWordText = memo(function JapaneseWordText({
  text,
  reading,
  showReading = true,
  className,
  style,
  readingClassName,
  numberOfLines,
  accessible = true,
}: JapaneseWordTextProps) {
  const segments = showReading && reading ? toRubySegments(text, reading) : [];
  if (!segments.some((segment) => segment.reading)) {
    return (
      <Text lang="ja" className={className} style={style} numberOfLines={numberOfLines}>
        {text}
      </Text>
    );
  }
  return (
    <RubyWord
      key={`${text}\0${reading}`}
      label={accessible ? text : undefined}
      segments={segments}
      className={className}
      style={style}
      readingClassName={cn(
        'px-px text-[11px] leading-[14px] text-muted dark:text-muted-dark',
        readingClassName,
      )}
    />
  );
});

interface RubyWordProps {
  label: string | undefined;
  segments: readonly RubySegment[];
  className?: string;
  style?: StyleProp<TextStyle>;
  readingClassName: string;
}

function RubyWord({ label, segments, className, style, readingClassName }: RubyWordProps) {
  const [measured, setMeasured] = useState<MeasuredRuby>({ bases: [], readings: [] });
  const columns = wordRubyColumns(segments, measured);

  const record = (part: keyof MeasuredRuby, index: number) => (event: LayoutChangeEvent) => {
    const { width } = event.nativeEvent.layout;
    setMeasured((before) => {
      if (before[part][index] === width) return before;
      const widths = [...before[part]];
      widths[index] = width;
      return { ...before, [part]: widths };
    });
  };

  return (
    <View
      accessible={label !== undefined}
      accessibilityLabel={label}
      accessibilityLanguage="ja-JP"
      className="max-w-full flex-row flex-wrap items-end"
    >
      {segments.map(({ text, reading }, index) => (
        <View key={index} className="items-center" style={{ minWidth: columns[index]?.minWidth }}>
          <RubyReading
            reading={reading}
            shift={columns[index]?.shift ?? 0}
            className={readingClassName}
            onLayout={record('readings', index)}
          />
          <Text lang="ja" className={className} style={style} onLayout={record('bases', index)}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  );
}
