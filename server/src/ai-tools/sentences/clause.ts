import type { PrimaryLanguageCode } from '@wendle/common';
import type { PhrasePair } from '../comparison/aligned-translation';
import type { Adjective, Noun, Tagged, Tense, Time, Vehicle, Verb } from './lexicon';
import { type Spoken, speakClause } from './speak-clause';

/** One thing that I did, do or will do. */
export interface Clause {
  /** Whether "I" is said. */
  me: string | null;
  /** A day, a part of it, or both. */
  times: readonly Time[];
  /** Follows on what was told before. */
  follows: boolean;
  companions: readonly Noun[];
  place: Tagged | null;
  vehicle: Vehicle | null;
  receiver: Noun | null;
  adjective: Adjective | null;
  /** What the verb needs. */
  objects: readonly Noun[];
  verb: Verb;
  tense: Tense;
}

/** The sentence, cut into what belongs together. */
export interface Chunk {
  role: Spoken['role'];
  text: string;
}

export function writeClause(clause: Clause): Chunk[] {
  const { me, times, follows, companions, place, vehicle, receiver, adjective, objects, verb } = clause;
  const chunk = (role: Chunk['role'], text: string): Chunk[] => (text === '' ? [] : [{ role, text }]);
  const last = times.at(-1);
  const time = times.map(({ word }) => word).join('の') + (last?.particle ?? '');
  const behind = place?.tags.map((tag) => verb.places.get(tag)).find(Boolean) ?? 'で';
  const isPast = clause.tense === 'past';
  return [
    ...chunk('connection', follows ? 'それから、' : ''),
    ...chunk('me', me === null ? '' : `${me}は`),
    ...chunk('time', time === '' ? '' : `${time}、`),
    ...chunk('companions', companions.map(({ word }) => `${word}と`).join('')),
    ...chunk('vehicle', vehicle ? `${vehicle.word}で` : ''),
    ...chunk('place', place ? place.word + behind : ''),
    ...chunk('receiver', receiver ? `${receiver.word}に` : ''),
    ...chunk('adjective', adjective?.word ?? ''),
    ...chunk('object', objects.length > 0 ? objects.map(({ word }) => word).join('と') + verb.particle : ''),
    ...chunk('verb', isPast ? verb.polite.replace(/す$/, 'した') : verb.polite),
  ];
}

/** The clause in a language, and what each of its chunks is there. */
export function translateClause(
  clause: Clause,
  language: PrimaryLanguageCode,
): { translation: string; pairs: PhrasePair[] } {
  const { text, spoken } = speakClause(clause, language);
  const pairs = writeClause(clause).map(({ role, text: source }) => ({
    source: source.replace(/、$/, ''),
    target: spoken.flatMap((piece) => (piece.role === role ? piece.text : [])),
  }));
  return { translation: text, pairs };
}
