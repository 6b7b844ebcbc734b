import {
  fromStoredJapaneseTokens,
  groupJapaneseWords,
  inLanguage,
  isReadable,
  type JapaneseWord,
  type PrimaryLanguageCode,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { Dictionary } from '../../dictionary/dictionary';
import { meaningOf } from '../../dictionary/entry';
import { nameIn, wordAt } from '../../dictionary/word-in-text';
import { ENDINGS, findDenial, turnMeaning, turnsOf } from './endings';

/** A word of a text that has no translation. */
export interface ExplainedWord {
  word: JapaneseWord;
  /** What the meaning is of: its dictionary form, but 食べません for "not to eat". */
  form: string;
  /** As short as can be, with "not" and the like; empty for a word that nobody explains, and for marks. */
  meaning: string;
  /** It only serves the word before it. */
  isParticle: boolean;
  /** Its dictionary form, and what its endings do. */
  note: string;
}

export function explainWords(
  dictionary: Dictionary,
  tokens: readonly StoredJapaneseToken[],
  language: PrimaryLanguageCode,
): ExplainedWord[] {
  const words = groupJapaneseWords(fromStoredJapaneseTokens(tokens));
  /** The last word that only denies one before it. */
  let denying = -1;
  return words.map((word, index) => {
    // So does the の of 歌うのが好き, which makes a noun of it.
    const isParticle = /^(助詞|助動詞)$/.test(word.pos) || word.surface === 'の' || index <= denying;
    const denial = findDenial(words.slice(index));
    if (denial) denying = index + denial.length;
    const form = word.lemma;
    if (word.pos === '記号' || !isReadable(word.surface))
      return { word, form, meaning: '', isParticle, note: '' };
    const context = wordAt(tokens, word.start, word.lemma);
    const { entry, known } = dictionary.meet(word.lemma, context) ?? {};
    const name = nameIn(context, entry, word.lemma);
    const meaning = name ? inLanguage(name, language) : known ? meaningOf(known, language).text : '';
    const own = senseIn(words, index, meaning);
    const sense = firstOf(own);
    if (isParticle) {
      // The あり of 学生じゃありません only denies.
      const ending =
        word.pos === '助詞' ? null : ENDINGS[word.pos === '動詞' ? 'ない' : word.lemma]?.[language];
      const does = ending ?? own.replaceAll(' | ', '; ');
      return { word, form, meaning, isParticle, note: `${word.surface}: ${does}` };
    }
    const lemma = word.lemma === word.surface ? [] : [word.lemma];
    const endings = word.tokens.slice(1).flatMap((token) => {
      const does = ENDINGS[token.lemma]?.[language];
      return does ? `${token.surface}: ${does}` : [];
    });
    // 行かなければ and ならない are one "must".
    const isMust = words[index + 2]?.lemma === 'ならない';
    const turns =
      sense && !isMust
        ? [
            ...turnsOf(word, known?.written ?? '', words[index + 1]?.surface ?? ''),
            ...(denial ? [denial.turn] : []),
          ]
        : [];
    const turned = words.slice(index, denying + 1).map(({ surface }) => surface);
    return {
      word,
      form: turns.length > 0 ? turned.join('') || word.surface : form,
      meaning: turnMeaning(sense, turns, language),
      isParticle,
      note: [...lemma, ...endings].join(' · '),
    };
  });
}

/**
 * Which of a grammar word's senses is meant, by the detail that tells: 好きだと quotes, and 降りそう looks like rain.
 * Nothing tells it of で, which is where as well as by what.
 */
const SENSES: Readonly<Record<string, Readonly<Record<string, number>>>> = {
  と: { 引用: 1, 接続助詞: 2, 格助詞: 0, 並立助詞: 0 },
  が: { 接続助詞: 1, 格助詞: 0 },
  から: { 接続助詞: 1, 格助詞: 0 },
  は: { 係助詞: 0 },
  を: { 格助詞: 0 },
  の: { 非自立: 1, 連体化: 0 },
  そう: { 特殊: 1 },
};

/** The verbs before which a noun with と is a quotation. The analyser takes 犬と遊ぶ for one, too. */
const NAMING = /^(言う|いう|申す|呼ぶ|書く|思う|考える|感じる)$/;

function senseIn(words: readonly JapaneseWord[], index: number, meaning: string): string {
  const { surface = '', tokens = [] } = words[index] ?? {};
  const verb = words.slice(index + 1).find(({ pos }) => pos === '動詞');
  const isWith = surface === 'と' && words[index - 1]?.pos === '名詞' && !NAMING.test(verb?.lemma ?? '');
  const details = isWith ? ['格助詞'] : (tokens[0]?.posDetail ?? []);
  const known = Object.entries(SENSES[surface] ?? {}).find(([detail]) => details.includes(detail));
  const senses = meaning.split(meaning.includes(' | ') ? ' | ' : /\s?[;；]\s?/);
  return (known && senses[known[1]]) || meaning;
}

/** The first of several meanings, without what explains it. */
function firstOf(meaning: string): string {
  const plain = meaning.replace(/\s*[(（][^)）]*[)）]\s*/g, ' ').trim();
  const [first = ''] = (plain || meaning).split(/\s?[;；]|, | \| |，/);
  return first.trim();
}
