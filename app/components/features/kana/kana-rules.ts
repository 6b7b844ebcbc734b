/*
 * Keeps the kana rules as a table of compact strings, which are unpacked into words, romaji and
 * kana when the module loads.
 */
import type { Messages } from '@/i18n';

export interface KanaRule {
  id: keyof Messages['kanaChart']['rules'];
  /** The rule's Japanese name. */
  term: string;
  examples: readonly { word: string; romaji: string }[];
  kana: readonly string[];
}

/** How kana turn into words. */
export const KANA_RULES: readonly KanaRule[] = [
  rule('longVowels', '長音', 'おかあさん okāsan, とうきょう tōkyō, コーヒー kōhī', 'ー'),
  rule('sokuon', '促音', 'きって kitte, がっこう gakkō, ベッド beddo', 'っ ッ'),
  rule('hatsuon', '撥音', 'しんぶん shinbun, さんぽ sanpo, パン pan', 'ん ン'),
  rule('voiced', '濁音・半濁音', 'かぎ kagi, でんわ denwa, えんぴつ enpitsu', 'が ぱ ぢ'),
  rule('yoon', '拗音', 'びょういん byōin, しゃしん shashin, ジュース jūsu', 'きゃ しゅ ちょ'),
  rule('particles', '助詞 は・へ・を', 'わたしは watashi wa, がっこうへ gakkō e, みずを mizu o', 'は へ を'),
  rule('devoicing', '母音の無声化', 'です desu, すき suki, した shita', 'す し'),
];

/**
 * Has to stay a function declaration, since KANA_RULES calls it further up while the module is
 * still loading.
 */
function rule(id: KanaRule['id'], term: string, examples: string, kana: string): KanaRule {
  return {
    id,
    term,
    examples: examples.split(', ').map((example) => {
      // Only the first space separates word from romaji: "わたしは watashi wa" gives わたしは and "watashi
      // wa". A word therefore cannot contain a space, nor an example a comma followed by one.
      const [word = '', ...romaji] = example.split(' ');
      return { word, romaji: romaji.join(' ') };
    }),
    kana: kana.split(' '),
  };
}
