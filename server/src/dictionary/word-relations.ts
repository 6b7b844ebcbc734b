import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Dictionary } from './dictionary';
import { type Entry, isSameWord } from './entry';
import { DICTIONARY_FOLDER } from './word-list';

/** No rule finds them: English calls a chairman a chair, and a shore a bank. */
export function findSynonyms(dictionary: Dictionary, entry: Entry): Promise<Entry[]> {
  synonyms ??= readLines('synonyms.txt', dictionary);
  return findBeside(entry, synonyms);
}

export function findOpposites(dictionary: Dictionary, entry: Entry): Promise<Entry[]> {
  opposites ??= readLines('opposites.txt', dictionary);
  return findBeside(entry, opposites);
}

type Lines = readonly (readonly Entry[])[];

let synonyms: Promise<Lines> | undefined;
let opposites: Promise<Lines> | undefined;

async function readLines(file: string, dictionary: Dictionary): Promise<Lines> {
  const text = await readFile(join(DICTIONARY_FOLDER, file), 'utf8');
  const lines = text.trim().split('\n');
  return lines.map((line) => line.split(' ').flatMap((word) => dictionary.find(word) ?? []));
}

/** The other words of each line that has the word. */
async function findBeside(entry: Entry, lines: Promise<Lines>): Promise<Entry[]> {
  const found = (await lines).filter((words) => words.some((word) => isSameWord(word, entry)));
  return [...new Set(found.flat())].filter((word) => !isSameWord(word, entry));
}
