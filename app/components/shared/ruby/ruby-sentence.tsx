import type { StoredJapaneseToken } from '@wendle/common';
import { Fragment, memo, useMemo, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useFontScale } from '@/platform/font-scale';
import { usePageWidth } from '@/platform/page-width';
import { CONTENT_WIDTH } from '../layout/content-column';
import { Pressable } from '../press/pressable';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { exampleRubyLines, type SentenceMarks } from './example-ruby-lines';
import { buildRubyParagraphs, RUBY_TYPE, type RubyColumn, rubyColumnGap } from './ruby-paragraphs';
import { RubyReading } from './ruby-reading';
import { wrapRubyRows } from './ruby-rows';

export interface RubySentenceProps extends SentenceMarks {
  text: string;
  /** Readings show only where these tile the text. */
  tokens?: readonly StoredJapaneseToken[] | null;
  /** Words to highlight, as they stand or in dictionary form. */
  terms?: readonly string[];
  showReading?: boolean;
  /** Width kept free at the end of the first row. */
  firstRowInset?: number;
  /** Gets the offset of the pressed column in the text. */
  onPressAt?: (offset: number) => void;
}

/** A Japanese sentence with its readings, wrapped where Japanese may wrap. */
export const RubySentence = memo(function RubySentence({
  text,
  tokens,
  terms,
  showReading = true,
  firstRowInset = 0,
  highlights,
  underlines,
  furigana,
  onPressAt,
}: RubySentenceProps) {
  const fontScale = useFontScale() || 1;
  const { width, onLayout } = useSentenceWidth();
  const lines = useMemo(
    () => exampleRubyLines(text, tokens, terms, { highlights, underlines, furigana }),
    [text, tokens, terms, highlights, underlines, furigana],
  );
  const hasReadings = showReading && lines.flat(2).some(({ reading }) => reading !== '');
  const paragraphs = useMemo(
    () => buildRubyParagraphs(lines, { fontScale, showReading: hasReadings }),
    [lines, fontScale, hasReadings],
  );
  const rows = useMemo(
    () => wrapRubyRows(paragraphs, width, { firstRowInset, showReading: hasReadings }),
    [paragraphs, width, firstRowInset, hasReadings],
  );

  return (
    <View
      accessible
      aria-label={text}
      accessibilityLanguage="ja-JP"
      onLayout={onLayout}
      style={{ rowGap: hasReadings ? RUBY_TYPE.rowGap : 0 }}
    >
      {rows.map((columns, index) =>
        hasReadings ? (
          <RubyRow key={index} columns={columns} isFirst={index === 0} onPressAt={onPressAt} />
        ) : (
          <PlainRow key={index} columns={columns} onPressAt={onPressAt} />
        ),
      )}
    </View>
  );
});

/** The paddings around a sentence on the page, until it is measured. */
const FIRST_GUESS_PADDING = 72;

function useSentenceWidth() {
  const pageWidth = usePageWidth();
  const [measured, setMeasured] = useState(0);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // A page out of sight measures 0.
    setMeasured((before) => Math.floor(nativeEvent.layout.width) || before);
  };
  const guess = Math.max(0, Math.min(pageWidth, CONTENT_WIDTH.page) - FIRST_GUESS_PADDING);
  return { width: measured || guess, onLayout };
}

interface RowProps {
  columns: readonly RubyColumn[];
  onPressAt?: (offset: number) => void;
}

function RubyRow({ columns, isFirst, onPressAt }: RowProps & { isFirst: boolean }) {
  const hasReadingLine = isFirst || columns.some(({ reading }) => reading !== '');
  return (
    <View className="flex-row items-end" style={{ columnGap: rubyColumnGap(true) }}>
      {columns.map((column) => {
        const { start, width, reading, readingSize, readingShift, whitespace } = column;
        const content = (
          <>
            {hasReadingLine && (
              <RubyReading
                reading={reading}
                shift={readingShift}
                className="text-muted dark:text-muted-dark"
                style={{ fontSize: readingSize, lineHeight: RUBY_TYPE.readingLineHeight }}
              />
            )}
            <Text lang="ja" className={baseClass} style={baseStyle}>
              <MarkedText column={column} />
            </Text>
          </>
        );
        return onPressAt && !whitespace ? (
          <Pressable
            key={start}
            tabIndex={-1}
            onPress={() => onPressAt(start)}
            className="items-center active:opacity-60"
            style={{ minWidth: width }}
          >
            {content}
          </Pressable>
        ) : (
          <View key={start} className="items-center" style={{ minWidth: width }}>
            {content}
          </View>
        );
      })}
    </View>
  );
}

/** A row in which no reading shows is a text like any other. */
function PlainRow({ columns, onPressAt }: RowProps) {
  return (
    <Text lang="ja" selectable={!onPressAt} className={baseClass} style={baseStyle}>
      {columns.map((column) =>
        onPressAt && !column.whitespace ? (
          <Text key={column.start} lang="ja" onPress={() => onPressAt(column.start)}>
            <MarkedText column={column} />
          </Text>
        ) : (
          <Fragment key={column.start}>
            <MarkedText column={column} />
          </Fragment>
        ),
      )}
    </Text>
  );
}

const baseClass = 'text-ink dark:text-ink-dark';
const baseStyle = { fontSize: RUBY_TYPE.textSize, lineHeight: RUBY_TYPE.textLineHeight };
const dotted = { textDecorationStyle: 'dotted' } as const;

/** A column's text in runs of the same marks. */
function MarkedText({ column }: { column: RubyColumn }) {
  return markedRuns(column).map(({ text, highlighted, underlined }, index) => (
    <Text
      key={index}
      lang="ja"
      className={cn(
        highlighted && 'font-bold text-brand-dark dark:text-brand-light',
        underlined && 'underline',
      )}
      style={underlined && dotted}
    >
      {text}
    </Text>
  ));
}

function markedRuns({ text, highlighted, underlined }: RubyColumn) {
  const runs: { text: string; highlighted: boolean; underlined: boolean }[] = [];
  let offset = 0;
  for (const character of text) {
    const marks = { highlighted: highlighted[offset] === true, underlined: underlined?.[offset] === true };
    const last = runs.at(-1);
    if (last?.highlighted === marks.highlighted && last.underlined === marks.underlined)
      last.text += character;
    else runs.push({ text: character, ...marks });
    offset += character.length;
  }
  return runs;
}
