import {
  fromStoredJapaneseTokens,
  groupJapaneseWords,
  isReadable,
  type JapaneseWord,
  type PrimaryLanguageCode,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { Dictionary } from '../../dictionary/dictionary';
import { meaningOf } from '../../dictionary/entry';
import { wordAt } from '../../dictionary/word-in-text';
import { ENDINGS } from './endings';

/** A word of a text that has no translation. */
export interface ExplainedWord {
  word: JapaneseWord;
  /** As short as can be; empty for a word that nobody explains, and for marks. */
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
  return groupJapaneseWords(fromStoredJapaneseTokens(tokens)).map((word) => {
    const isParticle = /^(助詞|助動詞)$/.test(word.pos);
    if (word.pos === '記号' || !isReadable(word.surface)) return { word, meaning: '', isParticle, note: '' };
    const context = wordAt(tokens, word.start, word.lemma);
    const known = dictionary.meet(word.lemma, context)?.known;
    const meaning = context.name?.[language] ?? (known ? meaningOf(known, language).text : '');
    if (isParticle) return { word, meaning, isParticle, note: `${word.surface}: ${firstOf(meaning)}` };
    const lemma = word.lemma === word.surface ? [] : [word.lemma];
    const endings = word.tokens.slice(1).flatMap((token) => {
      const does = ENDINGS[token.lemma]?.[language];
      return does ? `${token.surface}: ${does}` : [];
    });
    return { word, meaning: firstOf(meaning), isParticle, note: [...lemma, ...endings].join(' · ') };
  });
}

/** The first of several meanings, without what explains it. */
const firstOf = (meaning: string): string =>
  (meaning.split(/\s?[;；]|, | \| |，/)[0] ?? '').replace(/\s*[(（][^)）]*[)）]\s*/g, ' ').trim() ||
  (meaning.split(/[;；]/)[0] ?? '');
