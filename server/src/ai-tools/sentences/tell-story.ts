import type { SentenceLength } from '@wendle/common';
import { hasParts } from './arrange-words';
import { type Clause, type Joint, moodOf, textOf } from './clause';
import { AT_LAST, BUT, type Connection, THEN } from './connections';
import type { Lexicon, Time } from './lexicon';
import { areOfOneScene, hourOf, isActivity, isFact, isJourney, isWorthTime, mattersTo } from './scenes';

/** Clauses are joined until there are as few sentences as wanted, and by force only where there are too many. */
const LENGTHS = {
  sentence: { wanted: 1, most: 2 },
  paragraph: { wanted: 5, most: 5 },
} as const satisfies Record<SentenceLength, { wanted: number; most: number }>;

/**
 * Parts what happened into sentences, and tells these in the order of time. What has nothing to do with each other
 * happened on days of its own: 昨日は猫を見ました。今日は本を読みました. Null when it makes no story.
 */
export function tellStory(
  { times }: Lexicon,
  clauses: readonly Clause[],
  variant: number,
  length: SentenceLength,
): Clause[][] | null {
  const sentences = joinSentences(
    clauses.map((clause) => [clause]),
    LENGTHS[length],
  );
  if (!sentences) return null;
  const facts = sentences.filter(([first]) => first && isFact(first));
  const days = nameDays(toDays(sentences.filter((sentence) => !facts.includes(sentence))), times, variant);
  return (
    days && [...facts.map((fact) => [...fact]), ...days.flatMap((day) => connect(day, days.length === 1))]
  );
}

type Sentence = readonly Clause[];
/** Its sentences. Only the first clause says when. */
type Day = readonly Sentence[];

function joinSentences(
  clauses: readonly Sentence[],
  { wanted, most }: { wanted: number; most: number },
): Sentence[] | null {
  const sentences = [...clauses];
  for (const joint of ['and', 'but', 'such'] as const) {
    const enough = { and: wanted, but: 1, such: most }[joint];
    for (let first = 0; first < sentences.length; first++) {
      for (let second = first + 1; second < sentences.length && sentences.length > enough; ) {
        const joined = join([...(sentences[first] ?? []), ...(sentences[second] ?? [])], joint);
        if (joined) sentences.splice(second, 1);
        else second++;
        if (joined) sentences[first] = joined;
      }
    }
  }
  return sentences.length <= most ? sentences : null;
}

const MOST_CLAUSES: Readonly<Record<Joint, number>> = { and: 3, such: 2, but: 2 };

/** One sentence of several clauses; null when that joint doesn't suit them. */
function join(clauses: readonly Clause[], joint: Joint): Sentence | null {
  const timed = clauses.filter(({ times }) => times.length > 0);
  const isJoined = clauses.some(({ leads }) => leads !== null && leads !== joint);
  if (isJoined || timed.length > 1 || clauses.length > MOST_CLAUSES[joint]) return null;
  if (clauses.some(({ tense, me }) => tense !== 'past' || me !== null)) return null;
  const sorted = [...clauses].sort((a, b) => hourOf(a) - hourOf(b));
  const suits = sorted.every((clause, index) => {
    const next = sorted[index + 1];
    return next === undefined || canJoin(clause, next, joint);
  });
  const when = timed[0]?.times ?? [];
  if (!suits || !clauses.every((clause) => isWorthTime(clause, when))) return null;
  return sorted.map((clause, index) => ({
    ...clause,
    times: index === 0 ? when : [],
    leads: index < sorted.length - 1 ? joint : null,
    joined: index > 0 ? joint : null,
    sharesSubject: index > 0 && joint !== 'but',
  }));
}

function canJoin(clause: Clause, next: Clause, joint: Joint): boolean {
  if (joint === 'but') return moodOf(clause) === 'bad' && mattersTo(clause, next);
  const isSameAgain = textOf(clause).slice(-5) === textOf(next).slice(-5);
  const isSequel = areOfOneScene(clause, next) && !isSameAgain;
  const isApart =
    isJourney(clause) !== isJourney(next) || [clause, next].some((some) => textOf(some).includes('、'));
  const isRoutine = [clause, next].some((some) => /(?:起き|帰り|寝)ました$/.test(textOf(some)));
  return isActivity(clause) && isActivity(next) && (joint === 'such' ? !isRoutine && !isApart : isSequel);
}

/** What belongs together happened on the same day; how it was goes with whatever I did. */
function toDays(sentences: readonly Sentence[]): Day[] {
  const days: Sentence[][] = [];
  for (const sentence of sentences) {
    const home = days.find((day) => {
      const all = [...day, sentence];
      const [when = [], ...others] = all.map(whenOf).filter(({ length }) => length > 0);
      const isPast = all.flat().every((clause) => clause.tense === 'past' && isWorthTime(clause, when));
      return others.length === 0 && isPast && fits(day.flat(), sentence);
    });
    if (home) home.push(sentence);
    else days.push([sentence]);
  }
  return days;
}

const fits = (day: readonly Clause[], sentence: Sentence): boolean =>
  sentence.every((clause) =>
    day.every(
      (other) =>
        mattersTo(clause, other) ||
        mattersTo(other, clause) ||
        (isActivity(clause) && isActivity(other) && areOfOneScene(clause, other)),
    ),
  );

const whenOf = (sentence: Sentence): readonly Time[] => sentence.flatMap(({ times }) => times);
const tenseOf = (day: Day) => day[0]?.[0]?.tense ?? 'past';

/** Days for what has none, so that another text of the same words says something else. */
const WEEK = ['月曜日', '火曜日', '水曜日', '木曜日', '金曜日', '土曜日', '日曜日'];
const ONE_DAY = ['昨日', '日曜日', '今日', '土曜日', '一昨日', '先週', '金曜日', '今週'];
const TWO_DAYS = ['昨日 今日', '土曜日 日曜日', '一昨日 昨日', '先週 今週', '月曜日 火曜日', '水曜日 木曜日'];
/** For journeys: nobody was abroad just yesterday. */
const HOLIDAYS = ['去年', '夏休み', '冬休み', '今年', '春休み', '一昨年', '先月', 'お正月'];

/** Says when each of the days was, the earliest first; null when there are no more names for them. */
function nameDays(days: readonly Day[], order: readonly Time[], variant: number): Day[] | null {
  const picked = days.flat().flatMap(whenOf);
  // A morning by itself was one of these days, too.
  const needsDay = (day: Day) => day.flatMap(whenOf).every(({ kind }) => kind === 'part');
  const isTrip = (day: Day) => day.flat().some(isJourney) && day.flatMap(whenOf).length === 0;
  const nameless = days.filter((day) => needsDay(day) && !isTrip(day));
  const count = nameless.length;
  const isFree = (names: readonly string[]) =>
    names.every((name, index) => {
      const isWhole = (nameless[index] ?? []).every((sentence) => whenOf(sentence).length === 0);
      return picked.every(({ word }) => word !== name) && (isWhole || hasParts({ word: name }));
    });
  const isWeek = count > 2 || picked.some(({ word }) => WEEK.includes(word));
  const series = isWeek
    ? WEEK.map((_, first) => WEEK.slice(first).filter((name) => isFree([name])))
    : (count === 2 ? TWO_DAYS : ONE_DAY).map((names) => names.split(' ')).filter(isFree);
  const names = [...(series[variant] ?? [])];
  const holidays = HOLIDAYS.slice(variant).filter((name) => picked.every(({ word }) => word !== name));
  if (names.length < count || holidays.length < days.filter(isTrip).length) return null;
  const named = days.map((day) => {
    const sentences = [...day].sort((a, b) => startOf(a) - startOf(b));
    const when = day.flatMap(whenOf);
    const name = isTrip(day) ? holidays.shift() : needsDay(day) && names.shift();
    const times = name ? [...order.filter(({ word }) => word === name), ...when] : when;
    return sentences.map((sentence, index) =>
      sentence.map((clause, place) => ({
        ...clause,
        times: index === 0 && place === 0 ? times : [],
        isOneOfDays: days.length > 1,
      })),
    );
  });
  return named.sort((a, b) => placeOf(a, order) - placeOf(b, order));
}

const startOf = ([first]: Sentence): number => (first ? hourOf(first) : 0);

const TENSES = ['habit', 'past', 'future'] as const;

/** The list of times begins with the longest ago. */
function placeOf(day: Day, order: readonly Time[]): number {
  const [first] = day.flatMap(whenOf);
  return TENSES.indexOf(tenseOf(day)) * 1000 + order.findIndex(({ word }) => word === first?.word);
}

/** Leads over from each sentence to the next one of the same day. */
function connect(day: Day, isWholeStory: boolean): Clause[][] {
  let used = 0;
  return day.map((sentence, index) => {
    const [first, ...rest] = sentence;
    const before = day[index - 1]?.at(-1);
    if (!first) return [];
    if (!before) return [...sentence];
    const isLast = isWholeStory && day.length > 3 && index === day.length - 1;
    const then = (): Connection | null => (isLast ? AT_LAST : (THEN[used++ % THEN.length] ?? null));
    const isTurn = [moodOf(before), moodOf(first)].sort().join(' ') === 'bad good';
    const connection = isTurn ? BUT : isActivity(before) && isActivity(first) ? then() : null;
    return [{ ...first, connection }, ...rest];
  });
}
