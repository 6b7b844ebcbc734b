import { describe, expect, it } from 'vitest';
import { hasKanji, isKanaCharacter, isKanaOnly, toHiragana, toKatakana } from '../kana/kana-text';
import {
  containsKanji,
  isCountedNumberText,
  isJapaneseEntryText,
  isKanaText,
  isKanjiCharacter,
} from './japanese-text';
import {
  isSameKanaReading,
  japaneseLookupKeys,
  normalizeJapaneseLookupKey,
  vocabularyLookupForms,
} from './lookup-keys';
import { detectJapaneseQueryScript, romajiToHiragana } from './romaji';

describe('character classes', () => {
  it.each([
    [isKanaCharacter, 'あ ぁ ヴ ー', 'ヵ ヶ ・ きゃ 々 a'],
    [isKanaOnly, 'ひらがな コーヒー ・ ヵ', '食べる お、'],
    [isKanaText, 'が゛ コーヒー', '食べる'],
    [hasKanji, '食べる 々 〆切 ヵ 一ヶ月 𠮟る', 'かな カー Tシャツ'],
    [containsKanji, '食べる 々 〆切 ヶ', 'ヵ かな'],
    [isKanjiCharacter, '日 𠮟', '々 〆 ヶ 日本 か'],
    [isCountedNumberText, '3人 １０分 ３ヶ月', '1000 三人 3人前だ 3%'],
    [isJapaneseEntryText, 'Tシャツ 食べる ・か 𠮟る 時々', '3人 1000 CD ー か。'],
  ])('%o', (test, accepted, refused) => {
    for (const text of accepted.split(' ')) expect(test(text), text).toBe(true);
    for (const text of [...refused.split(' '), '']) expect(test(text), text).toBe(false);
  });

  it('shifts only the kana that have a partner', () => {
    expect(toHiragana('ヴァイオリン コーヒー ヵヶ')).toBe('ゔぁいおりん こーひー ヵヶ');
    expect(toKatakana('ゔ ゕ らーめん')).toBe('ヴ ゕ ラーメン');
  });
});

describe('lookup', () => {
  it('brings the spellings of one reading together', () => {
    expect(normalizeJapaneseLookupKey('ｶﾀｶﾅ ')).toBe('かたかな');
    expect(normalizeJapaneseLookupKey('カ\u3000タ\u00A0')).toBe('かた');
    expect(isSameKanaReading('カタ', 'かた')).toBe(true);
  });

  it.each([
    ['食べる', 'kanji', null],
    ['タベル', 'kana', null],
    [' Konnichi wa', 'romaji', 'こんにちわ'],
    ["shin'you", 'romaji', 'しんよう'],
    ['ra-men', 'romaji', 'らーめん'],
    ['gakkou', 'romaji', 'がっこう'],
    ['xylophone', 'other', null],
    ['x1', 'other', null],
    ['', 'other', null],
  ])('takes the search text "%s" for %s', (text, script, hiragana) => {
    expect(detectJapaneseQueryScript(text)).toBe(script);
    expect(romajiToHiragana(text)).toBe(hiragana);
  });

  it('gives each search key and each form of an entry once', () => {
    expect(japaneseLookupKeys('Neko')).toEqual(['Neko', 'ねこ']);
    expect(japaneseLookupKeys('　')).toEqual([]);
    expect(
      vocabularyLookupForms({ written: '猫', variants: ['ネコ', ' 猫 ', ''], readings: ['ねこ', 'ネコ'] }),
    ).toEqual([
      { form: '猫', normalized: '猫', kind: 'written' },
      { form: 'ネコ', normalized: 'ねこ', kind: 'variant' },
      { form: 'ねこ', normalized: 'ねこ', kind: 'reading' },
    ]);
  });
});
