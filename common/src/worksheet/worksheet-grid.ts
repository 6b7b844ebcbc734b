/*
 * Draws the practice squares of one character as SVG strings. The rows are counted first, then
 * each is drawn twice: at height 0 for a drawing of its own, and at its offset for the drawing of
 * them all. Squares are numbered from 0 across the rows, and that number decides whether a square
 * shows a stroke in progress, a copy to trace or nothing. Glyphs come from the stroke data, or
 * from the font where there is none.
 */
import { STROKE_VIEWBOX_SIZE, type StrokeData } from '../strokes/stroke-data';

export const WRITING_WORKSHEET_STYLE = {
  accent: '#c2410c',
  ink: '#121212',
  muted: '#6b7280',
  reading: '#393939',
  sectionBorder: '#717171',
  subtitle: '#4b5563',
  strokeDone: '#2f2b27',
  strokeTodo: '#d9d3ca',
  trace: '#c4beb4',
  border: '#bcb4a8',
  guide: '#ddd6cb',
  japaneseFontFamily: "'Hiragino Sans', 'Hiragino Kaku Gothic ProN', sans-serif",
  titleCharacter: 64,
  titleWord: 58,
  titleReading: 18,
  definition: 15,
  labelCharacter: 18,
} as const;

/** Squares in a row. */
export const WORKSHEET_COLUMNS = 10;
/** The side of a square, in units of the page. */
export const WORKSHEET_CELL = 70;

const TRACE_SQUARES = 3;
const ROW_WIDTH = WORKSHEET_COLUMNS * WORKSHEET_CELL;

export type StrokeTone = 'done' | 'current' | 'todo' | 'trace';

const TONE_COLORS: Record<StrokeTone, string> = {
  done: WRITING_WORKSHEET_STYLE.strokeDone,
  current: WRITING_WORKSHEET_STYLE.accent,
  todo: WRITING_WORKSHEET_STYLE.strokeTodo,
  trace: WRITING_WORKSHEET_STYLE.trace,
};

/** Squares to practise one character in. */
export interface WorksheetGrid {
  rows: number;
  /** Each row as a drawing of its own, so that a page can end between two. */
  rowSvgs: string[];
  /** All rows in one drawing. */
  svg: string;
}

interface GlyphOptions {
  x?: number;
  y?: number;
  size: number;
  strokeWidth?: number;
  /**
   * Gets the index of a stroke, counted from 0.
   */
  toneOf: (stroke: number) => StrokeTone;
  /** Puts a dot where the current stroke begins. */
  markCurrentStart?: boolean;
}

/**
 * The ampersand goes first, or those brought in by the other two replacements would be escaped
 * again. Single quotes stay as they are, so the result belongs between double quotes.
 */
export const escapeAttribute = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('"', '&quot;').replaceAll('<', '&lt;');

/** The character stroke by stroke, then to trace, and at least one whole row of blank squares. */
export function createWorksheetGrid(
  data: StrokeData | null,
  character: string,
  fewestRows: number,
): WorksheetGrid {
  const strokes = data?.s.length ?? 0;
  // The 1 adds the blank row. Twelve strokes and 3 copies fill 15 squares, so 2 rows and 1 make 3;
  // 18 strokes fill 21 squares and take 4 rows. Without data only the 3 copies count.
  const rows = Math.max(fewestRows, Math.ceil((strokes + TRACE_SQUARES) / WORKSHEET_COLUMNS) + 1);
  const drawRow = (row: number, y: number) => {
    const columns = Array.from({ length: WORKSHEET_COLUMNS }, (_, column) => column);
    const first = row * WORKSHEET_COLUMNS;
    // SVG paints later elements over earlier ones, so the strokes cover the dashed guides and the
    // border covers both.
    return [
      ...columns.map((column) => drawGuide(column * WORKSHEET_CELL, y)),
      ...columns.map((column) => drawSquare(data, character, first + column, column * WORKSHEET_CELL, y)),
      drawBorder(y, row === rows - 1),
    ].join('');
  };
  const indexes = Array.from({ length: rows }, (_, row) => row);
  return {
    rows,
    rowSvgs: indexes.map((row) => drawing(WORKSHEET_CELL, drawRow(row, 0))),
    svg: drawing(rows * WORKSHEET_CELL, indexes.map((row) => drawRow(row, row * WORKSHEET_CELL)).join('')),
  };
}

const drawing = (height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${ROW_WIDTH}" height="${height}" viewBox="0 0 ${ROW_WIDTH} ${height}">${content}</svg>`;

function drawGuide(x: number, y: number): string {
  const [size, half] = [WORKSHEET_CELL, WORKSHEET_CELL / 2];
  return `<path d="M${x} ${y + half}h${size}M${x + half} ${y}v${size}" fill="none" stroke="${WRITING_WORKSHEET_STYLE.guide}" stroke-dasharray="3 3" stroke-width="1"/>`;
}

function drawSquare(data: StrokeData | null, character: string, square: number, x: number, y: number) {
  const size = WORKSHEET_CELL;
  if (!data) return square < TRACE_SQUARES ? fallbackGlyphSvg(character, x, y, size) : '';
  const strokes = data.s.length;
  // Square 3 of a character with 12 strokes shows strokes 0 to 2 as done, stroke 3 as current and
  // the other 8 as still to do.
  if (square < strokes) {
    const toneOf = (stroke: number) => (stroke < square ? 'done' : stroke === square ? 'current' : 'todo');
    return strokeGlyphSvg(data, { x, y, size, strokeWidth: 4, toneOf, markCurrentStart: true });
  }
  // With 12 strokes these are squares 12 to 14; those from 15 on keep only their guides and
  // border.
  return square < strokes + TRACE_SQUARES
    ? strokeGlyphSvg(data, { x, y, size, strokeWidth: 3.6, toneOf: () => 'trace' })
    : '';
}

function drawBorder(y: number, isLast: boolean): string {
  const bottom = y + WORKSHEET_CELL;
  const inner = Array.from(
    { length: WORKSHEET_COLUMNS - 1 },
    (_, index) => `M${(index + 1) * WORKSHEET_CELL} ${y}V${bottom}`,
  );
  // Each row draws its top line and only the last one its bottom, so no line between two rows is
  // drawn twice.
  const lines = [
    `M0 ${y}H${ROW_WIDTH}`,
    isLast ? `M0 ${bottom}H${ROW_WIDTH}` : '',
    `M0 ${y}V${bottom}M${ROW_WIDTH} ${y}V${bottom}`,
    ...inner,
  ];
  return `<path d="${lines.join('')}" fill="none" stroke="${WRITING_WORKSHEET_STYLE.border}" stroke-linecap="square" stroke-width="1"/>`;
}

/** A character drawn from its strokes, each in the colour of its tone. */
export function strokeGlyphSvg(
  data: StrokeData,
  { x = 0, y = 0, size, strokeWidth = 3.4, toneOf, markCurrentStart = false }: GlyphOptions,
): string {
  const paths = data.s.map(
    (path, stroke) => `<path d="${escapeAttribute(path)}" stroke="${TONE_COLORS[toneOf(stroke)]}"/>`,
  );
  // The paths stay in the units of the stroke data and the outer group scales them, so the stroke
  // width and the dot are scaled along with them.
  const current = markCurrentStart ? data.s.find((_, stroke) => toneOf(stroke) === 'current') : undefined;
  return [
    `<g transform="translate(${x} ${y}) scale(${round(size / STROKE_VIEWBOX_SIZE)})">`,
    `<g fill="none" stroke-linecap="round" stroke-linejoin="round" stroke-width="${strokeWidth}">`,
    ...paths,
    '</g>',
    current === undefined ? '' : drawStart(current, strokeWidth),
    '</g>',
  ].join('');
}

function drawStart(path: string, strokeWidth: number): string {
  // Reads only the move that opens the path: "M13,20c1,2" gives 13 and 20. A path that opens in
  // another way gets no dot.
  const [, x, y] = /^\s*[Mm]\s*(-?[\d.]+)[\s,]+(-?[\d.]+)/.exec(path) ?? [];
  if (x === undefined || y === undefined) return '';
  return `<circle cx="${x}" cy="${y}" r="${round(strokeWidth * 1.15)}" fill="${WRITING_WORKSHEET_STYLE.accent}"/>`;
}

/** A character that nobody has drawn, as the font has it. */
export function fallbackGlyphSvg(character: string, x: number, y: number, size: number): string {
  const { trace, japaneseFontFamily } = WRITING_WORKSHEET_STYLE;
  const text = character.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
  // The y of an SVG text is its baseline, hence a point well below the middle: a square of 70 at 0
  // has it at 53.2, with letters of 47.6.
  return `<text fill="${trace}" font-family="${japaneseFontFamily}" font-size="${round(size * 0.68)}" lang="ja" text-anchor="middle" x="${round(x + size / 2)}" y="${round(y + size * 0.76)}">${text}</text>`;
}

/**
 * Keeps the long tails of floating-point results out of the markup.
 */
const round = (value: number) => Math.round(value * 10_000) / 10_000;
