import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Dictionary } from './dictionary';
import { type Entry, isSameWord } from './entry';
import { DICTIONARY_FOLDER, sensesOf } from './word-list';

const MOST_RELATIONS = 8;

/** Words of the same kind whose main sense is told by the same word. */
export function findSynonyms({ entries }: Dictionary, entry: Entry): Entry[] {
  const [gloss] = mainGlosses(entry);
  if (!gloss) return [];
  return entries
    .filter(
      (other) =>
        !isSameWord(other, entry) &&
        other.readings[0].definition.includes(gloss) &&
        other.partOfSpeech === entry.partOfSpeech &&
        mainGlosses(other).slice(0, 3).includes(gloss),
    )
    .slice(0, MOST_RELATIONS);
}

const mainGlosses = ({ readings: [{ definition }] }: Entry): readonly string[] =>
  sensesOf(definition)[0] ?? [];

export async function findOpposites(dictionary: Dictionary, entry: Entry): Promise<Entry[]> {
  opposites ??= readFile(join(DICTIONARY_FOLDER, 'opposites.txt'), 'utf8');
  const pairs = (await opposites)
    .trim()
    .split('\n')
    .map((line) => line.split(' '));
  const others = pairs.flatMap((pair) => {
    const [one, other] = pair.map((word) => dictionary.find(word));
    if (one && isSameWord(one, entry)) return other ?? [];
    return other && isSameWord(other, entry) ? (one ?? []) : [];
  });
  return [...new Set(others)];
}

let opposites: Promise<string> | undefined;
