import { getJlptLevelRank, hasKanji, isKanaOnly, seededShuffle } from '@wendle/common';
import type { Dictionary } from '../dictionary/dictionary';
import { type Entry, isSameWord, type Reading } from '../dictionary/entry';
import { sensesOf } from '../dictionary/word-list';
import type { Topic } from '../topics/topics';
import { type StudyWord, shortMeaning } from '../words/study-word';

interface Vocabulary {
  dictionary: Dictionary;
  topics: readonly Topic[];
}

/**
 * Meanings that a learner could take for the word's: of words of the same kind and about as hard, but none that is
 * right as well, or nearly so. One seed always draws the same.
 */
export function drawOtherMeanings(
  vocabulary: Vocabulary,
  word: StudyWord,
  count: number,
  seed: string,
): string[] {
  const own = findOwnGlosses(vocabulary.dictionary, word);
  const near = findNearGlosses(vocabulary.dictionary, own);
  const meanings: string[] = [];
  const said = [...own];
  const peers = findPeers(vocabulary, word).flatMap((lot) => seededShuffle(lot, seed));
  for (const { readings } of peers) {
    if (meanings.length === count) break;
    const meaning = shortMeaning(readings[0], word.language);
    const pieces = piecesOf(meaning);
    const isNear = readings.flatMap(glossesOf).some((gloss) => near.has(gloss));
    if (pieces.length === 0 || isNear || sayTheSame(said, pieces)) continue;
    meanings.push(meaning);
    said.push(...pieces);
  }
  return meanings;
}

/** What many things are: a dog is an animal, too. */
const KINDS = new Set(
  (
    '人 人間 男 男性 女 女性 大人 子供 子ども お子さん 親 両親 家族 兄弟 友達 動物 鳥 魚 虫 昆虫 植物 花 木 果物 野菜 食べ物 食料品 ' +
    '食事 料理 飲み物 お菓子 肉 物 品物 道具 器具 機械 乗り物 車 服 洋服 着物 所 場所 建物 家 店 部屋 町 市 国 外国 世界 自然 ' +
    '色 形 数 字 文字 言葉 音 体 臓器 病気 仕事 季節 時 時間 時代 日 年 月 週 番号 気持ち 感情 こと 事 生き物 公務員 役人'
  ).split(' '),
);

/**
 * Words about as hard, in lots. Those of the same kind come first, so that no meaning stands out by its form, and among
 * them the nearest, so that half a word isn't enough: beside 月曜日 stand other days of the week.
 */
function findPeers({ dictionary, topics }: Vocabulary, { entry, language }: StudyWord): Entry[][] {
  const rank = getJlptLevelRank(entry?.level ?? 'N4');
  const kind = kindOf(entry);
  const nearnessOf = entry ? measureNearness(topics, entry) : () => 0;
  const lots = new Map<number, Entry[]>();
  for (const peer of dictionary.entries) {
    const { written, level, isTaught, readings } = peer;
    const isPeer =
      isTaught &&
      Math.abs(getJlptLevelRank(level) - rank) <= 1 &&
      readings[0].translations[language] &&
      !KINDS.has(written);
    if (!isPeer) continue;
    const peerKind = kindOf(peer);
    const isSimilar = SMALL_WORDS.has(peerKind) === SMALL_WORDS.has(kind);
    const place = peerKind === kind ? nearnessOf(peer) : isSimilar ? -1 : -2;
    const lot = lots.get(place);
    if (lot) lot.push(peer);
    else lots.set(place, [peer]);
  }
  return [...lots].sort(([a], [b]) => b - a).map(([, lot]) => lot);
}

/**
 * By the kanji that two words share, and by whether a topic lists them together, as it does the days or the family, or
 * both are explained with the same note, as "red (the color)" and "blue (the color)".
 */
function measureNearness(topics: readonly Topic[], entry: Entry): (peer: Entry) => number {
  const kanji = [...new Set(entry.written)].filter(hasKanji);
  const field = new Set<Entry>();
  for (const { words, source } of topics) {
    const subtopicOf = (index: number) => source.words[index]?.subtopic;
    const place = words.findIndex((word) => isSameWord(word.entry, entry));
    if (place === -1) continue;
    for (const [index, word] of words.entries())
      if (subtopicOf(index) === subtopicOf(place)) field.add(word.entry);
  }
  const notes = notesOf(entry);
  const isAkin = (peer: Entry) => field.has(peer) || notesOf(peer).some((note) => notes.includes(note));
  return (peer) =>
    kanji.filter((character) => peer.written.includes(character)).length + (isAkin(peer) ? 1 : 0);
}

/** Words that only stand with a negative say nearly the same. */
const notesOf = ({ readings: [{ translations }] }: Entry): string[] =>
  translations.en?.match(/\((?!with a negative)[^)]*\)/g) ?? [];

/** Kinds with few words each, which explain how a word is used as much as what it means. */
const SMALL_WORDS = new Set(
  'adjectival adverb auxiliary conjunction counter expression interjection numeral particle prefix pronoun suffix'.split(
    ' ',
  ),
);

/** Parts of speech are written as "godan verb" or "noun, suru verb". */
function kindOf(entry: Entry | null): string {
  const [main] = entry?.readings ?? [];
  const { en = main?.definition ?? '' } = main?.translations ?? {};
  // 連絡 is counted among the verbs, but is explained as a noun.
  if (en.startsWith('to ')) return 'verb';
  const kinds = entry?.partOfSpeech?.split(', ').map((kind) => kind.split(' ').at(-1) ?? kind);
  const telling = kinds?.filter((kind) => kind !== 'verb' && kind !== 'no-adjective') ?? [];
  return telling.find((kind) => kind !== 'expression') ?? telling[0] ?? 'noun';
}

/** Whether something is said on both sides, perhaps more closely on one: "tea" and "black tea". */
const sayTheSame = (pieces: readonly string[], others: readonly string[]): boolean =>
  pieces.some((piece) => others.some((other) => holds(piece, other) || holds(other, piece)));

/** "Returning home" holds "return". Chinese and Korean put no blanks around what a longer word is made of. */
const holds = (text: string, part: string): boolean =>
  text.includes(part) && (` ${text}`.includes(` ${part}`) || !/^[\p{Script=Latin}\P{L}]+$/u.test(part));

const piecesOf = (meaning: string): string[] =>
  withoutNotes(meaning)
    .split(/[,;、，；]/)
    .map(bare)
    .filter(Boolean);

const withoutNotes = (text: string): string => text.replace(/[(（][^)）]*[)）]/g, '');

/** "To meet (someone)" and "meet" say the same. */
const bare = (gloss: string): string =>
  withoutNotes(gloss.toLowerCase())
    .trim()
    .replace(/^(to be|to|an?|the) /, '');

const glossesOf = ({ definition, translations: { en = '' } }: Reading): string[] =>
  [...sensesOf(definition).flat().map(bare), ...piecesOf(en)].filter(Boolean);

/** All that the word can mean. */
function findOwnGlosses(dictionary: Dictionary, { text, entry, meaning }: StudyWord): string[] {
  // In kana alone it may be any word of that sound.
  const entries = [...(entry ? [entry] : []), ...(isKanaOnly(text) ? dictionary.findByReading(text) : [])];
  return [...piecesOf(meaning), ...entries.flatMap(({ readings }) => readings.flatMap(glossesOf))];
}

/** With what other words say beside that in one breath: "big" leads to "huge". */
function findNearGlosses(dictionary: Dictionary, own: readonly string[]): ReadonlySet<string> {
  const senses = sensesByGloss(dictionary);
  return new Set([...own, ...own.flatMap((gloss) => senses.get(gloss)?.flat() ?? [])]);
}

const indexes = new WeakMap<Dictionary, ReadonlyMap<string, string[][]>>();

/** The senses that each gloss stands in. */
function sensesByGloss(dictionary: Dictionary): ReadonlyMap<string, string[][]> {
  const known = indexes.get(dictionary);
  if (known) return known;
  const index = new Map<string, string[][]>();
  for (const { definition } of dictionary.entries.flatMap(({ readings }) => readings)) {
    for (const glosses of sensesOf(definition)) {
      const sense = glosses.map(bare);
      for (const gloss of sense) {
        const senses = index.get(gloss);
        if (senses) senses.push(sense);
        else index.set(gloss, [sense]);
      }
    }
  }
  indexes.set(dictionary, index);
  return index;
}
