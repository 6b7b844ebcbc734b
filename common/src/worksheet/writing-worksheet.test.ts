/*
 * Checks worksheets down to the coordinates in their SVG. The helpers make up stroke data of any
 * length, build a worksheet from it and read positions back out of the markup with regular
 * expressions. The expected numbers therefore follow from the layout's constants, and a change to
 * those or to the order of attributes shows up here.
 */
import { describe, expect, it } from 'vitest';
import type { StrokeData } from '../strokes/stroke-data';
import {
  combineWritingWorksheets,
  createWorksheetGrid,
  createWritingWorksheet,
  decodeWorksheetSvgText,
  isWorksheetText,
  WORKSHEET_PRINT_HEIGHT_PT,
  worksheetReading,
} from './writing-worksheet';

const LABELS = { writing: 'Stroke order & writing', credit: 'KanjiVG' };

/**
 * Each stroke begins at an x of its own, 10 for the first, so that the position of a start dot
 * tells which stroke it marks.
 */
function strokesOf(character: string, count: number): StrokeData {
  const s = Array.from({ length: count }, (_, index) => `M${index + 10},20c1,2,3,4,5,6`);
  return { v: 1, c: character, s, n: s.map(() => null) };
}

function worksheetOf(text: string, strokes: number, { reading = '', definition = 'a word' } = {}) {
  const glyphs = Array.from(text, (character) => ({ character, data: strokesOf(character, strokes) }));
  return createWritingWorksheet({ text, reading, definition }, glyphs, LABELS);
}

const count = (text: string, piece: string) => text.split(piece).length - 1;
/**
 * Needs x and y as the first attributes and leaves entities escaped. A glyph drawn from the font
 * opens with its fill instead, so it isn't among the results.
 */
const textsOf = (svg: string) =>
  [...svg.matchAll(/<text x="(\S+)" y="(\S+)"[^>]*>([^<]*)/g)].map(([, x, y, text]) => `${x} ${y} ${text}`);

describe('the squares of a character', () => {
  it('show one more stroke each, then copies to trace, then room', () => {
    const grid = createWorksheetGrid(strokesOf('飲', 12), '飲', 5);
    expect(grid.rows).toBe(5);
    // Only the outer group of a glyph opens with a transform, so the pieces are the filled
    // squares: 12 strokes and 3 copies.
    const squares = grid.rowSvgs.join('').split('<g transform=').slice(1);
    expect(squares).toHaveLength(15);
    // The four counts are the strokes done, current, to do and to trace, in that order.
    const tones = squares.map((square) => [
      ['#2f2b27', '#c2410c"/><', '#d9d3ca', '#c4beb4'].map((color) => count(square, `stroke="${color}`)),
    ]);
    expect(tones[0]).toEqual([[0, 1, 11, 0]]);
    expect(tones[11]).toEqual([[11, 1, 0, 0]]);
    expect(tones[12]).toEqual([[0, 0, 0, 12]]);
    // Square 3 stands at 3 × 70 = 210. Its dot lies where the fourth stroke begins, at x 10 + 3,
    // with a radius of 4 × 1.15 = 4.6.
    expect(squares[3]).toContain('translate(210 0) scale(0.6422)');
    expect(squares[3]).toContain('<circle cx="13" cy="20" r="4.6" fill="#c2410c"/>');
  });

  it.each([
    [12, 3, 3],
    [18, 3, 4],
    [0, 3, 3],
  ])('of %i strokes in a longer word take %i rows or more: %i', (strokes, fewest, rows) => {
    // A count of 0 stands for a character without stroke data.
    expect(createWorksheetGrid(strokes ? strokesOf('語', strokes) : null, '語', fewest).rows).toBe(rows);
  });

  it('are traced from the font where nobody has drawn the character', () => {
    const { svg } = createWorksheetGrid(null, '々', 3);
    expect(count(svg, '>々</text>')).toBe(3);
    // This is the second square, whose middle is at 70 + 35 = 105.
    expect(svg).toContain('font-size="47.6" lang="ja" text-anchor="middle" x="105" y="53.2"');
  });
});

describe('the pages of a word', () => {
  it('stand where the sheet has them', () => {
    const [page] = worksheetOf('日', 4, { reading: 'ひ', definition: 'sun\nday' }).pages;
    // The content begins at 94, so the title's baseline is at 138. The reading follows 80 below
    // that beginning, at 174, the meaning 36 further down, and each of its lines takes 24. Another
    // 24 lead to 282, and the label's baseline is 20 below.
    expect(textsOf(page?.svg ?? '')).toEqual([
      '47 47 Wendle',
      '747 47 wendle.example',
      '397 138 日',
      '397 174 ひ',
      '397 210 sun',
      '397 234 day',
      '47 302 日 · 1/1',
      '147 302 Stroke order &amp; writing',
      '47 1093 KanjiVG',
      '747 1093 1',
    ]);
  });

  it('repeat the label of a character that goes on overleaf, and leave no page empty', () => {
    const { pages, html } = worksheetOf('一二三', 18);
    expect(pages.map(({ svg }) => textsOf(svg).filter((text) => text.includes('/3')))).toEqual([
      ['47 254 一 · 1/3', '47 602 二 · 2/3', '47 950 三 · 3/3'],
      ['47 114 三 · 3/3'],
    ]);
    const rows = pages.map(({ svg }) =>
      [...svg.matchAll(/translate\(47 (\d+)\)/g)].map(([, y]) => Number(y)),
    );
    // A second row for the third character would end at 1036 + 70 = 1106, past the limit of 1058.
    // Its other three rows go overleaf, where the repeated label moves them down to 130.
    expect(rows).toEqual([
      [270, 340, 410, 480, 618, 688, 758, 828, 966],
      [130, 200, 270],
    ]);
    // The cut grid is closed at 1036, where its next row would have begun. On the last page the
    // bottom line belongs to the row itself.
    expect(pages.map(({ svg }) => svg.includes('M47 1036H747'))).toEqual([true, false]);
    expect(count(html, 'class="page"')).toBe(2);
    // A height of 841.89 points is about 1122.5 pixels; cut to 1122, that makes 841.5 points.
    expect(WORKSHEET_PRINT_HEIGHT_PT).toBe(841.5);
  });

  it('wrap a meaning between any two characters and keep its marks', () => {
    const [page] = worksheetOf('日', 4, {
      definition: `${'a'.repeat(100)}\n${'漢'.repeat(50)}\n<b> & "it’s"`,
    }).pages;
    const lines = textsOf(page?.svg ?? '').map((text) => text.split(' ').slice(2).join(' '));
    // The first three texts are the two of the header and the title. A line holds 82 units, which
    // is 82 Latin letters or 41 characters that count double.
    expect(lines.slice(3, 8)).toEqual([
      'a'.repeat(82),
      'a'.repeat(18),
      '漢'.repeat(41),
      '漢'.repeat(9),
      '&lt;b&gt; &amp; &quot;it’s&quot;',
    ]);
    // An escaped ampersand before "lt;" must come back as the text "&lt;" and not turn into "<".
    expect(decodeWorksheetSvgText({ children: [{ children: ['&lt;b&gt; &amp;lt; &#39;'] }] })).toEqual({
      children: [{ children: ["<b> &lt; '"] }],
    });
  });

  it('are not drawn from strokes of another character, or from too few', () => {
    const word = { text: '日本', reading: '', definition: '' };
    const sun = { character: '日', data: strokesOf('日', 4) };
    // In turn: a glyph too few, strokes that belong to another character than their glyph, and the
    // right number of glyphs with the wrong one in second place.
    for (const glyphs of [[sun], [sun, { character: '本', data: strokesOf('木', 4) }], [sun, sun]]) {
      expect(() => createWritingWorksheet(word, glyphs, LABELS)).toThrow('Incomplete worksheet stroke data');
    }
  });
});

it('joins several words, each with its own page numbers', () => {
  const [long, short] = [worksheetOf('一二三', 18), worksheetOf('日', 4)];
  const both = combineWritingWorksheets([long, short]);
  // The page number is the last text drawn on a page, so it starts again at 1 with the second
  // word.
  expect(both.pages.map(({ svg }) => textsOf(svg).at(-1))).toEqual([
    '747 1093 1',
    '747 1093 2',
    '747 1093 1',
  ]);
  expect(both.html).toContain('<title>一二三、日 · Wendle</title>');
  expect(combineWritingWorksheets([short])).toBe(short);
  expect(() => combineWritingWorksheets([])).toThrow('No worksheets to combine');
});

it.each([
  ['日本', 'にほん', 'にほん'],
  ['ヒラガナ', ' ひらがな ', ''],
  ['日本', ' ', ''],
])('prints of %s the reading %j as %j', (text, reading, printed) => {
  expect(worksheetReading(text, reading)).toBe(printed);
});

it.each([
  ['', false],
  ['一二三四五六七八九十', true],
  ['一二三四五六七八九十一', false],
  ['Tシャツ', false],
  ['人々', true],
  ['コーヒー', true],
])('makes a worksheet of %j: %s', (text, can) => {
  // Ten characters are the most that pass, and the marks 々 and ー count as characters that can be
  // written.
  expect(isWorksheetText(text)).toBe(can);
});
