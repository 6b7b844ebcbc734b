import { getJlptLevelRank, isKanaOnly, seededShuffle } from '@wendle/common';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry, Reading } from '../dictionary/entry';
import { sensesOf } from '../dictionary/word-list';
import { type StudyWord, shortMeaning } from '../words/study-word';

/**
 * Meanings that a learner could take for the word's: of words of the same kind and about as hard, but none that is
 * right as well, or nearly so. One seed always draws the same.
 */
export function drawOtherMeanings(
  dictionary: Dictionary,
  word: StudyWord,
  count: number,
  seed: string,
): string[] {
  const near = findNearGlosses(dictionary, word);
  const meanings = [word.meaning];
  const peers = findPeers(dictionary, word).flatMap((lot) => seededShuffle(lot, seed));
  for (const { readings } of peers) {
    const meaning = shortMeaning(readings[0], word.language);
    const isNear = readings.flatMap(glossesOf).some((gloss) => near.has(gloss));
    if (meaning === '' || isNear || meanings.some((other) => sayTheSame(other, meaning))) continue;
    meanings.push(meaning);
    if (meanings.length > count) break;
  }
  return meanings.slice(1);
}

/** What many things are: a dog is an animal, too. */
const KINDS = new Set(
  (
    '人 人間 男 男性 女 女性 大人 子供 子ども 親 両親 家族 兄弟 友達 動物 鳥 魚 虫 植物 花 木 果物 野菜 食べ物 食料品 ' +
    '食事 料理 飲み物 お菓子 肉 物 品物 道具 機械 乗り物 車 服 洋服 着物 所 場所 建物 家 店 部屋 町 市 国 外国 世界 自然 ' +
    '色 形 数 字 文字 言葉 音 体 病気 仕事 季節 時 時間 時代 日 年 月 週 番号 気持ち 感情 こと 事 生き物'
  ).split(' '),
);

/** Words about as hard, in three lots: those of the same kind come first, so that no meaning stands out by its form. */
function findPeers({ entries }: Dictionary, { entry, language }: StudyWord): Entry[][] {
  const rank = getJlptLevelRank(entry?.level ?? 'N4');
  const kind = kindOf(entry);
  const [same, similar, others]: [Entry[], Entry[], Entry[]] = [[], [], []];
  for (const peer of entries) {
    const { written, level, isTaught, readings } = peer;
    const isPeer =
      isTaught &&
      Math.abs(getJlptLevelRank(level) - rank) <= 1 &&
      readings[0].translations[language] &&
      !KINDS.has(written);
    if (!isPeer) continue;
    const peerKind = kindOf(peer);
    if (peerKind === kind) same.push(peer);
    else if (SMALL_WORDS.has(peerKind) === SMALL_WORDS.has(kind)) similar.push(peer);
    else others.push(peer);
  }
  return [same, similar, others];
}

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
  return kinds?.find((kind) => kind !== 'verb' && kind !== 'no-adjective') ?? 'noun';
}

/** Whether one of the two texts says what the other says, perhaps more closely: "tea" and "black tea". */
function sayTheSame(one: string, other: string): boolean {
  const [pieces, otherPieces] = [piecesOf(one), piecesOf(other)];
  return pieces.some((piece) =>
    otherPieces.some((otherPiece) => holds(piece, otherPiece) || holds(otherPiece, piece)),
  );
}

/** Chinese and Korean put no blanks around what a longer word is made of. */
const holds = (text: string, part: string): boolean =>
  /^[\p{Script=Latin}\P{L}]+$/u.test(part) ? ` ${text} `.includes(` ${part} `) : text.includes(part);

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

const glossesOf = ({ definition, translations: { en = '' } }: Reading): string[] => [
  ...sensesOf(definition).flat().map(bare),
  ...piecesOf(en),
];

/** All that the word can mean, and what other words say beside that in one breath: "big" leads to "huge". */
function findNearGlosses(dictionary: Dictionary, { text, entry, meaning }: StudyWord): ReadonlySet<string> {
  // In kana alone it may be any word of that sound.
  const entries = [...(entry ? [entry] : []), ...(isKanaOnly(text) ? dictionary.findByReading(text) : [])];
  const own = new Set([
    ...piecesOf(meaning),
    ...entries.flatMap(({ readings }) => readings.flatMap(glossesOf)),
  ]);
  const senses = sensesByGloss(dictionary);
  return new Set([...own, ...[...own].flatMap((gloss) => senses.get(gloss)?.flat() ?? [])]);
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
