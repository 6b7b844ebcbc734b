import type { Token } from '@wendle/common/contract';
import { expect, it } from 'vitest';
import { isSoundOrder } from './sound-order';

/** As in "猫:名詞 が:助詞/格助詞". */
const readTokens = (marked: string): Token[] =>
  marked.split(' ').map((word) => {
    const [surface = '', marks = ''] = word.split(':');
    const [pos = '', ...posDetail] = marks.split('/');
    return { surface, start: 0, reading: '', pos, posDetail };
  });

const seen = '昨日:名詞/副詞可能 庭:名詞 で:助詞/格助詞 白い:形容詞 猫:名詞 を:助詞/格助詞 見た:動詞 。:記号';
const bought =
  '姉:名詞 は:助詞/係助詞 町:名詞 で:助詞/格助詞 買った:動詞 本:名詞 を:助詞/格助詞 弟:名詞 に:助詞/格助詞 あげた:動詞 。:記号';
const became = '妹:名詞 は:助詞/係助詞 医者:名詞 に:助詞/格助詞 なる:動詞 。:記号';
const waited =
  '店:名詞 で:助詞/格助詞 一:名詞/数 年:名詞/接尾/助数詞 近く:名詞/副詞可能 を:助詞/格助詞 要した:動詞 。:記号';
const iced =
  'コップ:名詞/一般 に:助詞/格助詞 氷:名詞/一般 を:助詞/格助詞 三つ:名詞/一般 入れ:動詞 て:助詞/接続助詞 ください:動詞/非自立 。:記号/句点';
const warned =
  'お茶:名詞/一般 が:助詞/格助詞 熱い:形容詞 です:助動詞 。:記号/句点 気をつけ:動詞 て:助詞/接続助詞 ください:動詞/非自立 。:記号/句点';
const kept = '弟:名詞/一般 は:助詞/係助詞 約束:名詞/一般 を:助詞/格助詞 必ず:副詞/一般 守る:動詞 。:記号';
const respected =
  '私:名詞/代名詞 は:助詞/係助詞 祖父:名詞/一般 を:助詞/格助詞 とても:副詞/助詞類接続 尊敬する:動詞 。:記号';
const ate = 'パン:名詞/一般 と:助詞/並立助詞 卵:名詞/一般 を:助詞/格助詞 食べた:動詞 。:記号';
const saw =
  '白い:形容詞/自立 猫:名詞/一般 と:助詞/並立助詞 犬:名詞/一般 を:助詞/格助詞/一般 見た:動詞/自立 。:記号/句点';
const played = '友だち:名詞/一般 と:助詞/並立助詞 テニス:名詞/一般 を:助詞/格助詞 した:動詞 。:記号';
const tasted =
  'この:連体詞 店:名詞/一般 は:助詞/係助詞 魚:名詞/一般 が:助詞/格助詞/一般 おいしい:形容詞/自立 です:助動詞 。:記号/句点';
const walked =
  '今日:名詞/副詞可能 は:助詞/係助詞 たくさん:名詞/副詞可能 歩い:動詞/自立 て:助詞/接続助詞 、:記号/読点 疲れました:動詞/自立 。:記号/句点';
const chilled =
  '外:名詞/一般 は:助詞/係助詞 寒い:形容詞/自立 ので:助詞/接続助詞 、:記号/読点 上着:名詞/一般 を:助詞/格助詞/一般 着ました:動詞/自立 。:記号/句点';
const borrowed =
  '図書館:名詞/一般 で:助詞/格助詞/一般 本:名詞/一般 を:助詞/格助詞/一般 二:名詞/数 冊:名詞/接尾/助数詞 借りました:動詞/自立 。:記号/句点';
const rose =
  '父:名詞/一般 は:助詞/係助詞 毎朝:名詞/副詞可能 、:記号/読点 六:名詞/数 時:名詞/接尾/助数詞 に:助詞/格助詞/一般 起きます:動詞/自立 。:記号/句点';
const left =
  'ドア:名詞/一般 が:助詞/格助詞/一般 開い:動詞/自立 て:助詞/接続助詞 、:記号/読点 人:名詞/一般 が:助詞/格助詞/一般 次々:副詞/助詞類接続 に:助詞/副詞化 降りました:動詞/自立 。:記号/句点';
const concluded =
  '雨:名詞/一般 です:助動詞 。:記号/句点 だから:接続詞 家:名詞/一般 に:助詞/格助詞 います:動詞 。:記号/句点';

it.each([
  [seen, '昨日庭で白い猫を見た。', true],
  [seen, '庭で白い猫を昨日見た。', true],
  [seen, '昨日庭で猫を白い見た。', false],
  [seen, '昨日庭で見た白い猫を。', false],
  [bought, '姉は町で買った本を弟にあげた。', true],
  // It tells of another purchase.
  [bought, '姉は買った本を町で弟にあげた。', false],
  [bought, '弟に姉は町で買った本をあげた。', true],
  [became, '医者に妹はなる。', false],
  [kept, '弟は必ず約束を守る。', true],
  [respected, '私はとても祖父を尊敬する。', true],
  [respected, 'とても私は祖父を尊敬する。', false],
  [ate, '卵とパンを食べた。', true],
  [saw, '白い犬と猫を見た。', false],
  [played, 'テニスを友だちとした。', true],
  [played, 'テニスと友だちをした。', false],
  [tasted, '魚がこの店はおいしいです。', false],
  [walked, 'たくさん歩いて、今日は疲れました。', true],
  [walked, 'たくさん今日は歩いて、疲れました。', false],
  // It would be the coat that is outside.
  [chilled, '寒いので、外は上着を着ました。', false],
  [borrowed, '本を図書館で二冊借りました。', true],
  [borrowed, '二冊図書館で本を借りました。', false],
  [rose, '毎朝、父は六時に起きます。', true],
  [rose, '六時に毎朝、父は起きます。', false],
  [left, 'ドアが開いて、次々に人が降りました。', true],
  [left, '人が開いて、次々にドアが降りました。', false],
  [waited, '一年店で近くを要した。', false],
  [iced, 'コップに三つ氷を入れてください。', true],
  [warned, '気をつけてください。お茶が熱いです。', true],
  [warned, 'お茶が気をつけてください。熱いです。', false],
  [concluded, 'だから家にいます。雨です。', false],
])('in %s, %s is right: %s', (tokens, text, isRight) => {
  expect(isSoundOrder(text, readTokens(tokens))).toBe(isRight);
});
