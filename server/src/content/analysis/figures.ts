import { readCount } from './counters';
import { joinCounter, parseNumber, readNumber } from './numbers';

type Figure = [form: RegExp, read: (...parts: string[]) => string];

/** Digits with signs between them, which people read as one: 1,200, 0.5, 9:30, 10/5(木), 090-1234-5678. */
const FIGURES = (
  [
    [
      /(\d{4})([/.-])(\d{1,2})\2(\d{1,2})/,
      (year, _, ...day) => readCount(Number(year), '年', 'ねん') + readDate(...day),
    ],
    [
      /(0\d{1,4}-\d{1,4}-\d{3,4}|\d{3}-\d{4})/,
      (groups) =>
        groups
          .split('-')
          .map((group) => readDigits(group))
          .join('の'),
    ],
    [/(\d{1,2}):(\d{2})/, readTime],
    [/(\d{1,2})\/(\d{1,2})(?=\([月火水木金土日]|[は~〜]|から|まで)/, readDate],
    [/([1-9])\/([1-9])/, (part, whole) => `${readAmount(whole)}ぶんの${readAmount(part)}`],
    [/(\d{1,2})\/(\d{1,2})/, readDate],
    [/¥(\d+(?:,\d{3})*)/, (amount) => `${readAmount(amount)}えん`],
    [
      /(\d{1,3}(?:,\d{3})+|\d+)\.(\d+)/,
      (whole, rest) =>
        joinCounter(whole === '0' ? 'れい' : readAmount(whole), 'てん').join('') + readDigits(rest),
    ],
    [/(\d{1,3}(?:,\d{3})+)/, readAmount],
    // Too long for an amount, or none: 007.
    [/(0\d+|\d{17,})/, readDigits],
  ] satisfies Figure[]
).map(([form, read]): Figure => [new RegExp(`(?<!\\d[.,:/]?)${form.source}(?![.,:/]?\\d)`, 'y'), read]);

/** The figure that begins there, if any. To the analyser it is a number like any other. */
export function findFigure(
  text: string,
  start: number,
): { length: number; character: string; reading: string } | null {
  for (const [form, read] of FIGURES) {
    form.lastIndex = start;
    const [whole, ...parts] = form.exec(text) ?? [];
    if (whole) return { length: whole.length, character: '1', reading: read(...parts) };
  }
  return null;
}

function readAmount(digits = ''): string {
  return readNumber(parseNumber(digits) ?? 0);
}

function readDigits(digits = ''): string {
  return Array.from(digits, (digit) => readAmount(digit)).join('');
}

function readDate(month = '', day = ''): string {
  const dayReading = Number(day) === 1 ? 'ついたち' : readCount(Number(day), '日', 'にち');
  return readCount(Number(month), '月', 'がつ') + dayReading;
}

function readTime(hour = '', minute = ''): string {
  return (
    readCount(Number(hour), '時', 'じ') + (Number(minute) > 0 ? readCount(Number(minute), '分', 'ふん') : '')
  );
}
