/*
 * Lays out the pages on which a word is practised, as SVG drawings and as one HTML document to
 * print. The glyphs are checked first; then a sheet keeps the state, which is the page begun, the
 * pages finished and the height reached. Drawing moves nothing, so a block that may not fit asks
 * for room, draws at the current top and then advances by its own height. Finishing closes the
 * last page, and each page gets its header and footer as it is closed. Joined worksheets reuse
 * their finished pages inside a new document.
 */
import { toHiragana } from '../kana/kana-text';
import { site } from '../site';
import { canHaveStrokeData, isStrokeData, type StrokeData } from '../strokes/stroke-data';
import {
  createWorksheetGrid,
  escapeAttribute,
  WORKSHEET_CELL,
  WRITING_WORKSHEET_STYLE,
} from './worksheet-grid';

export {
  createWorksheetGrid,
  escapeAttribute,
  fallbackGlyphSvg,
  strokeGlyphSvg,
  WORKSHEET_CELL,
  WORKSHEET_COLUMNS,
  type WorksheetGrid,
  WRITING_WORKSHEET_STYLE,
} from './worksheet-grid';

export interface WorksheetWord {
  text: string;
  /** In kana; may be empty. */
  reading: string;
  definition: string;
}

/** A character of the word; `data` is null when nobody has drawn its strokes. */
export interface WorksheetGlyph {
  /**
   * Has to be the character at the same position in the word.
   */
  character: string;
  data: StrokeData | null;
}

export interface WorksheetLabels {
  writing: string;
  credit: string;
}

export interface WorksheetPage {
  width: number;
  height: number;
  svg: string;
}

export interface WritingWorksheet {
  /**
   * The first word, where several are joined.
   */
  entry: WorksheetWord;
  /** All words, where there are several. */
  entries?: WorksheetWord[];
  pages: WorksheetPage[];
  /** All pages as one document to print. */
  html: string;
}

/** A4 at 96 units an inch. */
export const WORKSHEET_PAGE = { width: 794, height: 1123, paper: '#ffffff' } as const;
/** A4 in points. */
export const WORKSHEET_PDF_PAGE = { width: 595.28, height: 841.89 } as const;
/** A page that is a fraction of a pixel higher than the sheet would print a blank one after itself. */
export const WORKSHEET_PRINT_HEIGHT_PT = (Math.floor((WORKSHEET_PDF_PAGE.height * 96) / 72) * 72) / 96;
/**
 * Counted in code points, so a character that takes two UTF-16 units counts once.
 */
export const WORKSHEET_MAX_CHARACTERS = 10;

const MARGIN = 47;
const CENTER = WORKSHEET_PAGE.width / 2;
const RIGHT = WORKSHEET_PAGE.width - MARGIN;
const CONTENT_TOP = 94;
/**
 * At 1058 the room for content ends; the footer's baseline is at 1093.
 */
const CONTENT_BOTTOM = WORKSHEET_PAGE.height - 65;
const FOOTER = WORKSHEET_PAGE.height - 30;
/**
 * The label's baseline is 20 below the top, which leaves 16 before the squares.
 */
const LABEL_HEIGHT = 36;
const DEFINITION_LINE = 24;
/** In half-width units. */
const DEFINITION_WIDTH = 82;
const ROWS_OF_ONE_CHARACTER = 5;
const ROWS_OF_EACH_CHARACTER = 3;

const STYLE = WRITING_WORKSHEET_STYLE;

/**
 * The empty text needs its own test, as "every" is true of an empty array.
 */
export function isWorksheetText(text: string): boolean {
  const characters = Array.from(text);
  return (
    characters.length > 0 &&
    characters.length <= WORKSHEET_MAX_CHARACTERS &&
    characters.every(canHaveStrokeData)
  );
}

/** Nothing where the word itself tells its reading. */
export function worksheetReading(text: string, reading: string): string {
  // Both sides are compared in hiragana, so ヒラガナ read as ひらがな prints nothing. A reading that is
  // printed keeps its own kana.
  const trimmed = reading.trim();
  return toHiragana(trimmed) === toHiragana(text.trim()) ? '' : trimmed;
}

/**
 * Decoding uses the same table turned round. The patterns that escape and decode list these five
 * as well, so a new entry has to be added in all three places.
 */
const TEXT_ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
const ENTITY_TEXTS = Object.fromEntries(
  Object.entries(TEXT_ENTITIES).map(([text, entity]) => [entity, text]),
);

export const escapeWorksheetText = (text: string): string =>
  text.replace(/[&<>"']/g, (character) => TEXT_ENTITIES[character] ?? character);

interface SvgNode {
  children: (SvgNode | string)[];
}

/** Gives the texts of a parsed page their characters back: the parser of the preview leaves entities as they are. */
export function decodeWorksheetSvgText<Node extends SvgNode>(node: Node): Node {
  // Changes the given tree itself: strings are replaced in their parent's list, and nodes are kept
  // and walked through.
  for (const [index, child] of node.children.entries()) {
    if (typeof child === 'string') {
      // One pass over the text, so that what a replacement yields isn't decoded a second time.
      node.children[index] = child.replace(
        /&(?:amp|lt|gt|quot|#39);/g,
        (entity) => ENTITY_TEXTS[entity] ?? entity,
      );
    } else decodeWorksheetSvgText(child);
  }
  return node;
}

/** The pages on which a word is practised character by character. */
export function createWritingWorksheet(
  word: WorksheetWord,
  glyphs: readonly WorksheetGlyph[],
  labels: WorksheetLabels,
): WritingWorksheet {
  // Comes before any drawing, so a mismatch gives no half-made worksheet. A glyph without data
  // passes and is traced from the font.
  if (!isComplete(word.text, glyphs)) throw new Error('Incomplete worksheet stroke data');
  const sheet = createSheet(labels);
  const isCharacter = glyphs.length === 1;

  const size = isCharacter ? STYLE.titleCharacter : STYLE.titleWord;
  sheet.draw(
    drawText(word.text, {
      x: CENTER,
      y: sheet.top + 44,
      size,
      fill: STYLE.ink,
      align: 'middle',
      isJapanese: true,
    }),
  );
  sheet.advance(80);
  const reading = worksheetReading(word.text, word.reading);
  if (reading) {
    const style = {
      size: STYLE.titleReading,
      fill: STYLE.reading,
      align: 'middle',
      isJapanese: true,
    } as const;
    sheet.draw(drawText(reading, { x: CENTER, y: sheet.top, ...style }));
  }
  // Without a reading, the meaning moves up by 24.
  sheet.advance(reading ? 36 : 12);
  for (const line of wrapText(word.definition)) {
    // The top is read only after this call, since a page break sets it back to the beginning of
    // the content.
    sheet.ensure(DEFINITION_LINE);
    const style = { size: STYLE.definition, fill: STYLE.subtitle, align: 'middle' } as const;
    sheet.draw(drawText(line, { x: CENTER, y: sheet.top, ...style }));
    sheet.advance(DEFINITION_LINE);
  }
  sheet.advance(24);

  for (const [index, { character, data }] of glyphs.entries()) {
    // Runs once before the squares and again after each page break among them, so it reads the top
    // anew at every call.
    const drawLabel = () => {
      const y = sheet.top + 20;
      const label = `${character} · ${index + 1}/${glyphs.length}`;
      sheet.draw(
        drawText(label, { x: MARGIN, y, size: STYLE.labelCharacter, fill: STYLE.ink, isJapanese: true }),
        drawText(labels.writing, { x: 147, y, size: 13, fill: STYLE.muted }),
      );
      sheet.advance(LABEL_HEIGHT);
    };
    // Asks for the label and a first row together, 106 units, so that no label is left alone at
    // the foot of a page. It also means that the first row below never causes a break, which would
    // draw the label twice.
    sheet.ensure(LABEL_HEIGHT + WORKSHEET_CELL);
    drawLabel();
    const fewestRows = isCharacter ? ROWS_OF_ONE_CHARACTER : ROWS_OF_EACH_CHARACTER;
    for (const row of createWorksheetGrid(data, character, fewestRows).rowSvgs) {
      // The closing line is made before the call, so it holds the top of the old page, just below
      // the last row there. It is drawn only if the page is full.
      if (sheet.ensure(WORKSHEET_CELL, drawGridEnd(sheet.top))) drawLabel();
      // Takes off the row's own svg element. Its squares are drawn from 0 0, and the group moves
      // them to their place on the page.
      const content = row.slice(row.indexOf('>') + 1, row.lastIndexOf('</svg>'));
      sheet.draw(`<g transform="translate(${MARGIN} ${sheet.top})">${content}</g>`);
      sheet.advance(WORKSHEET_CELL);
    }
    // The gap may lead past the end of the content, but that alone begins no page: only a request
    // for room does, and after the last character none follows.
    sheet.advance(32);
  }
  const pages = sheet.finish();
  return { entry: word, pages, html: printDocument(word.text, pages) };
}

/** One worksheet of several: each word keeps its own page numbers. */
export function combineWritingWorksheets(worksheets: readonly WritingWorksheet[]): WritingWorksheet {
  const [first] = worksheets;
  if (!first) throw new Error('No worksheets to combine');
  // Gives back the same object, with its document as it was printed before.
  if (worksheets.length === 1) return first;
  const entries = worksheets.map(({ entry }) => entry);
  const pages = worksheets.flatMap((worksheet) => worksheet.pages);
  const title = entries.map(({ text }) => text).join('、');
  return { entry: first.entry, entries, pages, html: printDocument(title, pages) };
}

/**
 * Compares position by position, so order and repeated characters count. Stroke data must also
 * name the same character itself, or a glyph could carry the strokes of another one.
 */
function isComplete(text: string, glyphs: readonly WorksheetGlyph[]): boolean {
  const characters = Array.from(text);
  return (
    isWorksheetText(text) &&
    glyphs.length === characters.length &&
    glyphs.every(
      ({ character, data }, index) =>
        character === characters[index] && (data === null || (isStrokeData(data) && data.c === character)),
    )
  );
}

/** Only a grid's last row has a line below it, and it may stand overleaf. */
const drawGridEnd = (y: number) =>
  `<path d="M${MARGIN} ${y}H${RIGHT}" fill="none" stroke="${STYLE.border}" stroke-linecap="square" stroke-width="1"/>`;

/** Pages that fill from the top; whoever draws asks for the room first. */
function createSheet(labels: WorksheetLabels) {
  const pages: WorksheetPage[] = [];
  let body: string[] = [];
  let top = CONTENT_TOP;
  const finishPage = () => {
    // The number comes from the pages finished so far, so each sheet counts from 1.
    pages.push(drawPage(body, labels, pages.length + 1));
    body = [];
    top = CONTENT_TOP;
  };
  return {
    // A getter, because the height changes with every advance; a plain property would stay at the
    // value it had when the object was made.
    get top() {
      return top;
    },
    draw: (...elements: string[]) => body.push(...elements),
    advance: (height: number) => {
      top += height;
    },
    /** Begins a new page where the height doesn't fit, and tells so. The full one ends with `last`. */
    ensure(height: number, ...last: string[]): boolean {
      // A block that ends exactly at the limit still fits.
      const isFull = top + height > CONTENT_BOTTOM;
      if (isFull) {
        body.push(...last);
        finishPage();
      }
      return isFull;
    },
    finish(): WorksheetPage[] {
      // Where nothing has been drawn since the last break, no empty page is added.
      if (body.length > 0) finishPage();
      return pages;
    },
  };
}

function drawPage(body: readonly string[], { credit }: WorksheetLabels, number: number): WorksheetPage {
  const { width, height, paper } = WORKSHEET_PAGE;
  // Leaves the host and whatever follows it. "localhost:3000" doesn't end in a dot and letters, so
  // the header then shows the name alone.
  const host = site.url.replace(/^https?:\/\//, '');
  // On paper, an address of one's own machine leads nobody anywhere.
  const hasPublicHost = /\.[a-z]{2,}$/i.test(host);
  const svg = [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">`,
    `<rect width="${width}" height="${height}" fill="${paper}"/>`,
    drawText('Wendle', { x: MARGIN, y: 47, size: 15, fill: STYLE.ink }),
    hasPublicHost ? drawText(host, { x: RIGHT, y: 47, size: 12, fill: STYLE.muted, align: 'end' }) : '',
    `<path d="M${MARGIN} 62H${RIGHT}" stroke="${STYLE.sectionBorder}"/>`,
    ...body,
    drawText(credit, { x: MARGIN, y: FOOTER, size: 10, fill: STYLE.muted }),
    drawText(String(number), { x: RIGHT, y: FOOTER, size: 12, fill: STYLE.muted, align: 'end' }),
    '</svg>',
  ].join('');
  return { width, height, svg };
}

interface TextStyle {
  x: number;
  /**
   * The baseline of the text, not its upper edge.
   */
  y: number;
  size: number;
  fill: string;
  align?: 'middle' | 'end';
  isJapanese?: boolean;
}

function drawText(text: string, { x, y, size, fill, align, isJapanese }: TextStyle): string {
  const anchor = align ? ` text-anchor="${align}"` : '';
  // The font list contains single quotes, which stay as they are inside the double quotes of the
  // attribute.
  const face = isJapanese ? ` font-family="${escapeAttribute(STYLE.japaneseFontFamily)}" lang="ja"` : '';
  return `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}"${anchor}${face}>${escapeWorksheetText(text)}</text>`;
}

/** Lines break between any two characters: one of a Japanese font is as wide as two Latin ones. */
function wrapText(text: string, width = DEFINITION_WIDTH): string[] {
  // Line breaks of the text are kept and each piece is wrapped by itself. An empty text still
  // gives one empty line, so its room is taken all the same.
  return text.split(/\r?\n/).flatMap((piece) => {
    const lines: string[] = [];
    let line = '';
    let used = 0;
    for (const character of piece) {
      // Anything past ASCII counts double, accented Latin letters included, so such lines break
      // earlier than they would have to.
      const units = (character.codePointAt(0) ?? 0) <= 127 ? 1 : 2;
      if (used + units > width) {
        // A space at the break would otherwise shift the centred line.
        lines.push(line.trim());
        line = '';
        used = 0;
      }
      line += character;
      used += units;
    }
    return [...lines, line.trim()];
  });
}

function printDocument(title: string, pages: readonly WorksheetPage[]): string {
  const { width } = WORKSHEET_PDF_PAGE;
  // The title is escaped here, while the pages go in as the markup they are. The last page gives
  // up its break, so that no blank sheet follows it.
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<title>${escapeWorksheetText(title)} · Wendle</title>
<style>
@page { size: A4; margin: 0 }
* { box-sizing: border-box }
html, body { margin: 0; padding: 0; background: ${WORKSHEET_PAGE.paper}; font-family: system-ui, 'PingFang SC', 'Noto Sans SC', sans-serif }
[lang=ja] { font-family: ${STYLE.japaneseFontFamily} }
.page { width: ${width}pt; height: ${WORKSHEET_PRINT_HEIGHT_PT}pt; break-after: page; page-break-after: always }
.page:last-child { break-after: auto; page-break-after: auto }
.page svg { display: block; width: 100%; height: 100% }
</style>
</head>
<body>
${pages.map(({ svg }) => `<div class="page">${svg}</div>`).join('\n')}
</body>
</html>`;
}
