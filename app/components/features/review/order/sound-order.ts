import type { Token } from '@wendle/common/contract';

/** A word with all that belongs to it. */
interface Phrase {
  text: string;
  /** May change places with the movable ones beside it. */
  movable: boolean;
  /** Belongs to the whole sentence, and to no clause within. */
  isTopic: boolean;
  /** Stays behind the topic, as とても and 大きく do. */
  isClose: boolean;
}

type Role =
  /** Says who does something, or with what, where or when. */
  | 'argument'
  /** Says more of the phrase behind it, as 私の and とても do. */
  | 'modifier'
  /** As 買った in 買った本. */
  | 'clause'
  | 'other';

/**
 * Whether a text is the sentence in an order as right as its own: 本を昨日読みました for 昨日本を読みました. Where
 * it can't be told what belongs together, only the sentence's own order is. Two sentences may come either way.
 */
export function isSoundOrder(text: string, tokens: readonly Token[]): boolean {
  const sentences = splitSentences(tokens);
  const orders = [sentences, sentences.map(turnPair)].flatMap((order) => [order, [...order].reverse()]);
  return orders.some((order) =>
    consistsOf(
      text,
      order.flatMap((sentence) => toPhrases(groupWords(sentence))),
    ),
  );
}

/** What is said in quotes, and what leans on the sentence before as だから and その間 do, stays where it is. */
function splitSentences(tokens: readonly Token[]): Token[][] {
  const end = tokens.findIndex(({ surface }) => /^[。！？]$/.test(surface)) + 1;
  const rest = tokens.slice(end);
  const [next] = rest;
  const isQuote = tokens.some(({ surface }) => surface === '「');
  if (end === 0 || !next || isQuote || leansBack(next)) return [[...tokens]];
  return [tokens.slice(0, end), ...splitSentences(rest)];
}

/** また明日 says "again". */
const leansBack = ({ surface, pos }: Token): boolean =>
  surface.startsWith('そ') || (pos === '接続詞' && surface !== 'また');

/** バターとパン for パンとバター. */
function turnPair(tokens: readonly Token[]): readonly Token[] {
  const middle = tokens.findIndex((token, index) => {
    const before = tokens[index - 1];
    return before && isNoun(before) && isNoun(tokens[index + 1]) && joins(token, before);
  });
  if (middle === -1) return tokens;
  let start = middle;
  while (isNoun(tokens[start - 1])) start -= 1;
  let end = middle + 1;
  while (isNoun(tokens[end])) end += 1;
  return [
    ...tokens.slice(0, start),
    ...tokens.slice(middle + 1, end),
    ...tokens.slice(middle, middle + 1),
    ...tokens.slice(start, middle),
    ...tokens.slice(end),
  ];
}

/** With a friend one does something, and 何か is one word. */
function joins(token: Token, before: Token): boolean {
  if (token.surface === 'または') return true;
  const isList = token.posDetail?.some((detail) => detail.includes('並立助詞')) || is(before, '数');
  const isPair = isList && !is(before, '代名詞') && !/[友妻夫父母親人]/.test(before.surface);
  return isPair && /^[とやか]$/.test(token.surface);
}

const isNoun = (token: Token | undefined): boolean => token?.pos === '名詞' || token?.pos === '接頭詞';

function consistsOf(text: string, phrases: readonly Phrase[]): boolean {
  if (phrases.length === 0) return text === '';
  const firstFixed = phrases.findIndex(({ movable }) => !movable);
  const nextOnes = phrases.slice(0, firstFixed === -1 ? phrases.length : Math.max(1, firstFixed));
  return nextOnes.some((next, place) => {
    if (next.isClose && phrases.slice(0, place).some(({ isTopic }) => isTopic)) return false;
    const rest = phrases.filter((phrase) => phrase !== next);
    return text.startsWith(next.text) && consistsOf(text.slice(next.text.length), rest);
  });
}

function toPhrases(groups: readonly Token[][]): Phrase[] {
  const phrases: Phrase[] = [];
  let text = '';
  let hasClause = false;
  for (const [index, group] of groups.entries()) {
    const role = roleOf(group, groups[index + 1] ?? [], groups[index - 1] ?? []);
    text += group.map(({ surface }) => surface).join('');
    hasClause ||= role === 'clause';
    if (role === 'modifier' || role === 'clause') continue;
    // What stands before a clause may belong to it.
    while (hasClause && phrases.at(-1)?.movable && !phrases.at(-1)?.isTopic)
      text = `${phrases.pop()?.text}${text}`;
    const isTopic = group.at(-1)?.surface === 'は';
    phrases.push({ text, movable: role === 'argument', isTopic, isClose: group.some(isCloseToVerb) });
    text = '';
    hasClause = false;
  }
  return phrases;
}

/** Words with the particles, endings and marks behind them. */
function groupWords(tokens: readonly Token[]): Token[][] {
  const groups: Token[][] = [];
  for (const token of tokens) {
    const group = groups.at(-1);
    const last = group?.at(-1);
    if (group && last && belongsTo(token, last)) group.push(token);
    else groups.push([token]);
  }
  return groups;
}

function belongsTo(token: Token, last: Token): boolean {
  if (['助詞', '助動詞', '記号'].includes(token.pos) || last.pos === '接頭詞') return true;
  if (is(token, '接尾') || is(token, '非自立')) return true;
  if (last.pos !== '名詞' || isMeasure(last)) return false;
  return token.pos === '名詞' || token.lemma === 'する';
}

function roleOf(group: readonly Token[], next: readonly Token[], before: readonly Token[]): Role {
  const [first] = group;
  const [follower] = next;
  const last = group.at(-1);
  if (!first || !last || !follower || group.some(({ pos }) => pos === '記号')) return 'other';
  if (saysHow(group, follower)) return 'argument';
  const isNamed = first.pos === '名詞' && group.every(({ pos }) => pos === '名詞' || pos === '助詞');
  if (last.pos === '助詞') {
    if (last.surface === 'の' || is(last, '副詞化') || joins(last, group.at(-2) ?? first)) return 'modifier';
    if (!isNamed || is(last, '引用') || is(last, '接続助詞') || completes(group, follower)) return 'other';
    const isStart = last.surface === 'から' && next.some(({ surface }) => surface === 'まで');
    return isStart ? 'modifier' : 'argument';
  }
  if (isNamed) {
    const isWhole = isMeasure(last) && !is(follower, '数') && !/^(前|後|近く|半|以)/.test(follower.surface);
    // As in 一番大きな町.
    const isMost = last.surface === '一番' && /[いな]$/.test(next.at(-1)?.surface ?? '');
    return isWhole && !isMost ? 'argument' : 'modifier';
  }
  if (first.pos === '連体詞' || first.pos === '副詞') return 'modifier';
  if (follower.pos !== '名詞') return 'other';
  // Alone it only says more of the noun; in 髪が長い人 it has a subject of its own.
  const isAdjective = first.pos === '形容詞' || is(first, '形容動詞語幹');
  return isAdjective && before.at(-1)?.surface !== 'が' ? 'modifier' : 'clause';
}

/** まだ, 細かく and 次々に may stand before or behind what else the verb has. とても stays with its adjective. */
function saysHow([first, ...others]: readonly Token[], follower: Token): boolean {
  const last = others.at(-1) ?? first;
  if (!first || !last || /^(?:なる|する)$/.test(follower.lemma ?? follower.surface)) return false;
  const isVerb = follower.pos === '動詞' || is(follower, 'サ変接続');
  if (last.pos === '形容詞') return isVerb && last.surface.endsWith('く');
  const isAdverb = first.pos === '副詞' || first.surface === 'また' || is(last, '副詞化');
  if (!isAdverb || last.surface === 'の' || /^[こそあど]う$/.test(first.surface)) return false;
  if (isVerb || (isNoun(follower) && is(follower, '一般') && !isMeasure(follower))) return true;
  if (/^(?:もう|まだ)$/.test(first.surface)) return !isMeasure(follower) && !is(follower, '数');
  return /^(?:また|いつも|多分|きっと|やはり|やっぱり|どうして|なぜ|本当に)$/.test(first.surface);
}

const isCloseToVerb = ({ surface, pos }: Token): boolean =>
  (pos === '形容詞' && surface !== '早く') || /^(?:とても|よく|全然|大勢|数多く)$/.test(surface);

/** As in 医者になる and 学生ではない. */
function completes(group: readonly Token[], verb: Token): boolean {
  const particles = group.filter(({ pos }) => pos === '助詞').map(({ surface }) => surface);
  const isOf = (...words: string[]) => words.includes(verb.lemma ?? verb.surface);
  return particles.join('') === 'では'
    ? isOf('ない')
    : /^[にと]$/.test(particles.join('')) && isOf('なる', 'する');
}

/** A time or a quantity. */
const isMeasure = (token: Token): boolean =>
  is(token, '副詞可能') || is(token, '助数詞') || /^(?:[一二三四五六七八九]つ|大勢)$/.test(token.surface);

const is = ({ posDetail = [] }: Token, detail: string): boolean => posDetail.includes(detail);
