import type { StoredJapaneseToken } from '@wendle/common';
import type { KnownReadings } from './known-words';

/** A word without its place in a text. */
export type Word = Omit<StoredJapaneseToken, 'start'>;

/** What kind of word something is, however it is written. */
export type Kind = Omit<Word, 'surface' | 'reading'>;

export const NOUN: Kind = { pos: '名詞', posDetail: ['一般'] };
/** する makes a verb of it. */
export const DEED: Kind = { pos: '名詞', posDetail: ['サ変接続'] };
export const TIME: Kind = { pos: '名詞', posDetail: ['副詞可能'] };
export const PRONOUN: Kind = { pos: '名詞', posDetail: ['代名詞', '一般'] };
export const PLACE: Kind = { pos: '名詞', posDetail: ['固有名詞', '地域'] };
export const SUFFIX: Kind = { pos: '名詞', posDetail: ['接尾', '一般'] };
export const COUNTER: Kind = { pos: '名詞', posDetail: ['接尾', '助数詞'] };
export const BEHIND_NAMES: Kind = { pos: '名詞', posDetail: ['接尾', '人名'] };
export const ADVERB: Kind = { pos: '副詞', posDetail: ['一般'] };
export const PHRASE: Kind = { pos: '感動詞' };
export const CONJUNCTION: Kind = { pos: '接続詞' };
/** The お and ご of politeness. */
export const POLITE_PREFIX: Kind = { pos: '接頭詞', posDetail: ['名詞接続'] };

export const particle = (...posDetail: string[]): Kind => ({ pos: '助詞', posDetail });

export const verb = (lemma: string, conjugationType: string, conjugationForm?: string): Kind => ({
  pos: '動詞',
  posDetail: ['自立'],
  lemma,
  conjugationType,
  ...(conjugationForm && { conjugationForm }),
});

export const adjective = (lemma: string, conjugationForm?: string): Kind => ({
  pos: '形容詞',
  posDetail: ['自立'],
  lemma,
  conjugationType: '形容詞・アウオ段',
  ...(conjugationForm && { conjugationForm }),
});

export const auxiliary = (lemma: string, conjugationType: string, conjugationForm: string): Kind => ({
  pos: '助動詞',
  lemma,
  conjugationType,
  conjugationForm,
});

/** In kana a word is read as it is written. */
export const word = (surface: string, kind: Kind, reading = surface): Word => {
  const { lemma, ...rest } = kind;
  return { surface, reading, ...(lemma && lemma !== surface && { lemma }), ...rest };
};

export function placeWords(words: readonly Word[], start: number): StoredJapaneseToken[] {
  let end = start;
  return words.map((placed) => {
    const token = { ...placed, start: end };
    end += placed.surface.length;
    return token;
  });
}

export const textOf = (tokens: readonly StoredJapaneseToken[]): string =>
  tokens.map(({ surface }) => surface).join('');

export const lemmaOf = (token: StoredJapaneseToken | undefined): string =>
  token?.lemma ?? token?.surface ?? '';

/** Says what stands in a word's place among its neighbours: the word itself, as a rule. */
export type Rule = (
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
  known: KnownReadings,
) => StoredJapaneseToken | StoredJapaneseToken[];

/** Makes one word of two that stand side by side. */
export const joinTwo =
  (
    areOne: (tokens: readonly StoredJapaneseToken[], place: number) => boolean,
    join: (surface: string, second: StoredJapaneseToken | undefined) => Word,
  ): Rule =>
  (token, index, tokens) => {
    if (areOne(tokens, index - 1)) return [];
    if (!areOne(tokens, index)) return token;
    const second = tokens[index + 1];
    return placeWords([join(token.surface + (second?.surface ?? ''), second)], token.start);
  };

/** One after the other: each rule sees what the ones before made of the text. */
export const applyRules = (
  tokens: readonly StoredJapaneseToken[],
  known: KnownReadings,
  rules: readonly Rule[],
): StoredJapaneseToken[] =>
  rules.reduce<StoredJapaneseToken[]>(
    (words, rule) => {
      const read: StoredJapaneseToken[] = [];
      for (const [index, token] of words.entries()) {
        const found = rule(token, index, words, known);
        if (Array.isArray(found)) read.push(...found);
        else read.push(found);
      }
      return read;
    },
    [...tokens],
  );
