/*
 * Checks the wording of all translations against rules of spelling, script and completeness.
 * leafTexts flattens each language pack into pairs of path and text, and calls texts that take
 * values with sample numbers, so these are checked as well. Each rule names its languages and a
 * test for a broken text, and every pair of rule and language becomes one test case. English texts
 * serve as the reference, found by the same path.
 */
import { expect, test } from 'vitest';
import type { AppLocale } from './app-locales';
import { MESSAGE_PACKS } from './messages';
import { leafTexts } from './testing/leaf-texts';

interface Rule {
  name: string;
  locales: readonly AppLocale[];
  /**
   * True means a fault. The English text is undefined when English has nothing at that path.
   */
  isBroken: (text: string, english: string | undefined, locale: AppLocale) => boolean;
}

/** What is written the same way in every language. */
const NAMES =
  /JLPT|N[1-5]\b|PDF|HTML|Wendle|YouTube|A4|Letter|DeepSeek|ByteDance Volcano Engine \(Doubao\)|Matsuo Bashō/g;

/**
 * Each language in ASIAN needs an entry: without one the script rule would count every text that
 * has words as broken.
 */
const OWN_SCRIPT: Partial<Record<AppLocale, RegExp>> = {
  zh: /\p{Script=Han}/u,
  'zh-Hant': /\p{Script=Han}/u,
  ko: /\p{Script=Hangul}/u,
};

/** Built by the device's own rules for dates, blanks included. */
const DATES = ['toolScreens.common.dateTime', 'widgets.staleDetail'];

const ASIAN = ['zh', 'zh-Hant', 'ko'] as const;
const TRANSLATED = [...ASIAN, 'fr', 'es'] as const;

/**
 * Runs while the module loads, which works because charactersOf is a hoisted function declaration.
 * The ranges matter: GBK as a whole holds Traditional characters too, and wider ones would let
 * them pass.
 */
const simplifiedCharacters = charactersOf('gbk', [0xb0, 0xf7], [0xa1, 0xfe]);
const traditionalCharacters = charactersOf('big5', [0xa4, 0xf9], [0x40, 0xfe]);
// Rare words of their own in Traditional writing; here they can only be the Simplified form of others.
for (const character of '后里于几么与复网听确荐适机体据儿胜价种坏虫优愿触离气')
  traditionalCharacters.delete(character);

const RULES: readonly Rule[] = [
  {
    name: 'no English left in',
    locales: TRANSLATED,
    // Short texts may match by chance, so three words must remain once names are out: "Handout
    // PDF" leaves one and passes.
    isBroken: (text, english) => text === english && countWords(withoutNames(text)) >= 3,
  },
  {
    name: 'every number that English shows',
    locales: TRANSLATED,
    // Compares whole runs of digits, so 30 isn't found in 300. Sample values start at 2, so a
    // translation that drops its second parameter lacks the 3 that English shows.
    isBroken: (text, english = '') => numbersIn(english).some((number) => !numbersIn(text).includes(number)),
  },
  {
    name: 'its own script',
    locales: ASIAN,
    // One character of the script is enough, and texts without words, such as "2 / 3" or "A4",
    // pass.
    isBroken: (text, _, locale) => !OWN_SCRIPT[locale]?.test(text) && countWords(withoutNames(text)) > 0,
  },
  {
    name: 'no English phrase between its own words',
    locales: ASIAN,
    // Needs three words in a row of two or more letters: "Save these words" is caught, "Sign in"
    // isn't.
    isBroken: (text) => /[a-z]{2,}( [a-z']{2,}){2,}/i.test(withoutNames(text)),
  },
  {
    name: 'only Simplified characters',
    locales: ['zh'],
    isBroken: (text) => hasOtherCharacters(text, simplifiedCharacters),
  },
  {
    name: 'only Traditional characters',
    locales: ['zh-Hant'],
    isBroken: (text) => hasOtherCharacters(text, traditionalCharacters),
  },
  {
    name: 'full-width marks beside Chinese characters',
    locales: ['zh', 'zh-Hant'],
    // Looks only at marks that touch a Chinese character, directly or across one blank; those
    // between digits or Latin letters may stay half-width.
    isBroken: (text) => /\p{Script=Han} ?[,.:;?!()]|[,.:;?!()] ?\p{Script=Han}/u.test(text),
  },
  {
    name: 'plain blanks and one character for an ellipsis',
    locales: TRANSLATED,
    isBroken: (text) => /[\u00a0\u2009\u202f]|\.\.\./.test(text),
  },
  {
    name: 'a blank before tall marks',
    locales: ['fr'],
    // "Prêt ?" passes and "Prêt?" doesn't. Addresses and times such as 12:05 are taken out first,
    // as their colons rightly have no blank.
    isBroken: (text) => /\S[:;?!]/.test(withoutAddresses(text).replaceAll(/\d:\d/g, '')),
  },
  {
    name: 'marks that open each question and exclamation, and no blank before those that close it',
    locales: ['es'],
    isBroken: (text) =>
      count(text, '?') !== count(text, '¿') ||
      count(text, '!') !== count(text, '¡') ||
      /\s[:;?!]/.test(withoutAddresses(text)),
  },
];

const english = new Map(leafTexts(MESSAGE_PACKS.en));

test.each(
  RULES.flatMap(({ name, locales, isBroken }) => locales.map((locale) => [locale, name, isBroken] as const)),
)('the texts of "%s" have %s', (locale, _, isBroken) => {
  const texts = leafTexts(MESSAGE_PACKS[locale]).filter(([path]) => !DATES.includes(path));
  // Comparing the list with an empty one makes a failure print each broken path and text.
  expect(texts.filter(([path, text]) => isBroken(text, english.get(path), locale))).toEqual([]);
});

const withoutNames = (text: string): string => text.replaceAll(NAMES, '');
const withoutAddresses = (text: string): string => text.replaceAll(/https?:\S+/g, '');
const numbersIn = (text: string): string[] => text.match(/\d+/g) ?? [];
/**
 * Only pieces with a letter count, so "3 / 4" has no words, and a Chinese sentence without blanks
 * has one.
 */
const countWords = (text: string): number => text.split(/\s+/).filter((word) => /\p{L}/u.test(word)).length;
const count = (text: string, mark: string): number => text.split(mark).length - 1;

/** Japanese examples keep their own characters. */
const JAPANESE = /週末|[\p{Script=Han}ー、。（]*[\p{Script=Hiragana}\p{Script=Katakana}]\S*/gu;

/**
 * Kana words go first, together with the Chinese characters before them, so 食べる isn't judged by
 * its 食. Spreading the string keeps characters beyond 16 bits whole.
 */
function hasOtherCharacters(text: string, characters: ReadonlySet<string>): boolean {
  const chinese = text.replaceAll(JAPANESE, '');
  return [...chinese].some((character) => /\p{Script=Han}/u.test(character) && !characters.has(character));
}

/** The characters of an older encoding, which knew one kind of Chinese only. */
function charactersOf(encoding: string, first: [number, number], second: [number, number]): Set<string> {
  // Not fatal, so byte pairs without a character give a replacement mark instead of an error. Such
  // marks do no harm in the set, since only Han characters are looked up.
  const decoder = new TextDecoder(encoding);
  const characters = new Set<string>();
  for (let lead = first[0]; lead <= first[1]; lead += 1)
    for (let trail = second[0]; trail <= second[1]; trail += 1)
      for (const character of decoder.decode(new Uint8Array([lead, trail]))) characters.add(character);
  return characters;
}
