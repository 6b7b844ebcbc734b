import {
  isSameKanaReading,
  japaneseLookupKeys,
  type PrimaryLanguageCode,
  type VocabularyLookupForm,
  vocabularyLookupForms,
} from '@wendle/common';
import type { WordHit } from '@wendle/common/contract';
import type { Dictionary } from './dictionary';
import { type Entry, entryId, meaningOf } from './entry';
import { sensesOf } from './word-list';

/** Words that are spelled or sound like the text, which may be romaji: whole words first, then their beginnings. */
export function searchWords({ entries }: Dictionary, text: string): Entry[] {
  const keys = japaneseLookupKeys(text);
  const score = ({ normalized, kind }: VocabularyLookupForm, key: string) => {
    const isReading = kind === 'reading';
    if (normalized === key) return isReading ? 1 : 0;
    if (normalized.startsWith(key)) return isReading ? 3 : 2;
    return !isReading && normalized.includes(key) ? 4 : Number.POSITIVE_INFINITY;
  };
  return rank(entries, (entry) => {
    let best = Number.POSITIVE_INFINITY;
    for (const form of formsOf(entry)) for (const key of keys) best = Math.min(best, score(form, key));
    return best;
  });
}

/** Words that mean the text: those told by it alone first, then those whose meaning holds it. */
export function searchMeanings(
  { entries }: Dictionary,
  text: string,
  language: PrimaryLanguageCode,
): Entry[] {
  const asked = toBare(text);
  const score = (gloss: string, sense: number, place: number) => {
    const told = toBare(gloss);
    if (told === asked) return sense + place / 10;
    const isWord = !/[a-z]/.test(asked) || ` ${told} `.includes(` ${asked} `);
    return isWord && told.includes(asked) ? 10 + sense + place / 10 : Number.POSITIVE_INFINITY;
  };
  return rank(entries, ({ readings }) => {
    const scores = readings.flatMap(({ definition, translations }) => {
      const translation = translations[language] ?? '';
      const own = translation.toLowerCase().includes(asked)
        ? translation.split(/[,;、，]\s*/).map((gloss, place) => score(gloss, 0, place))
        : [];
      // Most definitions are passed over here, which keeps a search through all of them short.
      if (!definition.toLowerCase().includes(asked)) return own;
      return [
        ...own,
        ...sensesOf(definition).flatMap((glosses, sense) =>
          glosses.map((gloss, place) => score(gloss, sense, place)),
        ),
      ];
    });
    return Math.min(...scores);
  });
}

/** "to eat" and "a cat" are asked for as "eat" and "cat". */
const toBare = (text: string) =>
  text
    .toLowerCase()
    .replace(/\([^)]*\)/g, '')
    .trim()
    .replace(/^(to|a|an|the|un|une|le|la|el|los) /, '');

/** Best score first; equal ones keep the dictionary's order, which has common words in front. */
function rank(entries: readonly Entry[], scoreOf: (entry: Entry) => number): Entry[] {
  return entries
    .map((entry) => ({ entry, score: scoreOf(entry) }))
    .filter(({ score }) => Number.isFinite(score))
    .sort((a, b) => a.score - b.score)
    .map(({ entry }) => entry);
}

const forms = new WeakMap<Entry, VocabularyLookupForm[]>();

function formsOf(entry: Entry): VocabularyLookupForm[] {
  const known = forms.get(entry);
  if (known) return known;
  const readings = entry.readings.map(({ reading }) => reading);
  const found = vocabularyLookupForms({ written: entry.written, variants: entry.variants, readings });
  forms.set(entry, found);
  return found;
}

/**
 * `asked` is what was searched: a word found by another of its readings opens with that one. A text that is no
 * entry is a candidate for one.
 */
export function toWordHit(entry: Entry | string, language: PrimaryLanguageCode, asked = ''): WordHit {
  if (typeof entry === 'string') {
    return { id: entryId(entry), written: entry, reading: '', definitionEn: '', candidate: true };
  }
  const [main, ...others] = entry.readings;
  const other = japaneseLookupKeys(asked).flatMap((key) =>
    isSameKanaReading(main.reading, key)
      ? []
      : others.filter(({ reading }) => isSameKanaReading(reading, key)),
  )[0];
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
