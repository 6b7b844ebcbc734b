import type { StoredJapaneseToken } from '@wendle/common';

/** Finds the marks of words that can stand where such a token stands. */
export type WordClass = RegExp;

/** Of a word that a text writes otherwise than the dictionary. */
export const INFLECTED: WordClass = /\b(v[1-5sk]|vs-|adj-i|adj-na|aux)/;

/** Of what counts or ends a longer word. */
export const WORD_PART: WordClass = /\b(suf|ctr|n-suf)\b/;

export function wordClassOf({
  pos,
  posDetail = [],
  conjugationType = '',
}: Pick<StoredJapaneseToken, 'pos' | 'posDetail' | 'conjugationType'>): WordClass {
  if (pos === '動詞') {
    const [, type] = VERBS.find(([name]) => conjugationType.startsWith(name)) ?? [];
    return type ?? /\bv[1-5sk]/;
  }
  if (posDetail.includes('助動詞語幹')) return /\baux/;
  if (pos === '名詞') return NOUNS[posDetail[0] ?? ''] ?? /\b(n|pn|num|adj-na|adj-no|vs)\b/;
  return CLASSES[pos] ?? /./;
}

const VERBS: [conjugation: string, marks: WordClass][] = [
  ['一段', /\bv1\b/],
  ['五段', /\bv5/],
  ['カ変', /\bvk\b/],
  ['サ変', /\bvs-/],
];

const NOUNS: Readonly<Record<string, WordClass>> = {
  // Half a particle: の, とき, こと.
  非自立: /./,
  代名詞: /\bpn\b/,
  数: /\bnum\b/,
  接尾: WORD_PART,
  形容動詞語幹: /\badj-na\b/,
  副詞可能: /\b(n-adv|adv|n-t|n)\b/,
};

const CLASSES: Readonly<Record<string, WordClass>> = {
  形容詞: /\badj-ix?\b/,
  副詞: /\badv/,
  連体詞: /\badj-(pn|f)\b/,
  接続詞: /\bconj\b/,
  感動詞: /\b(int|exp)\b/,
  助詞: /\bprt\b/,
  助動詞: /\b(aux|cop)/,
  接頭詞: /\bpref\b/,
};
