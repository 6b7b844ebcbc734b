import type { Token } from '@wendle/common/contract';

/** What goes with one verb. That comes last, and stays there. */
export interface Clause {
  phrases: readonly Phrase[];
  verb: string;
  /** Another clause hangs on it, as behind 起きて and 寒いので. */
  leadsOn: boolean;
}

/** A word with all that belongs to it. */
export interface Phrase {
  text: string;
  kind: Kind;
}

export type Kind =
  | 'topic'
  /** 昨日は. */
  | 'time-topic'
  | 'time'
  /** As 二冊 behind 本を. */
  | 'quantity'
  /** Who, what and how. */
  | 'core'
  /** Where, to whom, or with what. */
  | 'setting'
  /** Speaks of the whole sentence, as まだ and きっと do. */
  | 'stance';

/**
 * What a group of words may be instead: the end of a clause, a part of the next group as 私の and とても are, or what
 * tells which one that is, as 買った does in 買った本.
 */
type Role = Kind | 'verb' | 'part' | 'which';

export function toClauses(tokens: readonly Token[]): Clause[] {
  const groups = groupWords(tokens);
  const clauses: Clause[] = [];
  let phrases: Phrase[] = [];
  let text = '';
  let tellsWhich = false;
  for (const [index, group] of groups.entries()) {
    const role = roleOf(group, groups[index + 1], groups[index - 1]);
    text += textOf(group);
    tellsWhich ||= role === 'which';
    if (role === 'which' || role === 'part') continue;
    // What stands before 買った in 町で買った本 may belong to it; a topic belongs to the whole sentence.
    const own = tellsWhich ? phrases.findLastIndex(({ kind }) => /topic$/.test(kind)) + 1 : phrases.length;
    text = [...phrases.splice(own).map((phrase) => phrase.text), text].join('');
    if (role === 'verb') {
      clauses.push({ phrases, verb: text, leadsOn: group[0]?.pos !== '接続詞' && LEADS_ON.test(text) });
      phrases = [];
    } else phrases.push({ text, kind: role });
    text = '';
    tellsWhich = false;
  }
  return clauses;
}

const textOf = (group: readonly Token[]): string => group.map(({ surface }) => surface).join('');

/** 寒いですが is set against what follows. */
const LEADS_ON = /(?:[てで]も?|ので|のに|から|と|ば|[ただな]ら)、?$/;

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
  // As in 起きなければならない.
  const isMust = last.surface === 'ば' && token.surface === 'なら';
  if (isMust || is(token, '接尾') || is(token, '非自立')) return true;
  if (last.pos !== '名詞' || isMeasure(last)) return false;
  return token.pos === '名詞' || token.lemma === 'する';
}

function roleOf(marked: readonly Token[], next: readonly Token[] = [], before: readonly Token[] = []): Role {
  const group = marked.filter(({ surface }) => surface !== '、');
  const [first] = group;
  const [follower] = next;
  const last = group.at(-1);
  if (!first || !last || !follower || last.pos === '記号') return 'verb';
  const isVerb = first.pos === '動詞';
  // Of all phrases, only a time takes its comma along: 今、父は….
  if (group.length < marked.length) return isTime(last) && !isVerb ? 'time' : 'verb';
  if (first.pos === '副詞' || (!isVerb && (is(last, '副詞化') || /く$/.test(textOf(group)))))
    return roleOfAdverb(group, follower);
  if (group.every((token) => isNoun(token) || token.pos === '助詞'))
    return last.pos === '助詞' ? roleOfNoun(group, last, next) : roleOfMeasure(last, follower, next);
  if (first.pos === '連体詞') return 'part';
  if (!isNoun(follower) || last.pos === '助詞') return 'verb';
  // Alone it only says more of the noun; in 髪が長い人 and 駅から近い家 more belongs to it.
  const isAdjective = first.pos === '形容詞' || is(first, '形容動詞語幹');
  return isAdjective && !/^(?:が|から)$/.test(before.at(-1)?.surface ?? '') ? 'part' : 'which';
}

/** まだ and 次々に may stand before or behind what else the verb has. とても stays with its adjective. */
function roleOfAdverb(group: readonly Token[], follower: Token): Role {
  const text = textOf(group);
  if (STANCE.test(text)) return isCount(follower) && /^(?:もう|まだ)$/.test(text) ? 'part' : 'stance';
  if (isCount(follower) || isMeasure(follower) || /[のな]$|^[こそあど]う$/.test(text)) return 'part';
  const isOfVerb = follower.pos === '動詞' && !/^(?:なる|する)$/.test(follower.lemma ?? follower.surface);
  if (!isOfVerb && !is(follower, 'サ変接続') && !is(follower, '一般')) return 'part';
  return group.some(isQuantity) ? 'quantity' : 'core';
}

const STANCE = /^(?:また|もう|まだ|いつも|多分|きっと|ぜひ|やはり|やっぱり|どうして|なぜ|本当に)$/;

function roleOfNoun(group: readonly Token[], last: Token, next: readonly Token[]): Role {
  // As in 朝から晩まで and 週に二回.
  const isStart =
    (last.surface === 'から' && next.some(({ surface }) => surface === 'まで')) ||
    /^(?:一?[日月]|週|年)に$/.test(textOf(group));
  const isOne = /^(?:の|という|に.+る)$/.test(last.surface) || joinsNouns(last, group.at(-2), next[0]);
  if (isOne || isStart || completes(group, next)) return 'part';
  if (is(last, '引用') || is(last, '接続助詞') || last.surface === 'か') return 'verb';
  const isWhen = group.some(isTime);
  if (last.surface === 'は') return isWhen ? 'time-topic' : 'topic';
  if (/^(?:に|で|へ|と|から|まで)$/.test(last.surface)) return isWhen ? 'time' : 'setting';
  // As in 千円しか.
  return /^[をが]$/.test(last.surface) || !group.some(isQuantity) ? 'core' : 'quantity';
}

/** Between two nouns of one kind. With a friend one plays tennis. */
export function joinsNouns(
  { surface, posDetail = [] }: Token,
  before: Token | undefined,
  next: Token | undefined,
): boolean {
  if (!before || !next || !isNoun(before) || !isNoun(next) || is(before, '代名詞') || isQuantity(next))
    return false;
  if (surface === 'と' && PERSON.test(before.surface) && !PERSON.test(next.surface)) return false;
  return surface === 'または' || (/^[とやか]$/.test(surface) && /並立助詞/.test(posDetail.join()));
}

const PERSON = /[友父母兄弟姉妹妻夫子人]/;

export const isNoun = (token: Token | undefined): boolean => token?.pos === '名詞' || token?.pos === '接頭詞';

/** As in 医者になる, 学生ではない, 友だちと同じ and 学生を対象に. */
function completes(group: readonly Token[], [verb]: readonly Token[]): boolean {
  const particles = textOf(group.filter(({ pos }) => pos === '助詞'));
  const word = verb?.lemma ?? verb?.surface ?? '';
  if (particles === 'を') return /^(?:対象|目標|口実)$/.test(word);
  return particles === 'では'
    ? /^(?:ない|ある)$/.test(word)
    : /^[にと]$/.test(particles) && /^(?:なる|する|なさる|同じ|同様|一緒)$/.test(word);
}

function roleOfMeasure(last: Token, follower: Token, next: readonly Token[]): Role {
  // As in 世界で一番長い川, but not in 春が一番好きです.
  if (last.surface === '一番') return /[いな]$/.test(textOf(next)) ? 'which' : 'part';
  // As in 朝八時, 五月一日, 一人百円 and 三年前.
  const isStart = /^(?:午[前後]|[朝夜]|.*月|あと|一[人日])$/.test(last.surface);
  const isWhole =
    (isStart && isCount(follower)) || /^(?:前|後|近く|半|以|早く|遅く|.旬)/.test(follower.surface);
  if (!isMeasure(last) || isWhole) return 'part';
  if (!isQuantity(last)) return 'time';
  // What there is of something, and what it takes, stays with the verb.
  return /^(?:ある|かかる)$/.test(follower.lemma ?? '') ? 'part' : 'quantity';
}

const isMeasure = (token: Token): boolean => isTime(token) || isQuantity(token);

const isTime = (token: Token): boolean =>
  (is(token, '副詞可能') && !isQuantity(token)) || /^(?:[春夏秋冬]|あと)$|時半?$/.test(token.surface);

const isCount = (token: Token): boolean => is(token, '数') || isQuantity(token);

const isQuantity = (token: Token): boolean =>
  (is(token, '助数詞') && !/^[時番]$/.test(token.surface)) ||
  /^(?:[一二三四五六七八九十]+[つ人日]|少し|たくさん|大勢|半分|全部|一生懸命)$/.test(token.surface);

const is = ({ posDetail = [] }: Token, detail: string): boolean => posDetail.includes(detail);
