import {
  containsHiragana,
  containsJapanese,
  containsKanji,
  containsKatakana,
  isKanaText,
  isSameKanaReading,
  normalizeJapaneseLookupKey,
  type PrimaryLanguageCode,
} from '@wendle/common';
import type { SearchVocabularyHit } from '@wendle/common/contract';
import type { Dictionary } from './dictionary';
import { type Entry, entryId, meaningOf, type Reading } from './entry';
import { findInflected, findPlain, type WordSources } from './named-words';
import { createSearchIndex, formsOf, type SearchIndex, toSearched } from './search-index';
import { looseRomajiToHiragana, soundKey } from './sound-key';
import { sensesOf } from './word-list';

/**
 * Words that a text may mean: those that it is, in any form; those that mean it by themselves; those that sound so;
 * and then what is only like it.
 */
export async function searchWords(
  sources: WordSources,
  text: string,
  language: PrimaryLanguageCode,
): Promise<Entry[]> {
  const asked = text.trim();
  if (asked === '') return [];
  const { dictionary } = sources;
  const isJapanese = containsJapanese(asked);
  const kana = isJapanese ? asked : (looseRomajiToHiragana(asked) ?? '');
  const forms = isJapanese ? await findInflected(sources, asked) : findPlain(dictionary, kana);
  const searches = [
    likenessTo(asked, language),
    // Chinese readers ask in kanji, too.
    ...(hasKana(asked) ? [] : [meaningScore(asked, language)]),
    oneOf(forms, isJapanese ? SCORES.form : SCORES.looseSound),
  ];
  // 要る has a page, though the word is mostly written いる.
  const page = containsKanji(asked) ? dictionary.find(asked) : null;
  const found = rank(dictionary, searches, page ? [page, ...forms] : forms);
  return found.length > 0 || isJapanese || kana === '' ? found : findInflected(sources, kana);
}

const isHiragana = (text: string) => /^[\p{Script=Hiragana}ー]+$/u.test(text);

const hasKana = (text: string) => containsHiragana(text) || containsKatakana(text);

/** Words that were found otherwise. */
const oneOf = (words: readonly Entry[], score: number): Search => ({
  candidates: () => [],
  scoreOf: (entry) => (words.includes(entry) ? score : NOT_AT_ALL),
});

/** Words that mean the text: those told by it alone first, then those whose meaning holds it. */
export const searchMeanings = (
  dictionary: Dictionary,
  text: string,
  language: PrimaryLanguageCode,
): Entry[] => rank(dictionary, [meaningScore(text, language)]);

const NOT_AT_ALL = Number.POSITIVE_INFINITY;

/** Lower for what a learner more likely looks for. */
const SCORES = {
  itself: 0,
  spelled: 0.2,
  form: 0.4,
  /** して is する; few know 仕手. */
  rarelySpelled: 0.6,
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

/** The rank of particles and endings. */
const GRAMMAR = 0;

function likenessTo(text: string, language: PrimaryLanguageCode): Search {
  const key = normalizeJapaneseLookupKey(text);
  const kana = isKanaText(text) ? text : looseRomajiToHiragana(text);
  const sound = kana && normalizeJapaneseLookupKey(kana);
  const loose = kana && soundKey(kana);
  // 朋友 is 友達 to those who read Chinese, and a rare word to others.
  const isForeign = language.startsWith('zh') && !hasKana(text);
  const exactly = ({ written, isLevelListed, rank, readings: [main] }: Entry): number => {
    const isItself = written === text && !isHiragana(text);
    const isKnown = isLevelListed || rank === GRAMMAR || (isItself && !isForeign && main.tags !== '');
    if (!isKnown) return isForeign ? SCORES.sound : SCORES.rarelySpelled;
    if (isItself) return SCORES.itself;
    // あげる, "to give", comes before 上げる, but つき is first of all 月, an easier word.
    return SCORES.spelled + Math.floor(rank / 100) / 100 - (written === text ? 0.005 : 0);
  };
  const scoreOf = (entry: Entry): number => {
    const { spellings, sounds, looseSounds } = formsOf(entry);
    if (spellings.includes(key)) return exactly(entry);
    if (sound && sounds.includes(sound)) return kana === text ? exactly(entry) : SCORES.sound;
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
  const exact = toTold(text);
  const score = (gloss: string, sense: number, place: number) => {
    const told = toBare(gloss);
    const beside = (sense + place) / 8;
    if (told === asked) {
      // Who writes "to walk" looks for no walk, and "salé" isn't "sale".
      const isMeant = exact === asked || exact === toTold(gloss);
      const main = sense === 0 ? SCORES.meaning : SCORES.meaningBeside;
      return main + (isMeant ? 0 : 0.5) + (BRACKETS.test(gloss) ? 0.02 : 0) + beside;
    }
    const isHeld = isWord ? ` ${told} `.includes(` ${asked} `) : told.includes(asked);
    return isHeld ? SCORES.mention + beside : NOT_AT_ALL;
  };
  const scoreOf = ({ definition, translations, rank }: Reading): number => {
    const told = [...new Set([language, 'en' as const])].flatMap((code) => {
      const meaning = translations[code];
      if (!meaning || !toSearched(meaning).includes(asked)) return [];
      const isForeign = code !== language;
      return meaning
        .split(BETWEEN_GLOSSES)
        .map((gloss, place) => score(gloss, 0, place) + (isForeign ? 0.5 : 0));
    });
    // What we tell learners of a word says its main sense.
    const first = translations.en ? 1 : 0;
    // Most definitions are passed over here, which keeps a search through all of them short.
    const defined = toSearched(definition).includes(asked)
      ? sensesOf(definition).flatMap((glosses, sense) =>
          glosses.map((gloss, place) => score(gloss, sense + first, place)),
        )
      : [];
    // An everyday word comes before a rarer one that says it first.
    return Math.min(...told, ...defined) + rank / 2000;
  };
  return {
    candidates: (index) => (asked === '' ? [] : index.meaning(asked, language)),
    scoreOf: ({ readings }) => Math.min(...readings.map(scoreOf)),
  };
}

/** What stands in brackets has commas of its own. */
const BETWEEN_GLOSSES = /[,;、，；]\s*(?![^(（]*[)）])/;

const BRACKETS = /\s*(?:\([^)]*\)|（[^）]*）)/;

const toTold = (text: string) => text.toLowerCase().replace(/’/g, "'").replace(BRACKETS, '').trim();

/** "to eat" and "a cat" are asked for as "eat" and "cat". */
const toBare = (text: string) =>
  toSearched(text)
    .replace(/\([^)]*\)|（[^）]*）/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .replace(/^(to|a|an|the|un|une|le|la|les|l|s|se|el|los|las) (?=.)/, '');

/** Best score first; equal ones keep the dictionary's order, which has common words in front. */
function rank({ entries }: Dictionary, searches: readonly Search[], others: readonly Entry[] = []): Entry[] {
  const index = indexOf(entries);
  const places = new Set(searches.flatMap((search) => search.candidates(index)));
  const found = [...places].sort((a, b) => a - b).flatMap((place) => entries[place] ?? []);
  const ranked = [...new Set([...found, ...others])]
    .map((entry) => ({ entry, score: Math.min(...searches.map(({ scoreOf }) => scoreOf(entry))) }))
    .filter(({ score }) => Number.isFinite(score))
    .sort((a, b) => a.score - b.score);
  // A word that is found under two spellings is shown under the better one.
  const words = new Map([...ranked].reverse().map(({ entry }) => [entry.readings[0], entry]));
  return ranked.flatMap(({ entry }) => (words.get(entry.readings[0]) === entry ? entry : []));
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
