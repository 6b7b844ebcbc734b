import type { ContentLanguageCode } from '@wendle/common';
import type { PhrasePair } from '../comparison/aligned-translation';
import type { Connection } from './connections';
import type { Episode, Mood } from './episodes';
import type { Adjective, Noun, Tagged, Tense, Time, Vehicle, Verb } from './lexicon';
import { type Spoken, speakClause } from './speak-clause';

/** One thing that I did, do or will do, or how it was. */
export type Clause = ActionClause | EpisodeClause;

interface Told {
  /** A day, a part of it, or both. */
  times: readonly Time[];
  tense: Tense;
  /** How "I" is said; null when it isn't. */
  me: string | null;
  /** What leads over to it from the sentence before. */
  connection: Connection | null;
  /** How it hangs on the clause before it in its sentence. */
  joined: Joint | null;
  /** How the next one hangs on it. */
  leads: Joint | null;
  /** The clause before it says "I" for both. */
  sharesSubject: boolean;
  /** Other days are told of, too: 昨日は…, 今日は…. */
  isOneOfDays: boolean;
}

/** 買って, 買ったり and 買いましたが: one after the other, among other things, and in spite of it. */
export type Joint = 'and' | 'such' | 'but';

export interface ActionClause extends Told {
  companions: readonly Noun[];
  place: Tagged | null;
  vehicle: Vehicle | null;
  receiver: Noun | null;
  adjective: Adjective | null;
  /** What the verb needs. */
  objects: readonly Noun[];
  verb: Verb;
}

export interface EpisodeClause extends Told {
  episode: Episode;
}

/** As it is before its story is told. */
export const UNTOLD = {
  me: null,
  connection: null,
  joined: null,
  leads: null,
  sharesSubject: false,
  isOneOfDays: false,
} as const;

export function moodOf(clause: Clause): Mood {
  if ('episode' in clause) {
    const { mood } = clause.episode;
    return mood === 'good' || mood === 'bad' ? mood : 'event';
  }
  return (['good', 'bad'] as const).find((mood) => clause.verb.tags.includes(mood)) ?? 'event';
}

/** Whether it is told of "I", not of the weather. */
export const isMine = ({ verb }: ActionClause): boolean => !verb.forms.past.en.startsWith('^');

/** What is told, without what ties it to others. */
export const textOf = (clause: Clause): string =>
  writeClause({ ...clause, times: [], connection: null, leads: null, joined: null })
    .map(({ text }) => text)
    .join('');

/** The sentence, cut into what belongs together. */
export interface Chunk {
  role: Spoken['role'];
  text: string;
  /** Its words and what stands behind each. */
  pieces: readonly string[];
}

export function writeClause(clause: Clause): Chunk[] {
  const { me, times, connection } = clause;
  const chunks = 'episode' in clause ? writeEpisode(clause) : writeAction(clause);
  const behindTime = endTime(clause, chunks);
  const last = chunks.pop();
  return [
    ...chunk('connection', connection ? [connection.ja, '、'] : []),
    ...chunk('me', me === null ? [] : [me, 'は']),
    ...chunk(
      'time',
      times.flatMap(({ word }, index) => [word, ...(index < times.length - 1 ? ['の'] : behindTime)]),
    ),
    ...chunks,
    ...(last ? chunk(last.role, [endClause(last.text, clause)]) : []),
  ];
}

function chunk(role: Chunk['role'], written: readonly string[]): Chunk[] {
  const pieces = written.filter((piece) => piece !== '');
  return pieces.length === 0 ? [] : [{ role, pieces, text: pieces.join('') }];
}

const writeEpisode = ({ episode }: EpisodeClause): Chunk[] =>
  episode.chunks.flatMap((text, index) => chunk(index, [text]));

function writeAction(clause: ActionClause): Chunk[] {
  const { companions, place, vehicle, receiver, adjective, objects, verb, tense } = clause;
  const behind = place?.tags.map((tag) => verb.places.get(tag)).find(Boolean) ?? 'で';
  return [
    ...chunk(
      'companions',
      companions.flatMap(({ word }) => [word, 'と']),
    ),
    ...chunk('vehicle', vehicle ? [vehicle.word, 'で'] : []),
    ...chunk('place', place ? [place.word, behind] : []),
    ...chunk('receiver', receiver ? [receiver.word, 'に'] : []),
    ...chunk('adjective', adjective ? [adjective.word, adjective.ending] : []),
    ...chunk(
      'object',
      objects.flatMap(({ word }, index) => [word, index < objects.length - 1 ? 'と' : verb.particle]),
    ),
    ...chunk('verb', [inTense(verb, tense)]),
  ];
}

export function inTense({ polite }: Verb, tense: Tense): string {
  if (tense !== 'past') return polite;
  return polite.endsWith('いです') ? polite.replace(/いです$/, 'かったです') : polite.replace(/す$/, 'した');
}

/** 昨日は寒かったです and 昨日の天気は晴れでした, but 昨日、ペンが折れました. */
function endTime(clause: Clause, chunks: readonly Chunk[]): string[] {
  const isPast = clause.tense === 'past' && clause.me === null;
  const isDone = 'episode' in clause && /ました$/.test(chunks.at(-1)?.text ?? '');
  if (isPast && /^[^「]+は$/.test(chunks[0]?.text ?? '')) return ['の'];
  if (isPast && (clause.isOneOfDays || (moodOf(clause) !== 'event' && !isDone))) return ['は'];
  return [clause.times.at(-1)?.particle ?? '', '、'];
}

function endClause(text: string, clause: Clause): string {
  const { leads, joined } = clause;
  if (leads) return `${joinPast(text, leads, clause)}、`;
  return joined === 'such' ? `${joinPast(text, joined, clause)}しました` : text;
}

/** 読みました before another clause: 読んで, 読んだり, or 読みましたが. */
export function joinPast(text: string, joint: Joint, clause: Clause): string {
  if (joint === 'but') return `${text}が`;
  if (joint === 'such') {
    const past = joinPast(text, 'and', clause).replace(/て$/, 'た').replace(/で$/, 'だ');
    return `${past}り`;
  }
  const stem = text.replace(/ました$/, '');
  const isLikeSee = 'verb' in clause ? `${stem}る` === clause.verb.word : LIKE_SEE.test(stem);
  const ending = TE_FORMS[stem.at(-1) ?? ''];
  if (isLikeSee || !ending) return `${stem}て`;
  return stem.endsWith('行き') ? `${stem.slice(0, -1)}って` : stem.slice(0, -1) + ending;
}

/** The verbs with い before ます that keep it: 見る, 起きる. */
const LIKE_SEE = /(?:[てで][いき]|^い|起き|生き|過ぎ|[降下]り|借り|足り|落ち|浴び|閉じ|信じ|感じ)$/;

const TE_FORMS: Readonly<Record<string, string>> = {
  い: 'って',
  ち: 'って',
  り: 'って',
  み: 'んで',
  び: 'んで',
  に: 'んで',
  き: 'いて',
  ぎ: 'いで',
};

/** The clause in a language, and what each of its chunks is there. */
export function translateClause(
  clause: Clause,
  language: ContentLanguageCode,
): { translation: string; pairs: PhrasePair[] } {
  const { text, spoken } = speakClause(clause, language);
  const pairs: PhrasePair[] = [];
  let unsaid = '';
  for (const { role, text: chunk } of writeClause(clause)) {
    const source = unsaid + chunk.replace(/[、。]$/, '');
    const said = spoken.filter((piece) => piece.role === role && piece.text !== '');
    const target = said.map((piece) => piece.text);
    const starts = said.map(({ start }) => start);
    // 散歩をしました can be one verb.
    unsaid = (role === 'object' || typeof role === 'number') && target.length === 0 ? unsaid + chunk : '';
    if (unsaid === '') pairs.push({ source, target, starts });
  }
  return { translation: text, pairs };
}
