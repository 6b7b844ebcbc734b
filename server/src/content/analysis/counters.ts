import { hasKanji } from '@wendle/common';
import { joinCounter, readNumber } from './numbers';

/** Counted things that are words of their own, by counter and number. */
const COUNTED_WORDS = new Map<string, Readonly<Record<number, string>>>([
  ['人', { 1: 'ひとり', 2: 'ふたり' }],
  [
    '日',
    {
      1: 'いちにち',
      2: 'ふつか',
      3: 'みっか',
      4: 'よっか',
      5: 'いつか',
      6: 'むいか',
      7: 'なのか',
      8: 'ようか',
      9: 'ここのか',
      10: 'とおか',
      14: 'じゅうよっか',
      20: 'はつか',
      24: 'にじゅうよっか',
    },
  ],
  ['歳', { 20: 'はたち' }],
  ['才', { 20: 'はたち' }],
  ['晩', { 1: 'ひとばん', 2: 'ふたばん' }],
]);

export const findCountedWord = (value: number | null, counter: string): string | undefined =>
  value === null ? undefined : COUNTED_WORDS.get(counter)?.[value];

/** Counters that the analyser also takes for nouns, or reads as such: 何杯も, 三行, 四時の間. */
export const COUNTER_READINGS = new Map(
  Object.entries({
    月: 'がつ',
    時: 'じ',
    行: 'ぎょう',
    杯: 'はい',
    着: 'ちゃく',
    羽: 'わ',
    曲: 'きょく',
    号: 'ごう',
    号室: 'ごうしつ',
    号車: 'ごうしゃ',
    世紀: 'せいき',
    種類: 'しゅるい',
    部屋: 'へや',
    文字: 'もじ',
  }),
);

/** Words that count with ひと and ふた: 一皿, 二箱. */
const COUNTED_WITH_HITO = new Set(
  '部屋 口 皿 袋 箱 切れ 粒 束 通り 房 株 桁 揃い 握り つかみ 鍋 匙 さじ'.split(' '),
);

export const isCountedWithHito = (counter: string): boolean => COUNTED_WITH_HITO.has(counter);

const HOURS = { よん: 'よ', なな: 'しち', きゅう: 'く' };

/** Counters before which four, seven and nine take their short forms. */
const SHORT_FORMS = new Map<string, Readonly<Record<string, string>>>([
  ['人', { よん: 'よ' }],
  ['年', { よん: 'よ' }],
  ['年間', { よん: 'よ' }],
  ['年生', { よん: 'よ' }],
  ['時', HOURS],
  ['時半', HOURS],
  ['時間', HOURS],
  ['月', { ...HOURS, よん: 'し' }],
  ['日', { なな: 'しち', きゅう: 'く' }],
]);

/** What a number and its counter become when they are said together, as 三本: さん, ぼん. */
export function sayCounted(
  number: string,
  counter: { surface: string; reading: string },
): [number: string, counter: string] {
  if (isCountedWithHito(counter.surface)) {
    return [{ いち: 'ひと', に: 'ふた' }[number] ?? number, counter.reading];
  }
  const short = Object.entries(SHORT_FORMS.get(counter.surface) ?? {}).find(([long]) =>
    number.endsWith(long),
  );
  const spoken = short ? number.slice(0, -short[0].length) + short[1] : number;
  if (/[さな]ん$/.test(spoken) && counter.surface === '階') return [spoken, 'がい'];
  // 三軒 is さんげん, but 三件 さんけん; 三杯 is さんばい, but 三敗 さんぱい.
  if (/ん$/.test(spoken) && /^[件戦銭]$/.test(counter.surface)) return [spoken, counter.reading];
  if (/ん$/.test(spoken) && counter.surface === '敗') return [spoken, 'ぱい'];
  // Borrowed words keep their sounds but for ten of them: 一ページ is いちページ, 十ページ じゅっページ.
  const isBorrowed = !hasKanji(counter.surface) && /^[かきくけこぱぴぷぺぽ]/.test(counter.reading);
  if (isBorrowed) return [spoken.replace(/じゅう$/, 'じゅっ'), counter.reading];
  return joinCounter(spoken, counter.reading);
}

/** A date or a time that is written in digits alone. */
export const readCount = (value: number, surface: string, reading: string): string =>
  findCountedWord(value, surface) ?? sayCounted(readNumber(value), { surface, reading }).join('');
