import {
  type DefinitionsByLanguage,
  getLearnerVocabularyGloss,
  isKanaOnly,
  type PrimaryLanguageCode,
  readingOfStoredTokens,
  splitDefinitionLines,
} from '@wendle/common';
import type { Analyser } from '../content/analysis/analyser';
import type { Dictionary } from '../dictionary/dictionary';
import { definitionsOf, type Entry, meaningOf, type Reading } from '../dictionary/entry';
import { findSaved, findSavedReading } from './saved-word';
import type { ListedWord } from './word-lists';

/** A word as rounds and practices ask for it. */
export interface StudyWord {
  text: string;
  /** Always kana. */
  reading: string;
  /** One short line; empty when nobody knows it. */
  meaning: string;
  /** Of the meaning. */
  language: PrimaryLanguageCode;
  entry: Entry | null;
  /** Which of the entry's words it is. */
  known: Reading | null;
}

/** Null when nobody can tell how the word is read. */
export async function toStudyWord(
  { dictionary, analyser }: { dictionary: Dictionary; analyser: Analyser },
  listed: ListedWord,
  language: PrimaryLanguageCode,
): Promise<StudyWord | null> {
  const { text, reading: listedReading = '' } = listed;
  const entry = findSaved(dictionary, listed);
  const known = entry && findSavedReading(entry, listed);
  const reading =
    // ごみ is read as it stands, though the dictionary has ゴミ.
    [text, listedReading, known?.reading ?? ''].find(isKanaOnly) ??
    readingOfStoredTokens(await analyser.read(text));
  if (!isKanaOnly(reading)) return null;
  return { text, reading, entry, known, ...explain(known, listed, language) };
}

/** In the learner's language by whoever knows it, else in English, else as it was noted. */
function explain(
  known: Reading | null,
  { definition = '', language: notedIn }: ListedWord,
  language: PrimaryLanguageCode,
): Pick<StudyWord, 'meaning' | 'language'> {
  const noted = { language: notedIn ?? language, definition };
  const notedMeaning = shorten({ [noted.language]: splitDefinitionLines([definition]) }, noted.language);
  const inLanguage =
    (known && shortMeaning(known, language)) || (noted.language === language && notedMeaning) || '';
  if (inLanguage) return { meaning: inLanguage, language };
  const english = known && shortMeaning(known, 'en');
  return english ? { meaning: english, language: 'en' } : { meaning: notedMeaning, language: noted.language };
}

/** What the word's page begins with, where it fits on a button; empty when nobody explained the word in the language. */
export const shortMeaning = (reading: Reading, language: PrimaryLanguageCode): string =>
  shorten(definitionsOf(reading), language, {
    ...reading.translations,
    en: meaningOf(reading, 'en').text,
  });

function shorten(
  definitions: DefinitionsByLanguage,
  language: PrimaryLanguageCode,
  learnerGloss?: Reading['translations'],
): string {
  const gloss = getLearnerVocabularyGloss(definitions, language, { learnerGloss });
  // Word lists tell a sense in up to a dozen ways, with commas between them.
  const ends = [...gloss.matchAll(/, (?![^(]*\))/g)].map(({ index }) => index);
  return gloss.length <= SHORT_LENGTH
    ? gloss
    : gloss.slice(0, ends.findLast((end) => end <= SHORT_LENGTH) ?? ends[0]);
}

const SHORT_LENGTH = 45;
