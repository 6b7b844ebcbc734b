/*
 * Checks how a page address is resolved to a kana, how chart cells fit a given width, and how the
 * chart rows are ordered and closed.
 */
import { expect, test } from 'vitest';
import { kanaCellSize, kanaChartRows, wrapColumns } from './kana-chart-rows';
import { resolveKanaParam } from './resolve-kana-param';

/**
 * One round turns か into "%E3%81%8B"; a second also escapes the percent signs, giving
 * "%25E3%2581%258B".
 */
const encode = (text: string, times: number): string =>
  times === 0 ? text : encode(encodeURIComponent(text), times - 1);

// Two encodings are undone, so a third leaves escapes behind that name no kana. "%E3%81" breaks
// off inside a character and makes decoding throw, which must end as no result and not as an
// error.
test.each([
  [[' か ', 'き'], 'か'],
  [encode('か', 1), 'か'],
  [encode('か', 2), 'か'],
  [encode('か', 3), undefined],
  ['か\u3099', 'が'],
  ['%E3%81', undefined],
  ['ka', undefined],
  [undefined, undefined],
])('the address %s names %s', (parameter, kana) => {
  expect(resolveKanaParam(parameter)?.kana).toBe(kana);
});

test.each([
  [200, 36, 4],
  [320, 50, 5],
  [372, 60, 5],
  [720, 72, 9],
])('%i points hold cells of %i, %i side by side', (width, cellSize, columns) => {
  expect(kanaCellSize(width)).toBe(cellSize);
  expect(wrapColumns(width, cellSize)).toBe(columns);
});

test('the chart of katakana ends with the sounds of loanwords, row by row', () => {
  const rows = kanaChartRows('katakana', 5);
  // Writes a row as text, with "-" for a gap and the counterpart right after its kana. A key that
  // is not found gives undefined.
  const draw = (key: string) => {
    const row = rows.find((item) => item.key === key);
    return (
      row &&
      'cells' in row &&
      row.cells.map((cell) => (cell ? `${cell.kana}${cell.other ?? ''}` : '-')).join(' ')
    );
  };
  expect(draw('basic-ヤ')).toBe('ヤや - ユゆ - ヨよ');
  expect(draw('special-0')).toBe('ッっ ー');
  expect(draw('extended-4')).toBe('ヴェ ヴォ');
  expect(rows.filter((row) => 'last' in row && row.last).map(({ key }) => key)).toEqual([
    'basic-ン',
    'handakuten-パ',
    'yoon-ピャ',
    'special-0',
    'extended-4',
  ]);
  expect(kanaChartRows('hiragana', 5).at(-1)?.key).toBe('special-0');
});
