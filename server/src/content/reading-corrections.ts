import type { StoredJapaneseToken } from '@wendle/common';
import { readMistakenWord } from './mistaken-words';
import { joinCounter, parseNumber, readNumber } from './numbers';
import { readInContext, splitTenMinutes } from './readings-in-context';

/** Mends what the analyser reads wrongly time and again. */
export function correctReadings(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  return joinPhrases(readCounters(splitTenMinutes(joinThousands(tokens))))
    .map(readMistakenWord)
    .map(readFallingRain)
    .map(readGoing)
    .map(readObligation)
    .map(readUsually)
    .map(readInContext);
}

/** 1,000 comes as three tokens. */
function joinThousands(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const joined: StoredJapaneseToken[] = [];
  for (const [index, token] of tokens.entries()) {
    const last = joined.at(-1);
    const isComma = /^[,，]$/.test(token.surface) && /^[0-9０-９]{3}$/.test(tokens[index + 1]?.surface ?? '');
    const isThousands = /[,，]$/.test(last?.surface ?? '') && /^[0-9０-９]{3}$/.test(token.surface);
    if (last && isNumber(last) && (isComma || isThousands)) {
      joined[joined.length - 1] = { ...last, surface: last.surface + token.surface };
    } else joined.push(token);
  }
  return joined;
}

/** Words that the analyser cuts, by their pieces. */
const PHRASES: Record<
  string,
  Omit<StoredJapaneseToken, 'surface' | 'start' | 'reading'> & { reading?: string }
> = {
  'かも しれ': { pos: '動詞', posDetail: ['自立'], lemma: 'かもしれない', conjugationType: '一段' },
  'あの う': { pos: '感動詞' },
  'い つ': { pos: '名詞', posDetail: ['代名詞', '一般'] },
  'お 休み なさい': { pos: '感動詞', lemma: 'おやすみなさい' },
  'スマート フォン': { pos: '名詞', posDetail: ['一般'] },
  'もしか し たら': { pos: '副詞', posDetail: ['一般'] },
  'もしか する と': { pos: '副詞', posDetail: ['一般'] },
  '気 を つけ': { pos: '動詞', posDetail: ['自立'], lemma: '気をつける', conjugationType: '一段' },
  '気 を つける': { pos: '動詞', posDetail: ['自立'], conjugationType: '一段' },
  '点 ける': {
    reading: 'つける',
    pos: '動詞',
    posDetail: ['自立'],
    conjugationType: '一段',
    conjugationForm: '基本形',
  },
};

function joinPhrases(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const joined: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const pieces = [3, 2, 1].map((length) => tokens.slice(index, index + length));
    const found = pieces.find((parts) => phraseOf(parts)) ?? tokens.slice(index, index + 1);
    const phrase = phraseOf(found);
    const reading = found.map((part) => part.reading).join('');
    const surface = found.map((part) => part.surface).join('');
    const start = found[0]?.start ?? 0;
    joined.push(...(phrase ? [{ surface, start, reading, ...phrase }] : found));
    index += found.length;
  }
  return joined;
}

const phraseOf = (parts: readonly StoredJapaneseToken[]) =>
  PHRASES[parts.map(({ surface }) => surface).join(' ')];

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
  return run.length > 0 ? [...corrected, joinNumber(run)] : corrected;
}

const isNumber = ({ pos, posDetail }: StoredJapaneseToken) => pos === '名詞' && posDetail?.[0] === '数';

/** Counted things that are words of their own, by counter and number. */
const COUNTED_WORDS: Record<string, Record<number, string>> = {
  人: { 1: 'ひとり', 2: 'ふたり' },
  日: {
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
  歳: { 20: 'はたち' },
  晩: { 1: 'ひとばん', 2: 'ふたばん' },
};

/** Counters before which four, seven and nine take their short forms. */
const SHORT_FORMS: Record<string, Record<string, string>> = {
  人: { よん: 'よ' },
  年: { よん: 'よ' },
  年間: { よん: 'よ' },
  年生: { よん: 'よ' },
  時: { よん: 'よ', なな: 'しち', きゅう: 'く' },
  時半: { よん: 'よ', なな: 'しち', きゅう: 'く' },
  時間: { よん: 'よ', なな: 'しち', きゅう: 'く' },
  月: { よん: 'し', なな: 'しち', きゅう: 'く' },
};

function readCounted(
  run: readonly StoredJapaneseToken[],
  next: StoredJapaneseToken,
  before: StoredJapaneseToken | undefined,
): StoredJapaneseToken[] {
  const number = joinNumber(run);
  const counter = next.surface === '月' ? { ...next, reading: 'がつ' } : next;
  if (counter === next && next.posDetail?.[1] !== '助数詞') return [number, next];

  const value = parseNumber(number.surface);
  const isFirstOfMonth = value === 1 && next.surface === '日' && before?.surface.endsWith('月');
  const word = isFirstOfMonth ? 'ついたち' : COUNTED_WORDS[next.surface.replace('日間', '日')]?.[value ?? 0];
  if (word) {
    const [counted = '', during] = next.surface.split(/(?<=日)(?=間)/);
    const day = { ...number, surface: number.surface + counted, reading: word, posDetail: ['副詞可能'] };
    if (!during) return [day];
    const start = day.start + day.surface.length;
    return [day, { surface: during, start, reading: 'かん', pos: '名詞', posDetail: ['接尾', '一般'] }];
  }
  const short = Object.entries(SHORT_FORMS[next.surface] ?? {}).find(([long]) =>
    number.reading.endsWith(long),
  );
  const spoken = short ? number.reading.slice(0, -short[0].length) + short[1] : number.reading;
  const [numberReading, counterReading] = joinCounter(spoken, counter.reading);
  return [
    { ...number, reading: numberReading },
    { ...counter, reading: next.surface === '階' && /[さな]ん$/.test(spoken) ? 'がい' : counterReading },
  ];
}

/** 八 and 十 make 八十. Arabic digits come as one token, but without a reading. */
function joinNumber(run: readonly StoredJapaneseToken[]): StoredJapaneseToken {
  const surface = run.map((token) => token.surface).join('');
  const value = parseNumber(surface);
  const reading = value === null ? run.map((token) => token.reading).join('') : readNumber(value);
  return { surface, start: run[0]?.start ?? 0, reading, pos: '名詞', posDetail: ['数'] };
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

/** 行って is いって, unless something is held or carried out: 会議を行って. */
function readGoing(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const isDone = tokens[index - 1]?.surface === 'を';
  if (token.surface !== '行っ' || token.lemma !== '行う' || isDone) return token;
  return { ...token, reading: 'いっ', lemma: '行く', conjugationType: '五段・カ行促音便' };
}

/** In 書いてはいけない and 書かなければならない nobody can go or becomes anything. */
function readObligation(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { lemma = '' } = token;
  const isObligation = /^(いける|なる)$/.test(lemma) && /^[はばと]$/.test(tokens[index - 1]?.surface ?? '');
  const isNegative = /^(ない|なけれ|なかっ|なく|ませ)$/.test(tokens[index + 1]?.surface ?? '');
  if (!isObligation || !isNegative) return token;
  return { ...token, posDetail: ['自立'], lemma: lemma === 'なる' ? 'ならない' : 'いけない' };
}

/** Of several right readings, the one that people use when they speak. */
const USUAL_READINGS: Record<string, string> = {
  入り口: 'いりぐち',
  日本: 'にほん',
  明後日: 'あさって',
  五分: 'ごふん',
  何分: 'なんぷん',
  夜中: 'よなか',
  土: 'つち',
};

function readUsually(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface, reading, posDetail = [] } = token;
  if (surface === '大分' && !/^(接尾|格助詞)$/.test(tokens[index + 1]?.posDetail?.[0] ?? '')) {
    return { ...token, reading: 'だいぶ', pos: '副詞', posDetail: ['一般'] };
  }
  if (surface === '何' && tokens[index + 1]?.surface === '曜日') return { ...token, reading: 'なん' };
  if (surface === '雨' && posDetail[0] === '接尾') return { ...token, reading: 'あめ', posDetail: ['一般'] };
  return { ...token, reading: USUAL_READINGS[surface] ?? reading };
}
