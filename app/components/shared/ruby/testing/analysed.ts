/*
 * Builds tokens for tests from short tuples given in sentence order, each starting where the
 * surface before it ends. The ready-made morphemes can be passed straight in.
 */
import type { StoredJapaneseToken } from '@wendle/common';

/** Surface, reading, tags, dictionary form and conjugation, the latter three parted by blanks. */
type Morpheme = readonly [
  surface: string,
  reading: string,
  pos: string,
  lemma?: string,
  conjugation?: string,
];

/** A text's tokens as content keeps them, in short. */
export function analysed(...morphemes: readonly Morpheme[]): StoredJapaneseToken[] {
  let start = 0;
  return morphemes.map(([surface, reading, tags, lemma, conjugation]) => {
    // '名詞 固有名詞 地域' gives pos 名詞 and the other two as posDetail. Without a conjugation both of its
    // fields stay undefined.
    const [pos = '', ...posDetail] = tags.split(' ');
    const [conjugationType, conjugationForm] = conjugation?.split(' ') ?? [];
    const token = { surface, start, reading, pos, posDetail, lemma, conjugationType, conjugationForm };
    // For 食べ, まし, た the starts are 0, 2 and 4.
    start += surface.length;
    return token;
  });
}

export const MORPHEMES = {
  eat: ['食べ', 'たべ', '動詞 自立', '食べる', '一段 連用形'],
  buy: ['買っ', 'かっ', '動詞 自立', '買う', '五段・ワ行促音便 連用タ接続'],
  read: ['読ん', 'よん', '動詞 自立', '読む', '五段・マ行 連用タ接続'],
  masu: ['まし', 'まし', '助動詞', 'ます', '特殊・マス 連用形'],
  past: ['た', 'た', '助動詞', 'た', '特殊・タ 基本形'],
  voicedPast: ['だ', 'だ', '助動詞', 'だ', '特殊・タ 基本形'],
  te: ['て', 'て', '助詞 接続助詞'],
  iru: ['いる', 'いる', '動詞 非自立', 'いる', '一段 基本形'],
  tokyo: ['東京', 'とうきょう', '名詞 固有名詞 地域'],
  city: ['都', 'と', '名詞 接尾 地域'],
  topic: ['は', 'は', '助詞 係助詞'],
  stop: ['。', '。', '記号 句点'],
} as const satisfies Record<string, Morpheme>;
