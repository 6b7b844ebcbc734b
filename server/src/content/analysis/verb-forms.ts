import { baseOfPotential, hasKanji, isKanaOnly, potentialOf, type StoredJapaneseToken } from '@wendle/common';
import type { KnownReadings } from './known-words';
import {
  adjective,
  applyRules,
  auxiliary,
  joinTwo,
  lemmaOf,
  PRONOUN,
  particle,
  placeWords,
  textOf,
  verb,
  word,
} from './words';

/** Cuts and names forms of verbs that the analyser takes for those of others. */
export const correctVerbForms = (
  tokens: readonly StoredJapaneseToken[],
  known: KnownReadings,
): StoredJapaneseToken[] =>
  applyRules(tokens, known, [
    readDone,
    readDespite,
    readWish,
    readSomebody,
    readUnnamed,
    readDenial,
    readBehindTe,
    readEnding,
    readCarried,
    readCausative,
    readStem,
    readPurpose,
    readUnable,
    readCommand,
    readBecoming,
    readGood,
    readEagerness,
    readSeeming,
    readComing,
    readGoing,
    readTrying,
    readObligation,
  ]);

/** 買っちゃいました and 遊んじゃった say that it is done, and tell of nobody who is there. */
const readDone = joinTwo(
  (tokens, place) => {
    const word = tokens[place];
    const next = tokens[place + 1]?.surface ?? '';
    return (
      /^(?:ちゃ|じゃ)$/.test(word?.surface ?? '') &&
      word?.posDetail?.[0] === '接続助詞' &&
      (/^[うっ]$/.test(next) || (next === 'い' && lemmaOf(tokens[place + 2]) === 'ます'))
    );
  },
  (surface, second) =>
    word(surface, {
      ...verb(`${surface.slice(0, -1)}う`, '五段・ワ行促音便', second?.conjugationForm),
      posDetail: ['非自立'],
    }),
);

/** 日曜日なのに, 高いのに and 買ったのに say "although", and only 赤いのにする chooses the one that is red. */
const readDespite = joinTwo(
  (tokens, place) => {
    if (tokens[place]?.surface !== 'の' || tokens[place + 1]?.surface !== 'に') return false;
    const before = tokens[place - 1];
    const isQuality =
      /^(?:形容詞|助動詞)$/.test(before?.pos ?? '') || /^(?:[あい]る|[てで]る)$/.test(lemmaOf(before));
    return isQuality && !CHOICE.test(lemmaOf(tokens[place + 2]));
  },
  (surface) => word(surface, particle('接続助詞')),
);

const CHOICE = /^(?:する|決める|なる|気|気づく|似る|比べる)$|[変替換]える$/;

/** ここにいたい hurts nobody, 日本にきたい expects nothing, and テニスをしたがっている obeys nobody. */
const WISHES = [
  { wish: /^い(?=た(?:い|く|かっ|けれ)$)/, before: /^[にと]$/, of: verb('いる', '一段', '連用形') },
  { wish: /^き(?=た[いく]$)/, before: /^[にへ]$/, of: verb('来る', 'カ変・クル', '連用形') },
  { wish: /^し(?=たがっ$)/, before: /^(?![にと]$)/, of: verb('する', 'サ変・スル', '連用形') },
];

function readWish(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const { surface, start } = token;
  const before = tokens[index - 1]?.surface ?? '';
  const found = WISHES.find((rule) => rule.wish.test(surface) && rule.before.test(before));
  // 七時にきたくする goes home.
  if (!found || (surface === 'きたく' && lemmaOf(tokens[index + 1]) === 'する')) return [token];
  const [stem, ending] = [surface.slice(0, 1), surface.slice(1)];
  const want = ending === 'たがっ' ? EAGER : { lemma: 'たい', conjugationType: '特殊・タイ' };
  const conjugationForm = { たい: '基本形', たく: '連用テ接続', たけれ: '仮定形' }[ending] ?? '連用タ接続';
  const wanted = { surface: ending, reading: ending, pos: '助動詞', ...want, conjugationForm };
  return placeWords([{ surface: stem, reading: stem, ...found.of }, wanted], start);
}

const EAGER = { lemma: 'たがる', conjugationType: '五段・ラ行' };

/** 誰かいますか asks for somebody, and buys nobody. */
function readSomebody(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  if (token.surface !== 'かい' || !/^(?:[誰何]|だれ)$/.test(tokens[index - 1]?.surface ?? '')) return [token];
  if (lemmaOf(tokens[index + 1]) !== 'ます') return [token];
  const or = { surface: 'か', reading: 'か', pos: '助詞', posDetail: ['副助詞／並立助詞／終助詞'] };
  return placeWords([or, { surface: 'い', reading: 'い', ...verb('いる', '一段', '連用形') }], token.start);
}

/** 何か食べる eats something, and 誰もいない has nobody; but これは何か分かる and 誰か分からない know what or who it is. */
const readUnnamed = joinTwo(
  (tokens, place) => {
    const who = tokens[place]?.surface ?? '';
    const or = tokens[place + 1]?.surface;
    const next = tokens[place + 2]?.surface ?? '';
    if (!/^(?:何|なに|誰|だれ|どこ)$/.test(who)) return false;
    if (or === 'も') return next !== 'が' && who !== 'どこ';
    const isAsked =
      /^(?:分|わ)か(?:らな|りませ)(?!いこと)/.test(textOf(tokens.slice(place + 2, place + 6))) ||
      (/^[はが]$/.test(tokens[place - 1]?.surface ?? '') && /^(?:$|[。、？?をと分わ知])/.test(next));
    return or === 'か' && !isAsked;
  },
  (surface) => {
    const lemma = surface.replace('だれ', '誰').replace('なに', '何');
    return word(surface, { ...PRONOUN, lemma }, surface.replace('誰', 'だれ').replace('何', 'なに'));
  },
);

/**
 * In 学生じゃありません nobody is, as in 学生ではありません; the ん of ございません explains nothing; 座らないで asks as
 * 座って does; and 乾けない can't.
 */
function readDenial(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const before = tokens[index - 1];
  const isDenied = token.surface === 'あり' && before?.surface === 'じゃ';
  const isNot = token.surface === 'ん' && tokens[index - 2]?.surface === 'ござい';
  if (isNot) return { ...token, lemma: 'ない' };
  // トイレは二階にございます and 申し訳ございません: one word, with its endings.
  if (token.surface === 'ござい' && before?.pos !== '感動詞')
    return { ...token, ...verb('ござる', '五段・ラ行特殊', '連用形') };
  if (token.surface === 'で' && before?.pos === '助動詞' && lemmaOf(before) === 'ない')
    return { ...token, pos: '助詞', posDetail: ['接続助詞'] };
  return isDenied ? { ...token, ...verb('ある', '五段・ラ行', '連用形') } : token;
}

/** Who 持ってくる a thing brings it, and who おいでになる comes: the first word tells of the whole. */
function readCarried(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const next = tokens[index + 1]?.surface;
  if (next !== 'て' && next !== 'に') return token;
  const lemma = WHOLES[`${lemmaOf(token)} ${next} ${lemmaOf(tokens[index + 2])}`];
  // 春がやってきた came, but 宿題をやってきた did something.
  const isDone = lemmaOf(token) === 'やる' && !/^(?:[がにへも]|から)$/.test(tokens[index - 1]?.surface ?? '');
  return lemma && !isDone ? { ...token, lemma } : token;
}

const WHOLES: Readonly<Record<string, string>> = {
  '持つ て くる': '持ってくる',
  '持つ て 来る': '持ってくる',
  'やる て くる': 'やって来る',
  'やる て 来る': 'やって来る',
  '持つ て いく': '持っていく',
  '持つ て 行く': '持っていく',
  'おいで に なる': 'おいでになる',
};

/** 消してある is a form of 消す, and 書いていただけませんか of 書く. */
function readBehindTe(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface = '', posDetail } = tokens[index - 1] ?? {};
  const isHelper = token.pos === '動詞' && BEHIND_TE.test(lemmaOf(token));
  return isHelper && /^[てで]$/.test(surface) && posDetail?.[0] === '接続助詞'
    ? { ...token, posDetail: ['非自立'] }
    : token;
}

const BEHIND_TE = /^(?:[あい]る|おく|しまう|みる|くれる|もらう|あげる|いただ(?:く|ける))$/;

/** Verbs that end others, by what they are short for: 食べときな says to eat beforehand, and tells no time. */
const ENDINGS: readonly [form: RegExp, lemma: string, conjugationType: string][] = [
  [/^と(?:[かきくけこ]|い$)/, 'とく', '五段・カ行イ音便'],
  [/^ど(?:[かきくけこ]|い$)/, 'どく', '五段・カ行イ音便'],
  [/^ちゃ[わいうえおっ]$/, 'ちゃう', '五段・ワ行促音便'],
  [/^じゃ[わいうえおっ]$/, 'じゃう', '五段・ワ行促音便'],
  // 食べすぎ is too much, and not past.
  [/^すぎ$/, 'すぎる', '一段'],
];

/** 書き終わる is a form of 書く, and 遊んでた of 遊ぶ, as 食べてた is of 食べる. */
function readEnding(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { surface, pos, conjugationForm = '連用形' } = token;
  const { pos: kind, conjugationForm: form = '' } = tokens[index - 1] ?? {};
  const isBehindVerb = kind === '動詞' && /^連用(?:形|タ接続)$/.test(form);
  if (!isBehindVerb && !(surface === 'すぎ' && form === 'ガル接続')) return token;
  if (form === '連用形' && BEHIND_STEM.test(lemmaOf(token))) return { ...token, posDetail: ['非自立'] };
  const isOn = surface === 'で' && /^(?:た[らり]?|な(?:い|かっ|く))$/.test(tokens[index + 1]?.surface ?? '');
  if (isOn) return { ...token, ...verb('でる', '一段', '連用形'), posDetail: ['非自立'] };
  const [, lemma, type] = (/^[動名]詞$/.test(pos) && ENDINGS.find(([ending]) => ending.test(surface))) || [];
  return lemma && type ? { ...token, ...verb(lemma, type, conjugationForm), posDetail: ['非自立'] } : token;
}

const BEHIND_STEM = /^(?:始め|終わ|続け|直|すぎ|過ぎ)[るす]$/;

const MADE_TO = { ...verb('せる', '一段'), posDetail: ['接尾'] };

/** 読まされた and 待たされた are made of 読む and 待つ, and so is what is no word by itself: 眠らせる, 休まれる. */
function readCausative(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
  { taught, listed }: KnownReadings,
): StoredJapaneseToken[] {
  const [before, next] = [tokens[index - 1], tokens[index + 1]];
  const { surface, start, conjugationForm } = token;
  const isPassive = lemmaOf(next) === 'れる';
  if (surface === 'さ' && isPassive && before?.pos === '動詞' && before.conjugationForm === '未然形') {
    return [{ ...token, ...MADE_TO, conjugationForm }];
  }
  const lemma = lemmaOf(token);
  const [, stem = '', sound = '', ending] = /^(.+)([わかがさたなばまら])(せる|れる|す)$/.exec(lemma) ?? [];
  const column = 'わかがさたなばまら'.indexOf(sound);
  const base = stem + 'うくぐすつぬぶむる'.charAt(column);
  // What is moved, 動かされる, has a verb of its own.
  const isOwn = listed.has(lemma) && lemma !== '待たす';
  if (isOwn || !hasKanji(stem) || !taught.has(base) || !surface.startsWith(stem + sound)) return [token];
  if (ending === 'す' && !isPassive) return [token];
  // Who can stop, 止まれる, does so himself.
  if (ending === 'れる' && taught.has(baseOfPotential(lemma) ?? '')) return [token];
  const made = surface.slice(stem.length + 1);
  const [said = ''] = taught.get(base) ?? [];
  const of = verb(base, `五段・${'ワカガサタナバマラ'.charAt(column)}行`, '未然形');
  const words = [
    { surface: stem + sound, reading: said.slice(0, -1) + sound, ...of },
    {
      surface: made,
      reading: made,
      ...MADE_TO,
      conjugationForm,
      ...(ending === 'れる' && { lemma: 'れる' }),
    },
  ];
  return placeWords(words, start);
}

/** 降りて gets off, since of rain it is 降って; 拭いて wipes as 拭く does; and nobody says 足る for 足りる. */
function readStem(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
  { taught }: KnownReadings,
): StoredJapaneseToken {
  const { surface, conjugationType = '', conjugationForm, reading } = token;
  if (!/^五段・(?!サ行)/.test(conjugationType) || conjugationForm !== '連用形') return token;
  const lemma = lemmaOf(token);
  const after = tokens[index + 1]?.surface ?? '';
  const isPast = /^(?:て|た(?:ら|り)?$|ちゃ|と[くい])/.test(after);
  const [long, short] = [`${surface}る`, surface.replace(/い$/, 'く')];
  const isLong =
    taught.has(long) &&
    (isPast || /^(?:た|なさ)/.test(after) || /^[下足]る$/.test(lemma) || !taught.has(lemma));
  if (!isLong && !(isPast && short !== surface && taught.has(short))) return token;
  const right = isLong ? long : short;
  const [said = ''] = taught.get(right) ?? [];
  return {
    ...token,
    lemma: right,
    reading: isKanaOnly(surface) ? reading : said.slice(0, -1) + (isLong ? '' : 'い'),
    conjugationType: isLong ? '一段' : '五段・カ行イ音便',
    conjugationForm: isLong ? conjugationForm : '連用タ接続',
  };
}

/** 髪を切りに行く goes to cut it, 働きに行く to work, and お書きになる writes; but 早めに帰る goes early. */
function readPurpose(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
  { taught }: KnownReadings,
): StoredJapaneseToken {
  const [before, next, after] = [tokens[index - 1], tokens[index + 1], tokens[index + 2]];
  const { surface, start, pos } = token;
  const isNoun =
    surface === '早め' || (taught.has(surface) && surface !== '働き' && before?.surface !== 'を');
  const isRespect = before?.surface === 'お' && lemmaOf(after) === 'なる';
  const isPurpose = next?.surface === 'に' && (isRespect || (GOING.test(lemmaOf(after)) && !isNoun));
  const end = 'いきぎしちにびみり'.indexOf(surface.slice(-1));
  const short = end < 0 ? '' : surface.slice(0, -1) + 'うくぐすつぬぶむる'.charAt(end);
  const lemma = [short, `${surface}る`].find((candidate) => taught.has(candidate));
  if (pos !== '名詞' || !isPurpose || !lemma || !hasKanji(surface) || surface.length === 1) return token;
  const [said = ''] = taught.get(lemma) ?? [];
  const reading = said.slice(0, -1) + (lemma === short ? surface.slice(-1) : '');
  return { surface, start, reading, ...verb(lemma, lemma === short ? '五段' : '一段', '連用形') };
}

const GOING = /^(?:行く|来る|いく|くる|帰る|戻る|出かける)$/;

/** 乾けない can't dry: the analyser knows the potential of few verbs, and takes others for orders. */
function readUnable(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const { start, conjugationForm } = token;
  const before = tokens[index - 1];
  const isOn = lemmaOf(before) === 'でる' && lemmaOf(token) === 'ない';
  if (isOrderWithNot(token, tokens[index + 1]))
    return [{ ...token, ...verb(potentialOf(lemmaOf(token)), '一段', '未然形') }];
  if (!isOrderWithNot(before, token) && !isOn) return [token];
  return placeWords(
    [word(token.surface, auxiliary('ない', '特殊・ナイ', conjugationForm ?? '基本形'))],
    start,
  );
}

const isOrderWithNot = (verb?: StoredJapaneseToken, next?: StoredJapaneseToken): boolean =>
  /^(?:命令ｅ|仮定形)$/.test(verb?.conjugationForm ?? '') && lemmaOf(next) === 'ない';

/** 書け！ is an order to write: who can write says more. And お茶をください asks, as 来てください does. */
function readCommand(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
  { taught }: KnownReadings,
): StoredJapaneseToken {
  const next = tokens[index + 1];
  const { surface, pos, conjugationType, conjugationForm } = token;
  if (surface === 'ください' && !next?.surface.startsWith('ま'))
    return { ...token, conjugationForm: '命令ｉ' };
  const before = tokens[index - 1];
  // コピーと貼り付け orders nothing.
  const isApart = !before || /^(?:記号|副詞)$/.test(before.pos) || /^[をにへ]$/.test(before.surface);
  const isNoun = pos === '名詞' && hasKanji(surface) && !taught.has(surface) && isApart;
  const base = baseOfPotential(isNoun ? `${surface}る` : lemmaOf(token)) ?? '';
  const isEnd = !next || /^[。！!」』]/.test(next.surface);
  const isStem =
    conjugationType === '一段' && conjugationForm === '連用形' && lemmaOf(token) === `${surface}る`;
  const [said] = taught.get(base) ?? [];
  if (!said || !isEnd || !(isStem || isNoun)) return token;
  const reading = said.slice(0, -1) + surface.slice(-1);
  return { ...token, ...verb(base, '五段', '命令ｅ'), reading };
}

/** 医者になれる can become one, なる, and needn't get used to it; and ご乗車になれません can't get on. */
function readBecoming(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const [polite, who, particle] = [tokens[index - 3], tokens[index - 2], tokens[index - 1]];
  const isBecoming =
    particle?.conjugationForm === '連用テ接続' ||
    (particle?.surface === 'に' &&
      (/^[おご]$/.test(polite?.surface ?? '') ||
        who?.posDetail?.[0] === '形容動詞語幹' ||
        BECOME.test(who?.surface ?? '')));
  return /^なれ/.test(token.surface) && /^(?:な|慣|馴)れる$/.test(lemmaOf(token)) && isBecoming
    ? { ...token, lemma: 'なる' }
    : token;
}

const BECOME = /.[者人員師家生士手官長]$|^(?:大人|友だち|友達|プロ|スター|アイドル|母|父|親|何)$/;

/** よかった is what いい was, かっこよかった かっこいい, and よくなった got better, as 古くなった got old. */
function readGood(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
  { taught }: KnownReadings,
): StoredJapaneseToken {
  const [, looks] = /^(|かっこ|カッコ|格好)よい$/.exec(token.lemma ?? '') ?? [];
  if (looks !== undefined) return { ...token, lemma: `${looks}いい` };
  const quality = token.surface === 'よく' ? 'いい' : token.surface.replace(/く$/, 'い');
  const isQuality =
    token.pos !== '形容詞' &&
    quality !== token.surface &&
    taught.has(quality) &&
    lemmaOf(tokens[index + 1]) === 'なる';
  return isQuality ? { ...token, ...adjective(quality, '連用テ接続') } : token;
}

/** 降りそうだ and 降るそうだ say that it seems so, and no "so". */
const readSeeming = (token: StoredJapaneseToken): StoredJapaneseToken =>
  token.surface === 'そう' && token.posDetail?.includes('助動詞語幹') ? { ...token, lemma: 'そうだ' } : token;

/** 行きたそうだ wants to go, and 行ったそうだ went. */
function readEagerness(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const { conjugationType = '', conjugationForm } = tokens[index - 1] ?? {};
  const isStem = /^五段・(?!サ行)/.test(conjugationType) && conjugationForm === '連用形';
  return token.surface === 'た' && isStem
    ? { ...token, lemma: 'たい', conjugationType: '特殊・タイ', conjugationForm: 'ガル接続' }
    : token;
}

/** 来られる and 来させる are こ and an ending. The analyser cuts them one sound later, and reads くら and きたさ. */
function readComing(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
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
}

const isCutLate = (came?: StoredJapaneseToken, next?: StoredJapaneseToken): boolean =>
  /^来[らさ]$/.test(came?.surface ?? '') && /^(?:れる|せる)$/.test(lemmaOf(next));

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
  const [ahead, before] = tokens.slice(Math.max(index - 2, 0), index);
  // 医者にはならない doesn't become one, and 友だちと行けない can't go.
  const isRule = before?.surface === 'は' ? /^[てで]$/ : before?.surface === 'と' ? /^ない$/ : /^/;
  const isVerb = /^(いける|なる)$/.test(lemma) || (lemma === '行ける' && token.surface === 'いけ');
  const isObligation =
    isVerb &&
    isRule.test(ahead?.surface ?? '') &&
    /^(?:[はばと]|ちゃ|じゃ|なきゃ)$/.test(before?.surface ?? '');
  const isNegative = /^(ない|なけれ|なかっ|なく|ませ)$/.test(tokens[index + 1]?.surface ?? '');
  if (!isObligation || !isNegative) return token;
  return { ...token, posDetail: ['自立'], lemma: lemma === 'なる' ? 'ならない' : 'いけない' };
}
