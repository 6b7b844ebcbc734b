import type { Token } from '@wendle/common/contract';

/** A word with all that belongs to it. */
interface Phrase {
  text: string;
  /** May change places with the movable ones beside it. */
  movable: boolean;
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
  const sentences = splitSentences(tokens).map((sentence) => toPhrases(groupWords(sentence)));
  return [sentences, [...sentences].reverse()].some((order) => consistsOf(text, order.flat()));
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

function consistsOf(text: string, phrases: readonly Phrase[]): boolean {
  if (phrases.length === 0) return text === '';
  const firstFixed = phrases.findIndex(({ movable }) => !movable);
  const nextOnes = phrases.slice(0, firstFixed === -1 ? phrases.length : Math.max(1, firstFixed));
  return nextOnes.some((next) => {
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
    // What stands before a clause may belong to it.
    if (role === 'clause') for (const phrase of phrases) phrase.movable = false;
    hasClause ||= role === 'clause';
    if (role === 'modifier' || role === 'clause') continue;
    phrases.push({ text, movable: role === 'argument' && !hasClause });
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
  const isNoun = first.pos === '名詞' && group.every(({ pos }) => pos === '名詞' || pos === '助詞');
  if (last.pos === '助詞') {
    if (is(last, '連体化') || is(last, '並立助詞') || is(last, '副詞化')) return 'modifier';
    if (!isNoun || is(last, '引用') || is(last, '接続助詞') || completes(group, follower)) return 'other';
    const isStart = last.surface === 'から' && next.some(({ surface }) => surface === 'まで');
    return isStart ? 'modifier' : 'argument';
  }
  if (isNoun) {
    const isWhole = isMeasure(last) && !is(follower, '数') && !/^(前|後|近く|半|以)/.test(follower.surface);
    return isWhole ? 'argument' : 'modifier';
  }
  if (first.pos === '連体詞' || first.pos === '副詞') return 'modifier';
  if (follower.pos !== '名詞') return 'other';
  // Alone it only says more of the noun; in 髪が長い人 it has a subject of its own.
  return first.pos === '形容詞' && before.at(-1)?.surface !== 'が' ? 'modifier' : 'clause';
}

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
  is(token, '副詞可能') || is(token, '助数詞') || /^[一二三四五六七八九]つ$/.test(token.surface);

const is = ({ posDetail = [] }: Token, detail: string): boolean => posDetail.includes(detail);
