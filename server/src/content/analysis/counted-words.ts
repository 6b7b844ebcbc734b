import type { StoredJapaneseToken } from '@wendle/common';
import { COUNTER_READINGS, findCountedWord, isCountedWithHito, sayCounted } from './counters';
import { joinCounter, parseNumber, readNumber, writeNumber } from './numbers';
import {
  BEHIND_NAMES,
  COUNTER,
  lemmaOf,
  NOUN,
  particle,
  placeWords,
  SUFFIX,
  textOf,
  type Word,
  word,
} from './words';

/** Cuts and reads numbers with what they count, and what is said twice. */
export const correctCounted = (tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] =>
  joinCounters(cutCounters(joinRepeated(tokens))).map(readRange);

/** 神々 is かみがみ, and 昔々 むかしむかし. The commonest of these are known as they stand. */
function joinRepeated(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  return tokens.flatMap((token, index) => {
    const isRepeated = (word = token, next = tokens[index + 1]) =>
      word.surface.length === 1 && word.reading !== '' && next?.surface === '々';
    if (token.surface === '々' && isRepeated(tokens[index - 1], token)) return [];
    if (!isRepeated()) return [token];
    const { start, reading } = token;
    const voiced = `${reading.charAt(0)}\u3099`.normalize('NFC');
    const again = (voiced.length === 1 ? voiced : reading.charAt(0)) + reading.slice(1);
    return [
      { surface: `${token.surface}々`, start, reading: reading + again, pos: '名詞', posDetail: ['一般'] },
    ];
  });
}

/** Cuts a counter from what the analyser joins it to. */
function cutCounters(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  return tokens.flatMap((token, index) => {
    const words = findTime(token, index, tokens) ?? findBehindNumber(token, index, tokens);
    return words ? placeWords(words, token.start) : [token];
  });
}

const MINUTES = word('分', COUNTER, 'ふん');

/** Times that mean something else as one word: 九分, くぶ, 十分, "enough", and 一時, "for a time". */
const TIMES: ReadonlyMap<string, { number: string; counter: Word; isTime: TimeTest }> = new Map([
  ['九分', { number: 'きゅう', counter: MINUTES, isTime: (_, after) => !/^(?:咲|通り|どおり)/.test(after) }],
  ['十分', { number: 'じゅう', counter: MINUTES, isTime: isTenMinutes }],
  ['一時', { number: 'いち', counter: word('時', COUNTER, 'じ'), isTime: (_, after) => AT_ONE.test(after) }],
]);

type TimeTest = (before: string, after: string) => boolean;

const AT_ONE =
  /^(?:に(?!わ|[集押殺])|から|まで|ごろ|頃|ちょうど|です|だ(?:よ|ね|$|。)|[前過す](?!的)|、?[\d一二三四五六七八九十]+分|の(?:電車|バス|新幹線|飛行機|便|約束|授業|会議|ニュース))/;

function findTime(
  { surface }: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): Word[] | undefined {
  const time = TIMES.get(surface);
  if (!time?.isTime(textOf(tokens.slice(0, index)), textOf(tokens.slice(index + 1)))) return undefined;
  const number = { surface: surface.charAt(0), reading: time.number, pos: '名詞', posDetail: ['数'] };
  return [number, time.counter];
}

/** 十分 is "enough" by itself, and ten minutes where it is counted: 十分前, 十分かかる, 駅まで十分です. */
function isTenMinutes(before: string, after: string): boolean {
  return (
    /(?:[二三四五六七八九]|[弱中強]火で|約|歩いて|走って|たった|わずか|最[初後]の|(?:^|[、。])後)$/.test(
      before,
    ) ||
    BEHIND_TEN_MINUTES.test(after) ||
    (WAY.test(before) && /^(?:です|だ|でし)/.test(after))
  );
}

const BEHIND_TEN_MINUTES =
  /^(?:、?[\d一二三四五六七八九十百]+[円分]|前|後|間(?!に合)|以|の|お(?:く|い(?!し))|ほど|ぐらい|くらい|位|おき|ごと|だけ(?!ど)|しか|煮|ゆで|茹で|蒸|待|歩(?!け)|過ぎ|延|進|(?:か|から)[一二三十\d]|し(?:たら|てから)|すると|で(?:行|着|来|でき|終|作|歩)|も?(?:かか|かけ|遅|待|たっ|経))/;

/** How far it is, or how one gets there. */
const WAY = /(?:まで|(?:から|まで)は?(?:車|バス|電車|自転車|タクシー|新幹線|地下鉄|飛行機|船)で)$/;

const ORDINAL = word('目', SUFFIX, 'め');

/** Words that the analyser finds where a counter stands before something else: 30分水に浸す, 5分の休み. */
const BEHIND_NUMBERS = new Map<string, readonly Word[]>([
  ['分の', [MINUTES, word('の', particle('連体化'))]],
  ['分水', [MINUTES, word('水', NOUN, 'みず')]],
  [
    '月頃',
    [word('月', COUNTER, 'がつ'), word('頃', { pos: '名詞', posDetail: ['接尾', '副詞可能'] }, 'ごろ')],
  ],
  ['名様', [word('名', COUNTER, 'めい'), word('様', BEHIND_NAMES, 'さま')]],
  ['曲目', [word('曲', COUNTER, 'きょく'), ORDINAL]],
  ['着目', [word('着', COUNTER, 'ちゃく'), ORDINAL]],
]);

/** 歩いて何分 asks how long it takes. */
const ASKED_MINUTES = [MINUTES];

function findBehindNumber(
  { surface }: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): readonly Word[] | undefined {
  const [before, next] = [tokens[index - 1], tokens[index + 1]];
  const isCounted = before?.posDetail?.[0] === '数' || before?.surface === '何';
  // 三分の一 is a third.
  const isFraction = surface === '分の' && next?.posDetail?.[0] === '数';
  if (surface === '分' && before?.surface === '何') return ASKED_MINUTES;
  return isCounted && !isFraction ? BEHIND_NUMBERS.get(surface) : undefined;
}

/** The analyser reads number and counter one by one, 三 さん and 本 ほん, where people say さんぼん. */
function joinCounters(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const corrected: StoredJapaneseToken[] = [];
  let run: StoredJapaneseToken[] = [];
  for (const token of tokens.map(takeForNumber)) {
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

/** 何 is a number where something is counted: 何杯も. */
function takeForNumber(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const next = tokens[index + 1];
  const isCounter = next?.posDetail?.[1] === '助数詞' || COUNTER_READINGS.has(next?.surface ?? '');
  const isCounting = token.surface === '何' && next?.pos === '名詞' && isCounter;
  return isCounting ? { ...token, reading: 'なん', posDetail: ['数'] } : token;
}

/** Measures in Latin letters or as one sign, behind a number. */
const MEASURES = new Map([
  ['g', 'ぐらむ'],
  ['kg', 'きろ'],
  ['mg', 'みりぐらむ'],
  ['ml', 'みりりっとる'],
  ['mL', 'みりりっとる'],
  ['L', 'りっとる'],
  ['l', 'りっとる'],
  ['cc', 'しーしー'],
  ['mm', 'みり'],
  ['cm', 'せんち'],
  ['m', 'めーとる'],
  ['km', 'きろ'],
  ['kcal', 'きろかろりー'],
  ['℃', 'ど'],
  ['㎡', 'へいほうめーとる'],
  ['m²', 'へいほうめーとる'],
]);

function readCounted(
  run: readonly StoredJapaneseToken[],
  next: StoredJapaneseToken,
  before: StoredJapaneseToken | undefined,
): StoredJapaneseToken[] {
  const number = joinNumber(run);
  const counter = asCounter(next);
  if (!counter) return [number, next];

  const value = parseNumber(number.surface);
  const isFirstOfMonth = value === 1 && next.surface === '日' && before?.surface.endsWith('月');
  const word = isFirstOfMonth ? 'ついたち' : findCountedWord(value, next.surface.replace('日間', '日'));
  if (word) {
    const [counted = '', during] = next.surface.split(/(?<=日)(?=間)/);
    const surface = number.surface + counted;
    // 5日 is found as 五日.
    const lemma = writeNumber(value ?? 0) + counted;
    const day = {
      ...number,
      surface,
      reading: word,
      ...(lemma !== surface && { lemma }),
      posDetail: ['副詞可能'],
    };
    if (!during) return [day];
    const start = day.start + day.surface.length;
    return [day, { surface: during, start, reading: 'かん', pos: '名詞', posDetail: ['接尾', '一般'] }];
  }
  const isVoiceless = /^[ぱぴぷぺぽ]/.test(counter.surface);
  // 四じ is よじ, as 四時 is, and 一ぴき いっぴき.
  const [numberReading, counterReading] = sayCounted(number.reading, {
    surface: /^[ぱぴぷぺぽ]/.test(counter.reading) ? counter.surface : lemmaOf(counter),
    reading: counter.reading,
  });
  return [
    { ...number, reading: isVoiceless ? shorten(numberReading) : numberReading },
    { ...counter, reading: counterReading },
  ];
}

const shorten = (number: string): string => number.replace(/(?<=い|は|ろ|じゅ|ひゃ)[ちくう]$/, 'っ');

function asCounter(token: StoredJapaneseToken): StoredJapaneseToken | null {
  const measure = MEASURES.get(token.surface);
  if (measure) return { ...token, reading: measure, pos: '名詞', posDetail: ['接尾', '助数詞'] };
  const reading = token.pos === '名詞' ? COUNTER_READINGS.get(token.surface) : undefined;
  if (reading) return { ...token, reading };
  return token.posDetail?.[1] === '助数詞' || isCountedWithHito(token.surface) ? token : null;
}

/** 八 and 十 make 八十. Arabic digits come as one token, and without a reading unless it is one of their own. */
function joinNumber(run: readonly StoredJapaneseToken[]): StoredJapaneseToken {
  const surface = run.map((token) => token.surface).join('');
  const known = run.reduce((said, { reading }) => joinCounter(said, reading).join(''), '');
  const value = known && /^\d+$/.test(surface) ? null : parseNumber(surface);
  // 億 alone is no number yet.
  const reading = value === null || /^[万億]$/.test(surface) ? known : readNumber(value);
  // In a text of kana, さん tells that it is 三.
  const isSpelled = run.some(({ lemma }) => lemma !== undefined);
  const lemma = run.map((token) => token.lemma ?? token.surface).join('');
  return {
    surface,
    start: run[0]?.start ?? 0,
    reading,
    ...(isSpelled && { lemma }),
    pos: '名詞',
    posDetail: ['数'],
  };
}

/** 3時〜5時 and 500円〜 begin there: から. Elsewhere the sign draws a word out, as in 行くね〜. */
function readRange(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface: before = '', posDetail = [] } = tokens[index - 1] ?? {};
  const isRange = /^[〜～~]$/.test(token.surface)
    ? /\p{N}|^[月火水木金土日]$/u.test(before) || posDetail[1] === '助数詞'
    : token.surface === '-' && /\d:\d/.test(before);
  return isRange ? { ...token, reading: 'から' } : token;
}
