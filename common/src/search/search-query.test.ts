/*
 * Pins down what parseSearchQuery reads into a text, and what searchGroupOrder and
 * shouldSearchType make of that result. The first table checks the whole parsed object, the second
 * only the kana pages and their order.
 */
import { expect, test } from 'vitest';
import { parseSearchQuery, searchGroupOrder, shouldSearchType } from './search-query';

// Each row holds the raw text, its kinds in order, the optional fields that must be set, and the
// group order. N6 stays plain Latin text, as levels run from 1 to 5.
test.each([
  ['  ', [], {}, 'vocabulary kana article topic'],
  [' 食べる　', ['hanzi', 'japanese'], { hanzi: '食', japanese: '食べる' }, 'vocabulary kana article topic'],
  ['N3', ['jlptLevel', 'latin'], { jlptLevel: 'N3' }, 'article vocabulary kana topic'],
  ['jlpt - n 5', ['jlptLevel', 'latin'], { jlptLevel: 'N5' }, 'article vocabulary kana topic'],
  ['N6', ['latin'], {}, 'vocabulary kana article topic'],
  [
    'ka',
    ['romaji', 'kana', 'latin'],
    { kana: 'か', kanaPages: ['か', 'カ'] },
    'kana vocabulary article topic',
  ],
  ['ア', ['japanese', 'kana'], { japanese: 'ア', kanaPages: ['あ', 'ア'] }, 'kana vocabulary article topic'],
  ['taberu', ['romaji', 'latin'], { kana: 'たべる' }, 'vocabulary kana article topic'],
  [
    '日本 Japan',
    ['hanzi', 'japanese', 'latin'],
    { hanzi: '日本', japanese: '日本Japan' },
    'vocabulary kana article topic',
  ],
])('%s', (raw, kinds, found, order) => {
  const parsed = parseSearchQuery(raw);
  expect(parsed).toEqual({ raw, normalized: raw.trim(), kinds, ...found });
  expect(searchGroupOrder(parsed).join(' ')).toBe(order);
  expect(shouldSearchType(parsed, 'topic')).toBe(raw.trim() !== '');
  expect(shouldSearchType(parsed, 'kana')).toBe(kinds.some((kind) => kind === 'kana'));
});

// tu yields トゥ alone because a spelling in the kana chart wins over converting romaji.
test.each([
  ['si', 'し シ'],
  ['ji', 'じ ジ ぢ ヂ'],
  ['wo', 'を ヲ ウォ'],
  ['tu', 'トゥ'],
  ['ファ', 'ファ'],
  ['ー', 'ー'],
  ['っ', 'っ ッ'],
])('%s names the pages %s', (raw, pages) => {
  expect(parseSearchQuery(raw).kanaPages?.join(' ')).toBe(pages);
});
