import type { SentenceLength } from '@wendle/common';
import { isHabit } from './arrange-words';
import { type Clause, isAnothers, isMine, type Joint, joinPast, moodOf, writeClause } from './clause';
import { AT_LAST, BUT, type Connection, THEN } from './connections';
import type { Lexicon, Time } from './lexicon';

/** A sentence gets a second one when it grows long; a paragraph has as many as there may be. */
const LENGTHS = {
  sentence: { most: 2, longest: 2 },
  paragraph: { most: 5, longest: 1 },
} as const satisfies Record<SentenceLength, { most: number; longest: number }>;

/**
 * Puts what happened in the order of time, and parts it into sentences. What has no time of its own
 * happened on the day. Null when it makes no story.
 */
export function tellStory(
  { times }: Lexicon,
  clauses: readonly Clause[],
  day: Time,
  length: SentenceLength,
): Clause[][] | null {
  const limits = LENGTHS[length];
  // Only what is past joins into one sentence: else each has its own, or what has no time was before.
  const plans = [
    { limits, isPast: false },
    { limits: { ...limits, longest: 1 }, isPast: false },
    { limits, isPast: true },
  ];
  for (const plan of plans) {
    const moments = toMoments(clauses, day, times, plan.isPast);
    const joined = partIntoSentences(moments, plan.limits)?.map(joinClauses);
    if (joined?.every((sentence) => sentence !== null)) return sayWho(connect(joined, moments));
  }
  return null;
}

type Moment = readonly Clause[];

/** What happened at the same time, the earliest first. Only the first clause says when. */
function toMoments(clauses: readonly Clause[], day: Time, order: readonly Time[], isPast: boolean): Moment[] {
  const facts = clauses.filter(isFact);
  const moments = new Map<string, Clause[]>();
  for (const clause of clauses) {
    if (clause.times.length === 0) continue;
    const when = clause.times.map(({ word }) => word).join('の');
    moments.set(when, [...(moments.get(when) ?? []), clause]);
  }
  const timed = [...moments.values()].sort((a, b) => placeOf(a, order) - placeOf(b, order));
  const others = clauses.filter((clause) => clause.times.length === 0 && !isFact(clause));
  const home = others.length === 0 ? null : findHome(timed, others, isPast);
  const told = timed.map((moment) =>
    moment === home
      ? [...moment, ...others.map((clause) => ({ ...clause, tense: moment[0]?.tense ?? clause.tense }))]
      : moment,
  );
  if (others.length > 0 && !home) {
    const place = told.findIndex(([first]) => first?.tense === 'future');
    const [first, ...rest] = sortHours(others);
    if (first) told.splice(place < 0 ? told.length : place, 0, [{ ...first, times: [day] }, ...rest]);
  }
  return [
    ...facts.map((fact) => [fact]),
    ...told.map((moment) => {
      const when = moment.find(({ times }) => times.length > 0)?.times ?? [];
      return sortHours(moment).map((clause, index) => ({ ...clause, times: index === 0 ? when : [] }));
    }),
  ];
}

const isFact = (clause: Clause): boolean => 'episode' in clause && clause.episode.mood === 'now';

/** The moment that what has no time belongs to: the latest one past, or one whose tense suits all of it. */
function findHome(moments: readonly Clause[][], others: readonly Clause[], isPast: boolean): Clause[] | null {
  const past = moments.findLast(([first]) => first?.tense === 'past');
  if (past || isPast) return past ?? null;
  const suits = ([first]: readonly Clause[]) =>
    others.every(
      (clause) =>
        !('episode' in clause) &&
        (first?.tense === 'future' ? !clause.verb.tags.includes('now') : isHabit(clause.verb)),
    );
  return moments.find(suits) ?? null;
}

const TENSES = ['habit', 'past', 'future'] as const;
const PARTS = ['朝', '午前', '昼', '午後', '夕方', '晩', '夜'];

/** The list of times begins with the longest ago. */
function placeOf([first]: readonly Clause[], order: readonly Time[]): number {
  const [day, part] = first?.times ?? [];
  const place = order.findIndex(({ word }) => word === day?.word);
  const hour = PARTS.indexOf(part?.word ?? '') + 1;
  return TENSES.indexOf(first?.tense ?? 'past') * 10_000 + place * 10 + hour;
}

/** How it was comes first, then what is done early in a day; what needs two sentences ends it. */
const sortHours = (clauses: readonly Clause[]): Clause[] =>
  [...clauses].sort((a, b) => hourOf(a) - hourOf(b));

function hourOf(clause: Clause): number {
  const mood = moodOf(clause);
  if (mood !== 'event') return mood === 'good' ? -2 : -1;
  const text = textOf(clause);
  if (text.includes('。')) return HOURS.length + 1;
  // What others did leads up to what I did: 授業が終わって、本を読みました.
  if (!isMine(clause)) return -0.5;
  const hour = HOURS.findIndex((done) => done.test(text));
  return hour < 0 ? MIDDAY : hour;
}

const textOf = (clause: Clause): string =>
  writeClause(clause)
    .map(({ text }) => text)
    .join('');

const HOURS = [
  /起き/,
  /朝ご飯|おはよう|顔を洗|いってきます|家を出/,
  /午前/,
  /昼ご飯|こんにちは/,
  /晩ご飯|夕飯|夕食|こんばんは/,
  /家に帰|ただいま/,
  /お風呂|シャワー/,
  /寝|お休み」/,
];
const MIDDAY = 3.5;

/** How it was stands apart from what I did, and no sentence gets long while there may be more. */
function partIntoSentences(
  moments: readonly Moment[],
  { most, longest: wanted }: { most: number; longest: number },
): Clause[][] | null {
  const sentences = moments.map((moment) => [...moment]);
  const count = () =>
    sentences.flat().reduce((sum, clause) => sum + textOf(clause).split('。').length - 1, sentences.length);
  while (count() < most) {
    const longest = Math.max(...sentences.map((sentence) => sentence.length));
    const index = sentences.findIndex((sentence) => sentence.length === longest);
    const sentence = sentences[index];
    const border = sentence?.findIndex((clause) => moodOf(clause) === 'event') ?? 0;
    if (!sentence || longest < 2 || (longest <= wanted && border <= 0)) break;
    const cut = border > 0 ? border : Math.floor(longest / 2);
    sentences.splice(index, 1, sentence.slice(0, cut), sentence.slice(cut));
  }
  return count() <= most && sentences.every(({ length }) => length <= MOST_CLAUSES) ? sentences : null;
}

const MOST_CLAUSES = 4;

/** Joins the clauses of a sentence; null when these can't be. */
function joinClauses(sentence: readonly Clause[]): Clause[] | null {
  const joints = sentence.map((clause, index) => {
    const next = sentence[index + 1];
    return next ? jointOf(clause, next) : null;
  });
  if (joints.slice(0, -1).includes(null) || joints.filter((joint) => joint === 'but').length > 1) return null;
  return sentence.map((clause, index) => {
    const before = sentence[index - 1];
    return {
      ...clause,
      leads: joints[index] ?? null,
      joined: joints[index - 1] ?? null,
      sharesSubject: joints[index - 1] === 'and' && before !== undefined && isMine(before) && isMine(clause),
    };
  });
}

function jointOf(clause: Clause, next: Clause): Joint | null {
  if (clause.tense !== 'past' || next.tense !== 'past' || isFact(clause)) return null;
  const mood = moodOf(clause);
  const joint = isTurn(clause, next) || (mood === 'bad' && moodOf(next) === 'event') ? 'but' : 'and';
  const last = writeClause(clause).at(-1)?.text ?? '';
  return !last.includes('。') && joinPast(last, joint, clause) !== null ? joint : null;
}

/** Only one state turns into the other: what I did has seldom to do with either. */
const isTurn = (clause: Clause, next: Clause): boolean =>
  [moodOf(clause), moodOf(next)].sort().join(' ') === 'bad good';

/** Leads over from each sentence to the next one of the same day. */
function connect(sentences: readonly Clause[][], moments: readonly Moment[]): Clause[][] {
  let used = 0;
  const isLongStory = moments.length === 1 && sentences.length > 3;
  return sentences.map((sentence, index) => {
    const [first, ...rest] = sentence;
    const before = sentences[index - 1]?.at(-1);
    if (!first || !before || first.times.length > 0 || isFact(first) || isFact(before)) return sentence;
    const isSequel = moodOf(before) === 'event' && moodOf(first) === 'event';
    const isLast = isLongStory && index === sentences.length - 1;
    const then = (): Connection | null => (isLast ? AT_LAST : (THEN[used++ % THEN.length] ?? null));
    const connection = isTurn(before, first) ? BUT : isSequel ? then() : null;
    return [{ ...first, connection }, ...rest];
  });
}

/** After what others did, "I" is said: 先生が来て、私は本を読みました. */
function sayWho(sentences: readonly Clause[][]): Clause[][] {
  let isOther = false;
  return sentences.map((sentence) =>
    sentence.map((clause) => {
      const wasOther = isOther;
      isOther = isAnothers(clause) || (isOther && !isMine(clause));
      return wasOther && isMine(clause) && clause.me === null ? { ...clause, me: '私' } : clause;
    }),
  );
}
