import {
  isKanaText,
  isSameKanaReading,
  normalizeJapaneseLookupKey,
  type PrimaryLanguageCode,
} from '@wendle/common';
import type { SearchVocabularyHit } from '@wendle/common/contract';
import type { Dictionary } from './dictionary';
import { type Entry, entryId, meaningOf, type Reading } from './entry';
import { plainForms } from './plain-forms';
import { createSearchIndex, formsOf, type SearchIndex, withoutAccents } from './search-index';
import { looseRomajiToHiragana, soundKey } from './sound-key';
import { holdsWords } from './text-index';
import { sensesOf } from './word-list';

/**
 * Words that a text may mean: those spelled so, in any form; those that mean it by themselves; those that sound
 * so; and then what is only like it.
 */
export function searchWords(dictionary: Dictionary, text: string, language: PrimaryLanguageCode): Entry[] {
  const asked = text.trim();
  if (asked === '') return [];
  const likeness = likenessTo(asked);
  if (isKanaText(asked))
    return [...new Set([...findPlain(dictionary, asked), ...rank(dictionary, [likeness])])];
  const heard = formsIn(dictionary, looseRomajiToHiragana(asked) ?? '');
  const found = rank(dictionary, [likeness, meaningScore(asked, language), heard]);
  return [...new Set([...findPlain(dictionary, asked), ...found])];
}

/** "tabemasu" is 食べる; "kite" is first of all 凧, and then きて. */
function formsIn(dictionary: Dictionary, kana: string): Search {
  const plain = findPlain(dictionary, kana);
  return {
    candidates: () => plain.map((entry) => dictionary.entries.indexOf(entry)).filter((place) => place >= 0),
    scoreOf: (entry) => (plain.includes(entry) ? SCORES.looseSound : NOT_AT_ALL),
  };
}

/** The entry of a text, or of the word that it is a form of. */
export const findInAnyForm = (dictionary: Dictionary, text: string): Entry | null =>
  dictionary.find(text) ?? findPlain(dictionary, text)[0] ?? null;

/** The words whose form stands there: 食べました is 食べる. */
export function findPlain(dictionary: Dictionary, text: string): Entry[] {
  const found = plainForms(text).flatMap(({ form, wordClass }) => {
    const met = dictionary.meet(form, { wordClass });
    const isSpelled = met && (met.entry.written === form || isKanaText(form));
    return isSpelled && wordClass.test(met.known.tags) ? met.entry : [];
  });
  return [...new Set(found)];
}

/** Words that mean the text: those told by it alone first, then those whose meaning holds it. */
export const searchMeanings = (
  dictionary: Dictionary,
  text: string,
  language: PrimaryLanguageCode,
): Entry[] => rank(dictionary, [meaningScore(text, language)]);

const NOT_AT_ALL = Number.POSITIVE_INFINITY;

/** Lower for what a learner more likely looks for. */
const SCORES = {
  spelled: 0,
  meaning: 1,
  sound: 3,
  looseSound: 4,
  meaningBeside: 5,
  beginning: 6,
  part: 8,
  mention: 9,
};

interface Search {
  /** Entries that may be found, by their places in the dictionary. */
  candidates(index: SearchIndex): readonly number[];
  scoreOf(entry: Entry): number;
}

function likenessTo(text: string): Search {
  const key = normalizeJapaneseLookupKey(text);
  const kana = isKanaText(text) ? text : looseRomajiToHiragana(text);
  const sound = kana && normalizeJapaneseLookupKey(kana);
  const loose = kana && soundKey(kana);
  const scoreOf = (entry: Entry): number => {
    const { spellings, sounds, looseSounds } = formsOf(entry);
    if (spellings.includes(key)) return SCORES.spelled;
    if (sound && sounds.includes(sound)) return kana === text ? SCORES.spelled : SCORES.sound;
    if (loose && looseSounds.includes(loose)) return SCORES.looseSound;
    if (spellings.some((spelling) => spelling.startsWith(key))) return SCORES.beginning;
    if (sound && sounds.some((reading) => reading.startsWith(sound))) return SCORES.beginning + 1;
    return spellings.some((spelling) => spelling.includes(key)) ? SCORES.part : NOT_AT_ALL;
  };
  return { candidates: (index) => index.like({ key, sound, looseSound: loose }), scoreOf };
}

function meaningScore(text: string, language: PrimaryLanguageCode): Search {
  const asked = toBare(text);
  const isWord = /[a-z]/.test(asked);
  const score = (gloss: string, sense: number, place: number) => {
    // What is left of a gloss without its brackets may hold more.
    if (isWord && !/[(（]/.test(gloss) && !holdsWords(withoutAccents(gloss), asked)) return NOT_AT_ALL;
    const told = toBare(gloss);
    if (told === asked) return (sense === 0 ? SCORES.meaning : SCORES.meaningBeside) + (sense + place) / 20;
    const isHeld = isWord ? ` ${told} `.includes(` ${asked} `) : told.includes(asked);
    return isHeld ? SCORES.mention + (sense + place) / 20 : NOT_AT_ALL;
  };
  const scoreOf = ({ definition, translations }: Reading): number => {
    const own = new Set([translations[language], translations.en]);
    const told = [...own].flatMap((meaning) =>
      meaning && withoutAccents(meaning).includes(asked)
        ? meaning.split(/[,;、，；]\s*/).map((gloss, place) => score(gloss, 0, place))
        : [],
    );
    // Most definitions are passed over here, which keeps a search through all of them short.
    if (!definition.toLowerCase().includes(asked)) return Math.min(...told);
    // What we tell learners of a word says its main sense.
    const first = translations.en ? 1 : 0;
    const defined = sensesOf(definition).flatMap((glosses, sense) =>
      glosses.map((gloss, place) => score(gloss, sense + first, place)),
    );
    return Math.min(...told, ...defined);
  };
  return {
    candidates: (index) => (asked === '' ? [] : index.meaning(asked, language)),
    scoreOf: ({ readings }) => Math.min(...readings.map(scoreOf)),
  };
}

/** "to eat" and "a cat" are asked for as "eat" and "cat". */
const toBare = (text: string) =>
  withoutAccents(text)
    .replace(/\([^)]*\)|（[^）]*）/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .replace(/^(to|a|an|the|un|une|le|la|les|l|s|se|el|los|las) (?=.)/, '');

/** Best score first; equal ones keep the dictionary's order, which has common words in front. */
function rank({ entries }: Dictionary, searches: readonly Search[]): Entry[] {
  const index = indexOf(entries);
  const places = new Set(searches.flatMap((search) => search.candidates(index)));
  return [...places]
    .sort((a, b) => a - b)
    .flatMap((place) => {
      const entry = entries[place];
      const score = entry ? Math.min(...searches.map(({ scoreOf }) => scoreOf(entry))) : NOT_AT_ALL;
      return entry && Number.isFinite(score) ? [{ entry, score }] : [];
    })
    .sort((a, b) => a.score - b.score)
    .map(({ entry }) => entry);
}

const indexes = new WeakMap<readonly Entry[], SearchIndex>();

/** Made for the first search. */
function indexOf(entries: readonly Entry[]): SearchIndex {
  const index = indexes.get(entries) ?? createSearchIndex(entries);
  indexes.set(entries, index);
  return index;
}

/**
 * `asked` is what was searched: a word found by another of its readings opens with that one. A text that is no
 * entry is a candidate for one.
 */
export function toWordHit(
  entry: Entry | string,
  language: PrimaryLanguageCode,
  asked = '',
): SearchVocabularyHit {
  if (typeof entry === 'string') {
    return { id: entryId(entry), written: entry, reading: '', definitionEn: '', candidate: true };
  }
  const [main, ...others] = entry.readings;
  const sound = isKanaText(asked) ? asked : looseRomajiToHiragana(asked);
  const isAsked = ({ reading }: Reading) => sound !== null && isSameKanaReading(reading, sound);
  const other = isAsked(main) ? undefined : others.find(isAsked);
  // A row can't say that a level is guessed.
  const { level } = other ?? main;
  return {
    id: entry.id,
    written: entry.written,
    reading: main.reading,
    ...(other && { variantReading: other.reading }),
    definitionEn: meaningOf(other ?? main, language).text,
    ...(level && { jlptLevel: level }),
    candidate: false,
  };
}
