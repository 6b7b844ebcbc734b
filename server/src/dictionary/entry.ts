import {
  isSameKanaReading,
  type JlptLevel,
  type PartOfSpeechLabel,
  type PrimaryLanguageCode,
  type VocabularyEntryType,
} from '@wendle/common';
import type { Translations } from '../content/translations';
import type { KanjiFacts } from './kanji-facts';
import { sensesOf } from './word-list';

/** What the dictionary knows of one written word. */
export interface Entry {
  /** Tells the word by itself, so that it never changes. */
  id: string;
  written: string;
  /** Other spellings. */
  variants: readonly string[];
  /** Spellings that few people use: 煙火 for 花火. */
  rareForms: readonly string[];
  type: VocabularyEntryType;
  /** The main one first. */
  readings: readonly [Reading, ...Reading[]];
  partOfSpeech: PartOfSpeechLabel | null;
  level: JlptLevel | null;
  /** The level comes from a list, and is no guess. */
  isLevelListed: boolean;
  /** Lists, rounds and questions may offer it. Offensive words only explain themselves to whoever looks them up. */
  isTaught: boolean;
  /** Lower for commoner words. */
  rank: number;
  kanji: KanjiFacts | null;
}

/** A word that is written so. Two of the same sound stand one after the other: ある of 有る and of 或る. */
export interface Reading {
  /** The word's usual spelling; 辛い, read つらい, is mostly written つらい. */
  written: string;
  reading: string;
  /** The beat after which the voice falls, 0 when it never does; null when unknown. */
  accent: number | null;
  /** In English; see `sensesOf`. */
  definition: string;
  /** Short meanings written for learners; many words have none in some languages, or only the definition. */
  translations: Partial<Translations>;
  /** JMdict's marks for the part of speech, with blanks between. */
  tags: string;
  /** From a list that names this reading. */
  level: JlptLevel | null;
  /** As an entry's, of this reading. */
  rank: number;
}

/** Marks what a character means within words. */
export const CHARACTER_TAGS = 'kanji';

/** What is read so as a word of its own: 高 is たか, though its page begins with 高い. */
export const wordReadings = (entry: Entry | null): readonly Reading[] =>
  entry?.readings.filter(({ tags }) => tags !== CHARACTER_TAGS) ?? [];

/** A word can open under several of its spellings. */
export const isSameWord = (a: Entry, b: Entry): boolean => wordReadings(a)[0] === wordReadings(b)[0];

/** 頷く and 引越し are うなずく and 引っ越し in other spellings. What learners are taught apart, as 町 and 街, stays so. */
export function isSpellingOf(a: Entry, b: Entry, reading: string): boolean {
  if (a.isTaught && b.isTaught) return false;
  const [some = [], others = []] = [a, b].map(({ readings }) => {
    const known = readings.find((known) => isSameKanaReading(known.reading, reading)) ?? readings[0];
    return meaningOf(known, 'en').text.split(/[,;] /);
  });
  return some.every((gloss) => others.includes(gloss)) || others.every((gloss) => some.includes(gloss));
}

/** One short line in the language, else in English. */
export function meaningOf(
  { definition, translations }: Reading,
  language: PrimaryLanguageCode,
): { text: string; language: PrimaryLanguageCode } {
  const own = translations[language];
  if (own) return { text: own, language };
  const english = translations.en || sensesOf(definition)[0]?.slice(0, 3).join(', ');
  return { text: english ?? '', language: 'en' };
}

/** Every sense by language, a line each. What learners are told of the main sense takes its place. */
export function definitionsOf({
  definition,
  translations,
}: Reading): Partial<Record<PrimaryLanguageCode, string[]>> {
  const lines = Object.entries(translations).flatMap(([language, text]) =>
    text ? [[language, [text]]] : [],
  );
  const { en = '' } = translations;
  const told = en === '' ? [] : en.split(/[,;] /).map(toBareGloss);
  const isTold = (glosses: readonly string[], index: number) =>
    en.includes(glosses.join('; ')) ||
    (index === 0 && glosses.map(toBareGloss).some((gloss) => told.some((text) => isWithin(text, gloss))));
  const senses = sensesOf(definition).filter(
    (glosses, index) => !isTold(glosses, index) && (index === 0 || !INDECENT.test(glosses.join('; '))),
  );
  return {
    ...Object.fromEntries(lines),
    en: [...(en ? [en] : []), ...senses.map((glosses) => glosses.join(', '))],
  };
}

/** Slang and insults that a common word has beside its meaning, and that nobody who looks it up has to meet. */
const INDECENT = new RegExp(
  [
    String.raw`\bsex (?:aid|toy|position|service|with|life|worker|industry)`,
    String.raw`\b(?:have|unprotected \(|vaginal|extramarital|for) ?sex\b`,
    String.raw`\b(?:sexuality|sexual (?:lubricant|intercourse|relations|misconduct|assault)|have intercourse|pornographic)`,
    String.raw`\b(?:fuck|penis|cock \(|orgasm|egg vibrator|copulate|genital|semen|ejaculation|masturbat|defloration)`,
    String.raw`\b(?:prostitut|demimondaine|whore|brothel|gigolo|concubine|condom|gang rape|homosexual relationship)`,
    String.raw`\b(?:asshole|arse|-ass|bastard|bitch$|moron|scum|snitch|idiot; hick|little shit|to fart)|^-ass`,
  ].join('|'),
);

const toBareGloss = (gloss: string): string =>
  gloss
    .replace(/\([^)]*\)/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim()
    .toLowerCase();

/** 午 means noon, and is also a word for the Horse. */
export const beginsWith = ({ definition, translations: { en = '' } }: Reading, meaning = ''): boolean => {
  const [gloss = ''] = en ? en.split(/[,;] /) : (sensesOf(definition)[0] ?? []);
  return isWithin(toBareGloss(meaning), toBareGloss(gloss));
};

/** "station" tells "railway station". */
const isWithin = (text: string, gloss: string): boolean =>
  text !== '' && gloss !== '' && (` ${gloss} `.includes(` ${text} `) || ` ${text} `.includes(` ${gloss} `));

/** The word's characters as numbers: short enough for every word of the list, and readable both ways. */
export function entryId(written: string): string {
  const codes = Array.from(written, (character) => character.codePointAt(0)?.toString(36).padStart(4, '0'));
  return `w-${codes.join('')}`;
}

export function writtenOfEntryId(id: string): string | null {
  if (!/^w-([0-9a-z]{4})+$/.test(id)) return null;
  const codes = id.slice(2).match(/.{4}/g) ?? [];
  const points = codes.map((code) => Number.parseInt(code, 36));
  return points.every((point) => point <= 0x10ffff) ? String.fromCodePoint(...points) : null;
}
