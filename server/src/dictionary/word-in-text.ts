import {
  type ContentLanguageCode,
  containsKatakana,
  lemmaReadingOf,
  type StoredJapaneseToken,
  sliceStoredTokens,
} from '@wendle/common';
import type { MetWord } from './dictionary';
import { wordClassOf } from './word-class';

/** What a text tells of the word that stands in it. */
export interface WordInText extends MetWord {
  /** What a name is; the dictionary has other words of the same spelling. */
  name?: NameKind;
  /** What it is if no dictionary explains it: 鈴木です. */
  likelyName?: NameKind;
}

/** Whether the dictionary explains the word, and not one that only sounds so: アンナ is no あんな. */
export const isExplainedBy = (entry: { written: string } | undefined, text: string): boolean =>
  entry !== undefined && (!containsKatakana(text) || containsKatakana(entry.written));

/** What the word is named as, where that is sure or nothing else explains it. */
export const nameIn = (
  { name, likelyName }: WordInText,
  entry: { written: string } | undefined,
  text: string,
): NameKind | undefined => name ?? (isExplainedBy(entry, text) ? undefined : likelyName);

/** A word asked for by itself. */
export function nameAlone(tokens: readonly StoredJapaneseToken[]): NameKind | undefined {
  const kinds = tokens.map(likelyNameOf);
  return kinds.every(Boolean) ? kinds[0] : undefined;
}

/** The text asked for is the dictionary form of the word that stands there, or words as they are written. */
export function wordAt(tokens: readonly StoredJapaneseToken[], start: number, text: string): WordInText {
  const index = tokens.findIndex((candidate) => candidate.start === start);
  const token = tokens[index];
  if (!token) return {};
  const { lemma = token.surface } = token;
  const written = lemma === text ? null : sliceStoredTokens(tokens, start, start + text.length);
  if (written?.map(({ surface }) => surface).join('') === text) {
    return { reading: written.map(({ reading, surface }) => reading || surface).join('') };
  }
  return {
    reading: lemmaReadingOf(token) || undefined,
    spoken: token.reading,
    wordClass: isMarkedPhrase(token) ? undefined : wordClassOf(token),
    name: nameOf(token, tokens[index + 1]),
    likelyName: likelyNameOf(token),
  };
}

/** The analyser calls everything a noun that an author marks as one word: どうか is no 同化. */
const isMarkedPhrase = ({ readingSource, lemma, posDetail = [] }: StoredJapaneseToken): boolean =>
  readingSource === 'editor' && lemma === undefined && posDetail[0] === '一般';

/** The analyser takes many words for surnames: 森 is one before さん alone, or where its author says so. */
function nameOf(token: StoredJapaneseToken, next: StoredJapaneseToken | undefined): NameKind | undefined {
  const { posDetail = [], readingSource, surface } = token;
  if (FOREIGN_NAMES.test(surface) && next?.posDetail?.[1] === '人名') return PERSON;
  if (posDetail[0] !== '固有名詞') return undefined;
  const isMarked = readingSource === 'editor';
  if (posDetail[1] === '人名' && (isMarked || next?.posDetail?.[1] === '人名')) return PERSON;
  return posDetail[1] === '地域' && isMarked ? PLACE : undefined;
}

/** People of textbooks who are called like things: マイクさん is no microphone. */
export const FOREIGN_NAMES =
  /^(?:ワン|ラン|ソン|チェ|マイク|ビル|マーク|ジャック|ローズ|ベル|リード|ペン|サム|ボブ)$/;

const likelyNameOf = ({ posDetail: [detail, kind = ''] = [] }: StoredJapaneseToken): NameKind | undefined =>
  detail === '固有名詞' ? NAMES.get(kind) : undefined;

type NameKind = Readonly<Record<ContentLanguageCode, string>>;

const PERSON: NameKind = {
  en: 'a person’s name',
  zh: '人名',
  'zh-Hant': '人名',
  ko: '사람 이름',
  fr: 'nom de personne',
  es: 'nombre de persona',
};

const PLACE: NameKind = {
  en: 'a place name',
  zh: '地名',
  'zh-Hant': '地名',
  ko: '땅 이름',
  fr: 'nom de lieu',
  es: 'nombre de lugar',
};

const NAMES = new Map([
  ['人名', PERSON],
  ['地域', PLACE],
]);
