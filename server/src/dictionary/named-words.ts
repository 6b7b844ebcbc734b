import {
  isKanaOnly,
  isKanaText,
  isKanjiCharacter,
  isSameKanaReading,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { Analyser } from '../content/analyser';
import { orderOf } from '../words/learning-order';
import { ABLE_VERBS } from './able-verbs';
import type { Dictionary, KnownReading } from './dictionary';
import type { Entry, Reading } from './entry';
import { findKanji } from './kanji-facts';
import { type PlainForm, plainForms } from './plain-forms';
import { indexOf } from './search-index';
import { isHiragana } from './search-scores';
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
  const plain = await findPlain(sources.dictionary, text);
  return plain.length > 0 || sources.dictionary.find(text) ? plain : analyse(sources, text);
}

/** 火车站 has a character that Japanese doesn't have. */
export const hasOnlyJapaneseKanji = (text: string): boolean =>
  Array.from(text).every(
    (character) =>
      !isKanjiCharacter(character) || UNLISTED.includes(character) || findKanji(character) !== null,
  );

/** What the list of characters lacks: old ones of names, as in 髙橋, and the nought of 二〇二六年. */
const UNLISTED = '髙𠮷昻靑淸〇';

/** What the endings tell by themselves, an everyday word first: わかった is 分かる before it is 分かつ. */
const findPlain = (dictionary: Dictionary, text: string): Promise<Entry[]> =>
  findForms(text, (plain) =>
    isHiragana(plain.form) ? soundingSo(dictionary, plain) : spelledSo(dictionary, plain, text),
  );

/** The same for what was written in romaji, which leave out long vowels: "benkyo shita" is 勉強した. */
export const findSpoken = (dictionary: Dictionary, kana: string): Promise<Entry[]> =>
  findForms(kana, (plain) =>
    indexOf(dictionary.entries)
      .sounding(soundKey(plain.form))
      .flatMap((place) => {
        const entry = dictionary.entries[place];
        const [known] = entry?.readings ?? [];
        if (!entry || !known) return [];
        const isExact = soundsAs(known.reading, plain.form);
        return { entry, known, behind: behindInKana(entry, plain) + (isExact ? 0 : DERIVED) };
      }),
  );

/** Romaji have one zu for ず and づ. */
const soundsAs = (reading: string, spoken: string): boolean =>
  isSameKanaReading(reading.replace(/づ/g, 'ず').replace(/ぢ/g, 'じ'), spoken);

interface Found extends KnownReading {
  /** By how much a likelier word goes before it; a level is a hundred. */
  behind: number;
}

async function findForms(text: string, find: (plain: PlainForm) => readonly Found[]): Promise<Entry[]> {
  const found = plainForms(text).flatMap((plain) =>
    find(plain).filter(
      ({ entry, known }) => plain.wordClass.test(known.tags) && !ABLE_VERBS.has(entry.written),
    ),
  );
  const places = await Promise.all(
    found.map(async ({ entry, known, behind }) => ({ entry, place: behind + (await easeOf(known)) })),
  );
  return [...new Set(places.sort((a, b) => a.place - b.place).map(({ entry }) => entry))];
}

/** Newspapers write 着る more than 来る, which beginners learn first. */
async function easeOf({ written, level, rank }: Reading): Promise<number> {
  const order = level && (await orderOf(level));
  return order ? rank + (33 * (order.get(written) ?? order.size)) / order.size : rank;
}

/** かって may be any verb that sounds so. */
const soundingSo = (dictionary: Dictionary, plain: PlainForm): Found[] =>
  dictionary.findByReading(plain.form).flatMap((entry) => {
    const known = dictionary.readingOf(entry, plain.form);
    return known ? { entry, known, behind: behindInKana(entry, plain) } : [];
  });

/** しらせた is 知らせる before it is 知る, and くれた rather くれる, which people write in kana, than 暮れる. */
const behindInKana = ({ written }: Entry, { form, depth }: PlainForm): number =>
  depth * DERIVED - (written === form ? 150 : 0);

const DERIVED = 600;

/** 減らせる is a form of 減らす, which has more of it than 減る. */
function spelledSo(dictionary: Dictionary, { form, wordClass, depth }: PlainForm, text: string): Found[] {
  const { entry, known } = dictionary.meet(form, { wordClass }) ?? {};
  if (entry?.written !== form || !known) return [];
  const differs = Array.from(form).findIndex((character, place) => character !== text[place]);
  const kept = differs < 0 ? form.length : differs;
  // 刺される tells what is done to somebody, and nothing of 刺さる. But nobody does 止む, and 止まれない is 止まる.
  const isUnlikely = form.endsWith('る')
    ? /^れ(?!ば)/.test(text.slice(kept))
    : /\bvi\b/.test(known.tags) &&
      /^[わかがさたなばま]れ/.test(text.slice(kept)) &&
      dictionary.find(`${text.slice(0, kept + 1)}る`) !== null;
  return [{ entry, known, behind: rarity(entry, known, depth) - (isUnlikely ? kept - 4 : kept) * 1000 }];
}

/**
 * People write 行る やる and 反す 返す, but 出来る as well as できる. And 変わらない is a word by itself to dictionaries
 * alone.
 */
function rarity(entry: Entry, { written, level }: Reading, depth: number): number {
  const isSeldomSo =
    entry.rareForms.includes(entry.written) || (entry.written !== written && !isKanaOnly(written));
  if (isSeldomSo || (level === null && written.endsWith('ない'))) return 5000;
  // 弾けます is rather 弾く than 弾ける, and 聞かせる has little to do with 聞かす.
  return level === null ? 1000 + Math.min(depth, 1) * 500 : 0;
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
  // お話しください is no word お話し.
  const polite = surface.startsWith('お') ? await findPlain(dictionary, `${surface.slice(1)}ます`) : [];
  const plain = await findPlain(dictionary, `${surface}${endings[0]?.surface ?? ''}`);
  const met = dictionary.meet(lemma, { wordClass });
  const isMet = met && wordClass.test(met.known.tags);
  return [...new Set([...plain, ...polite, ...(isMet ? [met.entry] : [])])];
}

const isInflecting = ({ pos, posDetail = [] }: StoredJapaneseToken): boolean =>
  /^(?:動詞|形容詞)$/.test(pos) || /^(?:サ変接続|形容動詞語幹)$/.test(posDetail[0] ?? '');

/** する, なる and いける can stand by themselves, too: 言わなければならない. What is written in kanji is a noun's end. */
const isEnding = ({ pos, posDetail: [detail = ''] = [], surface, lemma }: StoredJapaneseToken): boolean =>
  pos === '助動詞' ||
  pos === '助詞' ||
  (/^(?:非自立|接尾)$/.test(detail) && (pos !== '名詞' || isKanaText(surface))) ||
  /^(?:する|なる|ならない|いける|いけない)$/.test(lemma ?? surface);
