import { fromStoredJapaneseTokens } from '@wendle/common';
import { expect, test } from 'vitest';
import { describeJapaneseInflection } from './japanese-inflections';
import { analysed, MORPHEMES } from './testing/analysed';

const { eat, iru, masu, past, read, te, voicedPast } = MORPHEMES;

test.each([
  ['食べました', analysed(eat, masu, past), ['polite', 'past']],
  [
    '食べませんでした',
    analysed(
      eat,
      ['ませ', 'ませ', '助動詞', 'ます', '特殊・マス 未然形'],
      ['ん', 'ん', '助動詞', 'ん', '不変化型 基本形'],
      ['でし', 'でし', '助動詞', 'です', '特殊・デス 連用形'],
      past,
    ),
    ['polite', 'negative', 'polite', 'past'],
  ],
  ['読んだ', analysed(read, voicedPast), ['past']],
  [
    '静かだ',
    analysed(['静か', 'しずか', '名詞 形容動詞語幹'], ['だ', 'だ', '助動詞', 'だ', '特殊・ダ 基本形']),
    [],
  ],
  ['食べている', analysed(eat, te, iru), ['te', 'progressive']],
  [
    '食べさせられた',
    analysed(
      eat,
      ['させ', 'させ', '動詞 接尾', 'させる', '一段 未然形'],
      ['られ', 'られ', '動詞 接尾', 'られる', '一段 連用形'],
      past,
    ),
    ['causative', 'passive', 'past'],
  ],
  ['食べたら', analysed(eat, ['たら', 'たら', '助動詞', 'た', '特殊・タ 仮定形']), ['past', 'conditional']],
  ['食べろ', analysed(['食べろ', 'たべろ', '動詞 自立', '食べる', '一段 命令ｒｏ']), ['imperative']],
  ['食べれ', analysed(['食べれ', 'たべれ', '動詞 自立', '食べる', '一段 仮定形']), ['conditional']],
  ['食べ', analysed(eat), ['continuative']],
  ['食べてます', analysed(eat, te, masu), ['te', 'progressive', 'polite']],
  [
    '食べるだろう',
    analysed(
      ['食べる', 'たべる', '動詞 自立', '食べる', '一段 基本形'],
      ['だろ', 'だろ', '助動詞', 'だ', '特殊・ダ 未然形'],
      ['う', 'う', '助動詞', 'う', '不変化型 基本形'],
    ),
    ['conjecture'],
  ],
  ['でし', analysed(['でし', 'でし', '助動詞', 'です', '特殊・デス 連用形']), []],
  ['行ってくる', analysed(eat, te, ['くる', 'くる', '動詞 非自立', 'くる', 'カ変・クル 基本形']), ['te']],
  ['nothing', [], []],
])('%s', (_, tokens, labels) => {
  expect(describeJapaneseInflection(fromStoredJapaneseTokens(tokens))).toEqual(labels);
});
