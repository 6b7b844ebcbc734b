import type { StoredJapaneseToken } from '@wendle/common';
import { COUNTER_READINGS, findCountedWord, isCountedWithHito, sayCounted } from './counters';
import { cutCounters, placeWords } from './cut-counters';
import { readMistakenWord } from './mistaken-words';
import { joinCounter, parseNumber, readNumber, writeNumber } from './numbers';
import { readInContext, textOf } from './readings-in-context';

/** Mends what the analyser reads wrongly time and again. */
export function correctReadings(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const cut = cutAnew(readCounters(cutCounters(joinRepeated(readComing(tokens)))));
  return joinPhrases(joinGreetings(cut))
    .flatMap(readCompany)
    .map(readRange)
    .map(readMistakenWord)
    .map(readFallingRain)
    .map(readGoing)
    .map(readTrying)
    .map(readObligation)
    .map(readUsually)
    .map(readInContext);
}

/** 来られる and 来させる are こ and an ending. The analyser cuts them one sound later, and reads くら and きたさ. */
function readComing(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const isCutLate = (token?: StoredJapaneseToken, next?: StoredJapaneseToken) =>
    /^来[らさ]$/.test(token?.surface ?? '') && /^(?:れる|せる)$/.test(next?.lemma ?? next?.surface ?? '');
  return tokens.map((token, index) => {
    const [before, next] = [tokens[index - 1], tokens[index + 1]];
    if (isCutLate(token, next))
      return { ...token, surface: '来', reading: 'こ', lemma: '来る', conjugationType: 'カ変・来ル' };
    if (!before || !isCutLate(before, token)) return token;
    const sound = before.surface.slice(1);
    const { surface, start, reading, lemma } = token;
    return {
      ...token,
      surface: sound + surface,
      start: start - sound.length,
      reading: sound + reading,
      ...(lemma && { lemma: sound + lemma }),
    };
  });
}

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

const SURU = { pos: '動詞', posDetail: ['自立'], conjugationType: 'サ変・スル' };

const SAMA = { surface: 'さま', reading: 'さま', pos: '名詞', posDetail: ['接尾', '人名'] };

const DO = { surface: 'し', reading: 'し', lemma: 'する', ...SURU, conjugationForm: '連用形' };

const POLITE = { pos: '助動詞', lemma: 'ます', conjugationType: '特殊・マス', conjugationForm: '基本形' };

const GO = {
  surface: '行く',
  reading: 'いく',
  pos: '動詞',
  posDetail: ['自立'],
  conjugationType: '五段・カ行促音便',
  conjugationForm: '基本形',
};

/** Words that the analyser cuts in the wrong place, by its pieces. */
const CUT_ANEW = new Map<string, readonly Omit<StoredJapaneseToken, 'start'>[]>([
  ['しま ー す', [DO, { ...POLITE, surface: 'まーす', reading: 'まーす' }]],
  // Who gets burnt, やけどした, isn't baked; and なんとかなった came true for nobody.
  ['やけ どし', [{ surface: 'やけど', reading: 'やけど', pos: '名詞', posDetail: ['サ変接続'] }, DO]],
  [
    'なんと かなっ',
    [
      { surface: 'なんとか', reading: 'なんとか', pos: '副詞', posDetail: ['一般'] },
      {
        surface: 'なっ',
        reading: 'なっ',
        pos: '動詞',
        posDetail: ['自立'],
        lemma: 'なる',
        conjugationType: '五段・ラ行',
        conjugationForm: '連用タ接続',
      },
    ],
  ],
  [
    'お気',
    [
      { surface: 'お', reading: 'お', pos: '接頭詞', posDetail: ['名詞接続'] },
      { surface: '気', reading: 'き', pos: '名詞', posDetail: ['一般'] },
    ],
  ],
  // Who says 行く行く！ comes at once, and not someday.
  ['行く行く', [GO, GO]],
  // ないようご注意ください has no terms, この先行き止まり no prospects, and 旅行どうだった no deed.
  ...['注意', '協力', '確認'].map((asked): [string, Omit<StoredJapaneseToken, 'start'>[]] => [
    `ようご ${asked}`,
    [
      { surface: 'よう', reading: 'よう', pos: '名詞', posDetail: ['非自立', '助動詞語幹'] },
      { surface: 'ご', reading: 'ご', pos: '接頭詞', posDetail: ['名詞接続'] },
      {
        surface: asked,
        reading: { 注意: 'ちゅうい', 協力: 'きょうりょく' }[asked] ?? 'かくにん',
        pos: '名詞',
        posDetail: ['サ変接続'],
      },
    ],
  ]),
  [
    '先行き 止まり',
    [
      { surface: '先', reading: 'さき', pos: '名詞', posDetail: ['一般'] },
      { surface: '行き止まり', reading: 'いきどまり', pos: '名詞', posDetail: ['一般'] },
    ],
  ],
  [
    '旅 行どう',
    [
      { surface: '旅行', reading: 'りょこう', pos: '名詞', posDetail: ['サ変接続'] },
      { surface: 'どう', reading: 'どう', pos: '副詞', posDetail: ['助詞類接続'] },
    ],
  ],
  [
    'じゃ あまた',
    [
      { surface: 'じゃあ', reading: 'じゃあ', pos: '接続詞' },
      { surface: 'また', reading: 'また', pos: '接続詞' },
    ],
  ],
  [
    '長押 しする',
    [
      { surface: '長押し', reading: 'ながおし', pos: '名詞', posDetail: ['サ変接続'] },
      { surface: 'する', reading: 'する', ...SURU, conjugationForm: '基本形' },
    ],
  ],
  // 教えていただけませんか asks, and has no だけ.
  [
    'い た だけ ませ',
    [
      {
        surface: 'いただけ',
        reading: 'いただけ',
        lemma: 'いただける',
        pos: '動詞',
        posDetail: ['自立'],
        conjugationType: '一段',
        conjugationForm: '連用形',
      },
      {
        surface: 'ませ',
        reading: 'ませ',
        lemma: 'ます',
        pos: '助動詞',
        conjugationType: '特殊・マス',
        conjugationForm: '未然形',
      },
    ],
  ],
  // おつかれさまです beside other sentences.
  ...[
    { pieces: 'さ まで す', end: 'です', conjugationForm: '基本形' },
    { pieces: 'さ まで し', end: 'でし', conjugationForm: '連用形' },
  ].map(({ pieces, end, conjugationForm }): [string, Omit<StoredJapaneseToken, 'start'>[]] => [
    pieces,
    [
      SAMA,
      {
        surface: end,
        reading: end,
        ...(end !== 'です' && { lemma: 'です' }),
        pos: '助動詞',
        conjugationType: '特殊・デス',
        conjugationForm,
      },
    ],
  ]),
  ['さ ま', [SAMA]],
  // お風呂に入ろう is about a bath, and 入牢 about a prison.
  [
    '入ろう',
    [
      {
        surface: '入ろ',
        reading: 'はいろ',
        lemma: '入る',
        pos: '動詞',
        posDetail: ['自立'],
        conjugationType: '五段・ラ行',
        conjugationForm: '未然ウ接続',
      },
      { surface: 'う', reading: 'う', pos: '助動詞', conjugationType: '不変化型', conjugationForm: '基本形' },
    ],
  ],
  // Who is about to do something, 下ろそうとして, has no role as 医者として has.
  [
    'う として',
    [
      { surface: 'う', reading: 'う', pos: '助動詞', conjugationType: '不変化型', conjugationForm: '基本形' },
      { surface: 'と', reading: 'と', pos: '助詞', posDetail: ['格助詞', '引用'] },
      { surface: 'し', reading: 'し', lemma: 'する', ...SURU, conjugationForm: '連用形' },
      { surface: 'て', reading: 'て', pos: '助詞', posDetail: ['接続助詞'] },
    ],
  ],
]);

function cutAnew(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const cut: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const length = [4, 3, 2].find((count) => CUT_ANEW.has(piecesOf(tokens.slice(index, index + count)))) ?? 1;
    const pieces = tokens.slice(index, index + length);
    const words = CUT_ANEW.get(piecesOf(pieces));
    cut.push(...(words ? placeWords(words, pieces[0]?.start ?? 0) : pieces));
    index += length;
  }
  return cut;
}

/** 陽菜ちゃんと遊ぶ says with whom, and ちゃんと勉強する how well. */
function readCompany(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const { surface, start } = token;
  const { pos = '', posDetail: [detail = ''] = [] } = tokens[index - 1] ?? {};
  const isNamed = /^(?:名詞|動詞|助動詞)$/.test(pos) && !/^(?:副詞可能|代名詞|非自立)$/.test(detail);
  const after = tokens.slice(index + 1, index + 4).map((next) => next.surface.trim());
  if (surface !== 'ちゃんと' || !isNamed || !TOGETHER.test(after.join(''))) return [token];
  return [
    { surface: 'ちゃん', start, reading: 'ちゃん', pos: '名詞', posDetail: ['接尾', '人名'] },
    { surface: 'と', start: start + 3, reading: 'と', pos: '助詞', posDetail: ['格助詞', '一般'] },
  ];
}

const TOGETHER =
  /^(?:.{1,3}(?:ちゃん|くん|さん|君)|の|遊|あそ|会[いうえっ]|一緒|いっしょ|仲|けんか|友|ともだち)/;

/** What people say as a whole sentence, and how it is read: いただきます before a meal receives nothing. */
const GREETINGS = new Map([
  ['いただきます', 'いただきます'],
  ['行ってきます', 'いってきます'],
  ['いってきます', 'いってきます'],
  ['行ってらっしゃい', 'いってらっしゃい'],
  ['いってらっしゃい', 'いってらっしゃい'],
  ['お大事に', 'おだいじに'],
  ['しまった', 'しまった'],
]);

function joinGreetings(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
  const joined: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const isBeginning = index === 0 || tokens[index - 1]?.pos === '記号';
    const end = tokens.findIndex(({ pos }, place) => place > index && pos === '記号');
    const said = tokens.slice(index, end < 0 ? tokens.length : end);
    const surface = said.map((token) => token.surface).join('');
    const reading = isBeginning ? GREETINGS.get(surface) : undefined;
    const start = tokens[index]?.start ?? 0;
    joined.push(...(reading ? [{ surface, start, reading, pos: '感動詞' }] : tokens.slice(index, index + 1)));
    index += reading ? said.length : 1;
  }
  return joined;
}

/** しょうがない has neither ginger nor a chapter. */
const CANT_BE_HELPED = {
  pos: '形容詞',
  posDetail: ['自立'],
  lemma: 'しょうがない',
  conjugationType: '形容詞・アウオ段',
};

/** つまらない isn't what is blocked, nor もったいない what somebody had. */
const adjective = (lemma: string) => ({ ...CANT_BE_HELPED, lemma });

/** Words that the analyser cuts, by their pieces. */
const PHRASES: Record<
  string,
  Omit<StoredJapaneseToken, 'surface' | 'start' | 'reading'> & { reading?: string }
> = {
  'かも しれ': { pos: '動詞', posDetail: ['自立'], lemma: 'かもしれない', conjugationType: '一段' },
  'まで に': { pos: '助詞', posDetail: ['格助詞', '連語'] },
  'たま に': { pos: '副詞', posDetail: ['一般'] },
  '主 に': { reading: 'おもに', pos: '副詞', posDetail: ['一般'] },
  '初め まして': { reading: 'はじめまして', pos: '感動詞' },
  '初め まし て': { reading: 'はじめまして', pos: '感動詞' },
  '非常 に': { reading: 'ひじょうに', pos: '副詞', posDetail: ['一般'] },
  '何 度 も': { reading: 'なんども', pos: '副詞', posDetail: ['一般'] },
  '一 度 に': { reading: 'いちどに', pos: '副詞', posDetail: ['一般'] },
  'この 頃': { reading: 'このごろ', pos: '名詞', posDetail: ['副詞可能'] },
  '誰 に も': { reading: 'だれにも', pos: '名詞', posDetail: ['代名詞', '一般'] },
  'よ さ': { ...adjective('いい'), conjugationForm: 'ガル接続' },
  'な さ': { ...adjective('ない'), conjugationForm: 'ガル接続' },
  'か も しれ': { pos: '動詞', posDetail: ['自立'], lemma: 'かもしれない', conjugationType: '一段' },
  'つまら ない': adjective('つまらない'),
  'つまら なく': adjective('つまらない'),
  'つまら なかっ': adjective('つまらない'),
  'つまら なけれ': { ...adjective('つまらない'), conjugationForm: '仮定形' },
  'もっ た いない': adjective('もったいない'),
  'なん でも': { pos: '名詞', posDetail: ['代名詞', '一般'] },
  'なん で も': { pos: '名詞', posDetail: ['代名詞', '一般'] },
  '何 でも': { reading: 'なんでも', pos: '名詞', posDetail: ['代名詞', '一般'], lemma: 'なんでも' },
  '何 で も': { reading: 'なんでも', pos: '名詞', posDetail: ['代名詞', '一般'], lemma: 'なんでも' },
  'いつ でも': { pos: '副詞', posDetail: ['一般'] },
  '誰 でも': { pos: '名詞', posDetail: ['代名詞', '一般'] },
  'なん で': { pos: '副詞', posDetail: ['一般'] },
  'まあ まあ': { pos: '副詞', posDetail: ['一般'] },
  'ただ いま': { pos: '名詞', posDetail: ['副詞可能'] },
  '先 ほど': { reading: 'さきほど', pos: '名詞', posDetail: ['副詞可能'] },
  'や だ': { pos: '名詞', posDetail: ['形容動詞語幹'], lemma: 'いや' },
  // People draw out what they say: 行きまーす, 了解でーす.
  'ま ー す': POLITE,
  'で ー す': { ...POLITE, lemma: 'です', conjugationType: '特殊・デス' },
  'すみ ませ ん': { pos: '感動詞' },
  '声 がけ': { reading: 'こえがけ', pos: '名詞', posDetail: ['サ変接続'] },
  '二 重': { reading: 'にじゅう', pos: '名詞', posDetail: ['一般'] },
  'なんと か': { pos: '副詞', posDetail: ['一般'] },
  'お は よ': { pos: '感動詞', lemma: 'おはよう' },
  ありがと: { pos: '感動詞', lemma: 'ありがとう' },
  'ありがと ー': { pos: '感動詞', lemma: 'ありがとう' },
  よー: { pos: '助詞', posDetail: ['終助詞'], lemma: 'よ' },
  ねー: { pos: '助詞', posDetail: ['終助詞'], lemma: 'ね' },
  なー: { pos: '助詞', posDetail: ['終助詞'], lemma: 'なあ' },
  'あの う': { pos: '感動詞' },
  'い つ': { pos: '名詞', posDetail: ['代名詞', '一般'] },
  'お やすみ なさい': { pos: '感動詞', lemma: 'おやすみなさい' },
  'お 休み なさい': { pos: '感動詞', lemma: 'おやすみなさい' },
  'スマート フォン': { pos: '名詞', posDetail: ['一般'] },
  'スマ ホ': { pos: '名詞', posDetail: ['一般'] },
  'もしか し たら': { pos: '副詞', posDetail: ['一般'] },
  'もしか する と': { pos: '副詞', posDetail: ['一般'] },
  '気 を つけ': { pos: '動詞', posDetail: ['自立'], lemma: '気をつける', conjugationType: '一段' },
  '気 を つける': { pos: '動詞', posDetail: ['自立'], conjugationType: '一段' },
  'き を つけ': { pos: '動詞', posDetail: ['自立'], lemma: '気をつける', conjugationType: '一段' },
  'き を つける': { pos: '動詞', posDetail: ['自立'], lemma: '気をつける', conjugationType: '一段' },
  'ん ち': { pos: '名詞', posDetail: ['接尾', '一般'], lemma: 'うち' },
  'なく し': { pos: '動詞', posDetail: ['自立'], lemma: 'なくす', conjugationType: '五段・サ行' },
  'お ばあちゃん': { pos: '名詞', posDetail: ['一般'] },
  'お じいちゃん': { pos: '名詞', posDetail: ['一般'] },
  'お つかれ さま': { pos: '感動詞', lemma: 'お疲れさま' },
  '千 葉': { reading: 'ちば', pos: '名詞', posDetail: ['固有名詞', '地域'] },
  '三 重': { reading: 'みえ', pos: '名詞', posDetail: ['固有名詞', '地域'] },
  '三 鷹': { reading: 'みたか', pos: '名詞', posDetail: ['固有名詞', '地域'] },
  '山手 線': { reading: 'やまのてせん', pos: '名詞', posDetail: ['固有名詞', '一般'] },
  'に よる と': { pos: '助詞', posDetail: ['格助詞', '連語'] },
  '欲 深い': {
    reading: 'よくぶかい',
    pos: '形容詞',
    posDetail: ['自立'],
    conjugationType: '形容詞・アウオ段',
  },
  '大 盛': { reading: 'おおもり', pos: '名詞', posDetail: ['一般'] },
  '日当 たり': { reading: 'ひあたり', pos: '名詞', posDetail: ['一般'] },
  '長押 し': { reading: 'ながおし', pos: '名詞', posDetail: ['サ変接続'] },
  七五三: { reading: 'しちごさん', pos: '名詞', posDetail: ['一般'] },
  '角 部屋': { reading: 'かどべや', pos: '名詞', posDetail: ['一般'] },
  'じゃ あ': { pos: '接続詞' },
  'しょう が ない': CANT_BE_HELPED,
  'しょう が なく': CANT_BE_HELPED,
  'しょう が なかっ': CANT_BE_HELPED,
  'しょうが ない': CANT_BE_HELPED,
  'しょうが なく': CANT_BE_HELPED,
  'しょうが なかっ': CANT_BE_HELPED,
  '夜 更かし': { reading: 'よふかし', pos: '名詞', posDetail: ['サ変接続'] },
  '並 盛': { reading: 'なみもり', pos: '名詞', posDetail: ['一般'] },
  '日 中': { reading: 'にっちゅう', pos: '名詞', posDetail: ['副詞可能'] },
  '100 均': { reading: 'ひゃっきん', pos: '名詞', posDetail: ['一般'] },
  'Wi - Fi': { reading: 'わいふぁい', pos: '名詞', posDetail: ['一般'] },
  '点 ける': {
    reading: 'つける',
    pos: '動詞',
    posDetail: ['自立'],
    conjugationType: '一段',
    conjugationForm: '基本形',
  },
};

const PHRASES_BY_PIECES = new Map(Object.entries(PHRASES));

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

const phraseOf = (parts: readonly StoredJapaneseToken[]) => PHRASES_BY_PIECES.get(piecesOf(parts));

const piecesOf = (parts: readonly StoredJapaneseToken[]) => parts.map(({ surface }) => surface).join(' ');

/** The analyser reads number and counter one by one, 三 さん and 本 ほん, where people say さんぼん. */
function readCounters(tokens: readonly StoredJapaneseToken[]): StoredJapaneseToken[] {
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
  const isCounting = token.surface === '何' && next?.pos === '名詞' && COUNTER_READINGS.has(next.surface);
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
  const [numberReading, counterReading] = sayCounted(number.reading, counter);
  return [
    { ...number, reading: numberReading },
    { ...counter, reading: counterReading },
  ];
}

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
  const reading = value === null ? known : readNumber(value);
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

/** 雨がたくさん降ります is rain that falls, ふる; 雨なので駅で降ります is somebody who gets off, おりる. */
function readFallingRain(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  if (token.surface !== '降り') return token;
  const rain = tokens.slice(0, index).findLastIndex(({ surface }) => /[雨雪]$/.test(surface));
  const between = tokens.slice(rain + 1, index);
  const isRain =
    rain >= 0 &&
    /^(?:の?$|[がはも、]|など)/.test(textOf(between)) &&
    !between.some(({ pos, surface }) => /動詞$/.test(pos) || surface === 'を');
  if (!isRain) return token;
  return { ...token, reading: 'ふり', lemma: '降る', conjugationType: '五段・ラ行' };
}

/** 行って is いって, also along a road, unless something is held or carried out: 会議を行って. */
function readGoing(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const isDone =
    tokens[index - 1]?.surface === 'を' && !/^(?:道|通り|廊下|坂)$/.test(tokens[index - 2]?.surface ?? '');
  if (token.surface !== '行っ' || token.lemma !== '行う' || isDone) return token;
  return { ...token, reading: 'いっ', lemma: '行く', conjugationType: '五段・カ行促音便' };
}

/** In 行ってみたいです somebody wants to try, and nothing looks like it. */
function readTrying(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const before = tokens[index - 1];
  const isTried = /^[てで]$/.test(before?.surface ?? '') && before?.posDetail?.[0] === '接続助詞';
  if (token.surface !== 'みたい' || !isTried) return token;
  return { ...token, pos: '動詞', posDetail: ['非自立'], lemma: 'みる', conjugationType: '一段' };
}

/** In 書いてはいけない and 書かなければならない nobody can go or becomes anything. */
function readObligation(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { lemma = '' } = token;
  const before = tokens.slice(0, index).findLast(({ surface }) => surface.trim() !== '');
  const isVerb = /^(いける|なる)$/.test(lemma) || (lemma === '行ける' && token.surface === 'いけ');
  const isObligation = isVerb && /^(?:[はばと]|ちゃ|じゃ|なきゃ)$/.test(before?.surface ?? '');
  const isNegative = /^(ない|なけれ|なかっ|なく|ませ)$/.test(tokens[index + 1]?.surface ?? '');
  if (!isObligation || !isNegative) return token;
  return { ...token, posDetail: ['自立'], lemma: lemma === 'なる' ? 'ならない' : 'いけない' };
}

/** Of several right readings, the one that people use when they speak. */
const USUAL_READINGS: Record<string, string> = {
  入り口: 'いりぐち',
  日本: 'にほん',
  明後日: 'あさって',
  一昨年: 'おととし',
  五分: 'ごふん',
  何分: 'なんぷん',
  夜中: 'よなか',
  四足: 'よんそく',
  数行: 'すうぎょう',
  十文字: 'じゅうもじ',
  家中: 'いえじゅう',
  土: 'つち',
  大谷: 'おおたに',
  羽田: 'はねだ',
  二名: 'にめい',
  御手洗: 'おてあらい',
  国中: 'くにじゅう',
  町中: 'まちじゅう',
  港町: 'みなとまち',
  守り: 'まもり',
  木の実: 'きのみ',
  世論: 'よろん',
  重複: 'ちょうふく',
  宝物: 'たからもの',
  干物: 'ひもの',
  前世: 'ぜんせ',
};

const READINGS_BY_WORD = new Map(Object.entries(USUAL_READINGS));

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
  return { ...token, reading: READINGS_BY_WORD.get(surface) ?? reading };
}
