import { describe, expect, it } from 'vitest';
import { ANALYSED_SENTENCES } from '../testing/analysed-sentences';
import { fromStoredJapaneseTokens, type JapaneseToken } from './japanese-tokens';
import { groupJapaneseWords } from './japanese-words';
import { lemmaReadingOf } from './lemma-reading';

describe('groupJapaneseWords', () => {
  it.each([
    ['causativePassive', '弟 は 野菜 を 食べさせられた 。'],
    ['supplementaryKanji', '𠮷 田 さん は 静かな 部屋 で 本 を 読んでいた 。'],
    ['irregularVerb', '母 が 来なかった から 、 高く なる 前 に 行ってきました 。'],
  ] as const)('joins inflections to their head: %s', (name, words) => {
    const { tokens } = ANALYSED_SENTENCES[name];
    const grouped = groupJapaneseWords(fromStoredJapaneseTokens(tokens));
    expect(grouped.map((word) => word.surface).join(' ')).toBe(words);
  });

  it('tells where a word stands in UTF-16 units, and names it by its head', () => {
    const { text, tokens } = ANALYSED_SENTENCES.supplementaryKanji;
    const words = groupJapaneseWords(fromStoredJapaneseTokens(tokens));
    const read = words.find((word) => word.lemma === '読む');
    expect(read).toMatchObject({
      surface: '読んでいた',
      start: 14,
      end: 19,
      reading: 'よんでいた',
      pos: '動詞',
    });
    for (const word of words) expect(text.slice(word.start, word.end)).toBe(word.surface);
  });

  it('takes more than a copula into an adjectival noun only once it has one', () => {
    const token = (surface: string, pos: string, ...posDetail: string[]): JapaneseToken => ({
      surface,
      start: 0,
      end: surface.length,
      reading: surface,
      lemma: surface,
      pos,
      posDetail,
      unknown: false,
    });
    const quiet = token('静か', '名詞', '形容動詞語幹');
    const copula = token('で', '助動詞');
    const dependent = token('いる', '動詞', '非自立');
    const surfaces = (...tokens: JapaneseToken[]) => groupJapaneseWords(tokens).map((word) => word.surface);
    expect(surfaces(quiet, copula, dependent)).toEqual(['静かでいる']);
    expect(surfaces(quiet, dependent)).toEqual(['静か', 'いる']);
    expect(surfaces(quiet, token('に', '助詞', '格助詞'))).toEqual(['静か', 'に']);
  });
});

describe('lemmaReadingOf', () => {
  it.each([
    ['食べた', 'たべた', '食べる', 'たべる'],
    ['行った', 'いった', '行く', 'いく'],
    ['大きく', 'おおきく', '大きい', 'おおきい'],
    ['来', 'こ', '来る', 'くる'],
    ['本', 'ホン', undefined, 'ほん'],
    ['し', 'し', 'スル', 'する'],
    ['リンゴ', 'リンゴ', '林檎', 'りんご'],
    ['食べ', '', '食べる', 'る'],
    ['読ん', 'どく', '読む', ''],
  ])('%s (%s) of %s is read %s', (surface, reading, lemma, expected) => {
    expect(lemmaReadingOf({ surface, reading, lemma })).toBe(expected);
  });
});
