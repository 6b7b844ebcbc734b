import {
  isKanjiCharacter,
  isSameKanaReading,
  type JlptLevel,
  normalizeJapaneseLookupKey,
} from '@wendle/common';
import { buildEntry, buildKanjiEntry } from './build-entries';
import { type Entry, type Reading, writtenOfEntryId } from './entry';
import { explainGrammar, readGrammarWords } from './grammar-words';
import { findKanji } from './kanji-facts';
import { readLevelLists } from './level-lists';
import { readMeanings } from './meanings';
import { findRareWord } from './rare-words';
import { splitSpellings } from './split-spellings';
import { readWordList } from './word-list';

export interface Dictionary {
  /** Common words, the ones that a learner should know first in front. */
  entries: readonly Entry[];
  /** By any spelling, or else by its sound: はし finds 橋. */
  find(text: string): Entry | null;
  findById(id: string): Entry | null;
  /** Every common word of that sound. */
  findByReading(reading: string): readonly Entry[];
  /** Common words that are written with the character. */
  findByCharacter(character: string): readonly Entry[];
  ofLevel(level: JlptLevel): readonly Entry[];
  /** That reading of the word; null when it has none like it. */
  readingOf(entry: Entry, reading: string): Reading | null;
  /** The beat after which the voice falls in that reading of the word, 0 when it never does; null when unknown. */
  accentOf(written: string, reading: string): number | null;
}

let dictionary: Promise<Dictionary> | undefined;

/** Reads the dictionary once for the life of the process. */
export function loadDictionary(): Promise<Dictionary> {
  dictionary ??= openDictionary();
  return dictionary;
}

async function openDictionary(): Promise<Dictionary> {
  const [words, levels, meanings, grammarWords] = await Promise.all([
    readWordList(),
    readLevelLists(),
    readMeanings(),
    readGrammarWords(),
  ]);
  const apart = words.flatMap((word) => splitSpellings(word, meanings));
  const groups = groupBy(apart, ({ forms }) => [forms[0]]);
  const entries = [...groups.values()]
    .map((group) => explainGrammar(buildEntry(group, levels, meanings), grammarWords))
    .sort((a, b) => a.rank - b.rank);

  const byForm = groupBy(entries, ({ written, variants }) => [written, ...variants]);
  const byReading = groupBy(entries, ({ readings }) =>
    readings.map(({ reading }) => normalizeJapaneseLookupKey(reading)),
  );
  const byCharacter = groupBy(entries, ({ written }) => Array.from(written).filter(isKanjiCharacter));
  const byLevel = groupBy(entries, ({ level }) => (level ? [level] : []));

  const find = (text: string): Entry | null => {
    const spelled = byForm.get(text);
    const [entry] = spelled ?? byReading.get(normalizeJapaneseLookupKey(text)) ?? [];
    if (spelled) return spelled.find((candidate) => candidate.written === text) ?? entry ?? null;
    if (entry) return entry;
    const rare = findRareWord(text);
    if (rare) return buildEntry(rare, levels, meanings);
    const kanji = isKanjiCharacter(text) ? findKanji(text) : null;
    return kanji && buildKanjiEntry(kanji);
  };

  return {
    entries,
    find,
    findById(id) {
      const text = writtenOfEntryId(id);
      return text ? find(text) : null;
    },
    findByReading: (reading) => byReading.get(normalizeJapaneseLookupKey(reading)) ?? [],
    findByCharacter: (character) => byCharacter.get(character) ?? [],
    ofLevel: (level) => byLevel.get(level) ?? [],
    readingOf,
    accentOf(text, reading) {
      const readings = byForm.get(text)?.flatMap((entry) => readingOf(entry, reading) ?? []);
      return readings?.[0]?.accent ?? null;
    },
  };
}

const readingOf = ({ readings }: Entry, reading: string): Reading | null =>
  readings.find((candidate) => isSameKanaReading(candidate.reading, reading)) ?? null;

function groupBy<Item, Key>(
  items: readonly Item[],
  keysOf: (item: Item) => readonly Key[],
): Map<Key, [Item, ...Item[]]> {
  const groups = new Map<Key, [Item, ...Item[]]>();
  for (const item of items) {
    for (const key of keysOf(item)) {
      const group = groups.get(key);
      if (!group) groups.set(key, [item]);
      else if (group.at(-1) !== item) group.push(item);
    }
  }
  return groups;
}
