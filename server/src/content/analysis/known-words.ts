import {
  baseOfPotential,
  isKanaOnly,
  lemmaReadingOf,
  type StoredJapaneseToken,
  toHiragana,
} from '@wendle/common';
import { readExplainedWords, readOtherWords } from '../../dictionary/explained-words';
import { readWordList } from '../../dictionary/word-list';

/** How words are read, by spelling. */
export interface KnownReadings {
  /** Those that learners are taught, which a text keeps whole. */
  taught: ReadonlyMap<string, readonly string[]>;
  /** How these sound, in hiragana. */
  taughtSounds: ReadonlySet<string>;
  /** Those that are explained besides. */
  others: ReadonlyMap<string, readonly string[]>;
  /** All common words, which say whether a reading can be right. */
  listed: ReadonlyMap<string, readonly string[]>;
  /** Spellings that few people use: お握り. */
  rare: ReadonlySet<string>;
}

export async function readKnownReadings(): Promise<KnownReadings> {
  const [explained, others, list] = await Promise.all([
    readExplainedWords(),
    readOtherWords(),
    readWordList(),
  ]);
  const listed = list.flatMap(({ forms, reading }) => forms.map((written) => ({ written, reading })));
  return {
    taught: toReadings(explained),
    taughtSounds: new Set(explained.map(({ reading }) => toHiragana(reading))),
    // Who taps どこですか learns what どこ is.
    others: toReadings(others.filter(({ written }) => !/^(?:何|いくら|どこ)ですか$/.test(written))),
    listed: toReadings([...listed, ...MORE_READINGS]),
    rare: new Set(list.flatMap(({ rareForms }) => rareForms)),
  };
}

/** Words and readings that the list lacks. */
const MORE_READINGS = Object.entries({
  唐揚げ: 'からあげ',
  釣り人: 'つりびと',
  案内人: 'あんないにん',
  同一人物: 'どういつじんぶつ',
  大地震: 'おおじしん',
  短冊: 'たんざく',
  種: 'しゅ',
  主: 'あるじ',
  日本一: 'にっぽんいち',
  民: 'みん',
  夏中: 'なつじゅう',
  みそ汁: 'みそしる',
  地鶏: 'じどり',
  代引き: 'だいびき',
  番号札: 'ばんごうふだ',
  詰め物: 'つめもの',
}).map(([written, reading]) => ({ written, reading }));

function toReadings(words: readonly { written: string; reading: string }[]): Map<string, string[]> {
  const readings = new Map<string, string[]>();
  for (const { written, reading } of words) {
    readings.set(written, [...(readings.get(written) ?? []), toHiragana(reading)]);
  }
  return readings;
}

/** 預ける is あずける, whatever the analyser has heard. Affixes and numbers have sounds of their own. */
export function readAsKnown(
  token: StoredJapaneseToken,
  { taught, listed }: KnownReadings,
): StoredJapaneseToken {
  const { surface, lemma = surface, pos, posDetail: [detail = ''] = [] } = token;
  const [right] = taught.get(lemma) ?? listed.get(lemma) ?? [];
  const heard = lemmaReadingOf(token);
  const isOwn = pos === '接頭詞' || /^(?:接尾|数|固有名詞)$/.test(detail);
  // 弾ける is also what one can 弾く, and 反す is 反する.
  const words = [
    [lemma, heard],
    [baseOfPotential(lemma), baseOfPotential(heard)],
    [lemma, heard].map((form) => form.replace(/す$/, 'する')),
  ] as const;
  const canBe = words.some(([written = '', said = '']) =>
    [taught, listed].some((readings) => written && said && readings.get(written)?.includes(said)),
  );
  if (!right || !heard || isOwn || canBe || isKanaOnly(surface)) return token;
  let stem = 0;
  while (stem < surface.length && surface[stem] === lemma[stem]) stem++;
  const ending = toHiragana(surface.slice(stem));
  return { ...token, reading: right.slice(0, right.length - (lemma.length - stem)) + ending };
}
