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
  ['四時半から九時半', '四[よ] 時半[じはん]から九[く] 時半[じはん]'],
  ['二十四日まで三日間', '二十四日[にじゅうよっか]まで三日[みっか] 間[かん]'],
  ['三階に六百円', '三[さん] 階[がい]に六百[ろっぴゃく] 円[えん]'],
  ['雨が降りました', '雨[あめ]が降[ふ]りました'],
  ['これは何ですか。何が好きですか', 'これは何[なん]ですか。何[なに]が好[す]きですか'],
  ['歩いて十分かかる。もう十分だ', '歩[ある]いて十[じゅっ] 分[ぷん]かかる。もう十分[じゅうぶん]だ'],
  [
    '一日中、窓が開いていた。本を開く',
    '一日[いちにち] 中[じゅう]、窓[まど]が開[あ]いていた。本[ほん]を開[ひら]く',
  ],
  ['大勢がお腹を空かせて', '大勢[おおぜい]がお腹[なか]を空[す]かせて'],
  ['カレーは辛い。仕事が辛い', 'カレーは辛[から]い。仕事[しごと]が辛[つら]い'],
  ['約十分、山と山の間', '約[やく] 十[じゅっ] 分[ぷん]、山[やま]と山[やま]の間[あいだ]'],
  ['出口', '出口[でぐち]'],
  ['中国語を話す一千万人', '中国語[ちゅうごくご]を話[はな]す一千万[いっせんまん] 人[にん]'],
  ['この方は右の方へ', 'この方[かた]は右[みぎ]の方[ほう]へ'],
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

test.each([
  ['調子がとてもいいです', 'いい', '形容詞', undefined],
  ['静かにいいました', 'いい', '動詞', 'いう'],
  ['はいてください', 'はい', '動詞', 'はく'],
  ['はい、どうぞ', 'はい', '感動詞', undefined],
  ['電気を点けて', '点け', '動詞', '点ける'],
  ['電気を点ける', '点ける', '動詞', undefined],
  ['車に気をつけます', '気をつけ', '動詞', '気をつける'],
  ['夏休みは、いつですか', 'いつ', '名詞', undefined],
  ['お休みなさい', 'お休みなさい', '感動詞', 'おやすみなさい'],
  ['もしかしたら雪だ', 'もしかしたら', '副詞', undefined],
])('%s: what kind of word %s is', async (text, surface, pos, lemma) => {
  const token = (await tokenizeJapanese(text)).find((word) => word.surface === surface);
  expect([token?.pos, token?.lemma]).toEqual([pos, lemma]);
});

test.each([
  ['森の中で林さんに会った', ['林']],
  ['森先生は池の近くに住む', ['森']],
  ['林と申します', ['林']],
  ['毎日', []],
])('%s: what is a name', async (text, names) => {
  const found = (await tokenizeJapanese(text)).filter(({ posDetail }) => posDetail?.[0] === '固有名詞');
  expect(found.map(({ surface }) => surface)).toEqual(names);
});
