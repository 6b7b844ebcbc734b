import type { StoredJapaneseToken } from '@wendle/common';
import { joinCounter, parseNumber, readNumber } from './numbers';

/** Mends what the analyser reads wrongly time and again. */
export function correctReadings(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  return readCounters(tokens).map(readFallingRain);
}

/** It reads number and counter one by one, 三 さん and 本 ほん, where people say さんぼん. */
function readCounters(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const corrected: StoredJapaneseToken[] = [];
  let run: StoredJapaneseToken[] = [];
  for (const token of tokens) {
    if (isNumber(token)) {
      run = [...run, token];
      continue;
    }
    corrected.push(...(run.length > 0 ? readCounted(run, token, corrected.at(-1)) : [token]));
    run = [];
  }
  return [...corrected, ...run.map(readDigits)];
}

const isNumber = ({ pos, posDetail }: StoredJapaneseToken) => pos === '名詞' && posDetail?.[0] === '数';

/** Counted things that are words of their own, by counter and number. */
const COUNTED_WORDS: Record<string, Record<number, string>> = {
  人: { 1: 'ひとり', 2: 'ふたり' },
  日: {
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
  歳: { 20: 'はたち' },
};

/** Counters before which four, seven and nine take their short forms. */
const SHORT_FORMS: Record<string, Record<string, string>> = {
  人: { よん: 'よ' },
  年: { よん: 'よ' },
  年間: { よん: 'よ' },
  時: { よん: 'よ', なな: 'しち', きゅう: 'く' },
  時間: { よん: 'よ', なな: 'しち', きゅう: 'く' },
  月: { よん: 'し', なな: 'しち', きゅう: 'く' },
};

function readCounted(
  run: readonly StoredJapaneseToken[],
  next: StoredJapaneseToken,
  before: StoredJapaneseToken | undefined,
): StoredJapaneseToken[] {
  const numbers = run.map(readDigits).reduce(joinNumbers, []);
  const last = numbers.at(-1);
  const counter = next.surface === '月' ? { ...next, reading: 'がつ' } : next;
  if (!last || (counter === next && next.posDetail?.[1] !== '助数詞')) return [...numbers, next];

  const text = run.map(({ surface }) => surface).join('');
  const value = parseNumber(text);
  const isFirstOfMonth = value === 1 && next.surface === '日' && before?.surface.endsWith('月');
  const word = isFirstOfMonth ? 'ついたち' : COUNTED_WORDS[next.surface.replace('日間', '日')]?.[value ?? 0];
  if (word) {
    const surface = text + next.surface;
    const reading = next.surface === '日間' ? `${word}かん` : word;
    return [{ surface, start: run[0]?.start ?? 0, reading, pos: '名詞', posDetail: ['副詞可能'] }];
  }
  const short = Object.entries(SHORT_FORMS[next.surface] ?? {}).find(([long]) => last.reading.endsWith(long));
  const number = short ? last.reading.slice(0, -short[0].length) + short[1] : last.reading;
  const [numberReading, counterReading] = joinCounter(number, counter.reading);
  return [
    ...numbers.slice(0, -1),
    { ...last, reading: numberReading },
    { ...counter, reading: next.surface === '階' && /[さな]ん$/.test(number) ? 'がい' : counterReading },
  ];
}

/** 三 and 百 make さんびゃく. */
function joinNumbers(numbers: StoredJapaneseToken[], next: StoredJapaneseToken): StoredJapaneseToken[] {
  const last = numbers.at(-1);
  if (!last || !/^[百千]$/.test(next.surface)) return [...numbers, next];
  const [before, reading] = joinCounter(last.reading, next.reading);
  return [...numbers.slice(0, -1), { ...last, reading: before }, { ...next, reading }];
}

/** Arabic digits come without a reading. */
function readDigits(token: StoredJapaneseToken): StoredJapaneseToken {
  const value = /^\d{1,12}$/.test(token.surface) ? Number(token.surface) : null;
  return value === null ? token : { ...token, reading: readNumber(value) };
}

/** 雨が降ります is rain that falls, ふる, and nobody who gets off, おりる. */
function readFallingRain(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const isRain = /^[雨雪]$/.test(tokens[index - 2]?.surface ?? '');
  if (token.surface !== '降り' || !isRain) return token;
  return { ...token, reading: 'ふり', lemma: '降る', conjugationType: '五段・ラ行' };
}
