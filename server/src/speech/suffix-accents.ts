import type { AccentPhrase } from './accent-phrases';
import type { SpokenToken } from './spoken-token';

/** These take every fall away: 歴史的, 十年ぶり, 三日後. */
const FLAT_SUFFIXES =
  /^([的語屋中げ鏡目性用側感品金方化型式場製産風別科課代色書派病村家後上順系版制先流分便発着党玉症体証状表票教法]|行き|向け|付き|つき|ぶり|どおり|ごろ|おきに?|すぎ|過ぎ|並み|気味|っ(?:ぱな|放)し)$/;

/** These leave a phrase as it is, and those that fall at their end without a fall: 山田さん, 弟さん. */
const isTitle = (suffix: string): boolean => /^(さん|ちゃん|くん|君|様|さま|殿|氏)$/.test(suffix);

export const isSuffix = (word: string): boolean => isTitle(word) || FLAT_SUFFIXES.test(word);

/** Where a noun falls with a suffix. Most fall at the noun's end: 科学者. */
export function withSuffix({ tokens, length, accent }: AccentPhrase, { token, morae }: SpokenToken): number {
  const { surface, posDetail = [] } = token;
  if (posDetail.includes('助動詞語幹')) {
    // 行くそうだ is what one hears, 降りそうだ what one sees.
    const isHeard = tokens.at(-1)?.token.conjugationForm === '基本形';
    return isHeard ? accent || length + 1 : accent > 0 ? length + 1 : 0;
  }
  if (isTitle(surface)) return accent === length ? 0 : accent;
  if (FLAT_SUFFIXES.test(surface)) return 0;
  if (surface === 'さ') return accent > 0 ? Math.max(1, accent - 1) : 0;
  if (surface === 'たち' && accent > 0) return accent;
  // 泥だらけ, 米作り
  return morae.length > 2 ? length + 1 : length;
}

/** Where a number falls with what it counts. Most fall at the number's end: 二本, 百円, 何回. */
export function withCounter(
  { tokens, length }: AccentPhrase,
  { token, morae }: SpokenToken,
  own: number,
): number {
  const { surface } = token;
  const number = tokens.map(({ token }) => token.surface).join('');
  const fits = ([counters, numbers]: CounterRule) => counters.test(surface) && numbers.test(number);
  if (FLAT.some(fits)) return 0;
  if (FALLING_AT_END.some(fits)) return length + morae.length;
  // 時間, 年生 and キロ are words by themselves.
  const isWord = morae.length > 2 || /^[ァ-ー]+$/.test(surface) || FALLING_AFTER_FIRST.some(fits);
  return length + (isWord ? own || 1 : 0);
}

/** A counter, and the ends of the numbers with which it falls so. */
type CounterRule = readonly [counters: RegExp, numbers: RegExp];

/** 三階, 五年, 五本, 二人前 */
const FLAT: readonly CounterRule[] = [
  [/^([階倍代]|.+目|人前|番線)$/, /./],
  [/^日$/, /[^何]$/],
  [/^年$/, /[三四五九3459]$/],
  [/^円$/, /[三四十34]$|[1-9]0$/],
  [/^[本枚台匹杯冊]$/, /[五5]$/],
];

/** 六月, 一度, 一匹 */
const FALLING_AT_END: readonly CounterRule[] = [
  [/^月$/, /[^三五九何359]$/],
  [/^度$/, /^[一二12]$/],
  [/^[匹冊足着]$/, /[一六八十1680]$/],
];

/** 三回, 四人, 二か所 */
const FALLING_AFTER_FIRST: readonly CounterRule[] = [
  [/^[かヶカケ]/, /./],
  [/^回$/, /[^何]$/],
  [/^人$/, /[^九十何90]$/],
];
