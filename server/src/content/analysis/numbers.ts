const DIGITS = '〇一二三四五六七八九';
const DIGIT_READINGS = ['', 'いち', 'に', 'さん', 'よん', 'ご', 'ろく', 'なな', 'はち', 'きゅう'];
const UNITS = [
  { unit: 1000, sign: '千', reading: 'せん' },
  { unit: 100, sign: '百', reading: 'ひゃく' },
  { unit: 10, sign: '十', reading: 'じゅう' },
];
const MYRIADS = [
  { unit: 1_000_000_000_000, sign: '兆', reading: 'ちょう' },
  { unit: 100_000_000, sign: '億', reading: 'おく' },
  { unit: 10_000, sign: '万', reading: 'まん' },
];

/** The value of a number in kanji or Arabic digits; null for anything else, as 何. */
export function parseNumber(text: string): number | null {
  const digits = text
    .normalize('NFKC')
    .replace(/,/g, '')
    .replace(/[〇一二三四五六七八九]/g, (sign) => String(DIGITS.indexOf(sign)));
  if (/^\d+$/.test(digits)) return Number(digits);
  for (const { unit, sign } of [...MYRIADS, ...UNITS]) {
    const [before = '', after] = digits.split(sign);
    if (after === undefined) continue;
    const count = before === '' ? 1 : parseNumber(before);
    const rest = after === '' ? 0 : parseNumber(after);
    return count === null || rest === null ? null : count * unit + rest;
  }
  return null;
}

/** How a number below a hundred is written out: 二十四. */
export function writeNumber(value: number): string {
  const tens = Math.floor(value / 10);
  const ones = value % 10;
  return `${tens > 1 ? DIGITS[tens] : ''}${tens > 0 ? '十' : ''}${ones > 0 ? DIGITS[ones] : ''}`;
}

/** How a whole number below 10¹⁶ is read, in hiragana. */
export function readNumber(value: number): string {
  if (value === 0) return 'ゼロ';
  let rest = value;
  let reading = '';
  for (const { unit, reading: name } of MYRIADS) {
    const count = Math.floor(rest / unit);
    // 千 is せん, but 一千万 いっせんまん.
    const counted = count === 1000 ? 'いっせん' : readBelowTenThousand(count);
    if (count > 0) reading += joinCounter(counted, name).join('');
    rest %= unit;
  }
  return reading + readBelowTenThousand(rest);
}

function readBelowTenThousand(value: number): string {
  let rest = value;
  let reading = '';
  for (const { unit, reading: name } of UNITS) {
    const count = Math.floor(rest / unit);
    if (count > 0) reading += count === 1 ? name : joinCounter(DIGIT_READINGS[count] ?? '', name).join('');
    rest %= unit;
  }
  return reading + (DIGIT_READINGS[rest] ?? '');
}

/** What a number and the counter behind it become when they are said together: さん, ほん → さん, ぼん. */
export function joinCounter(number: string, counter: string): [string, string] {
  const doubling = /^[かきくけこはひふへほ]/.test(counter)
    ? /(いち|ろく|はち|じゅう|[ひびぴ]ゃく)$/
    : /(いち|はち|じゅう)$/;
  const canDouble = /^(?!へい|すう)[かきくけこさしすせそたちつてとはひふへほ]/.test(counter);
  if (canDouble && doubling.test(number)) {
    return [`${number.slice(0, -1)}っ`, counter.replace(/^[はひふへほ]/, (kana) => shift(kana, 2))];
  }
  if (/[さなせぜま]ん$/.test(number)) {
    if (/^(ふん|はく|はつ|へん|ほ$)/.test(counter)) return [number, shift(counter, 2)];
    if (/^(ほん|ひき|はい|ひゃく|ひょう|せん$|そく|けん)/.test(counter)) return [number, shift(counter, 1)];
  }
  if (number.endsWith('よん') && counter.startsWith('ふん')) return [number, shift(counter, 2)];
  return [number, counter];
}

/** In the kana table, a voiced sound stands one place behind its plain one, and ぱ two behind は. */
const shift = (kana: string, places: number) =>
  String.fromCharCode(kana.charCodeAt(0) + places) + kana.slice(1);
