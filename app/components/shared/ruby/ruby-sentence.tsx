/*
 * Draws a Japanese sentence through a chain of memoised steps: marked lines become ruby
 * paragraphs, the paragraphs are wrapped into rows for the current width, and each row is drawn as
 * column boxes or as one plain text. A change of width repeats only the wrapping. Each column
 * carries its offset in the sentence as `start`, which ties it to its word, serves as its key and
 * is handed back on a press. The measured width comes from the drawn view, so the first rows rest
 * on a guess and wrap again after layout.
 */
import type { StoredJapaneseToken } from '@wendle/common';
import { Fragment, memo, type ReactNode, useMemo, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { useT } from '@/i18n';
import { useFontScale } from '@/platform/font-scale';
import { usePageWidth } from '@/platform/page-width';
import { CONTENT_WIDTH } from '../layout/content-column';
import { Pressable } from '../press/pressable';
import { Text } from '../text/text';
import { cn } from '../theme/cn';
import { exampleRubyLines, type SentenceMarks, sentenceWords } from './example-ruby-lines';
import type { ReaderWordInfo } from './reader-words';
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
  // Asking for readings isn't enough: a sentence in which none is found is laid out without the
  // reading line and its row gap.
  const hasReadings = showReading && lines.flat(2).some(({ reading }) => reading !== '');
  const isTappable = onPressAt !== undefined;
  // Depends on whether there is a handler, not on the handler itself, so a new callback on each
  // render doesn't rebuild the map. Without a handler the map stays empty.
  const wordsByStart = useMemo(
    () => new Map(isTappable ? sentenceWords(text, tokens, terms).map((word) => [word.start, word]) : []),
    [isTappable, text, tokens, terms],
  );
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
        hasReadings || onPressAt ? (
          <RubyRow
            key={index}
            pieces={cutIntoWords(columns, wordsByStart)}
            hasReadingLine={hasReadings && (index === 0 || columns.some(({ reading }) => reading !== ''))}
            onPressAt={onPressAt}
          />
        ) : (
          <PlainRow key={index} columns={columns} />
        ),
      )}
    </View>
  );
});

/** The paddings around a sentence on the page, until it is measured. */
const FIRST_GUESS_PADDING = 72;

/**
 * Takes the last non-zero layout width, and a guess before the first one. Fractions are dropped so
 * that rows never count on more than the view has: 318.7 gives 318.
 */
function useSentenceWidth() {
  const pageWidth = usePageWidth();
  const [measured, setMeasured] = useState(0);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // A page out of sight measures 0.
    setMeasured((before) => Math.floor(nativeEvent.layout.width) || before);
  };
  // On a page 390 wide, if the content limit isn't narrower, the guess is 390 - 72 = 318. Very
  // narrow pages give 0, not a negative width.
  const guess = Math.max(0, Math.min(pageWidth, CONTENT_WIDTH.page) - FIRST_GUESS_PADDING);
  return { width: measured || guess, onLayout };
}

/** The columns of a word in one row, or a single one that begins none. */
interface RowPiece {
  /**
   * Missing for symbols too, so that punctuation is never offered as a word to look up.
   */
  word: ReaderWordInfo | undefined;
  columns: RubyColumn[];
}

/**
 * Gathers columns as long as they start before the end of the word that opened the piece. A word
 * from 3 to 6 with columns at 3, 4 and 5 makes one piece. If the row breaks before 5, that column
 * begins no word in the next row and stands alone there, still pressable by its own offset.
 */
function cutIntoWords(
  columns: readonly RubyColumn[],
  wordsByStart: ReadonlyMap<number, ReaderWordInfo>,
): RowPiece[] {
  const pieces: RowPiece[] = [];
  for (const column of columns) {
    const last = pieces.at(-1);
    const word = wordsByStart.get(column.start);
    if (last?.word && column.start < last.word.end) last.columns.push(column);
    else pieces.push({ word: word?.kind === 'symbol' ? undefined : word, columns: [column] });
  }
  return pieces;
}

interface RubyRowProps {
  pieces: readonly RowPiece[];
  /**
   * Keeps the line for readings above the columns. In a sentence with readings the first row has
   * it even when none falls in that row; later rows only when one of their columns has a reading.
   */
  hasReadingLine: boolean;
  onPressAt?: (offset: number) => void;
}

function RubyRow({ pieces, hasReadingLine, onPressAt }: RubyRowProps) {
  const { lookUp } = useT().readerScreen;
  const draw = (column: RubyColumn) => (
    <ColumnBox key={column.start} column={column} onPressAt={onPressAt}>
      {hasReadingLine && (
        <RubyReading
          reading={column.reading}
          shift={column.readingShift}
          className="text-muted dark:text-muted-dark"
          style={{ fontSize: column.readingSize, lineHeight: RUBY_TYPE.readingLineHeight }}
        />
      )}
      <Text lang="ja" className={baseClass} style={baseStyle}>
        <MarkedText column={column} />
      </Text>
    </ColumnBox>
  );
  return (
    <View className="flex-row items-end" style={{ columnGap: rubyColumnGap(true) }}>
      {pieces.map(({ word, columns }) => {
        // No wrapper here, so the columns become direct children of the row. In a word's piece the
        // outer press reports the word's start, while a tap on a column reports that column's own
        // start.
        if (!word || !onPressAt) return columns.map(draw);
        // Each column takes its own taps; a screen reader and a keyboard reach the word as a whole.
        return (
          <Pressable
            key={word.start}
            role="button"
            aria-label={lookUp(word.surface)}
            accessibilityLanguage="ja-JP"
            onPress={() => onPressAt(word.start)}
            className="flex-row items-end"
          >
            {columns.map(draw)}
          </Pressable>
        );
      })}
    </View>
  );
}

interface ColumnBoxProps {
  column: RubyColumn;
  onPressAt: RubyRowProps['onPressAt'];
  children: ReactNode;
}

/**
 * Blank columns keep their width but take no press. The laid-out width is a minimum, so a text
 * drawn slightly wider isn't squeezed.
 */
function ColumnBox({ column: { start, width, whitespace }, onPressAt, children }: ColumnBoxProps) {
  if (!onPressAt || whitespace) {
    return (
      <View className="items-center" style={{ minWidth: width }}>
        {children}
      </View>
    );
  }
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={() => onPressAt(start)}
      className="items-center active:opacity-60"
      style={{ minWidth: width }}
    >
      {children}
    </Pressable>
  );
}

/** A row in which no reading shows, and nothing can be tapped, is a text like any other. */
function PlainRow({ columns }: { columns: readonly RubyColumn[] }) {
  // Texts nested in one text flow as a single line, so a selection can run across columns.
  return (
    <Text lang="ja" selectable className={baseClass} style={baseStyle}>
      {columns.map((column) => (
        <Fragment key={column.start}>
          <MarkedText column={column} />
        </Fragment>
      ))}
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

/**
 * Joins neighbouring characters with equal marks: 食べる with highlights true, true, false gives 食べ
 * and る. The marks are indexed by UTF-16 unit, while the loop walks whole code points.
 */
function markedRuns({ text, highlighted, underlined }: RubyColumn) {
  const runs: { text: string; highlighted: boolean; underlined: boolean }[] = [];
  let offset = 0;
  for (const character of text) {
    // Missing marks become false, so that a gap in the arrays and an explicit false fall into the
    // same run.
    const marks = { highlighted: highlighted[offset] === true, underlined: underlined?.[offset] === true };
    const last = runs.at(-1);
    // For the first character there is no last run, and undefined equals neither boolean, so a run
    // is opened.
    if (last?.highlighted === marks.highlighted && last.underlined === marks.underlined)
      last.text += character;
    else runs.push({ text: character, ...marks });
    // A character outside the basic plane takes two units; counting it as one would shift all
    // later marks.
    offset += character.length;
  }
  return runs;
}
