import { baseOfPotential, hasKanji, isKanaOnly, type StoredJapaneseToken } from '@wendle/common';
import type { KnownReadings } from './known-words';
import { applyRules, lemmaOf, placeWords, verb } from './words';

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
    readPrepared,
    readCarried,
    readCausative,
    readStem,
    readPurpose,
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
function readDone(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const isCut = (place: number): boolean => {
    const [word, next, after] = tokens.slice(Math.max(place, 0), place + 3);
    const isContracted = /^(?:ちゃ|じゃ)$/.test(word?.surface ?? '') && word?.posDetail?.[0] === '接続助詞';
    return (
      isContracted &&
      (/^[うっ]$/.test(next?.surface ?? '') || (next?.surface === 'い' && lemmaOf(after) === 'ます'))
    );
  };
  if (isCut(index - 1)) return [];
  if (!isCut(index)) return [token];
  const surface = token.surface + (tokens[index + 1]?.surface ?? '');
  const done = verb(`${token.surface}う`, '五段・ワ行促音便', tokens[index + 1]?.conjugationForm);
  return [{ ...done, surface, start: token.start, reading: surface, posDetail: ['非自立'] }];
}

/** 日曜日なのに, 高いのに and 買ったのに say "although", and only 赤いのにする chooses the one that is red. */
function readDespite(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const isCut = (place: number): boolean => {
    const [before, thing, to, after] = place < 1 ? [] : tokens.slice(place - 1, place + 3);
    const isQuality =
      /^(?:形容詞|助動詞)$/.test(before?.pos ?? '') || /^(?:いる|[てで]る)$/.test(lemmaOf(before));
    const isChoice = /^(?:する|決める|なる|気|気づく|似る|比べる)$|[変替換]える$/.test(lemmaOf(after));
    return isQuality && thing?.surface === 'の' && to?.surface === 'に' && !isChoice;
  };
  if (isCut(index - 1)) return [];
  const despite = { surface: 'のに', reading: 'のに', pos: '助詞', posDetail: ['接続助詞'] };
  return [isCut(index) ? { ...despite, start: token.start } : token];
}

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
  if (token.surface !== 'かい' || !/^[誰何]$/.test(tokens[index - 1]?.surface ?? '')) return [token];
  if (lemmaOf(tokens[index + 1]) !== 'ます') return [token];
  const or = { surface: 'か', reading: 'か', pos: '助詞', posDetail: ['副助詞／並立助詞／終助詞'] };
  return placeWords([or, { surface: 'い', reading: 'い', ...verb('いる', '一段', '連用形') }], token.start);
}

/** 何か食べる eats something, and 誰もいない has nobody; but これは何か分かる and 誰か分からない know what or who it is. */
function readUnnamed(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken[] {
  const isCut = (place: number): boolean => {
    const [who, particle, after] = place < 0 ? [] : tokens.slice(place, place + 3);
    const next = after?.surface ?? '';
    const rest = tokens.slice(place + 2, place + 6).map((token) => token.surface);
    const isAsked =
      /^(?:分|わ)か(?:らな|りませ)(?!いこと)/.test(rest.join('')) ||
      (/^[はが]$/.test(tokens[place - 1]?.surface ?? '') && /^(?:$|[。、？?をと分わ知])/.test(next));
    return (
      /^(?:何|誰|だれ|どこ)$/.test(who?.surface ?? '') &&
      (particle?.surface === 'か'
        ? !isAsked
        : particle?.surface === 'も' && next !== 'が' && who?.surface !== 'どこ')
    );
  };
  if (isCut(index - 1)) return [];
  if (!isCut(index)) return [token];
  const { surface, start } = token;
  const particle = tokens[index + 1]?.surface ?? '';
  const lemma = surface === 'だれ' ? { lemma: `誰${particle}` } : {};
  const reading = ({ 何: 'なに', 誰: 'だれ' }[surface] ?? surface) + particle;
  return [
    { surface: surface + particle, start, reading, ...lemma, pos: '名詞', posDetail: ['代名詞', '一般'] },
  ];
}

/** In 学生じゃありません nobody is, as in 学生ではありません; and the ん of ございません explains nothing. */
function readDenial(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const isDenied = token.surface === 'あり' && tokens[index - 1]?.surface === 'じゃ';
  const isNot = token.surface === 'ん' && tokens[index - 2]?.surface === 'ござい';
  if (isNot) return { ...token, lemma: 'ない' };
  return isDenied ? { ...token, ...verb('ある', '五段・ラ行', '連用形') } : token;
}

/** Who 持ってくる a thing brings it, and who ご覧になる sees it: the first word tells of the whole. */
function readCarried(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const after = `${tokens[index + 1]?.surface} ${lemmaOf(tokens[index + 2])}`;
  const lemma = WHOLES[`${lemmaOf(token)} ${after}`];
  return lemma ? { ...token, lemma } : token;
}

const WHOLES: Readonly<Record<string, string>> = {
  '持つ て くる': '持ってくる',
  '持つ て 来る': '持ってくる',
  '持つ て いく': '持っていく',
  '持つ て 行く': '持っていく',
  'ご覧 に なる': 'ご覧になる',
};

/** 食べときな says to eat beforehand, and tells no time; and 食べすぎ is too much, and not past. */
function readPrepared(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const before = tokens[index - 1];
  if (token.pos !== '名詞' || before?.pos !== '動詞' || before.conjugationForm !== '連用形') return token;
  const lemma = { とき: 'とく', すぎ: 'すぎる' }[token.surface];
  return lemma ? { ...token, ...verb(lemma, '五段', '連用形'), posDetail: ['非自立'] } : token;
}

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

/** 書け！ is an order to write: who can write says more. */
function readCommand(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
  { taught }: KnownReadings,
): StoredJapaneseToken {
  const next = tokens[index + 1];
  const { surface, conjugationType, conjugationForm } = token;
  const base = baseOfPotential(lemmaOf(token));
  const isEnd = !next || /^[。！!」』]/.test(next.surface);
  const isStem =
    conjugationType === '一段' && conjugationForm === '連用形' && lemmaOf(token) === `${surface}る`;
  if (!base || !isEnd || !isStem || !taught.has(base)) return token;
  return { ...token, lemma: base, conjugationType: '五段', conjugationForm: '命令ｅ' };
}

/** 医者になれる can become one, なる, and needn't get used to it. */
function readBecoming(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const [who, particle] = tokens.slice(Math.max(index - 2, 0), index);
  const isBecoming =
    particle?.conjugationForm === '連用テ接続' ||
    (particle?.surface === 'に' &&
      (who?.posDetail?.[0] === '形容動詞語幹' || BECOME.test(who?.surface ?? '')));
  return /^なれ/.test(token.surface) && /^(?:な|慣|馴)れる$/.test(lemmaOf(token)) && isBecoming
    ? { ...token, lemma: 'なる' }
    : token;
}

const BECOME = /.[者人員師家生士手官長]$|^(?:大人|友だち|友達|プロ|スター|アイドル|母|父|親|何)$/;

/** よかった is what いい was, かっこよかった かっこいい, and よくなった got better. */
function readGood(
  token: StoredJapaneseToken,
  index: number,
  tokens: readonly StoredJapaneseToken[],
): StoredJapaneseToken {
  const [, looks] = /^(|かっこ|カッコ|格好)よい$/.exec(token.lemma ?? '') ?? [];
  if (looks !== undefined) return { ...token, lemma: `${looks}いい` };
  return token.surface === 'よく' && lemmaOf(tokens[index + 1]) === 'なる' ? { ...token, ...GOOD } : token;
}

const GOOD = {
  pos: '形容詞',
  posDetail: ['自立'],
  lemma: 'いい',
  conjugationType: '形容詞・アウオ段',
  conjugationForm: '連用テ接続',
};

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
  const isCutLate = (came?: StoredJapaneseToken, next?: StoredJapaneseToken) =>
    /^来[らさ]$/.test(came?.surface ?? '') && /^(?:れる|せる)$/.test(lemmaOf(next));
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
