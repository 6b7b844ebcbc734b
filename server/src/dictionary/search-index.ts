import { normalizeJapaneseLookupKey, type PrimaryLanguageCode } from '@wendle/common';
import type { Entry } from './entry';
import { soundKeys, spellAsTyped } from './sound-key';
import { BORDER, createTextIndex, type TextIndex } from './text-index';

/** Finds the few entries that a search has to look at. */
export interface SearchIndex {
  /** By how a word is written or heard. */
  like(asked: { key: string; sound: string | null; looseSound: string | null }): number[];
  /** By its sound alone, as `soundKey` makes it. */
  sounding(looseSound: string): readonly number[];
  /** By what it may mean, in the language or in English; the text is as `toSearched` makes it. */
  meaning(asked: string, language: PrimaryLanguageCode): readonly number[];
  written(written: string): readonly number[];
}

const indexes = new WeakMap<readonly Entry[], SearchIndex>();

/** Made for the first search. */
export function indexOf(entries: readonly Entry[]): SearchIndex {
  const index = indexes.get(entries) ?? createSearchIndex(entries);
  indexes.set(entries, index);
  return index;
}

function createSearchIndex(entries: readonly Entry[]): SearchIndex {
  const index = (textOf: (entry: Entry) => string) => createTextIndex(entries.map(textOf));
  const spellings = index((entry) => formsOf(entry).spellings.join(BORDER));
  const sounds = index((entry) => formsOf(entry).sounds.join(BORDER));
  const bySound = groupPlaces(entries, (entry) => formsOf(entry).looseSounds);
  const sounding = (looseSound: string): readonly number[] => bySound.get(looseSound) ?? [];
  const byWritten = groupPlaces(entries, ({ written }) => [written]);
  const inEnglish = groupPlaces(entries, ({ readings }) =>
    readings.flatMap(({ definition, translations }) => wordsOf(`${definition} ${translations.en ?? ''}`)),
  );
  const textsIn = (language: PrimaryLanguageCode) =>
    entries.map(({ readings }) =>
      readings.map(({ translations }) => toSearched(translations[language] ?? '')).join(BORDER),
    );
  const byWord = new Map<PrimaryLanguageCode, Places>([['en', inEnglish]]);
  const byPiece = new Map<PrimaryLanguageCode, TextIndex>();
  return {
    like: ({ key, sound, looseSound }) => [
      ...spellings.find(key),
      ...(sound ? sounds.find(BORDER + sound) : []),
      ...(looseSound ? sounding(looseSound) : []),
    ],
    sounding,
    meaning(asked, language) {
      const words = wordsOf(asked);
      if (!words.some((word) => /^[a-z0-9]+$/.test(word))) {
        const pieces = byPiece.get(language) ?? createTextIndex(textsIn(language));
        byPiece.set(language, pieces);
        return pieces.find(asked);
      }
      const own = byWord.get(language) ?? groupPlaces(textsIn(language), wordsOf);
      byWord.set(language, own);
      return [...new Set([own, inEnglish])].flatMap((places) => rarest(places, words));
    },
    written: (written) => byWritten.get(written) ?? [],
  };
}

type Places = ReadonlyMap<string, readonly number[]>;

/** Where each key stands. */
export function groupPlaces<Item>(items: readonly Item[], keysOf: (item: Item) => readonly string[]): Places {
  const groups = new Map<string, number[]>();
  for (const [place, item] of items.entries()) {
    for (const key of keysOf(item)) {
      const group = groups.get(key);
      if (!group) groups.set(key, [place]);
      else if (group.at(-1) !== place) group.push(place);
    }
  }
  return groups;
}

/** A text of several words is looked for where its rarest one stands. */
const rarest = (places: Places, words: readonly string[]): readonly number[] =>
  words.map((word) => places.get(word) ?? []).reduce((a, b) => (b.length < a.length ? b : a));

const wordsOf = (text: string): readonly string[] => toSearched(text).match(/[\p{L}\p{N}]+/gu) ?? [];

interface Forms {
  spellings: string[];
  sounds: string[];
  /** As romaji give them. */
  typedSounds: string[];
  looseSounds: string[];
}

const forms = new WeakMap<Entry, Forms>();

/** As a search compares them. */
export function formsOf(entry: Entry): Forms {
  const known = forms.get(entry);
  if (known) return known;
  // A word is heard under its usual spelling alone.
  const own = entry.readings.filter(({ written }) => written === entry.written);
  const sounds = own.map(({ reading }) => normalizeJapaneseLookupKey(reading));
  const found = {
    spellings: [entry.written, ...entry.variants].map(normalizeJapaneseLookupKey),
    sounds,
    typedSounds: sounds.map(spellAsTyped),
    looseSounds: sounds.flatMap(soundKeys),
  };
  forms.set(entry, found);
  return found;
}

/** "Part-time" is asked for as "part time", "déjà" as "deja", "cœur" as "coeur" and "신용 카드" as "신용카드". */
export function toSearched(text: string): string {
  const small = text.toLowerCase().replace(/[-'’]\s*/g, ' ');
  if (!/[^ -~]/.test(small)) return small;
  if (/[가-힣]/.test(small)) return small.replace(/(?<=[가-힣]) (?=[가-힣])/g, '');
  return small
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/œ/g, 'oe')
    .normalize('NFC');
}

/** "to eat" and "a cat" are asked for as "eat" and "cat". */
export const toBare = (text: string): string =>
  toSearched(text)
    .replace(/\([^)]*\)|（[^）]*）/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .replace(/^(to|a|an|the|un|une|le|la|les|l|s|se|el|los|las) (?=.)/, '');
