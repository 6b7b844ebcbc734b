import { formatRubyText, toRubySegmentsForTokens } from '@wendle/common';
import { expect, test } from 'vitest';
import { tokenizeJapanese } from './tokens';

// The analyser takes seconds to load, which no single test should pay for.
await tokenizeJapanese('');

test.each([
  [
    '傘が一本、猫が三匹、本が十冊',
    '傘[かさ]が一[いっ] 本[ぽん]、猫[ねこ]が三[さん] 匹[びき]、本[ほん]が十[じゅっ] 冊[さつ]',
  ],
  ['二人で四人を待つ', '二人[ふたり]で四[よ] 人[にん]を待[ま]つ'],
  ['四月一日の七時', '四月[しがつ] 一日[ついたち]の七[しち] 時[じ]'],
  ['二十四日まで三日間', '二十四日[にじゅうよっか]まで三日間[みっかかん]'],
  ['三階に六百円', '三[さん] 階[がい]に六百[ろっぴゃく] 円[えん]'],
  ['雨が降りました', '雨[あめ]が降[ふ]りました'],
])('%s', async (text, ruby) => {
  const tokens = await tokenizeJapanese(text);
  expect(formatRubyText(toRubySegmentsForTokens(tokens))).toBe(ruby);
});

test('digits are read as numbers', async () => {
  const tokens = await tokenizeJapanese('2026年10月5日に3800円');
  expect(tokens.map(({ reading }) => reading).join('')).toBe(
    'にせんにじゅうろくねんじゅうがついつかにさんぜんはっぴゃくえん',
  );
});
