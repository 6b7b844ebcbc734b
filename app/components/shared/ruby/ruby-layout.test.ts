import { describe, expect, it, test } from 'vitest';
import { readingTextWidth, sentenceTextWidth } from './glyph-widths';
import { rubyOverhang } from './ruby-overhang';
import { buildRubyParagraphs, type RubyUnit, rubyRowHeight } from './ruby-paragraphs';
import { wrapRubyRows } from './ruby-rows';
import { wordRubyColumns } from './word-ruby-columns';

test.each([
  [0, 5, 5, { left: 0, right: 0, widen: 0 }],
  [10, 10, 10, { left: 5, right: 5, widen: 0 }],
  [10, 3, 3, { left: 3, right: 3, widen: 4 }],
  [10, 0, 10, { left: 0, right: 10, widen: 0 }],
  [10, 10, 2, { left: 8, right: 2, widen: 0 }],
  [10, -4, 2, { left: 0, right: 2, widen: 8 }],
])('an excess of %s with room for %s and %s', (excess, left, right, overhang) => {
  expect(rubyOverhang(excess, left, right)).toEqual(overhang);
});

test.each([
  ['あ漢ー、Ａ', 5000, 5000],
  [" iamWM10'", 5067, 4828],
  ['ǚ', 607, 607],
  ['й', 650, 1000],
])('"%s" is estimated at %s and %s thousandths of an em', (text, reading, sentence) => {
  expect(Math.round(readingTextWidth(text, 1000))).toBe(reading);
  expect(Math.round(sentenceTextWidth(text, 1000))).toBe(sentence);
});

describe('wordRubyColumns', () => {
  const segments = [{ text: '私', reading: 'わたし' }, { text: 'の' }, { text: '心', reading: 'こころ' }];

  it('lets both readings reach over the kana between them, which is lent only once', () => {
    const columns = wordRubyColumns(segments, { bases: [20, 20, 20], readings: [33, undefined, 33] });
    expect(columns).toEqual([{ minWidth: 22, shift: 5.5 }, { shift: 0 }, { minWidth: 24, shift: -4.5 }]);
  });

  it('is as wide as the readings until everything is measured', () => {
    const columns = wordRubyColumns(segments, { bases: [20, undefined, 20], readings: [33] });
    expect(columns.map((column) => column.minWidth)).toEqual([33, undefined, undefined]);
  });
});

/** 私[わたし]の as units: a kanji run takes the bracket behind it as its reading. */
function units(sentence: string): RubyUnit[] {
  return Array.from(
    sentence.matchAll(/(\p{Script=Han}+)\[(.+?)\]|./gu),
    ({ 0: character, 1: kanji, 2: reading, index }) => ({
      start: index,
      text: kanji ?? character,
      reading: reading ?? '',
      highlighted: [],
    }),
  );
}

describe('buildRubyParagraphs', () => {
  const column = (sentence: string, index: number, options = {}) =>
    buildRubyParagraphs([[units(sentence)]], options)[0]?.[0]?.columns[index];

  it.each([
    ['二[ふた]', 9.5],
    ['私[わたし]', 9],
    ['志[こころざし]', 8],
    ['承[うけたまわ]', 8],
    ['今日[きょう]', 9.5],
  ])('shrinks a reading only as far as it must: %s', (sentence, size) => {
    expect(column(sentence, 0)?.readingSize).toBe(size);
  });

  it('keeps 私の心 tight: the readings reach over the kana between them and never meet', () => {
    const columns = buildRubyParagraphs([[units('私[わたし]の心[こころ]')]])[0]?.[0]?.columns ?? [];
    expect(columns.map((each) => each.width)).toEqual([20, 17, 21]);
    let left = 0;
    const readings = columns.flatMap(({ width, reading, readingWidth, readingShift }) => {
      const centre = left + width / 2 + readingShift;
      left += width;
      return reading ? [[centre - readingWidth / 2, centre + readingWidth / 2] as const] : [];
    });
    expect(readings[1]?.[0]).toBeGreaterThanOrEqual(readings[0]?.[1] ?? Number.NaN);
  });

  it('gives no room over blanks and other readings', () => {
    expect(column('私[わたし] ', 0)?.width).toBe(29);
    expect(column('私[わたし]心[こころ]', 0)?.width).toBe(29);
    expect(column('私[わたし]の', 0)?.width).toBe(20);
  });

  it('lays plain columns when readings are hidden, and scales with the font', () => {
    expect(column('私[わたし]', 0, { showReading: false })).toMatchObject({ reading: '', width: 17 });
    expect(column('私[わたし]', 0, { fontScale: 2 })?.width).toBe(58);
    expect([rubyRowHeight(), rubyRowHeight(2, false)]).toEqual([39, 52]);
  });
});

describe('wrapRubyRows', () => {
  const rows = (lines: string[][], width: number, options?: Parameters<typeof wrapRubyRows>[2]) =>
    wrapRubyRows(buildRubyParagraphs(lines.map((groups) => groups.map(units))), width, options).map((row) =>
      row.map((column) => column.text).join(''),
    );

  it.each<[string, string[][], number, string[]]>([
    ['a group moves whole', [['ねこが', '二[に]ひき']], 5 * 17, ['ねこが', '二ひき']],
    ['a long word parts between kana', [['ねこ', 'ありがとう']], 5 * 17, ['ねこあり', 'がとう']],
    ['never before a small kana', [['ねこねこ', 'いっしょに']], 5 * 17, ['ねこねこ', 'いっしょに']],
    ['never before a long vowel', [['ねこねこ', 'カーテンよ']], 5 * 17, ['ねこねこ', 'カーテンよ']],
    ['a group wider than a row falls apart', [['一二三四五']], 2 * 17, ['一二', '三四', '五']],
    ['a line of its own for every paragraph', [['あ'], [], ['い']], 100, ['あ', 'い']],
    ['no row begins with a blank', [['ねこ', ' ', 'いぬ']], 2 * 17, ['ねこ', 'いぬ']],
  ])('%s', (_, lines, width, expected) => {
    expect(rows(lines, width)).toEqual(expected);
  });

  it('keeps the inset free in the first row only', () => {
    const sentence = [[...'いろはにほへと']];
    expect(rows(sentence, 4 * 17, { firstRowInset: 20 })).toEqual(['いろ', 'はにほへ', 'と']);
  });
});
