import { expect, test } from 'vitest';
import { lemmaReadingOf } from './lemma-reading';

test.each([
  // As it is said by itself, and not before a counter.
  [{ surface: '一', reading: 'いっ' }, 'いち'],
  [{ surface: '五十', reading: 'ごじゅっ' }, 'ごじゅう'],
  [{ surface: '三百', reading: 'さんびゃっ' }, 'さんびゃく'],
  [{ surface: '八', reading: 'はっ' }, 'はち'],
  [{ surface: 'えっ', reading: 'えっ' }, 'えっ'],
  [{ surface: '行っ', lemma: '行く', reading: 'いっ' }, 'いく'],
  [{ surface: '来', lemma: '来る', reading: 'き' }, 'くる'],
  // Written in kana, and named in kanji.
  [{ surface: 'かぜ', lemma: '風', reading: 'かぜ' }, 'かぜ'],
  [{ surface: 'じゅっ', lemma: '十', reading: 'じゅっ' }, 'じゅう'],
  [{ surface: 'つい', lemma: '吐く', reading: 'つい', conjugationType: '五段・カ行イ音便' }, 'つく'],
  [{ surface: 'きっ', lemma: '切る', reading: 'きっ', conjugationType: '五段・ラ行' }, 'きる'],
  [{ surface: 'き', lemma: '着る', reading: 'き', conjugationType: '一段' }, 'きる'],
  [{ surface: 'たべれ', lemma: '食べる', reading: 'たべれ', conjugationType: '一段' }, 'たべる'],
  [{ surface: 'もっ', lemma: '持ってくる', reading: 'もっ', conjugationType: '五段・タ行' }, ''],
  [{ surface: 'あつかっ', lemma: '暑い', reading: 'あつかっ' }, 'あつい'],
  [{ surface: 'き', lemma: '来る', reading: 'き' }, 'くる'],
])('%o', (token, reading) => {
  expect(lemmaReadingOf(token)).toBe(reading);
});
