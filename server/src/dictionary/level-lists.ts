import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { getJlptLevelSlug, JLPT_LEVELS, type JlptLevel, normalizeJapaneseLookupKey } from '@wendle/common';
import { DICTIONARY_FOLDER } from './word-list';

/** The words that learners of each level are expected to know, by lookup key; one in two lists is of the easier. */
export async function readLevelLists(): Promise<Map<string, JlptLevel>> {
  const levels = new Map<string, JlptLevel>();
  for (const level of JLPT_LEVELS) {
    const file = join(DICTIONARY_FOLDER, 'levels', `${getJlptLevelSlug(level)}.txt`);
    for (const word of (await readFile(file, 'utf8')).split(/\s+/).filter(Boolean)) {
      const key = normalizeJapaneseLookupKey(word);
      if (!levels.has(key)) levels.set(key, level);
    }
  }
  return levels;
}
