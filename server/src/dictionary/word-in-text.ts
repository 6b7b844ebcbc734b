import {
  type ContentLanguageCode,
  containsKatakana,
  lemmaReadingOf,
  type StoredJapaneseToken,
  sliceStoredTokens,
} from '@wendle/common';
import type { MetWord } from './dictionary';
import type { Entry } from './entry';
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

/** What the word is named as, where that is sure or nothing else explains it. The dictionary tells more of トム: "Tom". */
export const nameIn = (
  { name, likelyName }: WordInText,
  entry: Pick<Entry, 'written' | 'readings'> | undefined,
  text: string,
): NameKind | undefined => {
  const isNamed = entry?.readings.some(({ translations }) => translations.en?.includes(PERSON.en));
  return (isNamed ? undefined : name) ?? (isExplainedBy(entry, text) ? undefined : likelyName);
};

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
    name: nameOf(token),
    likelyName: likelyNameOf(token),
  };
}

/** The analyser calls everything a noun that an author marks as one word: どうか is no 同化. */
const isMarkedPhrase = ({ readingSource, lemma, posDetail = [] }: StoredJapaneseToken): boolean =>
  readingSource === 'editor' && lemma === undefined && posDetail[0] === '一般';

/** Whom the analysis leaves a name is a person, and a place needs the word of its author. */
function nameOf({ posDetail = [], readingSource }: StoredJapaneseToken): NameKind | undefined {
  if (posDetail[0] !== '固有名詞') return undefined;
  if (posDetail[1] === '人名') return PERSON;
  return posDetail[1] === '地域' && readingSource === 'editor' ? PLACE : undefined;
}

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
