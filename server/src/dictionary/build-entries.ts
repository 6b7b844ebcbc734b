import {
  getJlptLevelRank,
  hasKanji,
  isKanjiCharacter,
  isSameKanaReading,
  type JlptLevel,
  jmdictPartOfSpeechLabel,
  type PartOfSpeechLabel,
} from '@wendle/common';
import { parseNumber, readNumber } from '../content/analysis/numbers';
import { translate } from '../content/translations';
import { CHARACTER_TAGS, type Entry, entryId, type Reading } from './entry';
import { GRAMMAR_TAGS } from './grammar-words';
import { findKanji, type KanjiFacts, kanjiLevel } from './kanji-facts';
import type { KnownWord } from './known-words';
import type { Meanings } from './meanings';

/** All words that are written so, as one entry; those that are mostly written otherwise come last. */
export function buildEntry(
  written: string,
  words: readonly [KnownWord, ...KnownWord[]],
  meanings: Meanings,
): Entry {
  const [main, ...rest] = words.length === 1 ? words : ownFirst(written, words);
  const kanji = isKanjiCharacter(written) ? findKanji(written) : null;
  return {
    id: entryId(written),
    written,
    variants: otherForms(main, written),
    rareForms: main.rareForms,
    type: kanji ? 'kanji' : isExpression(main) ? 'expression' : 'word',
    readings: [toReading(main, meanings), ...rest.map((word) => toReading(word, meanings))],
    partOfSpeech: labelOf(main.shownTags ?? main.tags),
    level: main.level ?? main.levelBeside ?? guessLevel(main),
    isLevelListed: main.level !== null,
    isTaught: main.level !== null && !/\bsens\b/.test(main.tags),
    rank: rankOf(main),
    kanji,
  };
}

/** Rare ones have no marks, but a particle joins their words: 猫を被る. */
const isExpression = ({ forms: [form], tags }: KnownWord): boolean =>
  tags === ''
    ? /\p{Script=Han}(?:を|も|が|は|に|から|より)\p{Script=Han}|(?:の\p{Script=Han}+){2}/u.test(form)
    : /\bexp\b/.test(tags);

function ownFirst(written: string, words: readonly [KnownWord, ...KnownWord[]]): [KnownWord, ...KnownWord[]] {
  const own = words.filter(({ forms: [form] }) => form === written);
  const others = words.filter(
    (word) => !own.includes(word) && !own.some(({ reading }) => isSameKanaReading(reading, word.reading)),
  );
  const [main = words[0], ...rest] = [...own, ...others];
  return [main, ...rest];
}

const NO_FORMS: readonly string[] = [];

function otherForms({ forms, rareForms }: KnownWord, written: string): readonly string[] {
  if (forms.length === 1 && rareForms.length === 0 && forms[0] === written) return NO_FORMS;
  return [...new Set([...forms, ...rareForms])].filter((form) => form !== written);
}

/** The page of two words that sound as it is written. */
export function joinEntries(own: Entry, other: Entry, { isOwnFirst }: { isOwnFirst: boolean }): Entry {
  const { id, written } = own;
  const others = other.readings.filter(({ reading }) => isSameKanaReading(reading, written));
  const [main = own.readings[0], ...rest] = isOwnFirst
    ? [...own.readings, ...others]
    : [...others, ...own.readings];
  const variants = isOwnFirst ? own.variants : [other.written, ...other.variants];
  return {
    ...(isOwnFirst ? own : other),
    id,
    written,
    variants,
    type: 'word',
    readings: [main, ...rest],
    kanji: null,
  };
}

export const RARE = 50_000;

/**
 * A character that is no word by itself still has its page. What learners are told of a word that is seldom written
 * so fills the gaps: 蛙 is かえる.
 */
export function buildKanjiEntry(facts: KanjiFacts, word?: KnownWord): Entry {
  const [reading = ''] = [...facts.kunReadings, ...facts.onReadings];
  const { en: _, ...told } = (isSameKanaReading(reading, word?.reading ?? '') && word?.meaning) || {};
  const own = Object.fromEntries(
    Object.entries(facts.translations).flatMap(([language, meanings]) =>
      meanings.length > 0 ? [[language, meanings.slice(0, 3).join(', ')]] : [],
    ),
  );
  const translations = { ...told, ...own };
  return {
    id: entryId(facts.character),
    written: facts.character,
    variants: [],
    rareForms: [],
    type: 'kanji',
    readings: [
      {
        written: facts.character,
        reading: reading.replace(/[-.]/g, ''),
        accent: null,
        definition: facts.meanings.join('; '),
        translations,
        tags: 'n',
        level: facts.level,
        rank: RARE,
      },
    ],
    partOfSpeech: null,
    level: facts.level,
    isLevelListed: facts.level !== null,
    isTaught: facts.level !== null,
    rank: RARE,
    kanji: facts,
  };
}

/**
 * Hardly a word by itself, 高 is first of all the 高 of 高い, which everybody learns, and only then an amount. The 館 of
 * 図書館 has no such word, and is read as in others.
 */
export function beginWithKanji(entry: Entry, kanji: KanjiFacts, taught?: KnownWord): Entry {
  const [own] = buildKanjiEntry(kanji).readings;
  const isOn = (reading: string) => kanji.onReadings.some((known) => isSameKanaReading(known, reading));
  const readWithin = () => {
    const word = entry.readings.find(({ reading }) => isOn(reading));
    return word
      ? { reading: word.reading, accent: word.accent }
      : { reading: kanji.onReadings[0] ?? own.reading };
  };
  const read = taught
    ? {
        written: taught.forms.find(hasKanji) ?? taught.forms[0],
        reading: taught.reading,
        accent: taught.accent,
      }
    : readWithin();
  return {
    ...entry,
    readings: [{ ...own, ...read, tags: CHARACTER_TAGS }, ...entry.readings],
    partOfSpeech: null,
  };
}

/** 三十五 needs no explanation but its figures. */
export function buildNumberEntry(text: string): Entry | null {
  const value = parseNumber(text);
  if (value === null || value >= 1e12) return null;
  const reading = readNumber(value);
  const definition = value < 10_000 ? String(value) : value.toLocaleString('en');
  const translations = translate(() => definition);
  return {
    id: entryId(text),
    written: text,
    variants: [],
    rareForms: [],
    type: 'word',
    readings: [
      {
        written: text,
        reading,
        accent: null,
        definition,
        translations,
        tags: 'num',
        level: null,
        rank: RARE,
      },
    ],
    partOfSpeech: 'numeral',
    level: null,
    isLevelListed: false,
    isTaught: false,
    rank: RARE,
    kanji: null,
  };
}

const readings = new WeakMap<KnownWord, Reading>();

/** One record for each word, so that it can be told again on the page of another spelling. */
export function toReading(word: KnownWord, meanings: Meanings): Reading {
  const known = readings.get(word);
  if (known) return known;
  const { forms, reading, accent, definition, tags, level, meaning } = word;
  const translations = meaning ?? meanings.find(word);
  const told = {
    written: forms[0],
    reading,
    accent,
    definition,
    translations,
    tags,
    level,
    rank: rankOf(word),
  };
  readings.set(word, told);
  return told;
}

/** A few hundred combinations of marks serve all words. */
const labels = new Map<string, PartOfSpeechLabel | null>();

function labelOf(tags: string): PartOfSpeechLabel | null {
  // 緑 is a noun before it is one that の follows.
  const marks = tags.split(' ').sort((a, b) => Number(a === 'adj-no') - Number(b === 'adj-no'));
  const label = labels.get(tags) ?? jmdictPartOfSpeechLabel(marks);
  labels.set(tags, label);
  return label;
}

/** Particles come first and the words of the level lists next, then those that newspapers use most. */
function rankOf({ level, band, tags }: KnownWord): number {
  if (tags === GRAMMAR_TAGS) return 0;
  return (level ? getJlptLevelRank(level) : 10) * 100 + (band ?? 30);
}

/** Beginners count and date things, whatever the counter's character is: 一匹, 二月. */
const COUNT =
  /^[何一二三四五六七八九十百千万]+(?:[人匹枚冊本杯階回個台歳分日月年時円]|時間|週間|[かヶ]月|曜日)$/;

/** As hard as the word's hardest character, and as rare; null where too little is known to guess. */
function guessLevel({ forms: [form], band, tags }: KnownWord): JlptLevel | null {
  const characters = Array.from(form).filter(isKanjiCharacter);
  const isRare = tags === '';
  if (COUNT.test(form) || (/^num\b/.test(tags) && parseNumber(form) !== null)) return 'N5';
  if (isRare || (characters.length === 0 && band === null)) return null;
  const rarity: JlptLevel = band === null || band <= 12 ? 'N3' : band <= 24 ? 'N2' : 'N1';
  const levels = characters.map((character) => kanjiLevel(character) ?? 'N1');
  return levels.reduce((a, b) => (getJlptLevelRank(a) > getJlptLevelRank(b) ? a : b), rarity);
}
