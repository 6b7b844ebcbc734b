import type { AccentPhrase } from './accent-phrases';
import type { SpokenToken } from './spoken-token';

/** These take every fall away: 歴史的, 十年ぶり. */
const FLAT_SUFFIXES =
  /^([的語屋中目性用側地感品金方化型式場製産風別科課代色書派病村]|行き|向け|付き|つき|ぶり|どおり|ごろ)$/;

/** These leave a phrase as it is. */
const TITLES = /^(さん|ちゃん|くん|君|様|さま|殿|氏)$/;

/** Where a noun falls with a suffix. Most fall at the noun's end: 科学者. */
export function withSuffix({ length, accent }: AccentPhrase, { token }: SpokenToken): number {
  const { surface, posDetail = [] } = token;
  // 降りそうだ
  if (posDetail.includes('助動詞語幹')) return accent > 0 ? length + 1 : 0;
  if (TITLES.test(surface)) return accent;
  if (FLAT_SUFFIXES.test(surface)) return 0;
  if (surface === 'だらけ') return length + 1;
  if (surface === 'さ') return accent > 0 ? Math.max(1, accent - 1) : 0;
  return surface === 'たち' && accent > 0 ? accent : length;
}

/** Where a number falls with what it counts. Most fall at the number's end: 二本, 百円. */
export function withCounter(
  { tokens, length }: AccentPhrase,
  { token, morae }: SpokenToken,
  own: number,
): number {
  const { surface } = token;
  const number = tokens.map(({ token }) => token.surface).join('');
  const fits = ([counters, numbers]: CounterRule) => counters.test(surface) && numbers.test(number);
  if (number === '何') return 1;
  if (FLAT.some(fits)) return 0;
  if (FALLING_AT_END.some(fits)) return length + morae.length;
  if (FALLING_AFTER_FIRST.some(fits)) return length + 1;
  // メートル and 世紀 are words by themselves.
  return length + (/^[ァ-ー]+$|^世紀$/.test(surface) ? own || 1 : 0);
}

/** A counter, and the ends of the numbers with which it falls so. */
type CounterRule = readonly [counters: RegExp, numbers: RegExp];

/** 三階, 五年, 五本, 一匹 */
const FLAT: readonly CounterRule[] = [
  [/^([階倍日代]|.+目)$/, /./],
  [/^年$/, /[三四五九3459]$/],
  [/^円$/, /[三四十]$/],
  [/^[本枚台匹杯冊]$/, /[五5]$/],
  [/^[匹冊]$/, /[一六八十1680]$/],
];

/** 六月, 一度 */
const FALLING_AT_END: readonly CounterRule[] = [
  [/^月$/, /[^三五九359]$/],
  [/^度$/, /^[一二12]$/],
];

/** 二か月, 三時間, 四人 */
const FALLING_AFTER_FIRST: readonly CounterRule[] = [
  [/^([かヶカケ]|時間|分間|年間|年生|週間|回|号室|丁目)/, /./],
  [/^人$/, /[^九十90]$/],
];
