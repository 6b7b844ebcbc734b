import {
  EXTENDED_KATAKANA,
  KANA_GRID,
  type KanaChartGroup,
  type KanaScript,
  kanaInScript,
} from '@wendle/common';

export const CELL_GAP = 6;
/** The column of the rows' names. */
export const ROW_HEAD_WIDTH = 40;
const MAX_CELL_SIZE = 72;
const MIN_CELL_SIZE = 36;

export interface KanaCellItem {
  kana: string;
  /** The same sound in the other script. */
  other: string | null;
  romaji: string;
}

type Section = 'basic' | 'voiced' | 'yoon' | 'special' | 'extended';

export type KanaChartItem = { key: string } & (
  | { kind: 'section'; section: Section }
  | { kind: 'header'; columns: readonly string[] }
  | { kind: 'grid'; head: string; cells: (KanaCellItem | null)[]; last: boolean }
  | { kind: 'cells'; cells: KanaCellItem[]; last: boolean }
);

/** Five cells and a row's name fit side by side. */
export function kanaCellSize(width: number): number {
  const columns = VOWEL_COLUMNS.length;
  const free = width - ROW_HEAD_WIDTH - CELL_GAP * columns;
  return Math.max(MIN_CELL_SIZE, Math.min(MAX_CELL_SIZE, Math.floor(free / columns)));
}

/** How many cells fit into a row without a name. */
export const wrapColumns = (width: number, cellSize: number): number =>
  Math.max(1, Math.floor((width + CELL_GAP) / (cellSize + CELL_GAP)));

/** The chart of a script as one list of rows. */
export function kanaChartRows(script: KanaScript, columns: number): KanaChartItem[] {
  const section = (name: Section): KanaChartItem => ({
    kind: 'section',
    key: `section-${name}`,
    section: name,
  });
  const header = (name: Section, labels: readonly string[]): KanaChartItem => ({
    kind: 'header',
    key: `header-${name}`,
    columns: labels,
  });
  return [
    section('basic'),
    header('basic', VOWEL_COLUMNS),
    ...closeSection(gridRows('basic', script)),
    section('voiced'),
    header('voiced', VOWEL_COLUMNS),
    ...closeSection([...gridRows('dakuten', script), ...gridRows('handakuten', script)]),
    section('yoon'),
    header('yoon', YOON_COLUMNS),
    ...closeSection(gridRows('yoon', script)),
    section('special'),
    ...closeSection(freeRows('special', specialCells(script), columns)),
    ...(script === 'katakana'
      ? [section('extended'), ...closeSection(freeRows('extended', extendedCells(), columns))]
      : []),
  ];
}

const VOWEL_COLUMNS = ['a', 'i', 'u', 'e', 'o'];
const YOON_COLUMNS = ['ya', 'yu', 'yo'];

type CellRow = Extract<KanaChartItem, { last: boolean }>;

const closeSection = (rows: CellRow[]): CellRow[] =>
  rows.map((row, index) => ({ ...row, last: index === rows.length - 1 }));

function gridRows(group: KanaChartGroup, script: KanaScript): CellRow[] {
  return KANA_GRID[group].map((row) => {
    const cells = row.map((hiragana) => (hiragana === null ? null : chartCell(hiragana, script)));
    const first = cells.find((cell) => cell !== null)?.kana ?? '';
    const head = group === 'yoon' ? first.charAt(0) : first;
    return { kind: 'grid', key: `${group}-${first}`, head, cells, last: false };
  });
}

function chartCell(hiragana: string, script: KanaScript): KanaCellItem | null {
  const found = kanaInScript(hiragana, script);
  if (!found) return null;
  const { kana, cell } = found;
  return { kana, other: script === 'hiragana' ? cell.katakana : cell.hiragana, romaji: cell.romaji };
}

const specialCells = (script: KanaScript): KanaCellItem[] =>
  script === 'hiragana'
    ? [{ kana: 'っ', other: 'ッ', romaji: '' }]
    : [
        { kana: 'ッ', other: 'っ', romaji: '' },
        { kana: 'ー', other: null, romaji: '' },
      ];

const extendedCells = (): KanaCellItem[] =>
  EXTENDED_KATAKANA.map(([kana, romaji]) => ({ kana, other: null, romaji }));

function freeRows(section: Section, cells: readonly KanaCellItem[], columns: number): CellRow[] {
  return Array.from({ length: Math.ceil(cells.length / columns) }, (_, index) => ({
    kind: 'cells',
    key: `${section}-${index}`,
    cells: cells.slice(index * columns, (index + 1) * columns),
    last: false,
  }));
}
