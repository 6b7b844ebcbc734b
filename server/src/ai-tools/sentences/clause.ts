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
  /** Follows on the sentence before. */
  follows: boolean;
  /** Another clause stands behind it in its sentence, or before it. */
  leads: boolean;
  joined: boolean;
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
  const day = times.map(({ word }) => word).join('の');
  // 昨日は寒かったです, but 昨日、本を読みました.
  const isState = verb.polite.endsWith('です') && clause.tense !== 'habit';
  const time = day === '' ? '' : isState ? `${day}は` : `${day}${last?.particle ?? ''}、`;
  const behind = place?.tags.map((tag) => verb.places.get(tag)).find(Boolean) ?? 'で';
  return [
    ...chunk('connection', follows ? 'それから、' : ''),
    ...chunk('me', me === null ? '' : `${me}は`),
    ...chunk('time', time),
    ...chunk('companions', companions.map(({ word }) => `${word}と`).join('')),
    ...chunk('vehicle', vehicle ? `${vehicle.word}で` : ''),
    ...chunk('place', place ? place.word + behind : ''),
    ...chunk('receiver', receiver ? `${receiver.word}に` : ''),
    ...chunk('adjective', adjective ? adjective.word + adjective.ending : ''),
    ...chunk('object', objects.length > 0 ? objects.map(({ word }) => word).join('と') + verb.particle : ''),
    ...chunk('verb', clause.leads ? `${joiningForm(verb) ?? ''}、` : inTense(verb, clause.tense)),
  ];
}

function inTense({ polite }: Verb, tense: Tense): string {
  if (tense !== 'past') return polite;
  return polite.endsWith('いです') ? polite.replace(/いです$/, 'かったです') : polite.replace(/す$/, 'した');
}

/** 読んで: null for what joins no other clause. */
export function joiningForm({ word, polite, needs, tags }: Verb): string | null {
  if (!polite.endsWith('ます') || tags.includes('weather') || (needs === 'nothing' && tags.includes('alone')))
    return null;
  const stem = polite.slice(0, -2);
  if (word.endsWith('する') || `${stem}る` === word) return `${stem}て`;
  const ending = word.endsWith('行く') ? 'って' : TE_FORMS[word.at(-1) ?? ''];
  return ending ? word.slice(0, -1) + ending : null;
}

const TE_FORMS: Readonly<Record<string, string>> = {
  う: 'って',
  つ: 'って',
  る: 'って',
  む: 'んで',
  ぶ: 'んで',
  ぬ: 'んで',
  く: 'いて',
  ぐ: 'いで',
  す: 'して',
};

/** The clause in a language, and what each of its chunks is there. */
export function translateClause(
  clause: Clause,
  language: PrimaryLanguageCode,
): { translation: string; pairs: PhrasePair[] } {
  const { text, spoken } = speakClause(clause, language);
  const pairs: PhrasePair[] = [];
  let unsaid = '';
  for (const { role, text: chunk } of writeClause(clause)) {
    const source = unsaid + chunk.replace(/、$/, '');
    const target = spoken.flatMap((piece) => (piece.role === role && piece.text !== '' ? piece.text : []));
    // 散歩をしました can be one verb.
    unsaid = role === 'object' && target.length === 0 ? source : '';
    if (unsaid === '') pairs.push({ source, target });
  }
  return { translation: text, pairs };
}
