import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  getJlptLevelSlug,
  JLPT_LEVELS,
  type JlptLevel,
} from '@wendle/common';
import { fromCells, type Translations } from '../content/translations';
import { DICTIONARY_FOLDER, readAccents } from './word-list';

/** One reading of a word, explained for learners. */
export interface ExplainedWord {
  written: string;
  reading: string;
  meaning: Translations;
  level: JlptLevel | null;
  /** JMdict's marks for the part of speech, where a spelling is two words of one sound: 本, a book and a counter. */
  tags: string;
  /** Holds over the list's, which lacks some and has a few wrong. */
  accent: number | null;
}

/** Easy words first. The file of N2 also explains words of our stories, which no level has. */
export async function readExplainedWords(): Promise<ExplainedWord[]> {
  const [lists, accents] = await Promise.all([readLevelLists(), readAccents()]);
  const files = await Promise.all(
    JLPT_LEVELS.map(async (level) => {
      const words = await readExplanations(getJlptLevelSlug(level), accents);
      return words.map((word) => ({
        ...word,
        level: level !== 'N2' || lists.has(word.written) ? level : null,
      }));
    }),
  );
  return files.flat();
}

/** What ends longer words and has another reading or meaning by itself: the 目 of 三年目. */
export const readWordParts = async (): Promise<ExplainedWord[]> =>
  readExplanations('parts', await readAccents());

/** Words that no level's list has. */
export const readOtherWords = async (): Promise<ExplainedWord[]> =>
  readExplanations('others', await readAccents());

async function readExplanations(
  file: string,
  accents: ReadonlyMap<string, number>,
): Promise<ExplainedWord[]> {
  const text = await readFile(join(DICTIONARY_FOLDER, 'meanings', `${file}.tsv`), 'utf8');
  return text
    .trimEnd()
    .split('\n')
    .map((line) => {
      const [written = '', reading = '', ...texts] = line.split('\t');
      return {
        written,
        reading,
        meaning: toTranslations(texts),
        level: null,
        tags: texts[TAGS] ?? '',
        accent: accents.get(`${written}\t${reading}`) ?? null,
      };
    });
}

/** Words of the two hardest levels, by their usual spelling. */
export async function readLevelLists(): Promise<Map<string, JlptLevel>> {
  const levels = new Map<string, JlptLevel>();
  for (const level of JLPT_LEVELS.slice(3)) {
    const words = await readFile(join(DICTIONARY_FOLDER, 'levels', `${getJlptLevelSlug(level)}.txt`), 'utf8');
    for (const word of words.split(/\s+/).filter(Boolean)) if (!levels.has(word)) levels.set(word, level);
  }
  return levels;
}

/** Where the marks for the part of speech stand: behind the languages that are whole, before any other. */
const TAGS = CONTENT_TRANSLATION_LANGUAGE_CODES.length;

const toTranslations = (cells: readonly string[]): Translations =>
  fromCells(cells.filter((_, index) => index !== TAGS));
