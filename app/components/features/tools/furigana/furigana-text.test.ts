import { describe, expect, it } from 'vitest';
import type { FuriganaMode } from '@/components/shared/ruby/furigana-mode';
import { buildReaderWords, type ReaderWordInfo } from '@/components/shared/ruby/reader-words';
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

it('a tapped word is told by its sentence, and by the one before', () => {
  const words = buildReaderWords(analysed(today, stop, tokyo, stop, coffee, stop, eat, masu, past, stop));
  const text = words.map(({ surface }) => surface).join('');
  const word = wordAt(words, 11);
  expect(word && lookupContextOf(word, text)).toMatchObject({
    surface: '食べました',
    sentence: 'コーヒー。食べました。',
    start: 5,
  });
  const endless = { ...(word ?? words[0]), start: 1000 } as ReaderWordInfo;
  const { sentence = '', start } = lookupContextOf(endless, 'あ'.repeat(2000));
  expect([sentence.length, start]).toEqual([300, 150]);
});

it('counts what is read like kanji', () => {
  expect(['ヶ月', '人々', '𠮟る', 'かな'].map(countKanji)).toEqual([2, 2, 1, 0]);
});
