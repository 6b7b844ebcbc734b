import {
  containsKatakana,
  isKanaText,
  isKanjiCharacter,
  isSameKanaReading,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { Analyser } from '../content/analyser';
import { ABLE_VERBS } from './able-verbs';
import type { Dictionary } from './dictionary';
import type { Entry } from './entry';
import { findKanji } from './kanji-facts';
import { type PlainForm, plainForms } from './plain-forms';
import { indexOf } from './search-index';
import { soundKey } from './sound-key';
import { wordClassOf } from './word-class';

export interface WordSources {
  dictionary: Dictionary;
  analyser: Analyser;
}

/** The entry of a text, or of the word that it is a form of. */
export const findInAnyForm = async (sources: WordSources, text: string): Promise<Entry | null> =>
  sources.dictionary.find(text) ?? (await findInflected(sources, text))[0] ?? null;

/** The words whose form stands there: 食べました is 食べる. The analyser is asked for rarer forms. */
export async function findInflected(sources: WordSources, text: string): Promise<Entry[]> {
  const plain = findPlain(sources.dictionary, text);
  return plain.length > 0 || sources.dictionary.find(text) ? plain : analyse(sources, text);
}

/** 火车站 has a character that Japanese doesn't have. */
export const hasOnlyJapaneseKanji = (text: string): boolean =>
  Array.from(text).every(
    (character) => !isKanjiCharacter(character) || NAMES.includes(character) || findKanji(character) !== null,
  );

/** Old characters of names that the list of characters lacks: 髙橋. */
const NAMES = '髙𠮷昻靑淸';

/** What the endings tell by themselves, an everyday word first: わかった is 分かる before it is 分かつ. */
export const findPlain = (dictionary: Dictionary, text: string): Entry[] =>
  findForms(text, (plain) =>
    isHiragana(plain.form) ? soundingSo(dictionary, plain) : spelledSo(dictionary, plain),
  );

/** The same for what was written in romaji, which leave out long vowels: "benkyo shita" is 勉強した. */
export const findSpoken = (dictionary: Dictionary, kana: string): Entry[] =>
  findForms(kana, ({ form, wordClass }) => {
    const places = indexOf(dictionary.entries).sounding(soundKey(form));
    return places.flatMap((place) => {
      const entry = dictionary.entries[place];
      return entry && !ABLE_VERBS.has(entry.written) && wordClass.test(entry.readings[0].tags)
        ? { entry, rank: entry.rank + (soundsAs(entry.readings[0].reading, form) ? 0 : 600) }
        : [];
    });
  });

/** Romaji have one zu for ず and づ. */
const soundsAs = (reading: string, spoken: string): boolean =>
  isSameKanaReading(reading.replace(/づ/g, 'ず').replace(/ぢ/g, 'じ'), spoken);

interface Found {
  entry: Entry;
  rank: number;
}

/** 知らせた is 知らせる before it is 知る. */
function findForms(text: string, find: (plain: PlainForm) => readonly Found[]): Entry[] {
  const found = plainForms(text).flatMap((plain) =>
    find(plain).map(({ entry, rank }) => ({ entry, place: rank + plain.depth * 600 })),
  );
  return [...new Set(found.sort((a, b) => a.place - b.place).map(({ entry }) => entry))];
}

/** かって may be any verb that sounds so. */
const soundingSo = (dictionary: Dictionary, { form, wordClass }: PlainForm): Found[] =>
  dictionary.findByReading(form).flatMap((entry) => {
    const known = dictionary.readingOf(entry, form);
    return known && wordClass.test(known.tags) && !ABLE_VERBS.has(entry.written)
      ? { entry, rank: known.rank }
      : [];
  });

/** 行った isn't 行る, which people write やる. */
function spelledSo(dictionary: Dictionary, { form, wordClass }: PlainForm): Found[] {
  const { entry, known } = dictionary.meet(form, { wordClass }) ?? {};
  if (entry?.written !== form || !known || !wordClass.test(known.tags) || ABLE_VERBS.has(form)) return [];
  return [{ entry, rank: known.rank + (known.written === form ? 0 : 5000) }];
}

/** 食べさせられた is one word with its endings, and 小さい猫 is two. */
async function analyse({ dictionary, analyser }: WordSources, text: string): Promise<Entry[]> {
  const tokens = await analyser.read(text);
  // お待ちください is polite, and still 待つ.
  const [head, ...endings] = tokens[0]?.surface === 'お' ? tokens.slice(1) : tokens;
  if (!head || !isInflecting(head) || !endings.every(isEnding)) return [];
  // 食べ may become 食べ物.
  if (endings.length === 0 && /^(?:連用|未然)/.test(head.conjugationForm ?? '')) return [];
  const { surface, lemma = surface } = head;
  const wordClass = wordClassOf(head);
  const met = dictionary.meet(lemma, { wordClass });
  // In kana まって may be 待つ or 舞う, and お話しください is no word お話し.
  const others = [
    ...findPlain(dictionary, `${surface}${endings[0]?.surface ?? ''}`),
    ...(surface.startsWith('お') ? findPlain(dictionary, `${surface.slice(1)}ます`) : []),
  ];
  const found = new Set([...(met && wordClass.test(met.known.tags) ? [met.entry] : []), ...others]);
  return [...found].sort((a, b) => a.rank - b.rank);
}

const isInflecting = ({ pos, posDetail = [] }: StoredJapaneseToken): boolean =>
  /^(?:動詞|形容詞)$/.test(pos) || /^(?:サ変接続|形容動詞語幹)$/.test(posDetail[0] ?? '');

/** する, なる and いける can stand by themselves, too: 言わなければならない. What is written in kanji is a noun's end. */
const isEnding = ({ pos, posDetail: [detail = ''] = [], surface, lemma }: StoredJapaneseToken): boolean =>
  pos === '助動詞' ||
  (pos === '助詞' && /^(?:接続助詞|副助詞)/.test(detail)) ||
  (/^(?:非自立|接尾)$/.test(detail) && (pos !== '名詞' || isKanaText(surface))) ||
  /^(?:する|なる|ならない|いける|いけない)$/.test(lemma ?? surface);

const isHiragana = (text: string): boolean => isKanaText(text) && !containsKatakana(text);
