import { fromStoredJapaneseTokens, groupJapaneseWords, storedTokensMatchText } from '@wendle/common';
import { expect, test } from 'vitest';
import { tokenizeJapanese } from '../tokenize-japanese';
import { UNLIKELY } from './unlikely-sounds';

// The analyser takes seconds to load, which no single test should pay for.
await tokenizeJapanese('かな');

test.each([
  ['わたしは がくせいです。', '私 は 学生 です 。'],
  ['わたし は はが いたい です', '私 は 歯 が 痛い です'],
  ['きのう　ともだちとえいがをみました', '昨日 ともだち と 映画 を 見る'],
  // Everyday verbs before those of newspapers: bought, sold, used, stood.
  ['ぎゅうにゅうをかってきてください', '牛乳 を 買う'],
  ['ここでうっています。つかえますか。', 'ここ で 売る 。 使える か 。'],
  ['たってください。よんだりかいたりします', '立つ 。 読む だり 書く たり する'],
  ['しあいにかちました。つなをひく', '試合 に 勝つ 。 綱 を ひく'],
  [
    'うんてんしゅです。七じにきたくします。おたくはどこですか',
    '運転手 です 。 七 時 に 帰宅 する 。 お宅 は どこ です か',
  ],
  // What stands around a word tells which it is; others stay in kana.
  ['せんせいはやさしいです。もんだいはやさしいです。', '先生 は 優しい 。 問題 は 易しい 。'],
  ['ふくをきてください。ここにきてください。', '服 を 着る 。 ここ に 来る 。'],
  ['はしでたべて、はしをわたる。はしです。', '箸 で 食べる 、 橋 を 渡る 。 はし です 。'],
  ['やすみにくもをみた', '休み に くも を 見る'],
  ['せんせいに おこられました。じこが おこりました。', '先生 に 怒る 。 事故 が おこる 。'],
  // Numbers sound otherwise before what they count.
  ['ねこがにひきいます。にほんにいます。', '猫 が 二 匹 いる 。 日本 に いる 。'],
  ['はちがつじゅうごにち、くじじゅっぷん', '八月 十五日 、 九 時 十分'],
  ['10ぷん かかります。ねこが 3びき', '10 分 かかる 。 猫 が 3 匹'],
  // Some write all in hiragana, and a single word is that word.
  ['ほてるで てれびを みます', 'ホテル で テレビ を 見る'],
  ['きょうとへいきました。たなかさんとあいました。', '京都 へ 行く 。 たなか さん と あう 。'],
  ['もりさんは もりです。かんこくから。', 'もり さん は 森 です 。 韓国 から 。'],
  // No verb stands before です.
  ['これは いぬです。それは くるまですか。', 'これ は 犬 です 。 それ は 車 です か 。'],
  ['のみものです。きってでした。トイレは したです。', '飲み物 です 。 切手 です た 。 トイレ は 下 です 。'],
  ['はながさきました', 'はな が 咲く'],
  ['わたしは からだが つよいです。ふくが にあいます。', '私 は 体 が 強い 。 服 が 似合う 。'],
  ['いいんじゃない。おばあちゃんち', 'いい ん じゃ ない 。 おばあちゃん うち'],
  ['そうなんだ。いいんですか。だれもいない。', 'そうなんだ 。 いい ん です か 。 誰も いる 。'],
  ['やまと うみ。いえから くるまで きた。', '山 と 海 。 家 から 車 で 来る 。'],
  ['はしらなくても いい。またされました。', '走る も いい 。 待つ 。'],
  // Words are told by their neighbours, also over blanks.
  ['たべて みたいです。しょうが ない。きを つけて', '食べる 。 しょうがない 。 気をつける'],
  // Beginners know a few kanji, and some set blanks within words.
  ['わたしは 日本の がくせいです。', '私 は 日本 の 学生 です 。'],
  ['東京にすんでいます。鳥がないています。', '東京 に すむ 。 鳥 が 鳴く 。'],
  ['まい日 学こうへ いきます。日よう日は東京へ行きます。', '毎日 学校 へ 行く 。 日曜日 は 東京 へ 行く 。'],
  ['六 じに コーヒーを 一 ぱい のみます。', '六 時 に コーヒー を 一 杯 飲む 。'],
  ['バスに のろうと した。てがみを かこうと おもいます。', 'バス に 乗る と する 。 手紙 を 書く と 思う 。'],
  ['どうしたらいいかわからない。', 'どう する いい か わかる 。'],
  // No word that learners know reaches into a verb or its endings.
  ['わたしは 行くみたいです。歩くみたいな人', '私 は 行く みたい です 。 歩く みたい だ 人'],
  [
    'わたしは 遊びたいそうです。きのう、買いに行きました。',
    '私 は 遊ぶ そうだ です 。 昨日 、 買う に 行く 。',
  ],
  ['飲みすぎです。遊びやすいです。待つくらいなら。', '飲む 。 遊ぶ 。 待つ くらい だ 。'],
  ['洗いたかったです。終われる。覚えずに。', '洗う 。 終わる 。 覚える に 。'],
  ['それで 勉強してんだ。いつ 来とく？', 'それで 勉強 する ん だ 。 いつ 来る ？'],
  // But one may begin behind it.
  ['のどが かわいて、飲むみずが ほしい。食べたくだもの', 'のど が 乾く 、 飲む 水 が 欲しい 。 食べる 果物'],
  ['ほんを よんでます。かっといて。まだ あそんでない', '本 を 読む 。 買う 。 まだ 遊ぶ'],
  ['うたを うたいたくない。わかんないよ', '歌 を 歌う 。 わかる よ'],
  [
    'なつやすみは いつからですか。おくには どちらですか。',
    '夏休み は いつ から です か 。 お 国 は どちら です か 。',
  ],
  ['はちじはんに えきのまえで あおう。からすぎる', '八 時 半 に 駅 の 前 で あう 。 辛い'],
  ['このかんじの よみかた。もうかえるの？', 'この 漢字 の 読み方 。 もう 帰る の ？'],
  ['にわ', '庭'],
  ['にし', '西'],
])('%s', async (text, words) => {
  const tokens = await tokenizeJapanese(text);
  expect(storedTokensMatchText(tokens, text)).toBe(true);
  const lemmas = groupJapaneseWords(fromStoredJapaneseTokens(tokens)).map(({ lemma }) => lemma.trim());
  expect(lemmas.filter(Boolean).join(' ')).toBe(words);
});

test.each([
  ['今日もおつかれさまです', '今日 も お疲れさま です'],
  ['友達んちに、おばあちゃんちに', '友達 うち に 、 おばあちゃん うち に'],
  ['行ってきます！学校へ行ってきます。', '行ってきます ！ 学校 へ 行く 。'],
  ['道を教えていただけませんか', '道 を 教える か'],
  ['宿題、なくしちゃった。空席あり', '宿題 、 なくす 。 空席 ある'],
  ['かえって邪魔だ。私のスマホ', 'かえって 邪魔 。 私 の スマホ'],
  ['健と陽菜ちゃんと遊ぶ。ちゃんと遊ぶ', '健 と 陽 菜 ちゃん と 遊ぶ 。 ちゃんと 遊ぶ'],
  ['十分おきに沖を見る', '十 分 おきに に 沖 を 見る'],
  ['行くのやだなあ。知ってるのに', '行く の いや なあ 。 知る のに'],
])('kana beside kanji: %s', async (text, words) => {
  const tokens = await tokenizeJapanese(text);
  expect(storedTokensMatchText(tokens, text)).toBe(true);
  const lemmas = groupJapaneseWords(fromStoredJapaneseTokens(tokens)).map(({ lemma }) => lemma);
  expect(lemmas.join(' ')).toBe(words);
});

test('kana are read as they were written', async () => {
  const tokens = await tokenizeJapanese('ごひゃくほんと100%');
  expect(tokens.map(({ reading }) => reading).join(' ')).toBe('ごひゃく ほん と ひゃく ぱーせんと');
});

test.each(UNLIKELY)('%s has no %s', async (text, word) => {
  const tokens = (await tokenizeJapanese(text)).filter(({ surface }) => surface.trim() !== '');
  const found = tokens.map(({ surface, lemma = surface }, index) => {
    const [before = '', after = ''] = [tokens.slice(0, index), tokens.slice(index + 1)].map((words) =>
      words.map((other) => other.surface).join(''),
    );
    return `${before.slice(-1)}‹${surface}${lemma === surface ? '' : `/${lemma}`}›${after.slice(0, 3)}`;
  });
  expect(found.filter((sound) => word.test(sound))).toEqual([]);
});
