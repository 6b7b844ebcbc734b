import {
  containsKatakana,
  isKanaOnly,
  isSameKanaReading,
  JLPT_LEVELS,
  type JlptLevel,
  localizedPartOfSpeechLabel,
  PRIMARY_LANGUAGE_CODES,
  type PrimaryLanguageCode,
  readingOfStoredTokens,
  type StoredJapaneseToken,
} from '@wendle/common';
import type {
  CharacterPart,
  KanjiInfo,
  Related,
  RelatedWord,
  VocabularyDetail,
  VocabularyPronunciation,
} from '@wendle/common/contract';
import { parseNumber, writeNumber } from '../content/analysis/numbers';
import { characterReadings } from './character-readings';
import type { Dictionary } from './dictionary';
import { definitionsOf, type Entry, isSameWord, isSpellingOf, meaningOf, type Reading } from './entry';
import { findKanji, findRadical, type KanjiFacts, kanjiMeanings, radicalNumber } from './kanji-facts';

/** What the dictionary alone says of a word; the stories and the caller add the rest. */
export type DictionaryDetail = Omit<
  VocabularyDetail,
  'relatedArticles' | 'examples' | 'requiresAuth' | 'isBookmarked'
>;

export function describeWord(
  dictionary: Dictionary,
  entry: Entry,
  language: PrimaryLanguageCode,
  peers: readonly Entry[],
): DictionaryDetail {
  const [main] = entry.readings;
  const { kanji } = entry;
  const { level, isListed } = learnedAt(entry);
  return {
    id: entry.id,
    written: entry.written,
    reading: main.reading,
    definitionEn: meaningOf(main, language).text,
    language,
    entryType: entry.type,
    source: isListed ? 'jlpt_library' : 'dictionary',
    jlptLevel: level,
    partOfSpeech: entry.partOfSpeech && localizedPartOfSpeechLabel(entry.partOfSpeech, language),
    frequencyRank: kanji?.frequencyRank ?? null,
    radical: kanji && findRadical(kanji.character),
    strokeCount: kanji?.strokeCount ?? null,
    grade: kanji?.grade ?? null,
    kanjiInfo: kanji && toKanjiInfo(kanji),
    pronunciations: toPronunciations(entry, language),
    audioUrl: null,
    characterParts: readParts(dictionary, entry.written, main.reading, language),
    related: findRelated(dictionary, entry, language, peers),
    expressionOrigin: null,
  };
}

/** A character belongs to the first level that needs it: 来 to N5, though it is a word of its own only at N3. */
export function learnedAt({
  level,
  isLevelListed,
  kanji,
}: Pick<Entry, 'level' | 'isLevelListed' | 'kanji'>): { level: JlptLevel | null; isListed: boolean } {
  const asked = [isLevelListed ? level : null, kanji?.level];
  const first = JLPT_LEVELS.find((candidate) => asked.includes(candidate));
  return first ? { level: first, isListed: true } : { level, isListed: false };
}

/** For Japanese text that the dictionary doesn't hold, such as 3人. */
export function describeUnknownWord(
  dictionary: Dictionary,
  written: string,
  tokens: readonly StoredJapaneseToken[],
  language: PrimaryLanguageCode,
): DictionaryDetail {
  const reading = readingOfStoredTokens(tokens);
  const definition = explainNumber(dictionary, written, tokens, language);
  return {
    id: '',
    written,
    reading,
    definitionEn: definition,
    language,
    entryType: 'word',
    source: 'lookup',
    jlptLevel: null,
    partOfSpeech: null,
    frequencyRank: null,
    radical: null,
    strokeCount: null,
    grade: null,
    kanjiInfo: null,
    pronunciations: [
      {
        reading,
        definitionEn: definition,
        definitions: definition ? { [language]: [definition] } : {},
        isDefault: true,
        pitchAccents: null,
        image: null,
      },
    ],
    audioUrl: null,
    characterParts: readParts(dictionary, written, reading, language),
    related: NOTHING_RELATED,
    expressionOrigin: null,
  };
}

/** What a counted thing or a date means that is no entry; empty for anything else. */
export const explainNumber = (
  dictionary: Dictionary,
  written: string,
  tokens: readonly StoredJapaneseToken[],
  language: PrimaryLanguageCode,
): string =>
  explainAsWord(dictionary, written, readingOfStoredTokens(tokens), language) ||
  explainCount(dictionary, tokens, language);

/** 1人 and 10月 are 一人 and 十月, where we explain these; empty for anything else. */
function explainAsWord(
  dictionary: Dictionary,
  written: string,
  reading: string,
  language: PrimaryLanguageCode,
): string {
  const [, digits = '', counted = ''] = written.normalize('NFKC').match(/^(\d{1,2})(\D+)$/) ?? [];
  const word = digits ? dictionary.find(`${writeNumber(Number(digits))}${counted}`) : null;
  const known = word && dictionary.readingOf(word, reading);
  return known?.translations.en ? meaningOf(known, language).text : '';
}

/** 5人 and 五人; empty for anything else. */
function explainCount(
  dictionary: Dictionary,
  [number, ...counter]: readonly StoredJapaneseToken[],
  language: PrimaryLanguageCode,
): string {
  const value = parseNumber(number?.surface ?? '');
  if (value === null) return '';
  const text = counter.map(({ surface }) => surface).join('');
  const reading = readingOfStoredTokens(counter);
  const met = dictionary.meet(text, { spoken: reading, wordClass: /\b(ctr|suf)\b/ });
  return met ? `${value}: ${meaningOf(met.known, language).text}` : '';
}

/** Words of one sound are explained together, the commonest first. */
function toPronunciations({ readings }: Entry, language: PrimaryLanguageCode): VocabularyPronunciation[] {
  const sounds = new Set(readings.map(({ reading }) => reading));
  return [...sounds].flatMap((sound, index) => {
    const [main, ...others] = readings.filter(({ reading }) => reading === sound);
    if (!main) return [];
    return {
      reading: sound,
      definitionEn: meaningOf(main, language).text,
      definitions: joinDefinitions([main, ...others]),
      isDefault: index === 0,
      pitchAccents: main.accent === null ? null : [main.accent],
      image: null,
    };
  });
}

function joinDefinitions(readings: readonly Reading[]): VocabularyPronunciation['definitions'] {
  const definitions = readings.map(definitionsOf);
  return Object.fromEntries(
    PRIMARY_LANGUAGE_CODES.flatMap((language) => {
      const senses = definitions.flatMap((known) => known[language] ?? []);
      return senses.length > 0 ? [[language, senses]] : [];
    }),
  );
}

function toKanjiInfo(facts: KanjiFacts): KanjiInfo {
  const { character, meanings, translations, onReadings, kunReadings, nameReadings } = facts;
  const radical = findRadical(character);
  return {
    meanings,
    meaningsZh: translations.zh,
    meaningsZhHant: translations['zh-Hant'],
    meaningsKo: translations.ko,
    meaningsFr: translations.fr,
    meaningsEs: translations.es,
    onReadings,
    kunReadings: distinctReadings(kunReadings),
    nanori: nameReadings,
    radicalNumber: radical === null ? null : radicalNumber(radical),
  };
}

/** う.まれる and うま.れる are one reading, with the usual spelling in front. */
const distinctReadings = (readings: readonly string[]): string[] => {
  const sounds = readings.map((reading) => reading.replace('.', ''));
  return readings.filter((_, index) => sounds.indexOf(sounds[index] ?? '') === index);
};

function readParts(
  dictionary: Dictionary,
  written: string,
  reading: string,
  language: PrimaryLanguageCode,
): CharacterPart[] {
  const readings = characterReadings(written, reading);
  return [...new Set(written)].flatMap((character) => {
    const facts = findKanji(character);
    const entry = dictionary.find(character);
    if (!facts || !entry) return [];
    const { level, isListed } = learnedAt(entry);
    return {
      character,
      // 今日 is read as a whole.
      reading: readings.get(character) ?? '',
      definitionEn: kanjiMeanings(facts, language).slice(0, 3).join(', '),
      jlptLevel: level,
      jlptLevelEstimated: level !== null && !isListed,
      hasEntry: true,
      radical: findRadical(character),
      strokeCount: facts.strokeCount,
    };
  });
}

const MOST_RELATED = 12;

const NOTHING_RELATED: Related = {
  containingWords: [],
  sameJlptLevel: [],
  homophones: [],
  wordsByCharacter: [],
};

/**
 * Words that we explain before others, and common ones before rare ones. `peers` are other words of its level;
 * `reading` names the one whose homophones are wanted.
 */
export function findRelated(
  dictionary: Dictionary,
  entry: Entry | null,
  language: PrimaryLanguageCode,
  peers: readonly Entry[],
  reading = entry?.readings[0].reading ?? '',
): Related {
  if (!entry) return NOTHING_RELATED;
  const { written } = entry;
  const toWords = (entries: readonly Entry[], heard = '') =>
    entries
      .filter((other) => other.written !== written && !isSameWord(other, entry))
      .slice(0, MOST_RELATED)
      .map((other) => toRelatedWord(other, language, dictionary.readingOf(other, heard) ?? undefined));
  const characters = [...new Set(written)].filter((character) => findKanji(character));
  // Newspapers are full of 今秋 and 二死, which hardly help somebody who learns 秋 or 西.
  const everydayFirst = (entries: readonly Entry[]) =>
    [true, false].flatMap((isWanted) => entries.filter((other) => isEveryday(other) === isWanted));
  return {
    containingWords: toWords(
      everydayFirst(dictionary.entries.filter((other) => isWithin(dictionary, other.written, written))),
    ),
    wordsByCharacter: characters.map((character) => ({
      character,
      words: toWords(everydayFirst(dictionary.findByCharacter(character))),
    })),
    sameJlptLevel: toWords(peers),
    homophones: toWords(
      everydayFirst(
        dictionary
          .findByReading(reading)
          .filter((other) => isMetAs(other, reading) && !isSpellingOf(other, entry, reading)),
      ),
      reading,
    ),
  };
}

/** Taught, or explained by us. */
const isEveryday = ({ isTaught, readings: [main] }: Entry): boolean =>
  isTaught || Boolean(main.translations.en);

/** Whoever meets 上 reads うえ: that it may be かみ, too, makes it no homophone of 紙. */
const isMetAs = ({ readings }: Entry, sound: string): boolean =>
  readings.some(
    ({ reading, level }, index) => isSameKanaReading(reading, sound) && (index === 0 || level !== null),
  );

/** Kana stand within other words by chance: パン is a part of 食パン and フライパン, and none of パンダ. */
function isWithin({ findByReading }: Dictionary, text: string, word: string): boolean {
  const start = text.indexOf(word);
  if (start === -1 || !isKanaOnly(word)) return start !== -1;
  if (!containsKatakana(word)) return start === 0;
  const before = text.slice(0, start);
  const after = text.slice(start + word.length);
  const isWord = (piece: string) =>
    piece.length > 1 && findByReading(piece).some(({ written }) => written === piece);
  return (!/[ァ-ヶー]$/.test(before) || isWord(before)) && (!/^[ァ-ヶー]/.test(after) || isWord(after));
}

/** `known` is what it is here: 空く sounds like 開く, but is すく first. */
export function toRelatedWord(
  entry: Entry,
  language: PrimaryLanguageCode,
  known: Reading = entry.readings[0],
): RelatedWord {
  const { reading } = known;
  const { level, isListed } = learnedAt(entry);
  return {
    written: entry.written,
    reading,
    definitionEn: meaningOf(known, language).text,
    jlptLevel: level,
    jlptLevelEstimated: level !== null && !isListed,
    ...(reading !== entry.readings[0].reading && { variantReading: reading }),
  };
}
