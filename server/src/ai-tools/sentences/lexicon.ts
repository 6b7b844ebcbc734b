import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { CONTENT_TRANSLATION_LANGUAGE_CODES } from '@wendle/common';
import { CONTENT_FOLDER } from '../../content/load-content';
import { parseMarkedText } from '../../content/marked-text';
import { readKeptTokens } from '../../content/token-book';
import { fromCells, type Translations } from '../../content/translations';
import { type Episode, nounsOf, readKind } from './episodes';
import type { KeptTokens } from './read-clause';

export const SENTENCE_TOKENS_FILE = join(CONTENT_FOLDER, 'tokens/sentence-words.json');

/** Everyday words that sentences are built from, each with its phrase in six languages. */
export interface Lexicon {
  times: readonly Time[];
  people: readonly Person[];
  places: readonly Tagged[];
  vehicles: readonly Vehicle[];
  things: readonly Tagged[];
  adjectives: readonly Adjective[];
  verbs: readonly Verb[];
  /** By the words that stand in them, as they are picked. */
  episodes: ReadonlyMap<string, readonly Episode[]>;
  /** Of the texts that sentences are put together from. */
  tokens: KeptTokens;
}

export interface Noun {
  word: string;
  phrase: Translations;
  tags?: readonly string[];
}

export interface Person extends Noun {
  /** The one thing that is done with them: a doctor is only met or talked to. Empty for those who come along. */
  only: string;
}

/** What it is, so that verbs can ask for it. */
export interface Tagged extends Noun {
  tags: readonly string[];
}

export type Tense = 'past' | 'future' | 'habit';

export interface Time extends Noun {
  /** A part of a day goes with a day. */
  kind: Tense | 'part';
  /** Such as に. */
  particle: string;
}

export interface Vehicle extends Noun {
  /** Where somebody takes it, by the places' tags. */
  starts: readonly string[];
  /** How far it takes one. */
  reaches: readonly string[];
  /** When somebody takes it; null for one that is driven. */
  ridden: Translations | null;
}

export interface Adjective {
  word: string;
  /** な behind some. */
  ending: string;
  kind: string;
  /** French and Spanish have two forms; "<" stands before the noun. */
  forms: Translations;
}

export interface Verb {
  word: string;
  polite: string;
  /** Behind what the verb needs; empty when it needs nothing. */
  particle: string;
  needs: 'thing' | 'person' | 'place' | 'vehicle' | 'nothing';
  /** It is done for somebody. */
  hasReceiver: boolean;
  /** Of the thing or place that it needs. */
  tags: readonly string[];
  /** Where it is done, by tag, with the particle behind the place. */
  places: ReadonlyMap<string, string>;
  /** Its forms by tense. "_" is what it needs, "@" who receives it, and with "^" nobody does it: it rains. */
  forms: Record<Tense, Translations>;
}

let lexicon: Promise<Lexicon> | undefined;

/** Reads it once for the life of the process, for the first sentence. */
export function loadLexicon(): Promise<Lexicon> {
  lexicon ??= readLexicon();
  return lexicon;
}

async function readLexicon(): Promise<Lexicon> {
  const [times, people, places, vehicles, things, adjectives, verbs, episodes = []] = await Promise.all(
    ['times', 'people', 'places', 'vehicles', 'things', 'adjectives', 'verbs', 'episodes'].map(readRows),
  );
  const tokens = await readKeptTokens(SENTENCE_TOKENS_FILE);
  return {
    times: toItems(times, ([word = '', kind = '', ...texts]) => {
      const [written = '', particle = ''] = word.split(' ');
      return { word: written, particle, kind: toKind(kind), phrase: toTexts(texts) };
    }),
    people: toItems(people, ([person = '', ...texts]) => {
      const [word = '', only = ''] = person.split(' ');
      return { word, only, phrase: toTexts(texts) };
    }),
    places: toItems(places, toTagged),
    vehicles: toItems(vehicles, ([word = '', starts = '', reaches = '', ...texts]) => ({
      word,
      starts: starts.split(' '),
      reaches: reaches.split(' '),
      phrase: toTexts(texts),
      ridden: texts[LANGUAGE_COUNT] === '-' ? null : toTexts(texts.slice(LANGUAGE_COUNT)),
    })),
    things: toItems(things, toTagged),
    adjectives: toItems(adjectives, ([adjective = '', kind = '', ...texts]) => {
      const [word = '', ending = ''] = adjective.split(' ');
      return { word, ending, kind, forms: toTexts(texts) };
    }),
    verbs: toItems(verbs, toVerb),
    episodes: indexEpisodes(episodes, tokens),
    tokens,
  };
}

type Row = readonly string[];

async function readRows(name: string): Promise<Row[]> {
  const text = await readFile(join(CONTENT_FOLDER, 'sentence-words', `${name}.txt`), 'utf8');
  return text
    .trimEnd()
    .split('\n')
    .map((line) => line.split(' | '));
}

const toItems = <Item>(rows: readonly Row[] | undefined, toItem: (row: Row) => Item): Item[] =>
  (rows ?? []).map(toItem);

/** Sentences are only built in languages that are whole. */
const toTexts = (texts: Row): Translations => fromCells(texts.slice(0, LANGUAGE_COUNT));
const LANGUAGE_COUNT = CONTENT_TRANSLATION_LANGUAGE_CODES.length;

/** Under each word, those come first that were written for it, then those where it stands too. */
function indexEpisodes(rows: readonly Row[], kept: KeptTokens): ReadonlyMap<string, readonly Episode[]> {
  const found = rows.map(([words = '', kind = '', text = '', ...told]) => {
    const chunks = text.split('/').map((chunk) => parseMarkedText(chunk).text);
    const source = text.replaceAll('/', '');
    const episode: Episode = { chunks, source, ...readKind(kind), told: toTexts(told) };
    const inflected = (kept(source) ?? []).flatMap(({ lemma, pos, posDetail }) =>
      // The いる of 見ている is no word by itself.
      lemma && /^(動詞|形容詞)$/.test(pos) && posDetail?.[0] === '自立' ? lemma : [],
    );
    return { episode, own: words.split(' '), others: [...nounsOf(episode), ...inflected] };
  });
  const byWord = new Map<string, Set<Episode>>();
  const add = (word: string, episode: Episode) =>
    byWord.set(word, (byWord.get(word) ?? new Set<Episode>()).add(episode));
  for (const { episode, own } of found) for (const word of own) add(word, episode);
  for (const { episode, others } of found) for (const word of others) add(word, episode);
  return new Map([...byWord].map(([word, episodes]) => [word, [...episodes]]));
}

const toKind = (kind: string): Time['kind'] =>
  (['past', 'future', 'habit'] as const).find((tense) => tense === kind) ?? 'part';

const toTagged = ([word = '', tags = '', ...texts]: Row): Tagged => ({
  word,
  tags: tags.split(' '),
  phrase: toTexts(texts),
});

function toVerb([word = '', polite = '', needs = '', tags = '', places = '', ...texts]: Row): Verb {
  const [particle = '', kind = ''] = needs === '-' ? [] : needs.split(' ');
  const need = (['person', 'place', 'vehicle'] as const).find((name) => name === kind);
  const inTense = (tense: Tense) =>
    toTexts(texts.map((forms, index) => inflect(forms.split('/'), index, tense)));
  return {
    word,
    polite,
    particle,
    needs: need ?? (particle === '' ? 'nothing' : 'thing'),
    hasReceiver: kind === 'to',
    tags: tags.split(' '),
    places: new Map(
      places.split(' ').map((place) => {
        const [tag = '', behind = 'で'] = place.split('=');
        return [tag, behind];
      }),
    ),
    forms: { past: inTense('past'), future: inTense('future'), habit: inTense('habit') },
  };
}

/** In the order of the languages. Chinese has no form for the future, Korean one of its own. */
const FUTURES = [
  (base: string) => `will ${base}`,
  null,
  null,
  null,
  (base: string) => `je vais ${base}`,
  (base: string) => `voy a ${base}`,
];

function inflect([past = '', present = '', last = present]: Row, language: number, tense: Tense): string {
  if (tense === 'past') return past;
  if (tense === 'habit') return present;
  return last.startsWith('^') ? last : (FUTURES[language]?.(last) ?? last);
}
