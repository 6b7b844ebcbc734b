import {
  isKanaText,
  isSameKanaReading,
  normalizeJapaneseLookupKey,
  type PrimaryLanguageCode,
} from '@wendle/common';
import type { WordHit } from '@wendle/common/contract';
import type { Dictionary } from './dictionary';
import { type Entry, entryId, meaningOf, type Reading } from './entry';
import { plainForms } from './plain-forms';
import { looseRomajiToHiragana, soundKey } from './sound-key';
import { sensesOf } from './word-list';

/**
 * Words that a text may mean: those spelled so, in any form; those that mean it by themselves; those that sound
 * so; and then what is only like it.
 */
export function searchWords(dictionary: Dictionary, text: string, language: PrimaryLanguageCode): Entry[] {
  const asked = text.trim();
  if (asked === '') return [];
  const isLike = likenessTo(asked);
  const meansText = isKanaText(asked) ? () => NOT_AT_ALL : meaningScore(asked, language);
  const found = rank(dictionary.entries, (entry) => Math.min(isLike(entry), meansText(entry)));
  const plain = findPlain(dictionary, asked);
  return plain.length === 0 ? found : [...new Set([...plain, ...found])];
}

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
  { entries }: Dictionary,
  text: string,
  language: PrimaryLanguageCode,
): Entry[] => rank(entries, meaningScore(text, language));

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

function likenessTo(text: string): (entry: Entry) => number {
  const key = normalizeJapaneseLookupKey(text);
  const kana = isKanaText(text) ? text : looseRomajiToHiragana(text);
  const sound = kana && normalizeJapaneseLookupKey(kana);
  const loose = kana && soundKey(kana);
  return (entry) => {
    const { spellings, sounds, looseSounds } = formsOf(entry);
    if (spellings.includes(key)) return SCORES.spelled;
    if (sound && sounds.includes(sound)) return kana === text ? SCORES.spelled : SCORES.sound;
    if (loose && looseSounds.includes(loose)) return SCORES.looseSound;
    if (spellings.some((spelling) => spelling.startsWith(key))) return SCORES.beginning;
    if (sound && sounds.some((reading) => reading.startsWith(sound))) return SCORES.beginning + 1;
    return spellings.some((spelling) => spelling.includes(key)) ? SCORES.part : NOT_AT_ALL;
  };
}

function meaningScore(text: string, language: PrimaryLanguageCode): (entry: Entry) => number {
  const asked = toBare(text);
  const score = (gloss: string, sense: number, place: number) => {
    const told = toBare(gloss);
    if (told === asked) return (sense === 0 ? SCORES.meaning : SCORES.meaningBeside) + (sense + place) / 20;
    const isHeld = /[a-z]/.test(asked) ? ` ${told} `.includes(` ${asked} `) : told.includes(asked);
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
  return asked === '' ? () => NOT_AT_ALL : ({ readings }) => Math.min(...readings.map(scoreOf));
}

const withoutAccents = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC');

/** "to eat" and "a cat" are asked for as "eat" and "cat". */
const toBare = (text: string) =>
  withoutAccents(text)
    .replace(/\([^)]*\)|（[^）]*）/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .replace(/^(to|a|an|the|un|une|le|la|les|l|s|se|el|los|las) (?=.)/, '');

/** Best score first; equal ones keep the dictionary's order, which has common words in front. */
function rank(entries: readonly Entry[], scoreOf: (entry: Entry) => number): Entry[] {
  return entries
    .map((entry) => ({ entry, score: scoreOf(entry) }))
    .filter(({ score }) => Number.isFinite(score))
    .sort((a, b) => a.score - b.score)
    .map(({ entry }) => entry);
}

interface Forms {
  spellings: string[];
  sounds: string[];
  looseSounds: string[];
}

const forms = new WeakMap<Entry, Forms>();

function formsOf(entry: Entry): Forms {
  const known = forms.get(entry);
  if (known) return known;
  // A word is heard under its usual spelling alone.
  const own = entry.readings.filter(({ written }) => written === entry.written);
  const sounds = own.map(({ reading }) => normalizeJapaneseLookupKey(reading));
  const found = {
    spellings: [entry.written, ...entry.variants].map(normalizeJapaneseLookupKey),
    sounds,
    looseSounds: sounds.map(soundKey),
  };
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
