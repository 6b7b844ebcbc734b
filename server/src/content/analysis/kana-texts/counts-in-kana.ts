import { findCountedWord, readCount, sayCounted } from '../counters';
import { readNumber, writeNumber } from '../numbers';

export interface SpokenWord {
  written: string;
  /** In hiragana. */
  sound: string;
}

export const toWords = (pairs: string): SpokenWord[] =>
  pairs.split(' ').map((pair) => {
    const [written = '', sound = ''] = pair.split(':');
    return { written, sound };
  });

/** By themselves, and as they sound before units and some counters. A single kana is hardly ever a number. */
const SINGLE_NUMBERS = toWords(
  '一:いち 三:さん 四:よん 六:ろく 七:なな 七:しち 八:はち 九:きゅう 十:じゅう 十:じゅっ 十:じっ 百:ひゃく 百:ひゃっ 千:せん 一万:いちまん',
);

const UNITS = [
  { unit: 10, sign: '十' },
  { unit: 100, sign: '百' },
  { unit: 1000, sign: '千' },
  { unit: 10_000, sign: '万' },
];

export const NUMBERS: readonly SpokenWord[] = [
  ...SINGLE_NUMBERS,
  ...[2, 3, 4, 5, 6, 7, 8, 9].flatMap((count) =>
    UNITS.map(({ unit, sign }) => ({ written: writeNumber(count) + sign, sound: readNumber(count * unit) })),
  ),
];

export const MONTHS: readonly SpokenWord[] = Array.from({ length: 12 }, (_, index) => ({
  written: `${writeNumber(index + 1)}月`,
  sound: readCount(index + 1, '月', 'がつ'),
}));

export const COUNTERS = toWords(
  '時:じ 分:ふん 秒:びょう 時間:じかん 日間:にちかん 週間:しゅうかん か月:かげつ 年:ねん 年間:ねんかん 人:にん 名:めい 歳:さい 円:えん 本:ほん 枚:まい 冊:さつ 個:こ 匹:ひき 台:だい 杯:はい 階:かい 回:かい 番:ばん 番目:ばんめ 度:ど 足:そく 年生:ねんせい 月:がつ 日:にち',
);

/** As they sound behind some numbers, which may stand there as digits: 10ぷん, 3びき. */
export const VOICED_COUNTERS = toWords(
  '分:ぷん 本:ぽん 本:ぼん 匹:ぴき 匹:びき 杯:ぱい 杯:ばい 階:がい 足:ぞく',
);

/** From 一本 to 九十九本, and 何本. */
export function listCounts(): { number: SpokenWord; counter: SpokenWord }[] {
  const numbers = Array.from({ length: 99 }, (_, index) => index + 1).map((value) => ({
    value,
    written: writeNumber(value),
    sound: readNumber(value),
  }));
  return COUNTERS.flatMap(({ written: surface, sound: reading }) =>
    [...numbers, { value: null, written: '何', sound: 'なん' }].flatMap(({ value, written, sound }) => {
      // 二日 is a word of its own, and so is 二月.
      const isWord =
        value !== null &&
        (surface === '月' || (value <= 10 && findCountedWord(value, surface) !== undefined));
      if (isWord) return [];
      const [number, counter] = sayCounted(sound, { surface, reading });
      return { number: { written, sound: number }, counter: { written: surface, sound: counter } };
    }),
  );
}
