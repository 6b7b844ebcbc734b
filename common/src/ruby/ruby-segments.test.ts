/*
 * Checks how readings are laid over words and over whole sentences. Most results are compared in
 * the bracket notation of `formatRubyText`, which keeps the cases short but makes them depend on
 * that function as well.
 */
import { describe, expect, it } from 'vitest';
import { ANALYSED_SENTENCES } from '../testing/analysed-sentences';
import { formatRubyText, toRubySegments, toRubySegmentsForTokens } from './ruby-segments';

describe('toRubySegments', () => {
  // For 聞き手 the first kanji takes one き, the kana takes the second, and 手 gets て. きょうわ has no は,
  // so 今日は keeps its reading whole.
  it.each([
    ['食べる', 'たべる', '食[た]べる'],
    ['お茶', 'オチャ', 'お茶[ちゃ]'],
    ['間に合う', 'まにあう', '間[ま]に合[あ]う'],
    ['一ヶ月', 'いっかげつ', '一ヶ月[いっかげつ]'],
    ['聞き手', 'ききて', '聞[き]き手[て]'],
    ['消しゴム', 'けしごむ', '消[け]しゴム'],
    ['𠮟る', 'しかる', '𠮟[しか]る'],
    ['今日は', 'きょうわ', '今日は[きょうわ]'],
    ['ノート', 'のーと', 'ノート'],
    ['東京', '', '東京'],
    ['', 'とうきょう', ''],
  ])('%s read %s is %s', (text, reading, expected) => {
    expect(formatRubyText(toRubySegments(text, reading))).toBe(expected);
  });

  it('gives up a long word that fits nowhere without trying every split', () => {
    // The text ends in い but the reading in ん, so no split can fit and one segment remains.
    const text = '生い'.repeat(40);
    expect(toRubySegments(text, `${'い'.repeat(200)}ん`)).toHaveLength(1);
  });
});

describe('toRubySegmentsForTokens', () => {
  it('joins plain neighbours, never readings, and loses nothing of the text', () => {
    const { text, tokens } = ANALYSED_SENTENCES.irregularVerb;
    const segments = toRubySegmentsForTokens(tokens);
    expect(formatRubyText(segments)).toBe(
      '母[はは]が来[こ]なかったから、高[たか]くなる前[まえ]に行[い]ってきました。',
    );
    expect(segments.map((segment) => segment.text).join('')).toBe(text);
    // Without the blank, 語 would seem to belong to the same word as 日本.
    expect(
      formatRubyText(
        toRubySegmentsForTokens([
          { surface: '日本', reading: 'にほん' },
          { surface: '語', reading: 'ご' },
        ]),
      ),
    ).toBe('日本[にほん] 語[ご]');
  });
});
