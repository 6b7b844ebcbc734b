import { containsHiragana, hasKanji, isKanaOnly, toHiragana, toKatakana } from '@wendle/common';
import type { IpadicFeatures, Tokenizer } from 'kuromoji';
import type { Analyser } from './analyser-words';
import { costOf, type FoundWord, findKanaWords, findPossible } from './find-kana-words';
import { collectKanaWords, type KanaWords, kindOf } from './kana-words';
import { hasLooseKana } from './loose-kana';
import { readUsualWords } from './usual-words';

export type KanaReader = (text: string) => IpadicFeatures[];

const splitSentences = (text: string): string[] =>
  text.match(/[^。！？!?\n]*[。！？!?\n]|[^。！？!?\n]+$/g) ?? [];

/**
 * Whether a beginner may have written it, who knows few kanji: at most every fourth sign is one, or a word is half in
 * kana that everybody else writes in kanji.
 */
const isInKana = (text: string): boolean =>
  containsHiragana(text) &&
  ((text.match(/\p{Script=Han}/gu) ?? []).length * 4 <= text.length || HALF_IN_KANJI.test(text));

const HALF_IN_KANJI = /[月火水木金土日]よう日|まい[日週月年]|学こう|でん[車話気]/;

/**
 * Cuts sentences that lack kanji, by which the analyser would cut: がくせい is a picture frame and a fault to it. The
 * text stays as it is written; the dictionary form tells which word is meant, unless several sound alike.
 */
export async function openKanaReader(tokenizer: Tokenizer<IpadicFeatures>): Promise<KanaReader> {
  const analyser = tokenizer as Analyser;
  const words = collectKanaWords(analyser, await readUsualWords());

  const readSentence = (text: string): IpadicFeatures[] => {
    const { plain, blanks } = takeOutBlanks(text);
    const found = plain === '' ? [] : findKanaWords(analyser, words, plain, new Set(blanks.keys())).words;
    const isGrammar = found.length === 1 && found[0]?.features.pos.startsWith('助');
    const alone = isGrammar || text.length === 1 ? undefined : words.findAlone(text);
    if (alone) return [{ ...alone, surface_form: text, reading: toKatakana(text) }];

    let place = 0;
    const read = found.flatMap((word): IpadicFeatures[] => {
      const { kana, features } = word;
      const blank = analyser.tokenize(blanks.get(place) ?? '');
      // Some set blanks within words, too.
      const surface_form = Array.from(
        kana,
        (sign, index) => (index > 0 ? (blanks.get(place + index) ?? '') : '') + sign,
      ).join('');
      place += kana.length;
      const basic_form = spell(words, word);
      const reading = isKanaOnly(kana) ? toKatakana(kana) : features.reading;
      return [...blank, { ...features, surface_form, basic_form, reading }];
    });
    return [...read, ...analyser.tokenize(blanks.get(place) ?? '')];
  };

  /** Among many kanji, too, some write in kana what the analyser knows in kanji alone: 駅前のかべ. */
  const readMixed = (text: string): IpadicFeatures[] => {
    const read = analyser.tokenize(text);
    const isClearer = () => {
      const possible = findPossible(analyser, text);
      const cost = costOf(analyser, possible);
      return cost - findKanaWords(analyser, words, text, NO_BLANKS, possible).cost > COST_OF_DOUBT;
    };
    return hasLooseKana(read, words) && isClearer() ? readSentence(text) : read;
  };

  return (text) => {
    // A short sentence may have more kanji than the rest of what a beginner wrote.
    const isBeginners = isInKana(text);
    return splitSentences(text).flatMap((sentence) =>
      isBeginners || isInKana(sentence) ? readSentence(sentence) : readMixed(sentence),
    );
  };
}

const NO_BLANKS: ReadonlySet<number> = new Set();
/** So much likelier the other words must be. */
const COST_OF_DOUBT = 3000;

/** What beginners put between words, by its place in the text without it. */
function takeOutBlanks(text: string): { plain: string; blanks: ReadonlyMap<number, string> } {
  const blanks = new Map<number, string>();
  let plain = '';
  for (const [piece] of text.matchAll(/[ \u3000\t]+|[^ \u3000\t]+/g)) {
    if (/^[ \u3000\t]/.test(piece)) blanks.set(plain.length, piece);
    else plain += piece;
  }
  return { plain, blanks };
}

/** The dictionary form; in kana where the word may be one of several. */
function spell(words: KanaWords, { kana, features }: FoundWord): string {
  const { basic_form: base, pos, pos_detail_1: detail } = features;
  if (hasKanji(kana)) return base;
  if (detail === '固有名詞') return features.pos_detail_2 === '地域' ? base : kana;
  const isFixed = /^(?:助|記号|接頭詞)/.test(pos) || /^(?:数|接尾)$/.test(detail);
  if (isFixed || (detail === '非自立' && !hasKanji(base))) return base;
  return words.spell(soundOf(features), kindOf(features));
}

/** How the dictionary form sounds, in hiragana. */
function soundOf({ reading = '', pos, surface_form: form, basic_form: base }: IpadicFeatures): string {
  if (!hasKanji(base)) return base;
  if (base === '来る') return 'くる';
  const sound = toHiragana(reading);
  if (pos !== '動詞' && pos !== '形容詞') return sound;
  let stem = 0;
  while (stem < form.length && form[stem] === base[stem]) stem++;
  return sound.slice(0, sound.length - (form.length - stem)) + base.slice(stem);
}
