import { type RubyColumn, type RubyGroup, rubyColumnGap } from './ruby-paragraphs';

interface RowOptions {
  /** Width kept free at the end of the first row, for a button beside the sentence. */
  readonly firstRowInset?: number;
  readonly showReading?: boolean;
}

/** Breaks laid-out lines into rows: between groups, or within a long run of kana where that reads well. */
export function wrapRubyRows(
  paragraphs: readonly (readonly RubyGroup[])[],
  availableWidth: number,
  { firstRowInset = 0, showReading = true }: RowOptions = {},
): RubyColumn[][] {
  const gap = rubyColumnGap(showReading);
  const rows: RubyColumn[][] = [];
  let row: RubyColumn[] = [];
  let rowWidth = 0;

  const room = () => {
    const limit = Math.max(0, rows.length === 0 ? availableWidth - firstRowInset : availableWidth);
    return row.length === 0 ? limit : limit - rowWidth - gap;
  };
  const startRow = () => {
    if (row.length > 0) rows.push(row);
    row = [];
    rowWidth = 0;
  };
  const append = (columns: readonly RubyColumn[]) => {
    for (const column of columns) {
      if (row.length === 0 && column.whitespace) continue;
      rowWidth += (row.length === 0 ? 0 : gap) + column.width;
      row.push(column);
    }
  };
  const appendOneByOne = (columns: readonly RubyColumn[]) => {
    for (const column of columns) {
      if (column.width > room()) startRow();
      append([column]);
    }
  };

  for (const groups of paragraphs) {
    startRow();
    for (const { columns, width } of groups) {
      if (width <= room()) {
        append(columns);
        continue;
      }
      const wouldFitARow = row.length > 0 && width <= availableWidth;
      const kanaBreak = wouldFitARow ? findKanaBreak(columns, room(), gap) : 0;
      append(columns.slice(0, kanaBreak));
      if (wouldFitARow) startRow();
      appendOneByOne(columns.slice(kanaBreak));
    }
  }
  startRow();
  return rows;
}

/** The last place within the room where the columns may part between two plain kana; 0 for none. */
function findKanaBreak(columns: readonly RubyColumn[], room: number, gap: number): number {
  let found = 0;
  let width = 0;
  for (const [index, column] of columns.entries()) {
    const before = columns[index - 1];
    const parts =
      before && isPlainKana(before) && isPlainKana(column) && !CLINGING_KANA.includes(column.text);
    if (parts && columns.length - index >= MIN_COLUMNS_CARRIED_OVER) found = index;
    width += (before ? gap : 0) + column.width;
    if (width > room) break;
  }
  return found;
}

const MIN_COLUMNS_CARRIED_OVER = 3;

/** Kana that never begin a row. */
const CLINGING_KANA = 'ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶー';

function isPlainKana({ text, reading }: RubyColumn): boolean {
  return reading === '' && /^[\p{Script=Hiragana}\p{Script=Katakana}ー]$/u.test(text);
}
