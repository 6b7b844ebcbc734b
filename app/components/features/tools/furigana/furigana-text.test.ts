import { describe, expect, it } from 'vitest';
import type { FuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { buildReaderWords } from '@/components/shared/ruby/reader-words';
import { analysed, MORPHEMES } from '@/components/shared/ruby/testing/analysed';
import { furiganaShareText, lookupContextOf, lookupTerm, wordAt } from './furigana-converter';
import { countKanji, toHiraganaText, toKatakanaText, toRomajiText } from './furigana-text';

const { eat, masu, past, stop, tokyo } = MORPHEMES;
const symbol = (surface: string) => [surface, '', '記号 一般'] as const;
const coffee = ['コーヒー', 'コーヒー', '名詞 一般'] as const;
const today = ['今日', 'きょう', '名詞 副詞可能'] as const;
const latin = ['Wi-Fi', '', '名詞 固有名詞'] as const;
const unread = ['蘆', '', '名詞 一般'] as const;

describe('the views of a converted text', () => {
  it.each([
    [[today, symbol('、'), symbol('（'), eat, masu, past, symbol('）'), stop], 'kyou, (tabemashita).'],
    [[today, symbol('・'), tokyo, symbol('…')], 'kyou toukyou...'],
    [[today, symbol('　'), symbol('\n'), tokyo], 'kyou\ntoukyou'],
    [[today, latin, tokyo], 'kyou Wi-Fi toukyou'],
    [[today, unread, tokyo], 'kyou蘆 toukyou'],
    [[symbol('「'), today, symbol('」'), tokyo], '"kyou" toukyou'],
  ])('writes romaji %#', (morphemes, romaji) => {
    expect(toRomajiText(buildReaderWords(analysed(...morphemes)))).toBe(romaji);
  });

  it('writes kana for what has a reading, and leaves the rest', () => {
    const words = buildReaderWords(analysed(coffee, unread, eat, past, symbol('\n'), latin));
    expect(toHiraganaText(words)).toBe('こーひー蘆たべた\nWi-Fi');
    expect(toKatakanaText(words)).toBe('コーヒー蘆タベタ\nWi-Fi');
  });
});

describe('furiganaShareText', () => {
  const words = buildReaderWords(analysed(today, symbol('&'), symbol('\n'), tokyo, stop));
  const settings = (mode: FuriganaMode) =>
    ({ mode, level: 'N5', kanjiLevels: { 今: 'N5', 日: 'N5' } }) as const;

  it.each([
    ['all', 'text', '今日（きょう）&\n東京（とうきょう）。\n\nToday'],
    ['above-level', 'text', '今日&\n東京（とうきょう）。\n\nToday'],
    ['off', 'html', '今日&amp;<br>\n東京。'],
    ['above-level', 'html', '今日&amp;<br>\n<ruby>東京<rp>（</rp><rt>とうきょう</rt><rp>）</rp></ruby>。'],
  ] as const)('with readings on %s as %s', (mode, format, shared) => {
    expect(furiganaShareText('furigana', words, settings(mode), { format, translation: ' Today ' })).toBe(
      shared,
    );
  });

  it('adds the translation to the other views', () => {
    const shared = furiganaShareText('romaji', words, settings('all'), { translation: 'Today' });
    expect(shared).toBe('kyou&\ntoukyou.\n\nToday');
  });
});

it('a tapped word is looked up in its dictionary form, and punctuation not at all', () => {
  const words = buildReaderWords(analysed(today, stop, eat, masu, past));
  const terms = [1, 2, 3, 7, 8].map((offset) => {
    const word = wordAt(words, offset);
    return word && lookupTerm(word);
  });
  expect(terms).toEqual(['今日', null, '食べる', '食べる', null]);
});

it('a counter is told by its number, and a name by what people are called', () => {
  const five = ['五', 'ご', '名詞 数'] as const;
  const pens = ['本', 'ほん', '名詞 接尾 助数詞'] as const;
  const book = ['本', 'ほん', '名詞 一般'] as const;
  const mori = ['森', 'もり', '名詞 固有名詞 人名 姓'] as const;
  const teacher = ['先生', 'せんせい', '名詞 一般'] as const;
  const words = buildReaderWords(analysed(five, pens, stop, book, stop, mori, teacher));
  const surfaces = [1, 3, 5].map((offset) => {
    const word = wordAt(words, offset);
    return word && lookupContextOf(word, words).surface;
  });
  expect(surfaces).toEqual(['五本', undefined, '森先生']);
});

it('counts what is read like kanji', () => {
  expect(['ヶ月', '人々', '𠮟る', 'かな'].map(countKanji)).toEqual([2, 2, 1, 0]);
});
