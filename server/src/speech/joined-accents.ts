import type { AccentPhrase } from './accent-phrases';
import { withAuxiliary, withParticle } from './ending-accents';
import { isHalfBeat, isTooMuch, type SpokenToken } from './spoken-token';
import { withCounter, withSuffix } from './suffix-accents';

/**
 * Where a phrase falls once another word leans on it, counted in the phrase's beats. `own` is the fall that this word
 * has by itself. Most words leave a fall as it is, and some bring one to a phrase that has none.
 */
export function joinedAccent(phrase: AccentPhrase, joined: SpokenToken, own: number): number {
  const { surface, lemma = surface, pos, posDetail: [detail = '', kind = ''] = [] } = joined.token;
  const last = phrase.tokens.at(-1);
  if (last?.token.pos === '接頭詞' && (pos !== '名詞' || /^[おご御第]$/.test(last.token.surface))) {
    // お元気 falls as 元気 does. But お預かりする has no fall, nor has お年, though 年 falls at its end.
    const fallsInside = own > 0 && (own < joined.morae.length || last.token.surface === '第');
    return fallsInside && pos !== '動詞' ? phrase.length + own : 0;
  }
  // 評価される, 食べていない and 料理しながら fall before their last verb, and go on doing so.
  const isEnding = /^(助詞|助動詞|動詞)$/.test(pos) || kind === '助動詞語幹';
  // 飲ませられる and 飲まされる fall behind both of their endings.
  const isSecondEnding =
    detail === '接尾' && last?.token.pos === '動詞' && last.token.posDetail?.[0] === '接尾';
  const fallsBefore =
    phrase.accent > 0 && phrase.accent <= phrase.length - (last?.morae.length ?? 0) && !isSecondEnding;
  if (isEnding && fallsBefore && !/^(ます|ずつ|も)$/.test(lemma)) return phrase.accent;
  if (pos === '助詞') return withParticle(phrase, joined);
  if (pos === '助動詞') return withAuxiliary(phrase, joined);
  if (pos === '動詞' || pos === '形容詞') return withVerb(phrase, joined, own);
  // 三日前, 六時半
  if (/^(前|時?半|はん)$/.test(surface)) return phrase.length + joined.morae.length - 1;
  // 勉強部屋, 犬小屋, 音楽好き
  if (/^(部屋|小屋|好き)$/.test(surface)) return 0;
  if (kind === '助数詞' || surface === '月') return withCounter(phrase, joined, own);
  if (detail === '接尾' || detail === '特殊') return withSuffix(phrase, joined);
  if (detail === '非自立') return phrase.accent || withModified(phrase, joined, own);
  return withNoun(phrase, joined, own);
}

/** 食べてる and 食べちゃう are short for two words, and fall as the first of them. */
const isShortened = (lemma: string) => /^(?!できる)[てでとどちじ]/.test(lemma);

function withVerb(
  { tokens, length, accent }: AccentPhrase,
  { token, morae, lemmaReading }: SpokenToken,
  own: number,
) {
  const { surface, lemma = surface, posDetail: [detail = ''] = [], conjugationForm = '' } = token;
  // 食べられる, 欲しがる
  if (detail === '接尾') return accent > 0 ? length + morae.length - 1 : 0;
  if (lemma === 'なさる') return length + 2;
  const isCompound = tokens.at(-1)?.token.pos === '動詞' || isTooMuch(token);
  if (isCompound && isShortened(lemma)) return accent;
  if (!isCompound || /^(する|くださる|かもしれない)$/.test(lemma)) {
    return accent || (own > 0 ? length + own : 0);
  }
  // 食べすぎる, 行きやすい: the second word falls before its ending, whatever it does alone.
  const ending = lemmaReading.length - 1;
  return length + (conjugationForm.startsWith('基本') ? ending : Math.max(1, ending - 1));
}

/** Alone they have no fall, but they fall at their end when something else says which: 机の上に. */
const FALLING_WHEN_MODIFIED = /^([日上下所のん]|ところ)$/;

function withModified({ length }: AccentPhrase, { token, morae }: SpokenToken, own: number): number {
  if (own > 0) return length + own;
  return FALLING_WHEN_MODIFIED.test(token.surface) ? length + morae.length : 0;
}

/**
 * Two nouns become one word. One character makes the first noun fall at its end, as in 東京駅. Longer words keep their
 * fall, or fall after their first beat.
 */
function withNoun({ length }: AccentPhrase, joined: SpokenToken, own: number): number {
  if (joined.morae.length <= 2 && !/^\p{Script=Han}{2}$/u.test(joined.token.surface)) return length;
  return length + (own > 0 && !fallsAtEnd(joined, own) ? own : 1);
}

/** 番号 falls in its last syllable, which counts as its end. But 先生 does so in any company, as foreign words do. */
const fallsAtEnd = (joined: SpokenToken, own: number): boolean =>
  own === joined.morae.length ||
  (own === joined.morae.length - 1 &&
    isHalfBeat(joined, own) &&
    /^(?!先生|天皇)\p{Script=Han}+$/u.test(joined.token.surface));
