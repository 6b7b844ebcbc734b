import { readingTextWidth, sentenceTextWidth } from './glyph-widths';
import { shareOverhangs } from './ruby-overhang';

/** The type sizes of sentences with readings, in points. */
export const RUBY_TYPE = {
  textSize: 17,
  textLineHeight: 26,
  readingSize: 9.5,
  readingLineHeight: 13,
  minReadingSize: 8,
  /** A reading is shrunk only where it is wider than its base and than this much of the text size. */
  maxReadingEm: 1.6,
  readingPadding: 2,
  columnGap: 0,
  rowGap: 6,
} as const;

/** A run of kanji with its reading, or a single character. */
export interface RubyUnit {
  /** Offset in the sentence, which also tells units apart. */
  readonly start: number;
  readonly text: string;
  /** In hiragana, or empty. */
  readonly reading: string;
  /** One flag a UTF-16 unit of the text, for whoever draws it. */
  readonly highlighted: readonly boolean[];
  readonly underlined?: readonly boolean[];
}

export interface RubyColumn extends RubyUnit {
  readonly width: number;
  /** Before the system's font scale, which the drawn text follows by itself. */
  readonly readingSize: number;
  readonly readingWidth: number;
  /** How far the reading stands beside the column's centre, to the right. */
  readonly readingShift: number;
  readonly whitespace: boolean;
}

/** Columns that stay on one row when they can. */
export interface RubyGroup {
  readonly columns: readonly RubyColumn[];
  readonly width: number;
}

interface RubyOptions {
  readonly fontScale?: number;
  readonly showReading?: boolean;
}

/** Lays out a sentence's lines from estimated widths, before anything is drawn. */
export function buildRubyParagraphs(
  paragraphs: readonly (readonly (readonly RubyUnit[])[])[],
  { fontScale = 1, showReading = true }: RubyOptions = {},
): RubyGroup[][] {
  return paragraphs.map((groups) => groups.map((units) => layOutGroup(units, fontScale, showReading)));
}

export function rubyRowHeight(fontScale = 1, showReading = true): number {
  const { textLineHeight, readingLineHeight } = RUBY_TYPE;
  return (textLineHeight + (showReading ? readingLineHeight : 0)) * fontScale;
}

export function rubyColumnGap(showReading: boolean): number {
  return showReading ? RUBY_TYPE.columnGap : 0;
}

function layOutGroup(units: readonly RubyUnit[], fontScale: number, showReading: boolean): RubyGroup {
  const measured = units.map((unit) => measureUnit(unit, fontScale, showReading));
  const overhangs = shareOverhangs(measured);
  const columns = units.map((unit, index): RubyColumn => {
    const {
      baseWidth = 0,
      readingWidth = null,
      reading = '',
      readingSize = 0,
      isBlank,
    } = measured[index] ?? {};
    const { left = 0, right = 0, widen = 0 } = overhangs[index] ?? {};
    return {
      ...unit,
      reading,
      width: roundUpToHalf(baseWidth + widen),
      readingSize,
      readingWidth: readingWidth ?? 0,
      readingShift: (right - left) / 2,
      whitespace: isBlank === true,
    };
  });
  const gaps = rubyColumnGap(showReading) * Math.max(0, columns.length - 1);
  return { columns, width: columns.reduce((sum, column) => sum + column.width, gaps) };
}

function measureUnit({ text, reading }: RubyUnit, fontScale: number, showReading: boolean) {
  const shown = showReading ? reading : '';
  const readingSize = shown ? fitReadingSize(text, shown) : RUBY_TYPE.readingSize;
  const size = readingSize * fontScale;
  return {
    baseWidth: sentenceTextWidth(text, RUBY_TYPE.textSize * fontScale),
    reading: shown,
    readingSize,
    readingWidth: shown ? readingTextWidth(shown, size) + RUBY_TYPE.readingPadding * fontScale : null,
    reach: size,
    isBlank: text.trim() === '',
  };
}

function fitReadingSize(text: string, reading: string): number {
  const { textSize, readingSize, minReadingSize, maxReadingEm } = RUBY_TYPE;
  const width = readingTextWidth(reading, readingSize);
  const limit = Math.max(sentenceTextWidth(text, textSize), textSize * maxReadingEm);
  if (width <= limit) return readingSize;
  return Math.max(minReadingSize, Math.floor((readingSize * limit * 2) / width) / 2);
}

/** Sums of widths carry rounding errors, which must not cost half a point. */
function roundUpToHalf(width: number): number {
  return Math.ceil(width * 2 - 1e-6) / 2;
}
