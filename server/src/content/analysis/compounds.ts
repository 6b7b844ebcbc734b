import { hasKanji, lemmaReadingOf, type StoredJapaneseToken } from '@wendle/common';
import { findRareWord } from '../../dictionary/rare-words';
import type { KnownReadings } from './known-words';
import type { Cut } from './tokenize-japanese';
import { ADVERB, adjective, lemmaOf, NOUN, textOf, word } from './words';

/** The analyser takes 木の下 for a family and お待ち for a noun of its own, which no dictionary explains. */
export function cutNoun(
  token: StoredJapaneseToken,
  cut: Cut,
  { taught, listed, rare }: KnownReadings,
): StoredJapaneseToken[] {
  const { surface, start, pos } = token;
  if (pos !== '名詞' || taught.has(surface) || listed.has(surface) || rare.has(surface)) return [token];

  const [, owner = '', owned = ''] = /^(.+)の(.+)$/.exec(surface) ?? [];
  const [ownerReading] = taught.get(owner) ?? [];
  const [ownedReading] = taught.get(owned) ?? [];
  if (ownerReading && ownedReading) {
    const noun = { pos: '名詞', posDetail: ['一般'] };
    return [
      { surface: owner, start, reading: ownerReading, ...noun },
      { surface: 'の', start: start + owner.length, reading: 'の', pos: '助詞', posDetail: ['連体化'] },
      { surface: owned, start: start + owner.length + 1, reading: ownedReading, ...noun },
    ];
  }

  const [, polite = ''] = /^お(?!越し)(\p{Script=Han}.*\p{Script=Hiragana}|かけ|つけ)$/u.exec(surface) ?? [];
  const [word] = polite ? cut(`${polite}ください`, start + 1) : [];
  return word?.surface === polite && /^(?:動詞|形容詞)$/.test(word.pos)
    ? [{ surface: 'お', start, reading: 'お', pos: '接頭詞', posDetail: ['名詞接続'] }, word]
    : [token];
}

const MOST_PARTS = 3;

/** The analyser cuts 映画館 into a film and a building, お弁当 into politeness and a lunch, and 高さ behind 高. */
export function joinCompounds(
  tokens: readonly StoredJapaneseToken[],
  known: KnownReadings,
): StoredJapaneseToken[] {
  const { taught } = known;
  const joined: StoredJapaneseToken[] = [];
  for (let index = 0; index < tokens.length; ) {
    const found = findCompound(tokens.slice(index, index + MOST_PARTS), known);
    const token = found?.word ?? tokens[index];
    if (token) joined.push(token);
    index += found?.length ?? 1;
  }
  return joined
    .map((token, index) =>
      takeForNoun(token, [joined[index - 1], ...joined.slice(index + 1, index + 3)], taught),
    )
    .map((token, index, all) => takeForWord(token, all[index - 1], all.slice(index + 1, index + 3), taught));
}

/** The longest first. */
function findCompound(
  tokens: readonly StoredJapaneseToken[],
  { taught, others, listed }: KnownReadings,
): { word: StoredJapaneseToken; length: number } | null {
  for (let length = tokens.length; length > 1; length--) {
    const parts = tokens.slice(0, length);
    const phrase = findPhrase(parts, { taught, listed });
    if (phrase) return { word: phrase, length };
    const [first] = parts;
    const surface = parts.map((part) => part.surface).join('');
    const reading = parts.map((part) => part.reading).join('');
    // 寝る前歯を磨く has no 前歯.
    const isTime = first?.posDetail?.[0] === '副詞可能';
    // アイスコーヒー is no ice cream.
    const isForeign = /^[ァ-ヺー]+$/.test(surface);
    const readings =
      taught.get(surface) ??
      (isTime ? undefined : others.get(surface)) ??
      (isForeign ? listed.get(surface) : undefined);
    const misread = parts.every(canJoin) ? findMisread(parts, listed) : undefined;
    const read = readings?.includes(reading) ? reading : readings?.length === 1 ? readings[0] : misread;
    const isMeasure = first?.pos === '形容詞' && parts[1]?.surface === 'さ';
    const isKnown = read !== undefined && (isMeasure || parts.every(canJoin));
    // The analyser knows Japan: その日|本を読む has none.
    if (!first || surface === '日本' || !(isKnown || isOfCountry(parts))) continue;
    // フランスじん is フランス人.
    const lemma = isKnown ? surface : parts.map((part) => part.lemma ?? part.surface).join('');
    const word = {
      surface,
      start: first.start,
      reading: read ?? reading,
      ...(lemma !== surface && { lemma }),
      pos: '名詞',
      posDetail: ['一般'],
    };
    return { word, length };
  }
  return null;
}

/** What learners are taught as one word, whatever stands in it: 傷付いた, 気が利かない, 思い掛けない, 急に. */
function findPhrase(
  parts: readonly StoredJapaneseToken[],
  { taught, listed }: Pick<KnownReadings, 'taught' | 'listed'>,
): StoredJapaneseToken | undefined {
  const [first, last] = [parts[0], parts.at(-1)];
  const surface = textOf(parts);
  // 持ってくる and 邪魔する are told by their first word, and 誰か may be somebody or who it is.
  const isLoose =
    /^(?:する|ます)$/.test(lemmaOf(last)) ||
    first?.posDetail?.[0] === '代名詞' ||
    parts.some(({ posDetail }) => posDetail?.[0] === '接続助詞');
  if (!first || !last || isLoose || !hasKanji(surface)) return undefined;
  const [adverb] = taught.get(surface) ?? [];
  // 飲み会 is a party.
  const isNoun = last.pos === '名詞' && first.conjugationForm === '連用形';
  const [noun] = isNoun ? (listed.get(surface) ?? []) : [];
  const isMeasure = last.surface === 'さ';
  const thing = isNoun || isMeasure ? (adverb ?? noun) : undefined;
  if (thing) return { ...word(surface, NOUN, thing), start: first.start };
  if (adverb && !/^[順別]/.test(surface) && (last.pos === '助詞' || last.conjugationForm === '連用テ接続'))
    return { ...word(surface, ADVERB, adverb), start: first.start };
  const lemma = (textOf(parts.slice(0, -1)) + lemmaOf(last)).replace('気を付', '気をつ');
  const [said] = taught.get(lemma) ?? [];
  if (!said || !/^(?:助?動詞|形容詞)$/.test(last.pos)) return undefined;
  const reading = said.slice(0, -lemmaReadingOf(last).length) + last.reading;
  const { pos, conjugationType, conjugationForm } =
    last.pos === '助動詞' ? adjective(lemma, last.conjugationForm) : last;
  const kind = { pos, posDetail: ['自立'], lemma, conjugationType, conjugationForm };
  return { ...word(surface, kind, reading), start: first.start };
}

/** 管理 and 人 would be かんりじん, and 既 and 読 say nothing. Longer parts are read rightly. */
function findMisread(
  parts: readonly StoredJapaneseToken[],
  listed: KnownReadings['listed'],
): string | undefined {
  const surface = parts.map((part) => part.surface).join('');
  const single = parts.filter((part) => part.surface.length === 1).length;
  const [detail] = parts[0]?.posDetail ?? [];
  // A time stands by itself: 今人が多い tells of people.
  if (single === 0 || detail === '副詞可能') return undefined;
  const isCutUp = single === parts.length && hasKanji(surface);
  const usual = listed.get(surface) ?? (isCutUp ? findRareWord(surface)?.map((word) => word.reading) : []);
  const reading = parts.map((part) => part.reading).join('');
  if (!usual?.includes(reading)) return usual?.[0];
  return isCutUp ? reading : undefined;
}

/** 中国語 and フランス人 are words for every country. */
const isOfCountry = ([country, word, ...others]: readonly StoredJapaneseToken[]) =>
  country?.posDetail?.[2] === '国' && /^(?:ご|じん)$/.test(word?.reading ?? '') && others.length === 0;

function canJoin({ surface, pos, posDetail = [] }: StoredJapaneseToken, index: number): boolean {
  if (index === 0 && (pos === '接頭詞' || pos === '連体詞')) return true;
  // A counter belongs to its number: 二着目 has no 着目, and 会議中人が no 中人.
  if (index === 0 && (posDetail[1] === '助数詞' || /^[中間末後]$/.test(surface))) return false;
  return pos === '名詞' && !/^(数|固有名詞|非自立|代名詞|特殊)$/.test(posDetail[0] ?? '');
}

/**
 * 引き出しに入れる is a drawer, and nothing that is pulled out; 明日は曇りです tells of clouds. 遊びに行く is still to
 * play, and お決まりになる to decide.
 */
function takeForNoun(
  token: StoredJapaneseToken,
  [before, next, afterNext]: readonly (StoredJapaneseToken | undefined)[],
  taught: KnownReadings['taught'],
): StoredJapaneseToken {
  const { surface, start, reading, pos, conjugationForm } = token;
  const isStem = pos === '動詞' && conjugationForm === '連用形' && taught.get(surface)?.includes(reading);
  const isCase = next?.pos === '助詞' && /^(格助詞|係助詞|連体化)$/.test(next.posDetail?.[0] ?? '');
  const isSign = (neighbour: StoredJapaneseToken | undefined) => !neighbour || neighbour.pos === '記号';
  const isSaid =
    (before?.surface !== 'お' && /^(?:です|だ)$/.test(lemmaOf(next))) || (isSign(before) && isSign(next));
  const isPurpose =
    next?.surface === 'に' &&
    (before?.surface === 'お' ? /^なる$/ : /^(行く|来る|いく|くる|帰る|出かける)$/).test(
      afterNext?.lemma ?? afterNext?.surface ?? '',
    );
  return isStem && (isCase || isSaid) && !isPurpose
    ? { surface, start, reading, pos: '名詞', posDetail: ['一般'] }
    : token;
}

/** 出口 is an exit, 毎日 no newspaper, and 森 a forest, unless 森さん, 森先生 or 森と申します tells of a person. */
function takeForWord(
  token: StoredJapaneseToken,
  before: StoredJapaneseToken | undefined,
  after: readonly StoredJapaneseToken[],
  taught: KnownReadings['taught'],
): StoredJapaneseToken {
  const { surface, start, reading } = token;
  const readings = taught.get(surface);
  const isPerson =
    isName(before) || isName(after[0]) || PERSON.test(after.map((next) => next.surface).join(''));
  const isMistaken =
    isName(token) ||
    token.posDetail?.[1] === '組織' ||
    isLoosePrefix(token, after[0]) ||
    (isLooseSuffix(token, before) && !readings?.includes(reading));
  if (!readings || !isMistaken || isPerson) return token;
  const read = readings.includes(reading) ? reading : (readings[0] ?? reading);
  return { surface, start, reading: read, pos: '名詞', posDetail: ['一般'] };
}

/** 前見て looks ahead: only nouns have prefixes. */
const isLoosePrefix = ({ surface, pos }: StoredJapaneseToken, next: StoredJapaneseToken | undefined) =>
  pos === '接頭詞' && hasKanji(surface) && /^(?:助?動詞|形容詞|助詞)$/.test(next?.pos ?? '');

/** Only nouns have suffixes: 毎日水をやる speaks of water, and 三回薬を飲む of medicine. */
function isLooseSuffix(token: StoredJapaneseToken, before: StoredJapaneseToken | undefined): boolean {
  const isSuffix = /^接尾,(?:一般|地域|サ変接続)$/.test(token.posDetail?.join() ?? '');
  if (!isSuffix || /^(?:間|通り|側|玉)$/.test(token.surface) || !before || before.surface === '何')
    return false;
  const { surface, pos, posDetail = [] } = before;
  if (/[達ち氏女生]$/.test(surface) && /^[声家車]$/.test(token.surface)) return true;
  if (pos === '名詞') return /副詞可能|助数詞|代名詞/.test(posDetail.join()) || WITHOUT_SUFFIX.test(surface);
  return /^(?:副詞|助詞|助動詞)$/.test(pos) || /[、。！？♪\s]$/.test(surface);
}

const WITHOUT_SUFFIX = /^(?:[父母兄姉弟妹]|毎.|食[前後]|あまり|多分|週|間|半[日年]|.つ|.*[日晩年前]中)$/;

/** Also さん and its like, which stand behind names. */
const isName = (token: StoredJapaneseToken | undefined) => token?.posDetail?.[1] === '人名';

/** What only follows somebody's name. */
export const PERSON = /^(?:先生|教授|先輩|君|氏|様|夫人|選手|[社部課店]長|と申)/;
