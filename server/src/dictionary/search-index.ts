import { normalizeJapaneseLookupKey, type PrimaryLanguageCode } from '@wendle/common';
import type { Entry } from './entry';
import { soundKeys } from './sound-key';
import { BORDER, createTextIndex, type TextIndex } from './text-index';

/** Finds the few entries that a search has to look at. */
export interface SearchIndex {
  /** By how a word is written or heard. */
  like(asked: { key: string; sound: string | null; looseSound: string | null }): number[];
  /** By what it means, in the language or in English; the text is as `toSearched` makes it. */
  meaning(asked: string, language: PrimaryLanguageCode): number[];
}

export function createSearchIndex(entries: readonly Entry[]): SearchIndex {
  const index = (textOf: (entry: Entry) => string) => createTextIndex(entries.map(textOf));
  const spellings = index((entry) => formsOf(entry).spellings.join(BORDER));
  const sounds = index((entry) => formsOf(entry).sounds.join(BORDER));
  const looseSounds = index((entry) => formsOf(entry).looseSounds.join(BORDER));
  const definitions = index(({ readings }) =>
    readings.map(({ definition }) => toSearched(definition)).join(BORDER),
  );
  const translations = new Map<PrimaryLanguageCode, TextIndex>();
  const translationsIn = (language: PrimaryLanguageCode): TextIndex => {
    const known =
      translations.get(language) ??
      index((entry) =>
        entry.readings.map((reading) => toSearched(reading.translations[language] ?? '')).join(BORDER),
      );
    translations.set(language, known);
    return known;
  };
  return {
    like: ({ key, sound, looseSound }) => [
      ...spellings.find(key),
      ...(sound ? sounds.find(BORDER + sound) : []),
      ...(looseSound ? looseSounds.find(BORDER + looseSound + BORDER) : []),
    ],
    meaning(asked, language) {
      const isWhole = /[a-z]/.test(asked);
      const told = [definitions, translationsIn('en'), translationsIn(language)];
      return told.flatMap((texts) => texts.find(asked, isWhole));
    },
  };
}

interface Forms {
  spellings: string[];
  sounds: string[];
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
    looseSounds: sounds.flatMap(soundKeys),
  };
  forms.set(entry, found);
  return found;
}

/** "Part-time" is asked for as "part time", and "déjà" as "deja". */
export function toSearched(text: string): string {
  const small = text.toLowerCase().replace(/[-'’]\s*/g, ' ');
  if (!/[^ -~]/.test(small)) return small;
  return small
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC');
}
