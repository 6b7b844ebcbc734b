import { hasKanji, isKanaOnly, isKanaText, isKanjiCharacter, type StoredJapaneseToken } from '@wendle/common';
import type { Analyser } from '../content/analysis/analyser';
import { orderOf } from '../words/learning-order';
import { ABLE_VERBS } from './able-verbs';
import type { Dictionary, KnownReading } from './dictionary';
import type { Entry, Reading } from './entry';
import { findKanji } from './kanji-facts';
import { type PlainForm, plainForms } from './plain-forms';
import { indexOf } from './search-index';
import { isHiragana } from './search-scores';
import { soundKey, soundKeys, spellAsTyped } from './sound-key';
import { wordClassOf } from './word-class';

export interface WordSources {
  dictionary: Dictionary;
  analyser: Analyser;
}

/** The entry of a text, or of the word that it is a form of. */
export const findInAnyForm = async (sources: WordSources, text: string): Promise<Entry | null> =>
  sources.dictionary.find(text) ?? (await findInflected(sources, text))[0] ?? null;

/** The words whose form stands there: 食べました is 食べる. The analyser is asked for rarer forms, but lacks rare words. */
export async function findInflected(sources: WordSources, text: string): Promise<Entry[]> {
  const { dictionary } = sources;
  const plain = await findPlain(dictionary, text);
  if (plain.length > 0 || dictionary.find(text)) return plain;
  const polite = findPolite(dictionary, text);
  if (polite) return [polite];
  const analysed = await analyse(sources, text);
  return analysed.length > 0 ? analysed : findForms(text, (form) => spelledSo(dictionary, form, text));
}

/** お寿司 is 寿司, and ご出身 is 出身. */
export function findPolite(dictionary: Dictionary, text: string): Entry | null {
  const noun = /^[おご御]/.test(text) ? text.slice(1) : '';
  const entry = hasKanji(noun) ? dictionary.find(noun) : null;
  const [main] = entry?.readings ?? [];
  return entry && main?.translations.en && /\bn\b/.test(main.tags) ? entry : null;
}

/** 火车站 has a character that Japanese doesn't have. */
export const hasOnlyJapaneseKanji = (text: string): boolean =>
  Array.from(text).every(
    (character) =>
      !isKanjiCharacter(character) || UNLISTED.includes(character) || findKanji(character) !== null,
  );

/** What the list of characters lacks: old ones of names, as in 髙橋, and the nought of 二〇二六年. */
const UNLISTED = '髙𠮷昻靑淸〇';

/**
 * Whether the text is a word that learners know, however much it looks like a form of another: うるし is 漆 and not 売る
 * with し, and "takushi" is タクシー. But a plain ending tells more: "deta" is 出る, though データ is written so, too.
 */
export function isWordItself(
  dictionary: Dictionary,
  kana: string,
  { isRomaji }: { isRomaji: boolean },
): boolean {
  const isExplained = readingsLike(dictionary, kana).some((reading) => {
    const typed = spellAsTyped(reading);
    const isShortened = isRomaji && typed.length > kana.length;
    if (!isShortened && typed !== kana) return false;
    // A level's words that sound exactly so come first anyhow, and きたい may still be 来たい.
    return dictionary
      .findByReading(reading)
      .some(({ isLevelListed, readings: [main] }) => main.translations.en && (isShortened || !isLevelListed));
  });
  // Nobody means 可憐だ by "karenda".
  const isForm = ({ form, depth, wordClass }: PlainForm) =>
    depth === 0 &&
    dictionary.findByReading(form).some((entry) => {
      const { tags = '' } = dictionary.readingOf(entry, form) ?? {};
      return entry.isLevelListed && wordClass.test(tags) && !/\badj-na\b/.test(tags);
    });
  return isExplained && !plainForms(kana).some(isForm);
}

/** What the endings tell by themselves, an everyday word first: わかった is 分かる before it is 分かつ. */
const findPlain = (dictionary: Dictionary, text: string): Promise<Entry[]> =>
  findForms(text, (plain) =>
    isHiragana(plain.form) ? soundingSo(dictionary, plain) : spelledSo(dictionary, plain, text),
  );

/** The same for what was written in romaji, which leave out long vowels: "benkyo shita" is 勉強した. */
export const findSpoken = (dictionary: Dictionary, kana: string): Promise<Entry[]> =>
  findForms(kana, (plain) =>
    readingsLike(dictionary, plain.form).flatMap((reading) => {
      const behind = spellAsTyped(reading) === plain.form ? 0 : DERIVED;
      const found = soundingSo(dictionary, { ...plain, form: reading });
      return found.map((word) => ({ ...word, behind: word.behind + behind }));
    }),
  );

/** Of every word that sounds so when long vowels don't count. */
function readingsLike({ entries }: Dictionary, spoken: string): string[] {
  const key = soundKey(spoken);
  const places = indexOf(entries).sounding(key);
  const readings = places.flatMap((place) => entries[place]?.readings.map(({ reading }) => reading) ?? []);
  return [...new Set(readings)].filter((reading) => soundKeys(reading).includes(key));
}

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
    found.map(async ({ entry, known, behind }) => ({ entry, place: behind + (await easeOf(entry, known)) })),
  );
  return [...new Set(places.sort((a, b) => a.place - b.place).map(({ entry }) => entry))];
}

/** Newspapers write 着る more than 来る, which beginners learn first. */
async function easeOf({ written }: Entry, { level, rank }: Reading): Promise<number> {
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
  const ending = text.slice(kept);
  // 刺される tells what is done to somebody, and nothing of 刺さる.
  const isUnlikely = form.endsWith('る')
    ? /^れ(?!ば)/.test(ending)
    : /\bvi\b/.test(known.tags) &&
      /^(?:[わかがさたなばま]れ|[えけげせてねべめ](?!ば))/.test(ending) &&
      hasLonger(dictionary, form, text.slice(0, kept + 1));
  return [{ entry, known, behind: rarity(entry, known, depth) - (isUnlikely ? kept - 5 : kept) * 1000 }];
}

/** Nobody does 止む or 空く: 止まれない is 止まる, and 空けて is 空ける. */
function hasLonger(dictionary: Dictionary, form: string, start: string): boolean {
  const longer = dictionary.find(`${start}る`);
  return Boolean(longer?.readings[0].translations.en) && longer?.written !== form;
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
